/*
 * Checks the sleep form's rules at their edges: which dates count, how a stored night is read, how
 * long it lasted, and what is sent or refused. A fixed day and a fixed noon in China stand in for
 * the present, so results depend neither on today nor on the machine's time zone.
 */
import { buildSleepInput, sleepDurationOf, sleepForm, validSleepDate } from './sleepModel';

const WAKE = '2026-01-05';
const NOON = Date.parse('2026-01-05T12:00:00+08:00');
/**
 * The default night, 23:00 the day before to 07:00, with single fields replaced; each case names
 * only what differs.
 */
const form = (fields: Partial<ReturnType<typeof sleepForm>> = {}) => ({ ...sleepForm(WAKE), ...fields });

test('days begin in China, wherever the phone is', () => {
  expect(
    ['2026-02-30', '1899-12-31', '2026-01-06', '2026-1-5', undefined, '1900-01-01', WAKE].filter((date) =>
      validSleepDate(date, NOON),
    ),
  ).toEqual(['1900-01-01', WAKE]);
});

// 15:00 UTC is 23:00 in China, the default bedtime, so only the waking time differs.
test('a stored night is shown by the same clock', () => {
  const night = { bedtime: '2026-01-04T15:00:00Z', wake_time: '2026-01-05T07:10:00+08:00' };
  expect(sleepForm(WAKE, night)).toEqual(form({ wakeTime: '07:10' }));
});

// 07:00 to 07:00 makes exactly 24 hours and counts; 06:59 makes 1441 minutes and doesn't, nor do 0
// minutes.
test.each([
  [{}, '8小时'],
  [{ bedDate: WAKE, bedTime: '00:30' }, '6小时30分'],
  [{ bedTime: '07:00' }, '24小时'],
  [{ bedTime: '06:59' }, undefined],
  [{ bedDate: WAKE, bedTime: '07:00' }, undefined],
  [{ bedTime: '7:00' }, undefined],
])('%o lasted %s', (fields, duration) => {
  expect(sleepDurationOf(WAKE, form(fields))).toBe(duration);
});

test('a night is sent with the clock of China', () => {
  expect(buildSleepInput(WAKE, form({ note: '\u3000睡得香 ' }), NOON)).toEqual({
    bedtime: '2026-01-04T23:00:00+08:00',
    wake_time: '2026-01-05T07:00:00+08:00',
    quality: '',
    note: '睡得香',
  });
});

// Each case breaks one rule and keeps the others, so the message shows which check refused it.
test.each([
  ['请选择有效的起床日期', { bedDate: '1899-12-31' }],
  ['请使用 HH:mm 填写时间', { wakeTime: '24:00' }],
  ['起床须晚于入睡，间隔不超过24小时；请核对入睡日期', { bedTime: '06:59' }],
  ['请在起床后记录，时间不能晚于现在', { wakeTime: '12:06' }],
  ['补充说明最多500字', { note: '😴'.repeat(501) }],
])('what can’t be is refused: %s', (refusal, fields) => {
  expect(() => buildSleepInput(WAKE, form(fields), NOON)).toThrow(refusal);
});

// Each emoji takes two UTF-16 units, so 500 of them have a length of 1000 and still pass.
test('five minutes ahead and 500 signs are still taken', () => {
  expect(buildSleepInput(WAKE, form({ wakeTime: '12:05', note: '😴'.repeat(500) }), NOON)).toBeTruthy();
});
