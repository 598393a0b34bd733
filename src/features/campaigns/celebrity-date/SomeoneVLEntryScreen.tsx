/*
 * Shows one round of the campaign: its picture on top and below it the view that fits the round's
 * state. The hook supplies the round and the entry action. Once an entry is held in the cache,
 * this same screen renders again as entered.
 */
import { useRef } from "react";
import { ScrollView } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { EntryForm } from "./EntryForm";
import type { PageData, Someone } from "./round";
import { RoundDescription } from "./RoundDescription";
import { Section } from "./Section";
import { SomeoneVLResult } from "./SomeoneVLResult";
import { useSomeoneVLEntryScreen } from "./useSomeoneVLEntryScreen";

export function SomeoneVLEntryScreen() {
  const scrollView = useRef<ScrollView>(null);
  // After an entry the "entered" section appears above the description, while the pressed form
  // stood below it, hence the jump to the top.
  const { someone, enter } = useSomeoneVLEntryScreen({
    onEntered: () => scrollView.current?.scrollTo({ y: 0, animated: false }),
  });
  const page = someone?.someonePageData;
  return (
    <ScrollView ref={scrollView}>
      {someone && page && (
        <>
          <Image source={page.mainImageUrl} width="100%" height={292} hideLoading />
          <Layout px={SCREEN_PADDING_PX} pt={22} pb={200} gap={32}>
            <RoundView someone={someone} page={page} onEnter={() => enter(someone)} />
          </Layout>
        </>
      )}
    </ScrollView>
  );
}

/**
 * A published result wins over an entry, and an entry over a closed round, so a member who entered
 * still sees "応募済み" after closing.
 */
function RoundView({ someone, page, onEnter }: { someone: Someone; page: PageData; onEnter(): void }) {
  if (someone.isResultPublished) return <SomeoneVLResult status={someone.screeningStatus} page={page} />;
  if (someone.isEntered) {
    return (
      <>
        <Section head={page.entered?.head} body={page.entered?.body} />
        <RoundDescription page={page} />
        <PrimaryButton disabled buttonLabel="応募済み" />
      </>
    );
  }
  // Only an explicit `false` opens the form; null or undefined counts as closed.
  return (
    <>
      <RoundDescription page={page} />
      {(someone.isEntryClosed ?? true) ? (
        <PrimaryButton disabled buttonLabel="応募期間は終了しました" />
      ) : (
        <EntryForm onEnter={onEnter} />
      )}
    </>
  );
}
