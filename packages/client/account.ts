/*
 * Turns account input into requests and keeps the tokens that come back. AccountRoutes pairs a
 * method and path with the body sent and the answer expected, and accountOperations builds its
 * methods around the core it is given. Typed input is checked and trimmed first, so a mistake is
 * told without a request. Logins, registration and password reset then pass their pending answer
 * to signIn, which stores the tokens before handing them on. Profile calls go straight through
 * core.send and store nothing here.
 */
import type { ApiCore, LoginTokens } from './core';
import { optionalText, requiredText } from './values';

export interface UserProfile {
  id: string;
  nickname?: string;
  avatar?: string;
  cover_image?: string;
  motto?: string;
  record_days?: number;
  searchable?: boolean;
  public_records?: boolean;
  public_favorite_recipes?: boolean;
  telephone?: string;
  has_password?: boolean;
  password_set_at?: string;
  /** The questions about one's health are answered. */
  onboarding_completed?: boolean;
}

/**
 * The part of a profile that an update may carry. The id, the telephone and the password state are
 * left out, so the compiler refuses them in updateUserProfile.
 */
export type UserProfileChanges = Pick<
  UserProfile,
  | 'nickname'
  | 'avatar'
  | 'cover_image'
  | 'motto'
  | 'searchable'
  | 'public_records'
  | 'public_favorite_recipes'
>;

/**
 * Both waits may be missing, so a countdown needs a value of its own to fall back on.
 */
export interface SMSCodeSent {
  cooldown_seconds?: number;
  retry_after_seconds?: number;
}

/**
 * Field names are sent as written here, and the spelling is mixed: inviteCode beside
 * current_password. Making them uniform would change the request.
 */
export interface AccountRoutes {
  'POST /api/app/login/wechat': {
    body: { code: string; inviteCode?: string };
    answer: LoginTokens;
  };
  'POST /api/app/login/password': {
    body: { phone: string; password: string };
    answer: LoginTokens;
  };
  'POST /api/app/login/sms': {
    body: { phone: string; code: string; inviteCode?: string };
    answer: LoginTokens;
  };
  'POST /api/app/register/password': {
    body: { phone: string; password: string; nickname?: string; inviteCode?: string };
    answer: LoginTokens;
  };
  'POST /api/app/account/password/reset': {
    body: { phone: string; code: string; password: string };
    answer: LoginTokens;
  };
  'POST /api/app/account/password': {
    body: {
      password: string;
      phone?: string;
      current_password?: string;
      verification_code?: string;
    };
    /**
     * May be null or hold only some of the tokens, which is why it can't go through signIn.
     */
    answer: Partial<LoginTokens> | null;
  };
  'POST /api/app/sms/send-code': { body: { phone: string }; answer: SMSCodeSent };
  'POST /api/login': { body: { testOpenid: string }; answer: LoginTokens };
  'POST /api/test-backend/impersonate-user': {
    body: { user_id: string; password: string };
    answer: LoginTokens;
  };
  'GET /api/user/profile': { answer: UserProfile };
  'PUT /api/user/profile': { body: UserProfileChanges; answer: UserProfile };
  'POST /api/user/upload-avatar': { body: { base64Image: string }; answer: { imageUrl: string } };
  'POST /api/user/upload-cover': { body: { base64Image: string }; answer: { imageUrl: string } };
  'DELETE /api/user/account': { answer: unknown };
  'GET /api/user/record-days': { answer: { record_days: number } };
}

const PHONE_MISSING = '请输入手机号';

export const accountOperations = (core: ApiCore) => {
  // Takes the promise, so a failed request rejects here before anything is stored. The tokens are
  // returned only after storing has finished; a caller can go straight on to requests that need
  // them, and a failure to store fails the sign-in too.
  async function signIn(answer: Promise<LoginTokens>) {
    const tokens = await answer;
    await core.storeLoginTokens(tokens);
    return tokens;
  }

  return {
    // Being async turns a throw from requiredText into a rejection, so bad input and a failed
    // request reach the caller the same way.
    async loginWithAppWechat(input: { code: string; inviteCode?: string }) {
      const body = {
        code: requiredText(input.code, '缺少微信授权 code'),
        inviteCode: optionalText(input.inviteCode),
      };
      // Public, because it has to work before anyone is signed in.
      return signIn(core.send('POST /api/app/login/wechat', { access: 'public', body }));
    },

    async loginWithPassword(input: { phone: string; password: string }) {
      // Fields are checked from top to bottom: with both blank, the missing phone is what gets
      // told.
      const body = {
        phone: requiredText(input.phone, PHONE_MISSING),
        password: requiredText(input.password, '请输入密码'),
      };
      return signIn(core.send('POST /api/app/login/password', { access: 'public', body }));
    },

    async loginWithSMSCode(input: { phone: string; code: string; inviteCode?: string }) {
      // Here the code only has to be there; the six digits are demanded in resetAccountPassword
      // alone.
      const body = {
        phone: requiredText(input.phone, PHONE_MISSING),
        code: requiredText(input.code, '请输入验证码'),
        inviteCode: optionalText(input.inviteCode),
      };
      return signIn(core.send('POST /api/app/login/sms', { access: 'public', body }));
    },

    async registerWithPassword(input: {
      phone: string;
      password: string;
      nickname?: string;
      inviteCode?: string;
    }) {
      // A blank nickname or invite code is left out rather than sent as an empty text.
      const body = {
        phone: requiredText(input.phone, PHONE_MISSING),
        password: requiredText(input.password, '请输入密码'),
        nickname: optionalText(input.nickname),
        inviteCode: optionalText(input.inviteCode),
      };
      return signIn(core.send('POST /api/app/register/password', { access: 'public', body }));
    },

    // Checks phone, code and password in that order and stops at the first that fails. The answer
    // holds login tokens, so a reset also signs the person in.
    async resetAccountPassword(input: { phone: string; code: string; password: string }) {
      const phone = requiredText(input.phone, PHONE_MISSING);
      const code = input.code.trim();
      // Tested after trimming: ' 123456 ' passes, '12345a' and '1234567' don't.
      if (!/^[0-9]{6}$/.test(code)) throw new Error('请输入 6 位短信验证码');
      const password = input.password.trim();
      // Spaces around the password don't count, so ' 1234567 ' is seven long and refused. The
      // trimmed text is also what is sent.
      if (password.length < 8) throw new Error('密码至少需要 8 位');
      const body = { phone, code, password };
      return signIn(core.send('POST /api/app/account/password/reset', { access: 'public', body }));
    },

    /** The stored sign-in stays when the answer brings no new one. */
    async setAccountPassword(input: {
      password: string;
      phone?: string;
      currentPassword?: string;
      verificationCode?: string;
    }) {
      // Not public, unlike the reset: it acts on the account already signed in. Only the new
      // password is required; the proofs that go with it are left out when blank. The check runs
      // while the body is being built, so a blank password stops the call before core.send.
      const answer = await core.send('POST /api/app/account/password', {
        body: {
          password: requiredText(input.password, '请输入新密码'),
          phone: optionalText(input.phone),
          current_password: optionalText(input.currentPassword),
          verification_code: optionalText(input.verificationCode),
        },
      });
      if (answer?.access_token) await core.storeLoginTokens(answer);
      return answer;
    },

    // Signs no one in: the answer tells only about waiting times.
    async sendSMSCode(input: { phone: string }) {
      const body = { phone: requiredText(input.phone, PHONE_MISSING) };
      return core.send('POST /api/app/sms/send-code', { access: 'public', body });
    },

    async debugLoginWithTestOpenID(identity: string) {
      const body = { testOpenid: requiredText(identity, '请输入测试 OpenID') };
      return signIn(core.send('POST /api/login', { access: 'public', body }));
    },

    // Goes through signIn, so the answer's tokens are stored just as after an ordinary login.
    async debugImpersonateUser(userId: string, password: string) {
      const body = {
        user_id: requiredText(userId, '请输入用户 ID'),
        password: requiredText(password, '请输入调试密码'),
      };
      return signIn(core.send('POST /api/test-backend/impersonate-user', { access: 'public', body }));
    },

    getUserProfile: () => core.send('GET /api/user/profile'),

    // Passed on as given, neither trimmed nor rid of blanks: an empty motto stays in the body and
    // isn't taken for a missing one.
    updateUserProfile: (changes: UserProfileChanges) => core.send('PUT /api/user/profile', { body: changes }),

    // Answers with the image's address and makes no profile update of its own. Base64 makes the
    // image about a third larger, so the request is given 30 seconds.
    async uploadUserAvatar(input: { base64Image: string }) {
      const base64Image = requiredText(input.base64Image, '请选择头像图片');
      return core.send('POST /api/user/upload-avatar', {
        body: { base64Image },
        timeoutMs: 30_000,
      });
    },

    async uploadUserCoverImage(input: { base64Image: string }) {
      const base64Image = requiredText(input.base64Image, '请选择主页背景图片');
      return core.send('POST /api/user/upload-cover', { body: { base64Image }, timeoutMs: 30_000 });
    },

    // Only sends the request; this method doesn't touch the stored tokens itself.
    deleteAccount: () => core.send('DELETE /api/user/account', { timeoutMs: 15_000, mustBeFound: true }),

    getUserRecordDays: () => core.send('GET /api/user/record-days'),
  };
};
