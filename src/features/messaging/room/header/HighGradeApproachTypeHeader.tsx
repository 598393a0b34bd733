/*
 * Turns an approach type into its displayed grade, looks up that grade's icon and label in
 * gradeLooks, and draws them in one centred band.
 */
import type { ApproachType } from "~/api/generated";
import { displayedGradeOf } from "~/features/send-like/model/approachTypes";
import { gradeLooks } from "~/features/send-like/model/gradeLooks";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { isNarrowPhone } from "~/ui/theme/sizes";

/** Names the grade of the like that made the match. Nothing for a plain like. */
export function HighGradeApproachTypeHeader({ approachType }: { approachType: ApproachType }) {
  // The lookup below needs a grade, so a type without one has to leave here first.
  const grade = displayedGradeOf(approachType);
  if (!grade) return null;
  const { icon, label } = gradeLooks[grade];
  // The text may shrink, so a long label wraps beside the icon and does not run past the edge.
  return (
    <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={4} py={8} backgroundColor="#FFEBE7">
      <AppIcon icon={icon} size={18} />
      <Text fontSize={isNarrowPhone ? 15 : 16} fontWeight="600" style={{ flexShrink: 1 }}>
        {label}でマッチングしたお相手です
      </Text>
    </Layout>
  );
}
