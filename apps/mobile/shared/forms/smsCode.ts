import { digitsText } from '@velmora/domain';

export const isValidMainlandPhone = (phone: string) => /^1[3-9]\d{9}$/.test(phone.trim());

export const onlyDigits = (text: string, most: number) => digitsText(text).slice(0, most);

/** How long until the next code may be asked for, from whatever the backend said. */
export function resendSeconds(answer: { cooldown_seconds?: unknown; retry_after_seconds?: unknown } | null) {
  const seconds = Number(answer?.cooldown_seconds ?? answer?.retry_after_seconds);
  return Number.isFinite(seconds) && seconds > 0 ? Math.ceil(seconds) : 30;
}
