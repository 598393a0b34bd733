/*
 * Renders a static help page in three blocks: marks, certification badges and photo privacy. The
 * first two blocks are mapped from tables at module level that hold ready-made elements beside
 * their texts, so a new entry needs no change to the screen. The small components further down
 * give the blocks, body texts and chips one look. The close button lies over the scroll view,
 * outside its content, and leaves by going back in the navigation.
 */
import { useNavigation } from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import { Fragment, type ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { NewUserBadge } from "~/ui/icons/drawn/badges";
import { Divider } from "~/ui/layout/Divider";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { TertiaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { CertifiedChip } from "../body/CertifiedChip";
import { TopVelmoriaBadge } from "../body/TopVelmoriaBadge";
import { BadgeWithBalloon } from "./BadgeWithBalloon";

const { colors } = theme;

/**
 * The name also serves as the React key of its row, so two marks must not share one.
 */
const marks = [
  {
    mark: <TopVelmoriaBadge isTopVelmoria iconSize={26} />,
    name: "トップヴェルモリア",
    meaning: "審査を通過した会員様の中でも、特に人気の方に付与されます",
  },
  { mark: <NewUserBadge size={26} />, name: "新規登録", meaning: "審査を通過し、最近はじめられた会員様です" },
];

/**
 * These elements are created while the module loads, before the chip components below are reached.
 * That works because function declarations are hoisted; as const arrow functions they would throw
 * here. The styles they read are touched only at render, when the whole module has run.
 */
const certifications = [
  { chip: <PaleChip kind="identity" label="本人" />, meaning: "公的書類で、実在の人物と確認されています" },
  { chip: <PaleChip kind="job" label="職業" />, meaning: "各種書類で、所属や資格の保有が証明されています" },
  { chip: <PaleChip kind="income" label="年収" />, meaning: "証明書類で、現在の年収額が証明されています" },
  { chip: <CelebrityChip />, meaning: "所定の審査で、著名人と証明されています" },
];

/** Explains the marks that cards and profiles carry. */
export function CardDescriptionScreen() {
  const navigation = useNavigation();
  // The certification rows draw their divider above themselves, 0.7 thick at even places and 0.5
  // at odd ones. Four rows give 0.7, 0.5, 0.7, 0.5, and one more of 0.7 closes the list.
  return (
    <ScreenTemplate>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.blocks}>
        <Block title="マークについて" gap={8}>
          <Layout gap={12}>
            <Divider thickness={0.7} />
            {marks.map(({ mark, name, meaning }) => (
              <Fragment key={name}>
                <Layout gap={8}>
                  <Layout flexDirection="row" alignItems="center" gap={8}>
                    {mark}
                    <Text>{name}</Text>
                  </Layout>
                  <Body>{meaning}</Body>
                </Layout>
                <Divider thickness={0.7} />
              </Fragment>
            ))}
          </Layout>
        </Block>

        <Block title="認証バッジについて" gap={8}>
          <Text lineHeight={22} style={brokenByPhrase}>
            {
              "プロフィールの信頼性を証明しています。\nお相手に安心感を与え、マッチング率の向上につながります。\nまた、証明した方限定の特典もあります"
            }
          </Text>
          <Layout gap={12} mt={8}>
            {certifications.map(({ chip, meaning }, place) => (
              <Fragment key={meaning}>
                <Divider thickness={place % 2 === 0 ? 0.7 : 0.5} />
                <Layout gap={8} alignItems="flex-start">
                  {chip}
                  <Body>{meaning}</Body>
                </Layout>
              </Fragment>
            ))}
            <Divider thickness={0.7} />
          </Layout>
        </Block>

        <Block title="写真について" gap={4}>
          <Body>著名人や職業柄、写真を秘密にしたい会員様に配慮し、公開設定を変更できます。</Body>
          <Body>※マッチング率を高めたい場合は、公開設定を推奨します</Body>
        </Block>
      </ScrollView>

      <Layout position="absolute" bottom={0} left={SCREEN_PADDING_PX} right={SCREEN_PADDING_PX}>
        <TertiaryButton
          buttonLabel="閉じる"
          backgroundColor={colors.background.secondary}
          onPress={() => navigation.goBack()}
        />
      </Layout>
    </ScreenTemplate>
  );
}

/**
 * The gap applies between the heading and the children as well as between the children themselves.
 */
function Block({ title, gap, children }: { title: string; gap: number; children: ReactNode }) {
  return (
    <Layout gap={gap}>
      <Text role="heading" aria-level={2} bold fontSize={18}>
        {title}
      </Text>
      {children}
    </Layout>
  );
}

/**
 * Takes a plain string only, so that a meaning from the tables can be passed straight in.
 */
function Body({ children }: { children: string }) {
  return (
    <Text fontSize={14} lineHeight={22} style={brokenByPhrase}>
      {children}
    </Text>
  );
}

/**
 * The popup is left off, so the badge is a bare icon that does not react to a tap; the label
 * beside it already names it.
 */
function PaleChip({ kind, label }: { kind: "identity" | "job" | "income"; label: string }) {
  return (
    <CertifiedChip style={styles.chip}>
      <BadgeWithBalloon kind={kind} size={20} />
      <Text letterSpacing={0.32}>{label}</Text>
    </CertifiedChip>
  );
}

/**
 * The gradient runs from left to right, since start and end differ only in x. It brightens up to
 * 40% of the width, stays even until 60% and darkens again. White is passed to the icon because
 * its default colour is meant for use without this red ground.
 */
function CelebrityChip() {
  return (
    <LinearGradient
      colors={["#8D1D1C", "#DA0000", "#DA0000", "#8D1D1C"]}
      locations={[0, 0.4, 0.6, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.chip}
    >
      <BadgeWithBalloon kind="celebrity" size={18} color={colors.white} />
      <Text letterSpacing={0.32} color={colors.white}>
        著名人
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  // The room below lets the last block scroll clear of the button.
  blocks: { paddingTop: 24, paddingBottom: 95, gap: 32 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
  },
});
