/*
 * Answers the operations by which a person enters, stays in and leaves the service. Phone and ID
 * token logins and sign-ups turn their input into an identity, hand it to logIn or signUp, and end
 * in signedIn, which adds tokens to the member's own view. The forMembers entries receive a visit
 * that already carries `me`, and change that member in place. A verification code has two steps:
 * one operation sends it, and a later one redeems it before anything is changed.
 */
import type * as Op from "~/api/generated";
import { BonusTicketCountEnum as grants } from "~/member/tickets/bonusTickets";
import {
  byIdToken,
  byPhone,
  checkMayComeBack,
  hasRenewingWebPlan,
  hasWithdrawn,
  isInUse,
  isMobileNumber,
  logIn,
  signUp,
  withdraw,
} from "../world/joining/accounts";
import { redeemCode, sendCode } from "../world/joining/codes";
import type { Member } from "../world/members/member";
import { ownView } from "../world/members/views";
import { refusal, UNAUTHORIZED } from "../world/refusal";
import { chargeTickets, grantTicketsOnce } from "../world/tickets";
import { issueAccessToken, issueRefreshToken, issueTokens } from "../world/joining/tokens";
import type { MemberVisit, Visit, World } from "../world/world";
import type { Family } from "./family";

/**
 * With no member the whole answer is null instead of an error, so a caller has to read null as
 * "nobody was signed in". Otherwise the view and the tokens come back in one object.
 */
const signedIn = (visit: Visit, member: Member | undefined) =>
  member ? { user: ownView(visit, member), ...issueTokens(visit.world, member.id) } : null;

/**
 * Both a login by token and a return to the foreground end here. The reported permissions
 * overwrite the stored ones, and the view is built last so that it shows the new values.
 */
function takeDeviceReport({ input }: Op.LoginWithTokenMutationVariables, visit: MemberVisit) {
  const { me, world } = visit;
  me.hasPushNotifyPermission = input.hasPushNotifyPermission;
  me.userSetting.hasTrackingPermission = input.hasTrackingPermission;
  me.lastAccessedAt = world.clock.text();
  me.onlineStatus = "Online";
  return ownView(visit, me);
}

/**
 * Runs both before a code is sent and before the address is saved. The member's own present
 * address does not count as taken, nor does that of a withdrawn member.
 */
function checkEmail({ world, me }: MemberVisit, email: string) {
  const isTaken = [...world.members.values()].some(
    (other) => other !== me && other.email === email && !hasWithdrawn(other),
  );
  if (isTaken || email.length > 254 || !/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email)) {
    throw refusal("EmailUsecaseError:NotUsable", "このメールアドレスは使用できません");
  }
}

/**
 * For operations that need an existing record: an unknown id throws here, whereas the tmpUser
 * query simply answers nothing.
 */
function tmpUserOf(world: World, id: number) {
  const tmpUser = world.tmpUsers.get(id);
  if (!tmpUser) throw refusal("TmpUserUsecaseError:NotFound", "登録情報が見つかりません");
  return tmpUser;
}

export const signIn: Family = {
  forAnyone: {
    sendVerificationCode({ phoneNumberInput: { phoneNumber } }: Op.SendVerificationCodeMutationVariables, { world }) {
      // A number of the wrong form answers false, not an error. The next check stands before
      // sendCode, so that whatever it throws keeps the code from being sent.
      if (!isMobileNumber(phoneNumber)) return false;
      checkMayComeBack(world, byPhone(phoneNumber));
      sendCode(world, phoneNumber);
      return true;
    },

    loginWithPhone({ loginWithPhoneInput: input }: Op.LoginWithPhoneMutationVariables, visit) {
      // The code is redeemed first: if that throws, logIn is never reached.
      redeemCode(visit.world, input.phoneNumber, input.verificationCode);
      return signedIn(visit, logIn(visit.world, byPhone(input.phoneNumber)));
    },
    loginWithLine: ({ loginWithLineInput: input }: Op.LoginWithLineMutationVariables, visit) =>
      signedIn(visit, logIn(visit.world, byIdToken(visit.world, "Line", input.idToken))),
    loginWithApple: ({ loginWithAppleInput: input }: Op.LoginWithAppleMutationVariables, visit) =>
      signedIn(visit, logIn(visit.world, byIdToken(visit.world, "Apple", input.idToken))),

    signUpWithPhone: ({ signUpWithPhoneInput: input }: Op.SignUpWithPhoneMutationVariables, visit) =>
      signedIn(visit, signUp(visit.world, byPhone(input.phoneNumber ?? ""), input)),
    signUpWithLine: ({ signUpWithLineInput: input }: Op.SignUpWithLineMutationVariables, visit) =>
      signedIn(visit, signUp(visit.world, byIdToken(visit.world, "Line", input.idToken), input)),
    signUpWithApple: ({ signUpWithAppleInput: input }: Op.SignUpWithAppleMutationVariables, visit) =>
      signedIn(visit, signUp(visit.world, byIdToken(visit.world, "Apple", input.idToken), input)),

    refreshAccessToken({ refreshAccessTokenInput: input }: Op.RefreshAccessTokenMutationVariables, { world }) {
      const issued = world.refreshTokens.get(input.refreshToken);
      // An unknown token and a token of another user both answer null, without an error. Only the
      // token's own user gets as far as the 401 for an ended one.
      if (issued?.userId !== input.userId) return { accessToken: null };
      if (issued.isEnded) throw refusal(undefined, UNAUTHORIZED, { statusCode: 401 });
      return { accessToken: issueAccessToken(world, input.userId) };
    },

    upsertTmpUser({ input }: Op.UpsertTmpUserMutationVariables, { world }) {
      const now = world.clock.text();
      // Without an id a new record begins. With an id that is unknown, tmpUserOf throws, so a
      // client cannot create a record under a number of its own.
      const tmpUser = input.id ? tmpUserOf(world, input.id) : { id: world.nextId(), createdAt: now };
      // The copy keeps createdAt and any earlier fields, and replaces the stored record below.
      const updated = { ...tmpUser, updatedAt: now, lastAccessedAt: now };
      // A report without a push token leaves the earlier one in place.
      if (input.expoPushToken) Object.assign(updated, { expoPushToken: input.expoPushToken });
      world.tmpUsers.set(updated.id, updated);
      return updated;
    },
    tmpUser: ({ id }: Op.TmpUserQueryVariables, { world }) => world.tmpUsers.get(id),
    // The flag is added to a copy, so it follows the current settings and is not stored with the
    // record. The deferral below writes into the stored record instead.
    assignPushPermissionAbGroup: ({ tmpUserId }: Op.AssignPushPermissionAbGroupMutationVariables, { world }) => ({
      ...tmpUserOf(world, tmpUserId),
      featureFlagPushSoftPromptEnabled: world.settings.featureFlagPushSoftPromptEnabled,
    }),
    deferPushPermissionSoftPrompt: ({ tmpUserId }: Op.DeferPushPermissionSoftPromptMutationVariables, { world }) =>
      Object.assign(tmpUserOf(world, tmpUserId), { pushSoftPromptDeferredAt: world.clock.text() }),
  },

  forMembers: {
    loginWithToken: takeDeviceReport,
    updateUserInfoWhenForeground: takeDeviceReport,
    issueRefreshToken: (_, { world, me }) => ({ refreshToken: issueRefreshToken(world, me.id) }),
    rotateAccessToken: (_, { world, me }) => ({ newAccessToken: issueAccessToken(world, me.id) }),

    sendVerificationCodeToEmail({ emailInput: { email } }: Op.SendVerificationCodeToEmailMutationVariables, visit) {
      checkEmail(visit, email);
      sendCode(visit.world, email);
      return true;
    },
    updateUserEmail({ updateUserEmailInput: input }: Op.UpdateUserEmailMutationVariables, visit) {
      // Checked again, because another member may have taken the address since the code was sent.
      checkEmail(visit, input.email);
      redeemCode(visit.world, input.email, input.verificationCode);
      visit.me.email = input.email;
      return true;
    },

    getStart(_, { world, me }) {
      // A repeated call ends here with true, so neither the status nor the tickets are touched
      // again.
      if (isInUse(me)) return true;
      if (me.status !== "Passed") throw refusal("GetStartUsecaseError:NotPassed", "入会審査が完了していません");
      // Passing the screening is not enough for "Active": a member whose identification has not
      // passed becomes "Unidentified".
      me.status = me.identificationStatus === "Passed" ? "Active" : "Unidentified";
      grantTicketsOnce(world, me, grants.PassedScreening, "入会審査通過ボーナス");
      return true;
    },

    updatePushToken({ expoPushToken }: Op.UpdatePushTokenMutationVariables, { me }) {
      // A missing token clears the stored one.
      me.expoPushToken = expoPushToken ?? null;
      return true;
    },
    markPushRetryShown(_, visit) {
      visit.me.userHistory.pushRetryShownAt = visit.world.clock.text();
      return ownView(visit, visit.me);
    },
    updateOpenedAt({ notificationId }: Op.UpdateOpenedAtMutationVariables, { world, me }) {
      // The first opening counts. A second report of the same notification keeps the earlier time
      // and still answers true.
      if (!me.openedNotifications.some((opened) => opened.notificationId === notificationId)) {
        me.openedNotifications.push({ notificationId, openedAt: world.clock.text() });
      }
      return true;
    },

    withdraw(_, { world, me }) {
      // Must come before the charge, so that a refused withdrawal costs the member no tickets.
      if (hasRenewingWebPlan(world, me)) {
        throw refusal("WithdrawUsecaseError:RenewalPending", "自動更新を停止してから、退会手続きを行ってください");
      }
      // Both balances are charged as one sum: 3 bonus and 5 purchased tickets make a charge of 8.
      chargeTickets(world, me, me.bonusTicket + me.purchaseTicket, "退会による失効", "Withdraw");
      // This calls the imported function, not the method itself, since a method's name is not in
      // scope in its own body.
      withdraw(world, me);
      return true;
    },
  },
};
