/*
 * Turns the health index and the user's selected keys into the options and cards the page shows.
 * Keys tie it all together: selections are lists of keys, and options and cards are looked up by
 * them, with a 'custom:' prefix for directions of the user's own. It also reads a stored selection
 * and fills the gaps in a generated card. The functions are pure and return new lists or objects,
 * or the given selection when nothing may change.
 */
import type { HealthIndex, HealthRiskCard, HealthRiskOption } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';

/**
 * The order counts, as storedSelection puts these first and cards are shown in the order of
 * selection.
 */
export const DEFAULT_FOCUS_KEYS = ['hypertension', 'diabetes', 'cardio', 'weight', 'micronutrient'];

const OWN = 'custom:';
export const ownKey = (focusId: string) => OWN + focusId;
/**
 * The reverse of ownKey: 'custom:7' gives '7'. A key without the prefix, such as 'weight', gives
 * an empty string.
 */
export const focusIdOf = (key: string) => (key.startsWith(OWN) ? key.slice(OWN.length) : '');

type Health = HealthIndex | null | undefined;
/** Every field is there, as the sheet shows it. */
export type FocusOption = Required<HealthRiskOption>;

/** All directions that can be shown, each once. */
export function focusOptions(health: Health): FocusOption[] {
  // A Map keeps the order of insertion, so the result follows the order of the calls to add below.
  const options = new Map<string, FocusOption>();
  const add = ({ key, title, short, is_custom }: HealthRiskOption) => {
    // The first entry with a key wins and an empty key is skipped. The full options therefore have
    // to be added before the cards, which carry no short name.
    if (!key || options.has(key)) return;
    options.set(key, {
      key,
      title: title ?? short ?? key,
      short: short ?? title ?? key,
      is_custom: Boolean(is_custom),
    });
  };
  health?.all_risk_options?.forEach(add);
  health?.risk_cards?.forEach(({ key, title }) => add({ key, title }));
  health?.custom_risk_cards?.forEach(({ key, focus_label, title }) =>
    add({ key, title: focus_label || title, is_custom: true }),
  );
  return [...options.values()];
}

/** Those that are shown come first, in the order in which they were chosen. */
export function inSheetOrder(options: FocusOption[], selected: string[]) {
  // Selected keys without an option vanish from the first part, and the rest keeps the order of
  // options, so no option is listed twice as long as selected holds no duplicates.
  return [...selectedOptions(options, selected), ...options.filter(({ key }) => !selected.includes(key))];
}

/**
 * Walks through the keys rather than the options, which gives the order of selection. An empty
 * array in flatMap adds nothing, so unknown keys drop out.
 */
export const selectedOptions = (options: FocusOption[], selected: string[]) =>
  selected.flatMap((key) => options.find((option) => option.key === key) ?? []);

/** A direction of one's own is shown even before it has a card. */
export function shownCards(health: Health, selected: string[]) {
  const cards = [...(health?.risk_cards ?? []), ...(health?.custom_risk_cards ?? [])];
  const options = focusOptions(health);
  return selected.flatMap((key): HealthRiskCard[] => {
    // A real card wins over the placeholder. Without one, a custom option gets a card to come,
    // while a built-in direction is left out.
    const card = cards.find((known) => known.key === key);
    if (card) return [card];
    const option = options.find((known) => known.key === key);
    return option?.is_custom ? [cardToCome(option)] : [];
  });
}

/**
 * Stands in until a card is written. needs_refresh marks it as not generated yet, and score and
 * delta are fixed values, not measurements.
 */
const cardToCome = ({ key, title }: FocusOption): HealthRiskCard => ({
  key,
  title,
  score: 60,
  tone: 'neutral',
  brief: '点开生成 AI 卡片',
  summary: `已选择「${title}」作为自定义关注方向，当前周期还没有可展示的 AI 卡片。`,
  basis: '该关注方向已保存，但当前统计周期尚未生成或刷新对应卡片。',
  action: '点击下方手动更新 AI 卡片，基于近期饮食趋势生成参考。',
  delta: 5,
  is_custom: true,
  needs_refresh: true,
  focus_label: title,
});

/** The first five always come back, first; a text that doesn't parse counts as no choice. */
export function storedSelection(text: string | null) {
  // Stays undefined when parsing throws, which is also what happens for null, as the empty string
  // isn't valid JSON.
  let stored: unknown;
  try {
    stored = JSON.parse(text ?? '');
  } catch {
    // Nothing chosen yet.
  }
  // Valid JSON may still be something other than a list, and entries that are no text or blank are
  // dropped. The Set then removes duplicates but keeps the first place: a stored 'weight' stays
  // where the defaults put it.
  const keys = Array.isArray(stored) ? stored.filter((key) => typeof key === 'string' && key.trim()) : [];
  return [...new Set<string>([...DEFAULT_FOCUS_KEYS, ...keys])];
}

/** One is always left. */
export function toggled(selected: string[], key: string) {
  const rest = selected.filter((known) => known !== key);
  // Equal lengths mean that the key wasn't there, so it is added at the end. Otherwise it is
  // removed, unless that would empty the list, in which case the same array comes back unchanged.
  if (rest.length === selected.length) return [...selected, key];
  return rest.length ? rest : selected;
}

const TONES = ['positive', 'warning', 'danger', 'neutral'] as const;
/**
 * Takes the first truthy value and then trims it, so null, undefined and '' are passed over.
 */
const textOf = (...values: unknown[]) => String(values.find(Boolean) ?? '').trim();

/** Fills what a written card leaves out. */
export function normalizeCustomRiskCard(raw: unknown, fallbackKey: string, fallbackTitle: string) {
  // Object() turns null and undefined into an empty object, so a missing answer runs through the
  // same fallbacks. The fields are typed as unknown because nothing about the raw data is certain.
  const card = Object(raw) as { [Field in keyof HealthRiskCard]?: unknown };
  const title = textOf(card.focus_label, card.title) || fallbackTitle;
  // A missing score gives 60, but null gives 0 by way of amountOf. A tone outside TONES, such as
  // 'purple', becomes 'neutral'.
  return {
    key: textOf(card.key) || fallbackKey,
    title,
    score: card.score === undefined ? 60 : amountOf(card.score, 60),
    tone: TONES.find((tone) => tone === card.tone) ?? 'neutral',
    brief: textOf(card.brief, 'AI 关注卡片已生成'),
    summary: textOf(card.summary, card.brief, `已生成「${title}」的趋势参考。`),
    basis: textOf(card.basis, '基于当前周期的饮食记录生成。'),
    action: textOf(card.action, '继续保持记录，并从最容易执行的一项开始调整。'),
    delta: normalizeNumber(card.delta),
    is_custom: true,
    needs_refresh: Boolean(card.needs_refresh),
    focus_label: textOf(card.focus_label, title),
  } satisfies HealthRiskCard;
}

/** Null and empty text count as 0 here. */
const amountOf = (value: unknown, otherwise: number) => numberIn(value || 0) ?? otherwise;
