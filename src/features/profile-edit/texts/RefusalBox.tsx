/*
 * Draws the error notice that tells a member the text was refused, why, and to save again after
 * correcting it.
 */
import { AlertIcon } from "~/ui/icons/plain";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";

/**
 * An undefined explanation also ends up here, as with the reason `None`, which has no text of its
 * own.
 */
const GENERAL_EXPLANATION = "外部サービスへの誘導や公序良俗に反する内容は禁止されています。";

/** Stands above a text that the operator has turned down. */
export function RefusalBox({ explanation = GENERAL_EXPLANATION }: { explanation?: string }) {
  return (
    <AlertBoxContainer type="error" style={{ paddingLeft: 12, paddingRight: 12, gap: 8 }}>
      <AlertIcon size={20} />
      <Text role="alert" bold fontSize={12} lineHeight={18} style={{ flex: 1 }}>
        {`審査が否認されました。${explanation}修正の上、再度保存してください。`}
      </Text>
    </AlertBoxContainer>
  );
}
