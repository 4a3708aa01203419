/*
 * Names the tabs and sort orders of a food list and picks the foods that get a card.
 */
import type { ManualFoodItem } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import { caloriesOf, proteinOf } from './manualFood';

export type LibraryTab = 'all' | 'custom' | 'results' | 'create';
const TABS: LibraryTab[] = ['all', 'custom', 'results', 'create'];

/** What a link or another page asks for may be any word. */
export const tabNamed = (name = '') => TABS.find((tab) => tab === name);

export type SortKey = 'latest' | 'calories' | 'protein';
export const SORTS: { key: SortKey; label: string }[] = [
  { key: 'latest', label: '最新' },
  { key: 'calories', label: '热量' },
  { key: 'protein', label: '蛋白' },
];

/**
 * Applied after the sorting, so the highest of the whole list are kept.
 */
const MOST_CARDS = 40;

/** Highest first; equal foods keep their order. */
export function cardsOf(foods: ManualFoodItem[], sort: SortKey) {
  const amountOf = sort === 'calories' ? caloriesOf : proteinOf;
  // `sort` works in place, hence the copy. 'latest' compares nothing and takes the foods in the
  // order given.
  const sorted = sort === 'latest' ? foods : [...foods].sort((a, b) => amountOf(b) - amountOf(a));
  return sorted.slice(0, MOST_CARDS);
}

/**
 * A blank label counts as none, and a weight that comes to 0 gives '100g'.
 */
export const portionLabel = ({ portion_label, default_weight_grams }: ManualFoodItem) =>
  portion_label?.trim() || `${toWhole(default_weight_grams) || 100}g`;
