/*
 * Draws a page of notice components in fixed variants, so that their looks and edge values can be
 * seen side by side. Two samples carry state of their own: one counts presses and covers its
 * opener with a popup, the other shows a balloon until the balloon calls back. Callbacks are
 * passed to the helpers of Bench, which is how a press or a finished fade leaves a trace on the
 * page.
 */
import { useEffect, useState } from "react";
import { IdentifierIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer, AlertBoxWithButton } from "~/ui/notices/AlertBox";
import { Badge, BadgeNotify } from "~/ui/notices/Badge";
import { BalloonPopup } from "~/ui/notices/BalloonPopup";
import { Banner } from "~/ui/notices/Banner";
import { BulletText } from "~/ui/notices/BulletText";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Popup } from "~/ui/notices/Popup";
import { StatusLabel } from "~/ui/notices/StatusLabel";
import { PrimaryButton } from "~/ui/press/Button";
import { Touchable } from "~/ui/press/Touchable";
import picture from "../../../assets/icon.png";
import { Bench, note, noting, Opener, Row, Wrap } from "../Bench";

/**
 * `as const` keeps the literal names, so that each one fits the `type` property. The name is also
 * the React key and the visible text, so it has to stay unique in this list.
 */
const boxTypes = ["info", "infoWithoutShadow", "error", "errorWithShadow", "warn", "inactive"] as const;
/**
 * Shared by both banners below, which differ in their label and in `isAd`, so a difference in
 * looks comes from that flag.
 */
const banner = { imageUrl: "/workbench/pictures/wide", width: 169, height: 64 };

export function NoticesSection() {
  return (
    <Bench title="お知らせ">
      <Row>
        <MatchNotice />
        <ExplainedBadge />
      </Row>
      <Wrap>
        {boxTypes.map((type) => (
          <AlertBoxContainer key={type} type={type}>
            <Text fontSize={12}>{type}</Text>
          </AlertBoxContainer>
        ))}
      </Wrap>
      <AlertBoxWithButton
        title="本人確認をしましょう"
        text="絞り込みを利用するには本人確認書類の提出が必要です"
        buttonLabel="提出"
        {...noting("提出")}
      />
      <AlertBoxWithButton imageSource={picture} text="お知らせがあります" buttonLabel="確認" buttonIcon />
      <AlertBoxWithButton
        type="error"
        text="写真が否認されました"
        fontSize={14}
        fontWeight="600"
        buttonLabel="再提出"
      />
      <Wrap>
        <StatusLabel type="Campaign" text="キャンペーン中" />
        <StatusLabel type="Info" text="ご案内" />
        <StatusLabel type="Waiting" text="確認中" />
        <StatusLabel type="Error" text="否認" />
        <StatusLabel type="Error" text="詳細を確認し、再提出してください。一行に収まらないときは折り返します" />
      </Wrap>
      <Wrap>
        {[0, 7, 99, 100].map((count) => (
          <Badge key={count} count={count} />
        ))}
        <Badge count={12} px={3} py={0} fontSize={10} />
        <Badge count={3} size={14} fontSize={10} />
        <BadgeNotify />
      </Wrap>
      <Layout gap={4}>
        <BulletText>購入チケット：180日間</BulletText>
        <BulletText fontSize={14}>書類にマイナンバーの記載がある場合は、塗りつぶす等して隠してください</BulletText>
        <BulletText fontSize={12} pl={16}>
          その他のボーナスチケット：期限なし
        </BulletText>
      </Layout>
      <Row>
        <Banner {...banner} accessibilityLabel="キャンペーン" {...noting("キャンペーン")} />
        <Banner {...banner} accessibilityLabel="広告" isAd {...noting("広告")} />
      </Row>
      <ErrorRetryView onRetry={(...given) => note(`再試行(${given})`)} />
    </Bench>
  );
}

/** Covers its own opener, and stays there after it has faded. */
function MatchNotice() {
  // Counts the presses and serves as the popup's key. 0 means that nothing was opened yet. The
  // first press makes it 1 and mounts a popup; a second makes it 2, and since the key differs,
  // React drops the old popup and mounts a new one whose delay starts afresh. Nothing sets it back
  // to 0, so the popup stays mounted after its fade.
  const [match, setMatch] = useState(0);
  return (
    <>
      <Opener label="マッチング" onPress={() => setMatch(match + 1)} />
      {match > 0 && (
        <Popup key={match} fadeOutStartDelay={5000} style={{ inset: 0 }}>
          <PrimaryButton buttonLabel={`${match}人目と成立`} {...noting("メッセージへ")} />
        </Popup>
      )}
    </>
  );
}

/** Like a screen with a countdown, it hands its balloon a new `onFadeOut` every second. */
function ExplainedBadge() {
  "use no memo";
  const [isExplained, setExplained] = useState(false);
  // The value is never read. Setting it to a new time is what forces the redraw, and with the
  // compiler's memoization switched off above, each redraw makes a new `removeBalloon`.
  const [, setNow] = useState(0);
  // The empty dependency list gives one interval for each mount, and the cleanup stops it at
  // unmount.
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  // Unmounts the balloon and leaves a note, so a missing note shows that the fade never reported
  // its end. A balloon that began its wait again at each new callback would be held open by the
  // redraws, which come every second.
  function removeBalloon() {
    setExplained(false);
    note("onFadeOut");
  }

  return (
    <Layout mt={14} style={{ alignSelf: "center" }}>
      <Touchable aria-label="本人確認" onPress={() => setExplained(true)}>
        <IdentifierIcon />
      </Touchable>
      {isExplained && (
        <BalloonPopup style={{ top: -32, left: -52, width: 104, height: 24 }} onFadeOut={removeBalloon}>
          <Text fontSize={12} align="center">
            本人確認済み
          </Text>
        </BalloonPopup>
      )}
    </Layout>
  );
}
