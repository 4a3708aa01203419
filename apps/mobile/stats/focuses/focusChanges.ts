/*
 * Builds functions that apply a finished backend change to a summary already in memory. An export
 * takes the details of the change and returns a Change, which copies what it alters and leaves the
 * given summary untouched.
 */
import type {
  CustomFocusCardResult,
  HealthFocus,
  HealthIndex,
  HealthRiskCard,
  StatsSummary,
} from '@velmora/client';
import { ownKey } from './focusCards';

/** What the summary becomes when something has changed on the backend, without being loaded again. */
type Change = (summary: StatsSummary) => StatsSummary;

/**
 * The change returns just the fields it replaces, and the others are carried over. A summary
 * without a health index comes back as the same object.
 */
const inHealthIndex =
  (change: (health: HealthIndex) => Partial<HealthIndex>): Change =>
  (summary) => {
    const health = summary.health_index;
    return health ? { ...summary, health_index: { ...health, ...change(health) } } : summary;
  };

/**
 * A known key is updated in place and keeps its position, an unknown one is appended. Repeating
 * the same change therefore adds no second entry.
 */
function withOption(health: HealthIndex, key: string, label: string | undefined) {
  const option = { key, title: label, short: label, is_custom: true };
  const options = health.all_risk_options ?? [];
  return options.some((known) => known.key === key)
    ? options.map((known) => (known.key === key ? { ...known, ...option } : known))
    : [...options, option];
}

/**
 * The new card goes first and replaces an older one with its key. A count the result doesn't give
 * keeps its old value, while 0 is taken over because ?? passes over just null and undefined.
 * Without figures to begin with, none are made up.
 */
export const cardWritten = (card: HealthRiskCard, counts: CustomFocusCardResult) =>
  inHealthIndex((health) => ({
    custom_risk_cards: [card, ...(health.custom_risk_cards ?? []).filter(({ key }) => key !== card.key)],
    all_risk_options: withOption(health, card.key, card.focus_label || card.title),
    custom_focus_meta: health.custom_focus_meta && {
      ...health.custom_focus_meta,
      daily_limit: counts.custom_focus_daily_limit ?? health.custom_focus_meta.daily_limit,
      used_today: counts.custom_focus_used_today ?? health.custom_focus_meta.used_today,
      remaining_today: counts.custom_focus_remaining_today ?? health.custom_focus_meta.remaining_today,
    },
  }));

/**
 * Feeds the growing list through withOption one focus at a time, so several new ones are all kept.
 * Focuses without id or label are skipped, and options that aren't in focuses stay.
 */
export const focusesKnown = (focuses: HealthFocus[]) =>
  inHealthIndex((health) => ({
    all_risk_options: focuses
      .filter(({ id, label }) => id && label)
      .reduce(
        (options, { id, label }) => withOption({ all_risk_options: options }, ownKey(id), label),
        health.all_risk_options ?? [],
      ),
  }));

/**
 * Expects the full key with its prefix, as in 'custom:7', not the bare id. The card and the option
 * both have to go, since focusOptions would offer the direction again from whichever remained.
 */
export const focusGone = (key: string) =>
  inHealthIndex((health) => ({
    custom_risk_cards: health.custom_risk_cards?.filter((card) => card.key !== key),
    all_risk_options: health.all_risk_options?.filter((option) => option.key !== key),
  }));
