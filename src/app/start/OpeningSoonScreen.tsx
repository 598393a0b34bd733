import { useCurrentUserQuery } from "~/api/generated";
import { useAuth } from "~/core/signIn/AuthProvider";
import { FullWindowNotice } from "./FullWindowNotice";

/** Holds the navigator's place until there is one, and says who is signed in. */
export function OpeningSoonScreen() {
  const { auth } = useAuth();
  const { data, error } = useCurrentUserQuery({ skip: !auth });
  const nickname = data?.currentUser?.profile.nickname;

  let text = "ログインしていません";
  if (nickname) text = `${nickname}さんとしてログインしています`;
  else if (auth) text = error ? "通信に失敗しました。" : "確認しています...";

  return <FullWindowNotice title="ただいま準備中です" text={text} />;
}
