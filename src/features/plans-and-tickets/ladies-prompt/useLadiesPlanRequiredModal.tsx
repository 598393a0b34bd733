/*
 * Shows a card that promotes the ladies plan and leads to its purchase screen. The hook's caller
 * picks the wording and picture by variant, then calls the returned function when the card is due.
 * The close button leaves the member where they were.
 */
import { useNavigation } from "@react-navigation/native";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import approachFilter from "../../../../assets/images/ladies/ladies_approach_flter.webp";
import hideFootprint from "../../../../assets/images/ladies/ladies_hide_footprint.webp";
import { NoticeCard } from "../modals/NoticeCard";

/**
 * The keys double as the type of the variant argument, so a new entry here is at once a valid
 * variant. Each entry is spread into NoticeCard and must use its prop names.
 */
const contents = {
  default: {
    image: hideFootprint,
    title: "レディースプラン加入で\n足あとを非表示にできます",
    description: "他にも既読機能やいいねの絞り込みなど\n便利な追加機能も使えます",
  },
  approachFilter: {
    image: approachFilter,
    title: "レディースプラン加入で\nいいねの絞り込みができます",
    description: "他にも足あとの非表示や既読機能など\n便利な追加機能も使えます",
  },
};

/** For a member who touches an extra of the ladies plan without having it. */
export function useLadiesPlanRequiredModal(variant: keyof typeof contents = "default") {
  const navigation = useNavigation();

  function openLadiesPlanRequiredModal() {
    openCardModal({
      id: "LadiesPlanRequiredModal",
      renderContent: () => (
        <NoticeCard
          {...contents[variant]}
          descriptionSize={12}
          buttonLabel="詳しく見る"
          onConfirmed={() => navigation.navigate("PaidLadiesPlan")}
        />
      ),
    });
  }

  return { openLadiesPlanRequiredModal };
}
