// The screens of the items that hold a short list.
import type { ProfileItemWithScreeningType } from "~/api/generated";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { ownItemOf } from "./profileItemTypes";
import { ProfileItemWithScreeningInputBase } from "./ProfileItemWithScreeningInputBase";

/**
 * WithOwnRecord supplies the member, from whom the item of this type is picked. Three is the least
 * number of fields: one stored text still opens three, while four stored texts open four.
 */
function ListItemScreen({ type }: { type: ProfileItemWithScreeningType }) {
  return (
    <WithOwnRecord>
      {(member) => <ProfileItemWithScreeningInputBase type={type} numberOfItems={3} item={ownItemOf(member, type)} />}
    </WithOwnRecord>
  );
}

/**
 * The type is all that sets these screens apart. It selects the label, the field names, the place
 * in the profile and the type sent on saving, so another list screen needs only its own line here.
 */
export const QualificationInput = () => <ListItemScreen type="Qualification" />;
export const FavoriteFoodInput = () => <ListItemScreen type="FavoriteFood" />;
export const FavoriteAlcoholInput = () => <ListItemScreen type="FavoriteAlcohol" />;
export const FavoriteLuxuryItemInput = () => <ListItemScreen type="FavoriteLuxuryItem" />;
export const HobbyInput = () => <ListItemScreen type="Hobby" />;
export const GoodStoreInput = () => <ListItemScreen type="GoodStore" />;
export const GoodCountryInput = () => <ListItemScreen type="GoodCountry" />;
export const FavoriteBrandInput = () => <ListItemScreen type="FavoriteBrand" />;
export const OwnedVehicleInput = () => <ListItemScreen type="OwnedVehicle" />;
export const CollectedWorkInput = () => <ListItemScreen type="CollectedWork" />;
