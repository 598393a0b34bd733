import { useEffect, useImperativeHandle, useRef } from "react";
import type { RefCallBack } from "react-hook-form";
import type { TextInput } from "react-native";

/**
 * The reference for a form's text field. It lets the form focus the field (`setFocus`, a refused submit),
 * and focuses it whenever `autoFocus` turns true: the platform reads that only when the field mounts.
 */
export function useFieldFocus(handToForm: RefCallBack, autoFocus: boolean | undefined) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(handToForm, () => input.current);
  useEffect(() => {
    if (autoFocus) input.current?.focus();
  }, [autoFocus]);
  return input;
}
