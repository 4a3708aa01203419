/*
 * Turns a profile and the raw typed fields into what the account page needs: the plain phone,
 * hints, errors, flags and the request to send. It is pure and keeps no state, so the result can
 * be worked out again on every render. Phones go through plainPhone before they are compared or
 * checked, so spacing or a country prefix never counts as a change.
 */
import type { UserProfile } from '@velmora/client';
import { isValidMainlandPhone } from '../../shared/forms/smsCode';

/** What is being typed. A phone that nobody has touched is the bound one. */
export interface AccountFields {
  phone?: string;
  current: string;
  next: string;
  again: string;
  code: string;
}

export type AccountField = keyof AccountFields;

/**
 * An undefined phone means the bound one is shown; an empty string would mean that the person
 * cleared it.
 */
export const untouched: AccountFields = { phone: undefined, current: '', next: '', again: '', code: '' };

const SHORTEST_PASSWORD = 8;

/** However a number is written, it is the same number. */
export function plainPhone(text = '') {
  // "+86 138-0000-0001" becomes 8613800000001, which has 13 digits, and then loses its 86. An
  // 11-digit number keeps a leading 86.
  const bare = text.replace(/[\s()-]/g, '').replace(/^\+/, '');
  return bare.length === 13 && bare.startsWith('86') ? bare.slice(2) : bare;
}

export function maskPhone(text?: string) {
  const phone = plainPhone(text);
  return isValidMainlandPhone(phone) ? `${phone.slice(0, 3)}****${phone.slice(-4)}` : '';
}

/**
 * Eighteen signs leave room for "+86 138-0000-0001", which takes 17.
 */
export const typedPhone = (text: string) => text.replace(/[^\d+\s()-]/g, '').slice(0, 18);

/** What the typed fields come to for this account. */
export function accountForm(profile: UserProfile, fields: AccountFields) {
  // With ?? a cleared field stays empty; || would bring the bound phone back while the person is
  // deleting it.
  const phoneText = fields.phone ?? profile.telephone ?? '';
  const phone = plainPhone(phoneText);
  const phoneValid = isValidMainlandPhone(phone);
  const phoneChanged = phone !== plainPhone(profile.telephone);
  // An invalid phone asks for no code, so its own error is shown first.
  const needsCode = phoneValid && phoneChanged;
  const needsCurrent = profile.has_password === true;
  const next = fields.next.trim();
  const longEnough = next.length >= SHORTEST_PASSWORD;
  const same = next !== '' && fields.again.trim() === next;

  // A rule that holds spreads false, which adds no key; complete relies on this when it counts the
  // keys.
  const errors: Partial<Record<AccountField, string>> = {
    ...(!phoneValid && { phone: '请输入有效的 11 位大陆手机号' }),
    ...(needsCode && !/^\d{6}$/.test(fields.code) && { code: '请输入 6 位短信验证码' }),
    ...(needsCurrent && !fields.current.trim() && { current: '请输入当前密码' }),
    ...(!longEnough && { next: '新密码至少需要 8 位' }),
    ...(!same && { again: '两次输入的新密码不一致' }),
  };
  // The raw texts are tested here, so even a single blank counts as unsaved work.
  const dirty = phoneChanged || [fields.current, fields.next, fields.again, fields.code].some(Boolean);
  return {
    phoneText,
    phone,
    phoneHint: !phone
      ? '填写 11 位手机号后，将通过短信验证号码归属。'
      : phoneChanged
        ? '首次绑定或更换手机号，需要短信验证。'
        : '手机号未改变，本次无需短信验证。',
    needsCode,
    needsCurrent,
    longEnough,
    same,
    errors,
    dirty,
    complete: dirty && Object.keys(errors).length === 0,
    /** Every save sets a password; only another phone must be proved. */
    request: {
      phone,
      password: next,
      currentPassword: needsCurrent ? fields.current.trim() : undefined,
      verificationCode: needsCode ? fields.code : undefined,
    },
  };
}
