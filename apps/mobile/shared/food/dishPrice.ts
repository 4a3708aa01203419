/** Whole prices have no decimals. */
export function yuan(price: number, decimals: number) {
  const whole = 10 ** decimals;
  return Number.isInteger(price) ? String(price) : (Math.round(price * whole) / whole).toFixed(decimals);
}

/** '¥12' and '/份', which differ in size; no unit where none is told. */
export function dishPrice(price: number | string, unit?: string | null) {
  // People write the unit with and without its currency.
  const name = (unit ?? '').trim().replace(/^元\s*\/?\s*/, '');
  return { amount: `¥${price}`, unit: name && `/${name}` };
}
