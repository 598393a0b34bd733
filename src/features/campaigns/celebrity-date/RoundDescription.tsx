/*
 * Lays out the description of a campaign round as a run of sections. The introductions, the
 * period, the date and the picture of the steps come from the round's entry, while the conditions
 * and notes are fixed texts. The required profile rate is the same constant that EntryForm checks,
 * so the text and the check change together. The links to social media are built from whichever
 * addresses the entry has.
 */
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { Bullet } from "../Bullet";
import { NUMBER_OF_ENOUGH_PROFILE_INPUT_RATE, type PageData } from "./round";
import { bodyText, Section } from "./Section";

/** What members read before and after their entry alike. */
export function RoundDescription({ page: { entry, nickname } }: { page: PageData }) {
  // The entry may be missing: its fields are then passed on as undefined, while the fixed texts
  // still appear. A missing nickname leaves its place in the sentence empty.
  return (
    <>
      <Section head={entry?.introHead} body={entry?.introBody} />
      <Section head={entry?.intro2Head} body={entry?.intro2Body}>
        <SocialLinks addresses={{ 公式Instagram: entry?.instagramUrl, 公式X: entry?.xUrl }} />
      </Section>
      <Section head="応募期間" body={entry?.entryPeriod} />
      <Section head="デート日程" body={entry?.eventDate} />
      <Section head="参加の流れ" gap={0}>
        <Image
          source={entry?.entryFlowImageUrl}
          width="100%"
          height={530}
          contentFit="contain"
          hideLoading
          layoutProps={{ left: -5 }}
        />
      </Section>
      <Section head="応募条件">
        <Layout gap={4}>
          <Bullet {...bodyText}>ヴェルモリアをご利用中の会員様</Bullet>
          <Bullet {...bodyText}>本人確認済み</Bullet>
          <Bullet {...bodyText}>{`プロフィール入力率${NUMBER_OF_ENOUGH_PROFILE_INPUT_RATE}%以上`}</Bullet>
          <Text fontSize={12} color={theme.colors.text.secondary} style={[brokenByPhrase, { marginLeft: 16 }]}>
            ご自身のマイページで入力率をご確認ください
          </Text>
          <Bullet
            {...bodyText}
          >{`アプリ内でご登録したプロフィール情報を${nickname ?? ""}に公開することをご了承いただける方`}</Bullet>
          <Layout pl={16}>
            <Bullet {...bodyText}>本人確認や各種証明に使用した個人情報は一切公開されません</Bullet>
          </Layout>
        </Layout>
      </Section>
      <Section
        head="注意事項"
        gap={8}
        body="本キャンペーンの内容や期間は予告なく変更させていただくことがございます。あらかじめご了承ください"
      />
    </>
  );
}

/**
 * Takes the addresses by the name to show. The names serve as link text and as React keys, and the
 * links follow the order in which the object lists them.
 */
function SocialLinks({ addresses }: { addresses: Record<string, string | null | undefined> }) {
  // Drops null, undefined and empty addresses before anything is counted, so the check for more
  // than one link sees only those that are shown. With both addresses each link gets a "・"; with
  // one alone it stands without a mark.
  const links = Object.entries(addresses).filter(([, address]) => address);
  // With no address left this gives an empty list, which draws nothing. A link that fails to open
  // is reported and does not disturb the page.
  return links.map(([name, address]) => (
    <Layout key={name} flexDirection="row" alignItems="center">
      {links.length > 1 && <Text>・</Text>}
      <Link
        text={name}
        color={theme.colors.text.primary}
        hitSlop={6}
        onPress={() => openURL(address).catch(reportError)}
      />
    </Layout>
  ));
}
