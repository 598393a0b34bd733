import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import type { SetConditionValue } from "../inputs/ConditionInput";
import {
  conditionDefault,
  type ConditionDraft,
  isSameCondition,
  type StoredCondition,
  withDefaults,
} from "../model/condition";

/**
 * The condition while a screen edits it, with the reset in that screen's header.
 * `start` is taken once: the member's record is read again at any time, and must not wipe what has been chosen.
 */
export function useConditionDraft(stored: StoredCondition, start: ConditionDraft = withDefaults(stored)) {
  const navigation = useNavigation<RootNavigationProp>();
  const [formValues, setFormValues] = useState(start);

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <ResetLink onPress={() => setFormValues(conditionDefault)} /> });
  }, [navigation]);

  const setValue: SetConditionValue = (field, value) => setFormValues((values) => ({ ...values, [field]: value }));

  return {
    formValues,
    setValue,
    /** Saving it would change what the server holds. */
    hasChange: !isSameCondition(stored, { ...stored, ...formValues }),
  };
}

function ResetLink({ onPress }: { onPress(): void }) {
  return <Link text="条件をリセット" fontSize={14} color={theme.colors.text.primary} hitSlop={8} onPress={onPress} />;
}
