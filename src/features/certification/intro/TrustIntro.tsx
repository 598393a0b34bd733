/*
 * Builds the two benefits that the job and income introductions share and hands them to the common
 * template. Callers vary the badge, its title, the button and the member count.
 */
import type { ReactNode } from "react";
import { SpecialPickupIcon } from "~/ui/icons/plain";
import type { Benefit } from "./BenefitCard";
import { CertificationIntroTemplate } from "./CertificationIntroTemplate";

/**
 * The count is put straight into the second description: 3 reads "毎日最大3名". It changes the text
 * alone.
 */
type Props = { badge: ReactNode; badgeTitle: string; addedMemberCount: number; button: Benefit["button"] };

/** The introduction of the two certifications that open trust mode. */
export function TrustIntro({ badge, badgeTitle, addedMemberCount, button }: Props) {
  return (
    <CertificationIntroTemplate
      title={"信頼を証明し\n理想の出会いを加速しましょう"}
      benefits={[
        {
          icon: badge,
          title: badgeTitle,
          description: "特別な背景フレームとバッジで、証明済みであることがプロフィール上で際立ちます",
        },
        {
          icon: <SpecialPickupIcon size={28} />,
          title: "理想の職種の方を優先ピックアップ",
          description: `マッチングしたい職業のお相手を選ぶだけで、毎日最大${addedMemberCount}名ピックアップで追加されます`,
        },
      ]}
      button={button}
    />
  );
}
