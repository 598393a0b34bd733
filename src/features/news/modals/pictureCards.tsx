/*
 * Draws the news that consist of a picture alone, where the picture itself is the button. Both
 * cards share one frame, which shrinks to the fitted picture. A press first closes the modal, and
 * the card's action runs after that.
 */
import type { ActionNews } from "~/api/records";
import { UserEvent } from "~/member/analytics/useUserEvent";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { NewsCardFrame, useCardRoom } from "./NewsCardFrame";
import { fittedSize, type NewsPicture } from "./newsPicture";
import { openNewsAddress } from "./openNewsAddress";
import { usePressLog } from "./usePressLog";

type Props = { news: ActionNews; picture: NewsPicture };

export function ImageOnlyNewsModalContent({ news, picture }: Props) {
  const logPress = usePressLog(news, UserEvent.OnPressFlexibleNewsModalCTA);

  function act() {
    void openNewsAddress(news);
    logPress();
  }
  // Without an address `onPressed` is left out, which disables the press, so neither opening nor
  // logging happens.
  return (
    <PictureCard
      news={news}
      picture={picture}
      activeOpacity={0.9}
      onPressed={news.primaryButtonUrl ? act : undefined}
    />
  );
}

export function FullImageModalContent({ news, picture }: Props) {
  // Unlike the card above, this one records no press and takes presses even when the news has no
  // address.
  return <PictureCard news={news} picture={picture} activeOpacity={0.8} onPressed={() => openNewsAddress(news)} />;
}

type PictureCardProps = Props & {
  activeOpacity: number;
  /** Runs once the modal has gone. Without it the picture takes no press. */
  onPressed?(): void;
};

function PictureCard({ news, picture, activeOpacity, onPressed }: PictureCardProps) {
  // With a ratio of 2 and a room of 300 by 400, the width is min(300, 400 / 2) = 200 and the
  // height 400.
  const size = fittedSize(picture, useCardRoom());
  return (
    <NewsCardFrame room={size}>
      <Touchable
        aria-label={news.title || "お知らせの画像"}
        activeOpacity={activeOpacity}
        disabled={!onPressed}
        onPress={() => closeModal({ onClosed: onPressed })}
      >
        <Image source={picture.uri} {...size} contentFit="cover" />
      </Touchable>
    </NewsCardFrame>
  );
}
