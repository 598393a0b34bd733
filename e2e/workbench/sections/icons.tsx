/*
 * Draws the icons on labelled shelves and then goes through every value of IconName, so a name
 * added there appears without a change here. The shelves hold what the list of names cannot show:
 * default colours, disabled looks, the star's colours and a name that does not exist. The gold
 * badges are drawn twice, and a button hides the first set to show whether the second depends on
 * it.
 */
import { type ReactNode, useState } from "react";
import { AppIcon } from "~/ui/icons/AppIcon";
import * as badges from "~/ui/icons/drawn/badges";
import * as likes from "~/ui/icons/drawn/likes";
import * as marks from "~/ui/icons/drawn/marks";
import { IconName } from "~/ui/icons/iconNames";
import * as plain from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { Bench, Caption, Opener } from "../Bench";

const { colors } = theme;
/**
 * Names drawn in one size and on a wider tile than the others.
 */
const pictures: IconName[] = ["companyNamePrivate", "jobCertifyText"];

export function IconsSection() {
  // Only ever set to true, so the first set comes back with a new load of the page.
  const [isFirstHidden, setIsFirstHidden] = useState(false);
  // The first set is hidden with display "none" and not unmounted, so its elements stay in the
  // document ahead of the second set. That matters to drawings that refer to parts by id: a
  // browser takes the first element with that id, hidden or not. The outer box keeps its height of
  // 56, so nothing below moves up when the set goes.
  return (
    <Bench title="アイコン">
      {/* These stand first in the page, as the badges of a screen further down the stack would. */}
      <Layout h={56}>
        <Layout style={{ display: isFirstHidden ? "none" : "flex" }}>
          <GoldBadges label="一つ目のバッジ" />
        </Layout>
      </Layout>
      <GoldBadges label="二つ目のバッジ" />
      <Opener label="一つ目を隠す" onPress={() => setIsFirstHidden(true)} />

      <Shelf label="名前のないアイコン">
        <marks.AlertCircle />
        <marks.AlertCircle size={18} color={colors.icon.warn} />
        <badges.NewUserBadge size={26} />
        <plain.BackIcon />
        <plain.HeartDashedIcon />
        <plain.SpeakerIcon />
        <plain.SpeakerMuteIcon />
        <plain.TicketOutlinedIcon />
      </Shelf>
      <Shelf label="それぞれの色">
        <marks.CheckCircleIcon size={20} />
        <marks.ExchangeIcon />
        <marks.PlusIcon />
        <marks.TicketIcon />
        <marks.NewBubbleIcon />
        <likes.SkipIcon />
        <badges.TrustModeIcon />
        <plain.AlertIcon />
        <plain.GiftIcon />
      </Shelf>
      <Shelf label="押せないとき">
        <likes.SuperLikeIcon size={32} disabled />
        <likes.HyperLikeIcon size={32} disabled />
        <likes.UltraLikeIcon size={32} disabled />
        <likes.MessageLikeIcon size={32} color={colors.gray} />
        <likes.SkipIcon size={32} fillColor={colors.icon.secondary} />
        <badges.TrustModeIcon size={32} disabled />
      </Shelf>
      <Shelf label="ランクの星">
        {(["yellow", "green", "bronze", "silver", "gold"] as const).map((color) => (
          <badges.StarIcon key={color} size={32} color={color} />
        ))}
        <badges.StarIcon size={32} color="silver" enableShadow={false} />
      </Shelf>
      <Shelf label="知らない名前">
        <AppIcon icon={"unknown" as IconName} />
      </Shelf>

      <Layout flexDirection="row" rowGap={12} style={{ flexWrap: "wrap" }}>
        {Object.values(IconName).map((name) => (
          <NamedIcon key={name} name={name} />
        ))}
      </Layout>
    </Bench>
  );
}

/**
 * An ordinary icon is drawn at 20, 24 and 40, a picture at 40 only. The figure carries the name as
 * its label, so each one can be found by it.
 */
function NamedIcon({ name }: { name: IconName }) {
  const isPicture = pictures.includes(name);
  // Three tiles of 33.3% make 99.9% and fit on a line; a little more each and the third would
  // wrap. Pictures take half a line. The "line" icon gets a coloured ground of its own, the others
  // none.
  return (
    <Layout w={isPicture ? "50%" : "33.3%"} gap={2} alignItems="flex-start">
      <Layout
        role="figure"
        aria-label={name}
        h={44}
        flexDirection="row"
        alignItems="center"
        gap={4}
        backgroundColor={name === "line" ? colors.external.line.background : undefined}
      >
        {(isPicture ? [40] : [20, 24, 40]).map((size) => (
          <AppIcon key={size} icon={name} size={size} />
        ))}
      </Layout>
      <Text fontSize={9}>{name}</Text>
    </Layout>
  );
}

/**
 * The label is the only difference between the two sets, and it is what tells their groups apart.
 */
function GoldBadges({ label }: { label: string }) {
  return (
    <Shelf label={label}>
      <badges.CertifiedBadgeIcon size={32} />
      <badges.IdentifyBadgeIcon size={32} />
      <badges.IncomeConfirmBadgeIcon size={32} />
      <badges.JobCertifyBadgeIcon size={32} />
      <badges.TopVelmoriaBadgeIcon size={32} />
      <badges.TopVelmoriaLargeBadgeIcon size={32} />
    </Shelf>
  );
}

/**
 * The label is given twice: as a caption to read and as the name of the group, by which the icons
 * in it can be found.
 */
function Shelf({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Layout gap={4}>
      <Caption>{label}</Caption>
      <Layout role="group" aria-label={label} flexDirection="row" alignItems="center" gap={12}>
        {children}
      </Layout>
    </Layout>
  );
}
