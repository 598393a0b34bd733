/*
 * Builds the title and the message text for sharing a referral code.
 */
import { REFERRAL_INVITATION_PAGE_URL } from "~/core/settings/webAddresses";

const title = "あなたをヴェルモリアに推薦します！";

/**
 * The code is inserted as given; an empty one leaves its label with nothing after it.
 */
export const invitationWith = (code: string) => ({
  title,
  message: [
    title,
    "",
    "あなたを特別にヴェルモリアに推薦します✨",
    "",
    "推薦コードで入会すると、審査が通りやすくなります！",
    "",
    "▼ 推薦コードで登録する手順",
    "① このリンクからアプリをインストール",
    REFERRAL_INVITATION_PAGE_URL,
    "② 登録時に推薦コードを入力",
    `推薦コード：${code}`,
    "",
    "▼ 審査に通りやすい写真のコツ",
    "・お顔がはっきり写っている写真",
    "・清潔感のある服装・髪型",
    "※ 複数人写真や加工が強い写真は\u{1F645}\u200D\u2640\uFE0F",
  ].join("\n"),
});
