/** What Chinese keyboards write, in the signs that everything else reads: '１。５' becomes '1.5'. */
const plainSigns = (text: string) => text.normalize('NFKC').replace(/[。,]/g, '.');

/** What can be typed as an amount: digits and one point. */
export function decimalText(text: string) {
  const [whole = '', ...rest] = plainSigns(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  return rest.length ? `${whole}.${rest.join('')}` : whole;
}

/** A whole number, or a code. */
export const digitsText = (text: string) => plainSigns(text).replace(/\D/g, '');

/** A time while it is typed. Number pads have no colon: it comes by itself, and '645' is a quarter to seven. */
export function timeText(text: string) {
  const typed = plainSigns(text)
    .replace('.', ':')
    .replace(/[^\d:]/g, '');
  if (typed.includes(':')) return typed.replace(/^\d:$/, '0$&');
  const digits = Number(typed.slice(0, 2)) > 23 ? `0${typed}` : typed;
  return digits.length < 3 ? digits : `${digits.slice(0, 2)}:${digits.slice(2, 4)}`;
}

/** A day while it is typed: '20270220' and '2027/02/20' become '2027-02-20'. */
export const dayText = (text: string) => plainSigns(text).replace(/^(\d{4})\D?(\d\d)\D?(\d\d)$/, '$1-$2-$3');
