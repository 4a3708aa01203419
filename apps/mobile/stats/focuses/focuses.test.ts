/*
 * Tests the selection rules, the derived options and cards, and the changes to the summary, using
 * one shared health index. These are plain function calls without rendering or a backend. The
 * changes are applied to the same summary again and again, which works because they copy instead
 * of altering it.
 */
import type { HealthIndex, StatsSummary } from '@velmora/client';
import {
  DEFAULT_FOCUS_KEYS,
  focusOptions,
  inSheetOrder,
  normalizeCustomRiskCard,
  shownCards,
  storedSelection,
  toggled,
} from './focusCards';
import { cardWritten, focusesKnown, focusGone } from './focusChanges';

/**
 * Holds the awkward cases on purpose: 'weight' occurs twice among the options and again as a card,
 * 'new' has a card but no option, 'custom:7' an option but no card, and 'custom:8' a card but no
 * option.
 */
const health: HealthIndex = {
  all_risk_options: [
    { key: 'weight', title: '体重管理', short: '体重' },
    { key: 'gut', title: '肠道健康', short: '肠道' },
    { key: 'custom:7', title: '控尿酸', short: '控尿酸', is_custom: true },
    { key: 'weight', title: '再来一次' },
  ],
  risk_cards: [
    { key: 'weight', title: '体重管理', score: 82 },
    { key: 'new', title: '新方向' },
  ],
  custom_risk_cards: [{ key: 'custom:8', title: '眼', focus_label: '护眼' }],
  custom_focus_meta: { daily_limit: 3, used_today: 0, remaining_today: 3, max_focuses: 5 },
};

// Covers nothing stored, broken JSON and a mixed list. In the last, 3 and the blank text are
// dropped and 'weight' is already among the defaults, which leaves 'custom:7' to be added.
test.each([
  [null, DEFAULT_FOCUS_KEYS],
  ['{"weight"', DEFAULT_FOCUS_KEYS],
  ['["custom:7", 3, "  ", "weight"]', [...DEFAULT_FOCUS_KEYS, 'custom:7']],
])('a stored choice of %s gives %j', (text, selected) => {
  expect(storedSelection(text)).toEqual(selected);
});

test('directions are offered once, the shown ones first, and one of them always stays', () => {
  // 'lost' matches no option and disappears. '新方向' has no short name and shows its title, and '护眼'
  // comes from focus_label, which goes before the title '眼'.
  const order = inSheetOrder(focusOptions(health), ['custom:7', 'lost', 'weight']);
  expect(order.map(({ short }) => short)).toEqual(['控尿酸', '体重', '肠道', '新方向', '护眼']);
  expect(toggled(['weight'], 'weight')).toEqual(['weight']);
  expect(toggled(['weight', 'gut'], 'weight')).toEqual(['gut']);
  expect(toggled(['weight'], 'gut')).toEqual(['weight', 'gut']);
});

test('a chosen direction of one’s own has a card before one is written, others have not', () => {
  // 'gut' is a built-in option without a card and 'lost' is unknown, so neither yields anything.
  // 'custom:7' gets the placeholder, and 'weight' its real card with 82.
  expect(shownCards(health, ['gut', 'custom:7', 'lost', 'weight'])).toMatchObject([
    { key: 'custom:7', title: '控尿酸', score: 60, delta: 5, is_custom: true, needs_refresh: true },
    { key: 'weight', score: 82 },
  ]);
});

test('what changed on the backend is changed in the summary', () => {
  const summary: StatsSummary = { range: 'week', health_index: health };
  // The raw card has no key or title, so both come from the fallbacks, and the score given as text
  // becomes the number 72.
  const card = normalizeCustomRiskCard({ score: '72', tone: 'purple' }, 'custom:7', '控尿酸');
  const written = cardWritten(card, { custom_focus_remaining_today: 2 })(summary).health_index!;
  expect(written.custom_risk_cards).toMatchObject([{ key: 'custom:7', score: 72 }, { key: 'custom:8' }]);
  expect(written.custom_focus_meta).toEqual({ ...health.custom_focus_meta, remaining_today: 2 });
  // Still four, counting the double 'weight': the option for 'custom:7' was updated rather than
  // added.
  expect(written.all_risk_options).toHaveLength(4);

  const known = focusesKnown([
    { id: '9', label: '补钙' },
    { id: '7', label: '控尿酸' },
  ])(summary).health_index!;
  // Starts from the original summary with four options. 'custom:9' is appended and 'custom:7'
  // updated in place, which makes five with the new one last.
  expect(known.all_risk_options).toHaveLength(5);
  expect(known.all_risk_options!.at(-1)).toMatchObject({ key: 'custom:9', title: '补钙', is_custom: true });

  // The inner call takes away the option of 'custom:7', the outer one the card of 'custom:8', so
  // both sources of custom directions are covered.
  const gone = focusGone('custom:8')(focusGone('custom:7')(summary)).health_index!;
  expect(gone.custom_risk_cards).toEqual([]);
  expect(focusOptions(gone).map(({ key }) => key)).toEqual(['weight', 'gut', 'new']);
  // Without a health index there is nothing to remove, and none is created.
  expect(focusGone('custom:7')({ range: 'week' })).toEqual({ range: 'week' });
});

// The rows cover no card at all, empty values and a partly filled card. A null score becomes 0,
// not 60, the label is trimmed, and a missing summary takes over the brief.
test.each([
  [undefined, { key: 'custom:7', title: '控尿酸', score: 60, tone: 'neutral', brief: 'AI 关注卡片已生成' }],
  [
    { score: null, delta: '', focus_label: ' 尿酸 ' },
    { title: '尿酸', score: 0, delta: 0 },
  ],
  [
    { brief: '偏高', tone: 'danger' },
    { brief: '偏高', summary: '偏高', tone: 'danger' },
  ],
])('a written card of %j is filled up', (raw, card) => {
  expect(normalizeCustomRiskCard(raw, 'custom:7', '控尿酸')).toMatchObject(card);
});
