import { InputAccessoryView, Keyboard } from "react-native";
import { isIos } from "~/core/settings/phone";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Touchable } from "../press/Touchable";
import { theme } from "../theme/colors";

/** A text field that names this as its `inputAccessoryViewID` gets the bar. */
export const NATIVE_ID_INPUT_ACCESSORY_VIEW = "keyboardAccessoryDone";

/** The bar above the keyboard on iOS, where no back button puts the keyboard away. */
export function KeyboardAccessory() {
  if (!isIos) return null;
  return (
    <InputAccessoryView nativeID={NATIVE_ID_INPUT_ACCESSORY_VIEW}>
      <Layout h={40} flexDirection="row" justifyContent="flex-end" backgroundColor={theme.colors.white}>
        <Touchable onPress={Keyboard.dismiss} style={{ justifyContent: "center", paddingHorizontal: 16 }}>
          <Text bold color={theme.colors.lightblue}>
            完了
          </Text>
        </Touchable>
      </Layout>
    </InputAccessoryView>
  );
}
