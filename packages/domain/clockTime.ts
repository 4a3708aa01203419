/** What a clock shows where the device is: '08:07'. */
export const clockTime = (time: Date) =>
  [time.getHours(), time.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
