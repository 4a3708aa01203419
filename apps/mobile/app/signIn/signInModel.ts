/*
 * Holds the rules for the sign-in fields, without any UI. `needed` names the checks for each
 * method, and `signInComplaint` runs them in that order and gives back the dialog text of the
 * first that fails, or undefined. Invite codes are read from links here as well.
 */
import { isValidMainlandPhone } from '../../shared/forms/smsCode';
import { inviteCodeIn, splitOnce } from '../../shared/navigation/linkQuery';

export type SignInMethod = 'sms' | 'password' | 'reset';

export interface SignInFields {
  phone: string;
  code: string;
  password: string;
  newPassword: string;
  confirmation: string;
}

export const noFields: SignInFields = {
  phone: '',
  code: '',
  password: '',
  newPassword: '',
  confirmation: '',
};

interface Complaint {
  title: string;
  message: string;
}

const checks = {
  phone: {
    holds: ({ phone }: SignInFields) => isValidMainlandPhone(phone),
    complaint: { title: '手机号有误', message: '请输入 11 位大陆手机号。' },
  },
  code: {
    holds: ({ code }: SignInFields) => /^\d{6}$/.test(code.trim()),
    complaint: { title: '验证码有误', message: '请输入 6 位短信验证码。' },
  },
  password: {
    holds: ({ password }: SignInFields) => password.trim() !== '',
    complaint: { title: '请输入密码', message: '请输入已设置的 App 登录密码。' },
  },
  newPassword: {
    holds: ({ newPassword }: SignInFields) => newPassword.trim().length >= 8,
    complaint: { title: '密码太短', message: '新密码至少需要 8 位。' },
  },
  confirmation: {
    holds: ({ newPassword, confirmation }: SignInFields) => newPassword.trim() === confirmation.trim(),
    complaint: { title: '两次密码不一致', message: '请重新输入确认密码。' },
  },
};

/**
 * The order is that of the fields on the page, so the topmost mistake is named first.
 */
const needed: Record<SignInMethod, (keyof typeof checks)[]> = {
  sms: ['phone', 'code'],
  password: ['phone', 'password'],
  reset: ['phone', 'code', 'newPassword', 'confirmation'],
};

/** The first thing that keeps these fields from being sent. */
export function signInComplaint(method: SignInMethod, fields: SignInFields): Complaint | undefined {
  const failed = needed[method].find((check) => !checks[check].holds(fields));
  return failed && checks[failed].complaint;
}

export function extractInviteCode(link: string | null | undefined) {
  const [whole = '', query = whole] = splitOnce(link ?? '', '?');
  return inviteCodeIn(query);
}
