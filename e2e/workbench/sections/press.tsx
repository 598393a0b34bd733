import { CameraIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button, CircleButton, PrimaryButton, SecondaryButton, TertiaryButton } from "~/ui/press/Button";
import { CloseButton } from "~/ui/press/CloseButton";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { Bench, note, Row } from "../Bench";

const noting = (name: string) => ({ onPress: () => note(name) });
const off = { disabled: true, ...noting("無効") };

export function PressSection() {
  return (
    <Bench title="ボタン">
      <Row>
        <PrimaryButton {...noting("次へ")} />
        <PrimaryButton buttonLabel="押せません" {...off} />
      </Row>
      <Row>
        <SecondaryButton buttonLabel="あとで" {...noting("あとで")} />
        <SecondaryButton buttonLabel="あとで" {...off} />
      </Row>
      <Row>
        <TertiaryButton buttonLabel="キャンセル" {...noting("キャンセル")} />
        <TertiaryButton buttonLabel="キャンセル" {...off} />
      </Row>
      <PrimaryButton
        buttonLabel="とても長いラベルは一行に収まるところまでで省略されて表示されます"
        {...noting("長いラベル")}
      />
      <Button
        width="200px"
        padding="8px 20px"
        borderWidth={1}
        borderColor={theme.colors.border.primary}
        {...noting("枠")}
      >
        <Text>枠だけのボタン</Text>
      </Button>
      <Layout flexDirection="row" alignItems="center" gap={24}>
        <CircleButton accessibilityLabel="撮影" {...noting("撮影")}>
          <CameraIcon color={theme.colors.white} />
        </CircleButton>
        <CircleButton accessibilityLabel="撮影できません" size={64} {...off}>
          <CameraIcon color={theme.colors.white} />
        </CircleButton>
        <CloseButton {...noting("閉じる")} />
        <Link text="ヘルプ" {...noting("ヘルプ")} />
        <Link text="再送信" {...off} />
      </Layout>
      <Text fontSize={14} lineHeight={22}>
        続けると、
        <Link inline text="利用規約" fontSize={14} color={theme.colors.text.link} {...noting("利用規約")} />
        に同意したものとみなされます。
      </Text>
    </Bench>
  );
}
