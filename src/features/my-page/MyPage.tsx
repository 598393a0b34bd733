/*
 * Lays out the member's own page as one scrolling column, with its data and the opening of menu
 * entries supplied by `useMyPage`. The menu stands outside the padded block because its rows bring
 * their own side padding.
 */
import { ScrollView } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { TopArea } from "./banners/TopArea";
import { MyPageMenu } from "./MyPageMenu";
import { MyProfileSmallCard } from "./MyProfileSmallCard";
import { UserStatusArea } from "./status/UserStatusArea";
import { useMyPage } from "./useMyPage";

export function MyPage() {
  const { currentUser, menu, open, bottomInset } = useMyPage();
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottomInset + 16 }}>
      <Layout px={SCREEN_PADDING_PX} pt={16} pb={20} gap={20}>
        <TopArea />
        <MyProfileSmallCard user={currentUser} />
        <UserStatusArea />
      </Layout>
      <MyPageMenu entries={menu} onOpen={open} />
    </ScrollView>
  );
}
