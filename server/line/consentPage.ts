/*
 * Builds the page on which a person picks the account to log in with. Each choice is a plain link
 * whose address already carries the outcome, and so is the cancel link, so the page needs no
 * script or form.
 */
import { html } from "../http";
import { escaped } from "../pages/start/markup";

/** `nickname` is that of the member who logs in with the account. */
type Choice = { account: string; nickname?: string | null; address: string };

const css = `
  body { max-width: 420px; margin: 0 auto; padding: 32px 20px; background: #fff; color: #3E3A39; font: 15px/1.7 system-ui, sans-serif; }
  h1 { margin: 0 0 12px; font-size: 22px; }
  aside { padding: 10px 14px; border-radius: 8px; background: #FAF9F0; color: #666; font-size: 13px; }
  p { margin: 24px 0 12px; }
  a { display: flex; justify-content: space-between; gap: 12px; margin-top: 8px; padding: 13px 16px; border: 1px solid #E5E5E4; border-radius: 8px; color: inherit; text-decoration: none; }
  a:hover { border-color: #06C755; }
  a span { color: #666; }
  a.decline { justify-content: center; margin-top: 24px; border-color: transparent; background: #F8F8F8; }
`;

/**
 * The address is escaped too, because its query joins fields with "&". The browser turns the
 * reference back into the sign when it reads the attribute. An account without a nickname is shown
 * as not registered.
 */
const row = ({ account, nickname, address }: Choice) =>
  `<a href="${escaped(address)}"><b>${escaped(account)}</b> <span>${escaped(nickname ?? "未登録")}</span></a>`;

export const consentPage = (choices: Choice[], declineAddress: string) =>
  html(`<!doctype html>
<html lang="ja">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>LINEログイン</title>
<style>${css}</style>
<h1>LINEログイン</h1>
<aside>このページは動作確認用のサンプルです。LINEには接続しません。</aside>
<p>ヴェルモリアで使うアカウントを選んでください。</p>
${choices.map(row).join("\n")}
<a class="decline" href="${escaped(declineAddress)}">キャンセル</a>`);
