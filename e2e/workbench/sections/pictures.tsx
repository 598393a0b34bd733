/*
 * Draws pictures that load, come late, fail or have no address at all, next to a photo to pinch
 * and pictures that find their own height. A button draws the samples again without changing their
 * addresses, which shows whether a picture keeps still through a redraw. Another swaps address and
 * width together.
 */
import { useState } from "react";
import { Layout } from "~/ui/layout/Layout";
import { AutoHeightImage } from "~/ui/pictures/AutoHeightImage";
import { Image, type ImageProps } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import fallback from "../../../assets/icon.png";
import logo from "../../../assets/logo.webp";
import { Bench, Caption, Opener, Row } from "../Bench";
import { PinchablePhoto } from "./overlays/pinch";

/**
 * `rest` is spread last, so a sample can override the defaults given to `Image` as well as add
 * properties such as `fallbackSource`.
 */
function Sample({ label, path, ...rest }: { label: string; path?: string } & Partial<ImageProps>) {
  "use no memo"; // Like many callers, this hands over a new `source` at every draw.
  // A path of "square" gives "/workbench/pictures/square", and a query in the path is carried
  // along. Without a path the object is still passed, with an undefined `uri`, which is the case
  // of the sample labelled 指定なし.
  const source = { uri: path && `/workbench/pictures/${path}` };
  return (
    <Layout role="figure" aria-label={label} gap={4}>
      <Image
        source={source}
        width="100%"
        height={108}
        layoutProps={{ backgroundColor: theme.colors.baseBackground }}
        {...rest}
      />
      <Caption>{label}</Caption>
    </Layout>
  );
}

function AutoHeightSamples() {
  const [isChanged, setChanged] = useState(false);
  // One press changes the address and the width in the same draw: from the wide picture at 160 to
  // the square one at 100. The bundled logo changes only its width, so its height has to follow
  // from that alone.
  const width = isChanged ? 100 : 160;
  return (
    <>
      <Row>
        <Layout role="figure" aria-label="高さは自動">
          <AutoHeightImage
            source={{ uri: `/workbench/pictures/${isChanged ? "square" : "wide"}?auto` }}
            width={width}
          />
        </Layout>
        <Layout role="figure" aria-label="同梱の画像">
          <AutoHeightImage source={logo} width={width} />
        </Layout>
      </Row>
      <Opener label="画像と幅を変える" onPress={() => setChanged(!isChanged)} />
    </>
  );
}

export function PicturesSection() {
  // Starts at 1, and a press makes it 2, which turns the `testID` of all six samples from "draw-1"
  // into "draw-2".
  const [draws, setDraws] = useState(1);
  // A property that changes, or the React Compiler would spare the pictures the new draw.
  const testID = `draw-${draws}`;
  return (
    <Bench title="画像">
      <Row>
        <Sample label="正方形" path="square" testID={testID} />
        <Sample label="横長" path="wide" contentFit="contain" testID={testID} />
        <Sample label="遅い" path="late?delayMs=2000" testID={testID} />
      </Row>
      <Row>
        <Sample label="失敗、代わりあり" path="missing?status=404" fallbackSource={fallback} testID={testID} />
        <Sample label="失敗、代わりなし" path="gone?status=404" testID={testID} />
        <Sample label="指定なし" testID={testID} />
      </Row>
      <Opener label="描き直す" onPress={() => setDraws(draws + 1)} />
      <PinchablePhoto />
      <AutoHeightSamples />
    </Bench>
  );
}
