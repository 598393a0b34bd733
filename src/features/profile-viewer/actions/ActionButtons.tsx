// The round buttons under a profile or a deck card.
import type { ReactNode } from "react";
import { isAndroid } from "~/core/settings/phone";
import { type ApproachStatus, checkCanUserAdditionalApproach } from "~/features/send-like/model/approachTypes";
import { HyperLikeIcon, SkipIcon, SuperLikeIcon, UltraLikeIcon } from "~/ui/icons/drawn/likes";
import { HeartIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import { CircleButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import freeLabel from "../../../../assets/icons/label/free-like-by-platinum.webp";
import oneTicketLabel from "../../../../assets/icons/label/one-ticket-promo-label.webp";

const { background, border, icon } = theme.colors;

/**
 * A caller names a size and this table gives the diameter in points. The size prop takes its
 * allowed names from these keys, so a new entry here is at once a valid size.
 */
const diameters = { small: 48, medium: 64 };

type Pressed = { disabled?: boolean; onPress(): void };
type Sized = { size?: keyof typeof diameters };

type RoundProps = Pressed & Sized & { name: string; testID: string; children: ReactNode; "aria-busy"?: boolean };

/**
 * The base of the three buttons. The rest props are spread first, so nothing in them can override
 * the look set below. A disabled button loses its shadow, and onPress is wrapped so that handlers
 * get no press event.
 */
function RoundActionButton({ name, size = "medium", disabled, onPress, ...rest }: RoundProps) {
  return (
    <CircleButton
      {...rest}
      accessibilityLabel={name}
      size={diameters[size]}
      disabled={disabled}
      backgroundColor={background.base}
      disabledBackgroundColor={border.secondary}
      borderWidth={isAndroid ? 1 : 0}
      borderColor={border.secondary}
      disabledBorderColor={border.secondary}
      style={!disabled && { boxShadow: "0 3px 13px rgba(166, 157, 148, 0.39)" }}
      onPress={() => onPress()}
    />
  );
}

export function SkipButton(props: Pressed) {
  return (
    <RoundActionButton {...props} name="スキップ" testID="SkipButton">
      <SkipIcon size={26} fillColor={props.disabled ? icon.secondary : undefined} />
    </RoundActionButton>
  );
}

/**
 * The negative top lifts a label over the button's upper edge. Both reach 15 points down into the
 * circle: 40 - 25 for the free label, 27 - 12 for the ticket.
 */
const likeBadges = {
  free: { source: freeLabel, accessibilityLabel: "無料", width: 60, height: 40, top: -25 },
  oneTicketPromo: { source: oneTicketLabel, accessibilityLabel: "チケット1枚", width: 74, height: 27, top: -12 },
};

export type LikeBadge = keyof typeof likeBadges;

type HeartProps = Pressed & Sized & { likeBadge?: LikeBadge; isWaiting?: boolean };

/**
 * Waiting swaps the heart for a spinner and marks the button busy, but does not disable it. A
 * caller that wants no second press must pass disabled too. A disabled button hides its badge.
 */
export function HeartButton({ likeBadge, isWaiting, ...button }: HeartProps) {
  const color = button.disabled ? icon.secondary : icon.primary;
  return (
    <Layout alignItems="center">
      <RoundActionButton {...button} name="いいね" testID="HeartButton" aria-busy={isWaiting}>
        {isWaiting ? (
          <Loading size="small" />
        ) : (
          <HeartIcon size={button.size === "small" ? 18 : 26} color={color} fillColor={color} />
        )}
      </RoundActionButton>
      {likeBadge && !button.disabled && <PriceLabel badge={likeBadge} />}
    </Layout>
  );
}

/**
 * Placed absolutely, so the label does not shift the button, and without pointer events, so a tap
 * on the overlapping part still reaches the button. The top offset belongs to the layout and is
 * split off from the image props.
 */
function PriceLabel({ badge }: { badge: LikeBadge }) {
  const { top, ...picture } = likeBadges[badge];
  return (
    <Image
      {...picture}
      contentFit="contain"
      hideLoading
      layoutProps={{ position: "absolute", top, w: picture.width, style: { zIndex: 10, pointerEvents: "none" } }}
    />
  );
}

/**
 * The order is the rule: the search below takes the first grade that passes, so these must run
 * from lowest to highest.
 */
const grades = [
  { grade: "SuperLike", Icon: SuperLikeIcon },
  { grade: "HyperLike", Icon: HyperLikeIcon },
  { grade: "UltraLike", Icon: UltraLikeIcon },
] as const;

/** Shows the lowest of the higher likes that may still follow `approachStatus`. */
export function SuperLikeButton({ approachStatus, ...button }: Pressed & Sized & { approachStatus?: ApproachStatus }) {
  // If SuperLike and HyperLike are refused but UltraLike is allowed, the UltraLike icon shows.
  const offer = grades.find(({ grade }) => checkCanUserAdditionalApproach(approachStatus, grade));
  // With no grade left the button is still drawn, with the SuperLike icon. Disabling it is up to
  // the caller.
  const Icon = offer?.Icon ?? SuperLikeIcon;
  return (
    <RoundActionButton {...button} name="上位いいね" testID="SuperLikeButton">
      <Icon size={button.size === "small" ? 24 : 26} disabled={button.disabled} />
    </RoundActionButton>
  );
}
