/** What a clock shows where the device is: '08:07'. */
export const clockTime = (time: Date) =>
  [time.getHours(), time.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');

/** '08:07', but neither '8:07' nor '24:00'. */
export const isClockTime = (text: string) => /^([01]\d|2[0-3]):[0-5]\d$/.test(text);
