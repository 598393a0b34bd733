// What a member has earned or proved.
import { useId } from "react";
import { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";
import companyNamePrivate from "../../../../assets/images/profile/company_name_private_icon.webp";
import jobCertifyText from "../../../../assets/images/profile/job_certify_icon.webp";
import { Layout } from "../../layout/Layout";
import { Image } from "../../pictures/Image";
import { theme } from "../../theme/colors";
import type { FilledIconProps, IconProps } from "../iconProps";
import { Drawing, pen } from "./Drawing";

const { icon, background, white } = theme.colors;

type Sized = Pick<IconProps, "size">;

// Gradients and clips take their id from useId: a browser looks ids up in the whole page, and a shared one
// leaves every copy blank while the first stands on a hidden screen.

/** 16 units across. */
function Seal({ transform }: { transform?: string }) {
  // The gradient is measured in the seal's own units and so follows `transform`. Its lightest stop
  // lies at 0.482 × 16.49 ≈ 7.95, about the middle of the 16 units, with the darker gold at both
  // sides.
  const gold = useId();
  return (
    <G transform={transform}>
      <Defs>
        <LinearGradient id={gold} gradientUnits="userSpaceOnUse" x1={0} y1={7.946} x2={16.49} y2={7.946}>
          <Stop offset={0} stopColor="#A37A52" />
          <Stop offset={0.482} stopColor="#CF9E6D" />
          <Stop offset={1} stopColor="#A37A52" />
        </LinearGradient>
      </Defs>
      <Path
        d="M5.85 1.39A2.7 2.7 0 0 1 10.15 1.39A2.7 2.7 0 0 1 13.62 3.91A2.7 2.7 0 0 1 14.95 8A2.7 2.7 0 0 1 13.62 12.09A2.7 2.7 0 0 1 10.15 14.61A2.7 2.7 0 0 1 5.85 14.61A2.7 2.7 0 0 1 2.38 12.09A2.7 2.7 0 0 1 1.05 8A2.7 2.7 0 0 1 2.38 3.91A2.7 2.7 0 0 1 5.85 1.39z"
        fill={`url(#${gold})`}
      />
      <Path d="M4.9 8.2l2.1 2.1 4.1-4.3" {...pen("#fff", 1.5)} />
    </G>
  );
}

/**
 * `||` lets a size of 0 fall back to 16 as well, which a default parameter would not do.
 */
export function CertifiedBadgeIcon({ size }: Sized) {
  return (
    <Drawing box={[16, 16]} size={size || 16}>
      <Seal />
    </Drawing>
  );
}

/**
 * The seal takes 16 × 0.812 ≈ 13 units, from 11 to 24 across and from 10.8 down. The card's
 * outline is left open there, ending at 9.4 below and at 9.8 on the right side. `color` reaches
 * only the card, as the seal has its own gold.
 */
export function IdentifyBadgeIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <G {...pen(color, 1.5)}>
        <Path d="M9.4 17.5H3a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v4.3M14 7.8h3.5M3.9 17.5a3.9 3.9 0 0 1 6-3.3" />
        <Circle cx={7.8} cy={10.4} r={2.7} />
      </G>
      <Seal transform="translate(11 10.8) scale(.812)" />
    </Drawing>
  );
}

/**
 * The paper's edge stops at (17.5, 9) and (9.6, 19.3) to leave the corner to the seal. The yen
 * sign is made of strokes and needs no font; its lower bar ends at 10.2, short of the seal at 11.
 */
export function IncomeConfirmBadgeIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <G {...pen(color, 1.5)}>
        <Path d="M17.5 9V1.5l-2.6 1.2-2.7-1.2-2.6 1.2L7 1.5 4.3 2.7 1.7 1.5v19l2.6-1.2L7 20.5l2.6-1.2" />
        <Path d="M6.2 6.2L9 9.2l2.8-3M9 9.2v6.3M6.4 10h5M6.4 13h3.8" />
      </G>
      <Seal transform="translate(11 10.8) scale(.812)" />
    </Drawing>
  );
}

/**
 * The height follows the box of 18 by 19, so a size of 36 gives 38 and leaves no blank strip. The
 * seal, 16 × 0.643 ≈ 10.3 units wide, ends at the right edge.
 */
export function JobCertifyBadgeIcon({ size = 18 }: Sized) {
  return (
    <Drawing box={[18, 19]} size={size} height={(size * 19) / 18}>
      <Path
        d="M6.4 14.3H2.2a1.5 1.5 0 0 1-1.5-1.5V5.5A1.5 1.5 0 0 1 2.2 4h11.6a1.5 1.5 0 0 1 1.5 1.5v2M5.2 4V2.7a1.4 1.4 0 0 1 1.4-1.4h2.8a1.4 1.4 0 0 1 1.4 1.4V4M.7 8.3a14 14 0 0 0 7 1.9M8 7.6h.01"
        {...pen("#3E3A39", 1.125)}
      />
      <Seal transform="translate(7.711 8.3) scale(.643)" />
    </Drawing>
  );
}

/**
 * The card is open at its upper right, from 15.5 along the top to 10.2 down the side, so that the
 * red dot stands free of the line. The dot keeps its red and takes no colour from the caller.
 */
export function NotYetIdentifiedIconWithAlert({ size = 24 }: Sized) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <G {...pen(icon.secondary, 1.5)}>
        <Path d="M15.5 5H4a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-6.8M13 19a4 4 0 0 0-8 0M15.5 11h2M15.5 14.5h3" />
        <Circle cx={9} cy={12} r={3} />
      </G>
      <Circle cx={20.6} cy={5.2} r={3.2} fill="#DB4E3B" />
    </Drawing>
  );
}

/**
 * The size is fixed to the picture's frame, and a screen reader has only the label to go by.
 */
export function JobCertifyTextIcon() {
  return <Image source={jobCertifyText} width={108} height={24} accessibilityLabel="職業証明済み" />;
}

export function CompanyNamePrivateIcon() {
  return <Image source={companyNamePrivate} width={150} height={22} accessibilityLabel="会社名非公開" />;
}

export function TrustModeIcon({
  size = 20,
  color = "#B88552",
  fillColor = "#FFFFFF",
  disabled,
}: FilledIconProps & { disabled?: boolean }) {
  // `disabled` overrides both colours, even those that the caller passes.
  const ground = disabled ? background.primaryDisabled : fillColor;
  // The order matters: the lid comes last, and its fill hides the top of the case and of the
  // clasp. The inner group replaces the pen's empty fill but inherits its line. The box is a unit
  // taller than wide, so a square frame leaves a little space at the sides.
  return (
    <Drawing box={[20, 21]} size={size}>
      <G {...pen(disabled ? icon.secondary : color, 1.25)}>
        <Path d="M6.8 5.5V4a1.4 1.4 0 0 1 1.4-1.4h3.6A1.4 1.4 0 0 1 13.2 4v1.5" />
        <G fill={ground}>
          <Rect x={1.9} y={5.5} width={16.2} height={12.8} rx={1.8} />
          <Rect x={8.3} y={11} width={3.4} height={3.6} rx={0.6} />
          <Path d="M2.7 5.5h14.6A1.5 1.5 0 0 1 18.8 7v2.4L10 11.7 1.2 9.4V7a1.5 1.5 0 0 1 1.5-1.5z" />
        </G>
      </G>
    </Drawing>
  );
}

/**
 * The ring's radius of 11.25 plus half its line of 1.5 makes 12, which just touches the edge of
 * the box. The sprout's line is scaled too: 2.2 × 0.64 ≈ 1.4, close to the ring's.
 */
export function NewUserBadge({ size = 24 }: Sized) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Circle cx={12} cy={12} r={11.25} fill={white} stroke={icon.primary} strokeWidth={1.5} />
      <G {...pen(icon.primary, 2.2)} transform="translate(4.3 4.2) scale(.64)">
        <Path d="M14 9.5V7a4 4 0 0 1 4-4h2v2a4 4 0 0 1-4 4 4 4 0 0 0-4 4c0 2 1 3 1 5a5 5 0 0 1-1 3M4 9a5 5 0 0 1 8 4 5 5 0 0 1-8-4M7 21h10" />
      </G>
    </Drawing>
  );
}

/**
 * One path in two strings: the body with its band, then the three balls on the points. Each part
 * starts with an absolute `M`, so joining them moves nothing.
 */
const crown =
  "M1.7 7.7L.9 3.1 4.5 5 7 1.3 9.5 5l3.6-1.9-.8 4.6zM1.7 8.5h10.6V10H1.7z" +
  "M0 2.9a1 1 0 0 1 2 0 1 1 0 0 1-2 0zM5.9 1.1a1.1 1.1 0 0 1 2.2 0 1.1 1.1 0 0 1-2.2 0zM12 2.9a1 1 0 0 1 2 0 1 1 0 0 1-2 0z";

/** 14 by 10 units. */
function Crown({ transform }: { transform?: string }) {
  // The crown is painted twice, first light, then dark through a clip. The clip is the triangle
  // below the diagonal from the lower left to the upper right, so only that half is shaded.
  const shade = useId();
  return (
    <G transform={transform}>
      <Defs>
        <ClipPath id={shade}>
          <Path d="M0 10L14 0v10z" />
        </ClipPath>
      </Defs>
      <Path d={crown} fill="#CF9E6D" />
      <Path d={crown} fill="#8C6239" clipPath={`url(#${shade})`} />
    </G>
  );
}

export function TopVelmoriaBadgeIcon({ size = 14 }: Sized) {
  return (
    <Drawing box={[14, 10]} size={size} height={(size * 10) / 14}>
      <Crown />
    </Drawing>
  );
}

/**
 * At 1.5 times its size the crown is 21 by 15 units; the shift of 2.5 centres it in the 26. The
 * letters T, O and P are strokes and start below it, at 18.7.
 */
export function TopVelmoriaLargeBadgeIcon({ size = 26 }: Sized) {
  return (
    <Drawing box={[26, 27]} size={size} height={(size * 27) / 26}>
      <Crown transform="translate(2.5) scale(1.5)" />
      <G fill="none" stroke="#8C6239" strokeWidth={1.9}>
        <Path d="M0 18.7h7.4M3.7 18.7v8.1M20 26.8v-8.1h2.7a2.3 2.3 0 0 1 0 4.6H20" />
        <Circle cx={12.7} cy={22.3} r={3.7} />
      </G>
    </Drawing>
  );
}

const starTones = {
  yellow: { highlight: "#E5E1B9", shadow: "#BBB75E" },
  green: { highlight: "#D8F0C7", shadow: "#78BC57" },
  gold: { highlight: "#DDB868", shadow: "#BF9438" },
  silver: { highlight: "#E1EBEC", shadow: "#A3AFCE" },
  bronze: { highlight: "#D8B89F", shadow: "#A37C65" },
};

/**
 * Taken from the table's keys, so a new tone there is accepted as a colour at once.
 */
export type StarColor = keyof typeof starTones;

type StarIconProps = Sized & { color?: StarColor; enableShadow?: boolean };

/**
 * The whole star is filled with the shadow tone first. Five triangles that meet at (12, 13.1) then
 * lay the highlight over one half of each point, which gives the folded look; drawn the other way
 * round, the star would be flat.
 */
export function StarIcon({ size = 24, color, enableShadow = true }: StarIconProps) {
  return (
    // A filter follows the star's outline; a box shadow would be a grey square.
    <Layout style={[{ width: size }, enableShadow && { filter: "drop-shadow(0px 1px 1.5px rgba(0,0,0,0.2))" }]}>
      <Drawing box={[24, 24]} size={size}>
        <Path
          d="M12 0.6L15.47 8.33L23.89 9.24L17.61 14.92L19.35 23.21L12 19L4.65 23.21L6.39 14.92L0.11 9.24L8.53 8.33z"
          fill={starTones[color ?? "bronze"].shadow}
        />
        <Path
          d="M12 13.1L8.53 8.33L12 0.6zM12 13.1L15.47 8.33L23.89 9.24zM12 13.1L17.61 14.92L19.35 23.21zM12 13.1L12 19L4.65 23.21zM12 13.1L6.39 14.92L0.11 9.24z"
          fill={starTones[color ?? "gold"].highlight}
        />
      </Drawing>
    </Layout>
  );
}

/** Always 20 points, whatever the size. */
export function RankingIcon({ color = "#CF9E6D" }: IconProps) {
  // The middle block of the podium is 8 units high, the left one 5.5 and the right one 3.5. The
  // small star above has a thinner line, so that its corners stay open.
  return (
    <Drawing box={[20, 20]} size={20}>
      <Path d="M1 18.5h18M7.3 18.5v-8h5.4v8M2.2 18.5V13h5.1M12.7 15h5.1v3.5" {...pen(color, 1.25)} />
      <Path d="M10 1.3l1.1 2.1 2.4.4-1.7 1.7.4 2.3L10 6.8l-2.2 1 .4-2.3-1.7-1.7 2.4-.4z" {...pen(color, 1.1)} />
    </Drawing>
  );
}
