import { keyValueStore } from '../device/keyValueStore';
import { listeners } from '../listeners';

const FLAG = 'showRecordMenuModal';
const DATE = 'homeRecordMenuDate';
const isDayKey = (date: unknown) => /^\d{4}-\d{2}-\d{2}$/.test(String(date));

const homes = listeners();

/** Asks the home to open the record sheet; the wish waits in the store until a home takes it. */
export async function requestHomeRecordMenu(date?: string) {
  try {
    if (date && isDayKey(date)) await keyValueStore.set(DATE, date);
    await keyValueStore.set(FLAG, '1');
  } catch {
    // The home that is there still hears of it.
  }
  homes.tell();
}

export const onHomeRecordMenuRequest = homes.add;

/** The day that was asked for, '' when none was named, null when nothing waits. */
export async function consumeHomeRecordMenuDate(): Promise<string | null> {
  try {
    const [flag, date] = await Promise.all([keyValueStore.get(FLAG), keyValueStore.get(DATE)]);
    if (flag !== '1') return null;
    await keyValueStore.remove(FLAG).catch(() => {});
    if (!date || !isDayKey(date)) return '';
    await keyValueStore.remove(DATE).catch(() => {});
    return date;
  } catch {
    return null;
  }
}
