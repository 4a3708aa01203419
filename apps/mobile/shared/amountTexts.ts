import { normalizeNumber, toHundredth, toTenth } from '@velmora/domain';

/** How energy, macros and weights are written: to a tenth, and never less than nothing. */
export const amountText = (value: unknown) => String(toTenth(Math.max(0, normalizeNumber(value))));

/** As exact as the amount is small: 12.5 as '13', 1.25 as '1.3', 0.123 as '0.12' */
export function fineAmountText(amount: number) {
  return String(amount >= 10 ? Math.round(amount) : amount >= 1 ? toTenth(amount) : toHundredth(amount));
}
