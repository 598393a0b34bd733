/*
 * Draws the pressable components, many of them once enabled and once disabled, so that the two
 * looks can be compared. Each enabled sample spreads `noting` with a label of its own, which tells
 * afterwards which one was pressed, while the disabled ones share a single set of properties.
 * Longer texts and links within a sentence show how the layout copes. The section holds no state,
 * so it draws the same each time.
 */
import { CameraIcon, FootprintsIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Badge } from "~/ui/notices/Badge";
import { Button, CircleButton, PrimaryButton, SecondaryButton, TertiaryButton } from "~/ui/press/Button";
import { CloseButton } from "~/ui/press/CloseButton";
import { Link } from "~/ui/press/Link";
import { ListItem } from "~/ui/press/ListItem";
import { PressableListItem } from "~/ui/press/PressableListItem";
import { RoundButton, RoundPrimaryButton, RoundSecondaryButton, SubmitButton } from "~/ui/press/RoundButtons";
import { SaveButton } from "~/ui/press/SaveButton";
import { theme } from "~/ui/theme/colors";
import { Bench, noting, Row } from "../Bench";

/**
 * Disabled samples still carry what `noting` gives for 無効. Should a press get through in spite of
 * `disabled`, it would leave a note under that label, which no enabled sample uses.
 */
const off = { disabled: true, ...noting("無効") };

/**
 * The first button is given no `buttonLabel`, unlike the ones after it, and so shows what the
 * component does without one. Where `off` is spread, it comes after the label and leaves it as it
 * is. The link in the sentence near the end is `inline` and repeats the font size of the
 * surrounding text, 14, so that it reads as part of the line.
 */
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
      <Pills />
      <Rows />
    </Bench>
  );
}

/**
 * Rounded buttons in pairs: the same label appears enabled and then with `off`, so only the state
 * differs between the two. The first row also sets an outlined button beside a filled one, and its
 * disabled copy leaves out the icon and the bold label.
 */
function Pills() {
  // `text` is a group of theme colours here, not a string: `text.primary` colours a label and
  // `text.white` the icon on the filled button.
  const { background, border, text } = theme.colors;
  return (
    <>
      <Row>
        <RoundButton label="やめる" color={text.primary} borderColor={border.primary} {...noting("やめる")} />
        <RoundButton
          label="撮る"
          labelBold
          backgroundColor={background.primary}
          renderIcon={() => <CameraIcon size={16} color={text.white} />}
          {...noting("撮る")}
        />
        <RoundButton label="撮る" backgroundColor={background.primary} {...off} />
      </Row>
      <Row>
        <RoundPrimaryButton label="購入する" {...noting("購入する")} />
        <RoundPrimaryButton label="購入する" {...off} />
      </Row>
      <Row>
        <RoundSecondaryButton label="詳しく見る" {...noting("詳しく見る")} />
        <RoundSecondaryButton label="詳しく見る" {...off} />
      </Row>
      <Row>
        <SubmitButton label="提出する" {...noting("提出する")} />
        <Layout flex={1} flexDirection="row" alignItems="center" justifyContent="space-around">
          <SaveButton label="保存" {...noting("保存")} />
          <SaveButton label="保存" {...off} />
        </Layout>
      </Row>
    </>
  );
}

/**
 * List rows placed directly under one another. Only the first asks for a top border; the later
 * ones that have borders ask for the bottom one alone, so two neighbours do not draw a double line
 * between them.
 */
function Rows() {
  // The version row is the one without `noting`: it has nothing to press, and `effectDisabled`
  // goes with that. The row with the long text sets its own `px` and gives no right side, so its
  // text has to wrap before whatever the component draws there by default.
  return (
    <Layout>
      <ListItem subText="メールアドレス" showAlertCircle showBorderTop showBorderBottom {...noting("メールアドレス")} />
      <ListItem
        subText="足あと"
        bottomText="あなたのプロフィールを見たお相手"
        renderLeftSide={() => <FootprintsIcon size={20} />}
        renderRightSide={() => <Badge count={3} size={14} fontSize={10} />}
        showBorderBottom
        {...noting("足あと")}
      />
      <ListItem
        subText="とても長い項目の名前は矢印を押し出さずに、その手前で折り返して表示されます"
        px={20}
        showBorderBottom
        {...noting("長い項目")}
      />
      <ListItem subText="バージョン" renderRightSide={() => <Text fontSize={14}>1.0.0</Text>} effectDisabled />
      <PressableListItem
        renderLeft={() => (
          <>
            <CameraIcon size={20} />
            <Text>写真を選ぶ</Text>
          </>
        )}
        {...noting("写真を選ぶ")}
      />
    </Layout>
  );
}
