// The codes sent by SMS and by e-mail. Nothing really goes out, so the code is a setting.
import { refusal } from "../refusal";
import type { World } from "../world";

export function sendCode(world: World, to: string) {
  world.sentCodes.set(to, { code: world.settings.verificationCode, isUsed: false });
}

/** A code that was sent works once. Where none was sent, it works at any time: a check needs no first step. */
export function redeemCode(world: World, to: string, code: string) {
  const sent = world.sentCodes.get(to);
  if (code !== (sent?.code ?? world.settings.verificationCode) || sent?.isUsed) {
    throw refusal("VerifyCodeUsecaseError:InvalidCode", "認証コードが正しくありません。もう一度お試しください。");
  }
  if (sent) sent.isUsed = true;
}
