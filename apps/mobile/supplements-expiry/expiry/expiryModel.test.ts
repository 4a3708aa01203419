/*
 * Checks how foods are sorted into sections and worded on their cards, and which ones stand in the
 * preview.
 */
import { foodExpiryItem } from '../../shared/testing/examples';
import { dateText, expiryBadge, expirySections, hintText, mostUrgent, storageText } from './expiryModel';

// A food without urgency must land among the urgent ones, not vanish from the list.
test.each([
  [{ urgency: 'today' }, 'urgent'],
  [{ urgency: undefined }, 'urgent'],
  [{ urgency: 'fresh' }, 'fresh'],
  [{ status: 'consumed' }, 'handled'],
] as const)('%o is listed as %s', (fields, section) => {
  const food = foodExpiryItem(fields);
  // The computed key replaces one of the empty arrays, so the other two are checked to be empty as
  // well.
  expect(expirySections([food])).toEqual({ urgent: [], fresh: [], handled: [], [section]: [food] });
});

// In the second row the label from the backend replaces the badge text, but the hint still counts
// the days. In the row that is both consumed and expired, the status wins over the urgency.
test.each([
  [{ urgency: 'expired', days_until_expire: -2 }, '已过期 2 天', 'danger', '已过期 2 天'],
  [{ urgency: 'expired', days_until_expire: -2, urgency_label: '别吃了' }, '别吃了', 'danger', '已过期 2 天'],
  [{ urgency: 'today', days_until_expire: 0 }, '今天到期', 'warning', '今天到期'],
  [{ urgency: 'soon', days_until_expire: 1 }, '明天到期', 'warning', '明天到期'],
  [{ urgency: 'fresh', days_until_expire: 5, urgency_label: '保鲜中' }, '保鲜中', 'success', '5 天后到期'],
  [{ urgency: undefined, days_until_expire: undefined }, '保质期待确认', 'success', '保质期待确认'],
  [{ status: 'consumed', urgency: 'expired' }, '已吃完', 'success', '已标记吃完'],
  [{ status: 'discarded' }, '已丢弃', 'grey', '已标记丢弃'],
] as const)('%o has the badge "%s" in %s and says "%s"', (fields, text, tone, hint) => {
  const food = foodExpiryItem(fields);
  expect(expiryBadge(food)).toEqual({ text, tone });
  expect(hintText(food)).toBe(hint);
});

test('what a food lacks is told as still to be confirmed', () => {
  const bare = foodExpiryItem({ expire_date: undefined, storage_type: undefined });
  expect([dateText(bare), storageText(bare)]).toEqual(['到期日 待确认', '储存方式待确认']);
  const full = foodExpiryItem({ expire_date: '2026-09-05T00:00:00Z', storage_type: 'frozen' });
  expect([dateText(full), storageText(full)]).toEqual(['到期日 2026-09-05', '冷冻']);
});

test('without a preview from the backend, the first three urgent foods stand in front', () => {
  const items = ['a', 'b', 'c', 'd'].map((id) => foodExpiryItem({ id }));
  expect(mostUrgent({ dashboard: {}, items })).toEqual(items.slice(0, 3));
  // The fourth food is one that the fallback would cut off, so getting it proves that the
  // backend's preview was used.
  expect(mostUrgent({ dashboard: { preview_items: [items[3]!] }, items })).toEqual([items[3]]);
});
