/*
 * Shows the text styles, the divider and the two templates that lay out whole screens, each in a
 * small bordered frame so that several fit side by side. The screen template appears plain,
 * scrolling and with keyboard avoidance, with the same content each time, so any difference comes
 * from its props. The list template appears once full and once empty.
 */
import { Divider } from "~/ui/layout/Divider";
import { FlatListTemplate } from "~/ui/layout/FlatListTemplate";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { SmallGrayText, Text } from "~/ui/layout/Text";
import { useLayout } from "~/ui/layout/useLayout";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { Bench, Caption, note, Row } from "../Bench";

/**
 * Ids run from 1 to 40. At a line height of 32 the rows come to 1280, far more than the frame of
 * 240, so the end is reached only by scrolling.
 */
const rows = Array.from({ length: 40 }, (_, position) => ({ id: position + 1 }));
const frame = { borderWidth: 1, borderColor: theme.colors.border.secondary };

export function LayoutSection() {
  // The measured width goes into the caption, which shows that onLayout reports and follows a
  // change of the window.
  const { width, onLayout } = useLayout();
  // One piece of content for all three frames: a text above and a button below.
  const page = (
    <>
      <Text>上</Text>
      <PrimaryButton buttonLabel="下" height={36} />
    </>
  );
  // The second list has no data, so its renderItem has nothing to draw and the text for "no data"
  // stands in, with the footer still given.
  return (
    <Bench title="配置と文字">
      <Text>標準の文字です。直線や骨の字形は日本語のものです。😊</Text>
      <SmallGrayText>SmallGrayText</SmallGrayText>
      <Divider />
      <Layout onLayout={onLayout}>
        <Caption>{`ScreenTemplate (幅 ${width}): そのまま、スクロール、キーボード`}</Caption>
      </Layout>
      <Row>
        <Layout h={160} {...frame}>
          <ScreenTemplate>{page}</ScreenTemplate>
        </Layout>
        <Layout h={160} {...frame}>
          <ScreenTemplate enableScrollView enableKeyboardAvoidingView>
            {page}
          </ScreenTemplate>
        </Layout>
        <Layout h={160} {...frame}>
          <ScreenTemplate enableKeyboardAvoidingView backgroundImageSourceProp="/workbench/pictures/square">
            {page}
          </ScreenTemplate>
        </Layout>
      </Row>
      <Caption>FlatListTemplate</Caption>
      <Row>
        <Layout h={240} p={8} {...frame}>
          <FlatListTemplate
            data={rows}
            refreshable
            renderTop={() => <Text bold>40行</Text>}
            renderItem={({ item }) => <Text lineHeight={32}>{item.id}行目</Text>}
            onEndReached={() => note("最後の行")}
          />
        </Layout>
        <Layout h={240} p={8} {...frame}>
          <FlatListTemplate
            data={[]}
            renderItem={() => null}
            renderNoData={() => <Text>ありません</Text>}
            renderBottom={<Caption>フッター</Caption>}
          />
        </Layout>
      </Row>
    </Bench>
  );
}
