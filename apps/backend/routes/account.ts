/*
 * Serves sign-up, sign-in, password and profile requests by joining the account modules together.
 * The sign-in handlers read nothing from `context.user`: they find or create an account and pass
 * the context of that person to `signIn`, whose result is the answer. Handlers that hash or check
 * a password come in two steps: the awaited work runs first, then the returned function does its
 * lookups and writes on the `later` context. Whatever may have changed during the wait therefore
 * has to be looked up in that second step.
 */
import { timingSafeEqual } from 'node:crypto';
import type { AccountRoutes } from '@velmora/client';
import { accounts, closeAccount } from '../accounts/accounts';
import { accountWithPassword, newPassword, passwordFields } from '../accounts/passwords';
import { changeProfile, nickname, ownProfile, recordDays } from '../accounts/profile';
import { endSignIns, signIn } from '../accounts/signIns';
import { signUp } from '../accounts/signUp';
import { phoneNumber, sendCode, smsCodes, useCode } from '../accounts/smsCodes';
import type { Context, PersonalContext } from '../server/context';
import type { Family } from '../server/family';
import { optional, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { keepPicture } from './uploads';

export const account: Family<AccountRoutes> = {
  enveloped: true,

  routes: {
    'POST /api/app/sms/send-code': {
      open: ({ body }, context) => sendCode(context, phoneNumber(body.phone)),
    },

    'POST /api/app/login/sms': {
      open({ body }, context) {
        const telephone = phoneNumber(body.phone);
        // Comes before `signInAs`, which may create an account: when the code is refused here,
        // nobody is looked up or signed up.
        useCode(context, telephone, body.code);
        return signInAs(context, { telephone }, body.inviteCode);
      },
    },

    'POST /api/app/login/wechat': {
      open({ body }, context) {
        // Only the browser's stand-in can be asked who somebody is; the other app's codes can't.
        const [, identity] = /^wechat-stand-in:([\w-]{1,64})$/.exec(text(body.code)) ?? [];
        if (!identity) throw refuse(400, '微信授权已失效，请重新授权');
        return signInAs(context, { wechat_identity: identity }, body.inviteCode);
      },
    },

    'POST /api/app/login/password': {
      async openSlowly({ body }, context) {
        const password = text(body.password, '请输入密码');
        const { id } = await accountWithPassword(context, phoneNumber(body.phone), password);
        // Only the id outlives the password check. The account is read again, so the sign-in uses
        // its present state and fails if it has gone meanwhile.
        return (later) => signIn(later.as(later.all(accounts).need(id)));
      },
    },

    'POST /api/app/register/password': {
      async openSlowly({ body }, context) {
        const telephone = phoneNumber(body.phone);
        const name = optional(body.nickname, nickname);
        const hashed = await passwordFields(context, newPassword(body.password));
        return (later) => {
          // Checked after the hashing rather than before it, so that an account created with this
          // number during the wait is seen.
          if (later.all(accounts).find({ telephone })) throw refuse(400, '该手机号已注册，请直接登录');
          // Without a name the spread adds nothing, so `nickname` is absent from the fields
          // instead of present and undefined.
          const fields = { telephone, ...hashed, ...(name && { nickname: name }) };
          return signIn(signUp(later, fields, optional(body.inviteCode, text)));
        };
      },
    },

    'POST /api/app/account/password/reset': {
      async openSlowly({ body }, context) {
        const telephone = phoneNumber(body.phone);
        const hashed = await passwordFields(context, newPassword(body.password));
        return (later) => {
          // The new password has already been read and hashed, so one that `newPassword` refuses
          // doesn't cost the person their code.
          useCode(later, telephone, body.code);
          const known = later.all(accounts).find({ telephone });
          if (!known) throw refuse(400, '该手机号尚未注册，请用验证码登录');
          return setPassword(later.as(known), hashed, telephone);
        };
      },
    },

    'POST /api/app/account/password': {
      async slowly({ body }, context) {
        const { telephone: bound, password_hash: hasPassword } = context.user;
        const password = newPassword(body.password);
        const telephone = optional(body.phone, phoneNumber) ?? bound;
        if (!telephone) throw refuse(400, '请先绑定手机号');
        // Falsy when the account has no number, has no password yet, or the request leaves the
        // current password out. The check below goes by the bound number, never by a new one from
        // the body.
        const current = bound && hasPassword && optional(body.current_password, text);
        if (current) await accountWithPassword(context, bound, current, '当前密码不正确');
        const hashed = await passwordFields(context, password);
        return (later) => {
          // Moving to another number takes a code sent to that number, and no account may hold it
          // already.
          if (telephone !== bound) {
            useCode(later, telephone, body.verification_code);
            if (later.all(accounts).find({ telephone })) throw refuse(400, '该手机号已绑定其他账号');
          }
          // An existing password has to be proved by itself or by a code for the bound number.
          // Going from 13800000001 to 13800000002 without the current password is thus refused
          // even with a valid code for the second. An account with no password yet skips this
          // block.
          if (bound && hasPassword && !current) {
            // The code of a new number says nothing about who owns this account.
            if (telephone !== bound || !body.verification_code) throw refuse(400, '请输入当前密码');
            // Reached only when the number stays the same, so the block above hasn't used this
            // code already.
            useCode(later, bound, body.verification_code);
          }
          return setPassword(later, hashed, telephone);
        };
      },
    },

    'POST /api/login': {
      open({ body }, context) {
        // Called for its refusal alone: the route is closed unless a debug password is set.
        debugPassword(context);
        // The colon keeps these accounts apart from those of the WeChat route, whose pattern
        // allows no colon in an identity.
        return signInAs(context, { wechat_identity: `debug:${text(body.testOpenid)}` });
      },
    },

    'POST /api/test-backend/impersonate-user': {
      open({ body }, context) {
        const right = Buffer.from(debugPassword(context));
        const given = Buffer.from(text(body.password));
        const refusal = '调试密码错误次数过多，请稍后再试';
        // Spent before the comparison, so right passwords count towards the 10 in 15 minutes as
        // well as wrong ones.
        context.services.attempts.spend('debug password', { most: 10, minutes: 15, refusal });
        // `timingSafeEqual` throws on buffers of different length, so the byte lengths have to be
        // compared first.
        const same = given.length === right.length && timingSafeEqual(given, right);
        if (!same) throw refuse(403, '调试密码不正确');
        return signIn(context.as(context.all(accounts).need(text(body.user_id))));
      },
    },

    'GET /api/user/profile': (_, context) => ownProfile(context),

    'PUT /api/user/profile': ({ body }, context) => changeProfile(context, body),

    'POST /api/user/upload-avatar': keepPicture,

    'POST /api/user/upload-cover': keepPicture,

    'GET /api/user/record-days': (_, context) => ({ record_days: recordDays(context) }),

    'DELETE /api/user/account': (_, context) => closeAccount(context),
  },

  forget(leaving, context) {
    // Codes are kept under the phone number, not the account's id. An account without a number has
    // none to remove.
    if (leaving.telephone) context.all(smsCodes).remove(leaving.telephone);
  },

  dev: {
    /** The last code that a phone was sent, until it is used. */
    'GET /dev/sms/{phone}': ({ params }, context) => context.all(smsCodes).need(params.phone!),
  },
};

/**
 * `who` serves both as the search and as the first fields of a new account. The invite code is
 * read only when nobody is found, so a known person's sign-in ignores it, even a malformed one.
 */
function signInAs(
  context: Context,
  who: { telephone: string } | { wechat_identity: string },
  inviteCode?: unknown,
) {
  const known = context.all(accounts).find(who);
  return signIn(known ? context.as(known) : signUp(context, who, optional(inviteCode, text)));
}

/** Ends every sign-in made before and starts a new one. */
function setPassword(
  context: PersonalContext,
  hashed: Awaited<ReturnType<typeof passwordFields>>,
  telephone: string,
) {
  // The hashed fields and the number come after the spread so that they replace the old values
  // while the rest of the account is kept.
  context.own(accounts).put({ ...context.user, telephone, ...hashed });
  // Has to come before `signIn`, or the new sign-in would be ended with the old ones.
  endSignIns(context);
  return signIn(context);
}

/**
 * Gives back a password that is never empty, since an unset or empty setting is refused with 403.
 */
function debugPassword(context: Context) {
  const { debugPassword: password } = context.services.settings;
  if (!password) throw refuse(403, '调试登录未开启');
  return password;
}
