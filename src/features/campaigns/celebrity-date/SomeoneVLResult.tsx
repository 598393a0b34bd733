/*
 * Turns the screening status into the result part of the entry screen. Passed and pending members
 * share one layout, which differs in the page data, the form texts and the picture; the rest get
 * the failed text. The form button puts the member's uuid and nickname into the address and hands
 * it to the form screen through navigation.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { eventFormAddress, type PageData, type Someone } from "./round";
import { Section } from "./Section";

const confirmation = {
  head: "デート参加確定フォーム",
  body: "フォームにご回答いただき、正式にデートへの参加を確定とさせていただきます。",
  title: "あの人とデート！参加確定フォーム",
};
const waitingList = {
  head: "繰り上げ当選参加希望の方はこちら",
  body: "下記フォームにご回答をいただくことで、繰り上げ当選への参加を希望するとさせていただきます。",
  title: "あの人とデート！参加希望フォーム",
};

export function SomeoneVLResult({ status, page }: { status: Someone["screeningStatus"]; page: PageData }) {
  switch (status) {
    case "Passed":
      return <DateDetails event={page.passed} form={confirmation} showsPicture />;
    case "Pending":
      return <DateDetails event={page.pending} form={waitingList} />;
    case "Failed":
    case "Entry":
    case "Ashikiri":
    case "CSAshikiri":
      return <Section head={page.failed?.head} body={page.failed?.body} />;
    // Null and statuses not listed above land here and get the failed body without its heading.
    default:
      return <Section body={page.failed?.body} />;
  }
}

/**
 * `typeof confirmation` fits both forms, since `waitingList` has the same three text fields.
 */
type DateProps = { event: PageData["passed" | "pending"]; form: typeof confirmation; showsPicture?: boolean };

function DateDetails({ event, form, showsPicture }: DateProps) {
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();

  // Built at the press from the current member. With uuid "id-1" and no nickname,
  // "?u=USER_ID&n=NICKNAME" becomes "?u=id-1&n=".
  function openForm() {
    const eventFormUrl = eventFormAddress(event?.eventFormUrl, {
      uuid: currentUser?.uuid,
      nickname: currentUser?.profile.nickname,
    });
    navigation.navigate("SomeoneVLEventForm", { eventFormUrl, title: form.title });
  }

  // The picture's negative side margins offset the padding that the entry screen puts around this
  // view. Where `event` lacks a value, Section drops the body and the label stays.
  return (
    <Layout gap={16}>
      <Section head={event?.head} body={event?.body} />
      {showsPicture && (
        <Image
          source={event?.eventImageUrl}
          width="100%"
          height={835}
          contentFit="contain"
          layoutProps={{ mx: -SCREEN_PADDING_PX }}
        />
      )}
      <Section gap={8} head="日時" body={event?.eventDate} />
      <Section gap={8} head="場所" body={event?.eventLocation} />
      <Section gap={8} head="参加費" body="無料" />
      <Layout py={8}>
        <Divider />
      </Layout>
      <Section gap={8} head={form.head} body={form.body} />
      <Section gap={8} head="回答期日" body={event?.eventEntryDeadLine} />
      <PrimaryButton buttonLabel="フォームに回答する" borderColor="transparent" onPress={openForm} />
      <Text fontSize={12} color={theme.colors.text.secondary}>
        ※応募フォームへ遷移します
      </Text>
    </Layout>
  );
}
