/*
 * Chooses what the food page lists: search results while something is typed, else the person's own
 * foods or a catalogue tab. All sources are read at every render, and shown only picks among them
 * and words the title, count and failure to match. Own foods serve twice, as a tab and as the
 * first matches of a search.
 */
import type { ManualFoodItem } from '@velmora/client';
import { CUSTOM, named } from './catalogue';
import { useCustomFoods } from './customFoodQueries';
import { mergeFoods } from './manualFood';
import { useCatalogue, useTabs, useTypedSearch } from './manualFoodQueries';

export interface VisibleFoods {
  title: string;
  /** What the list holds, in a line. */
  line: string;
  /** The same for the head of the page. */
  summary: string;
  /** Missing until something is there to be shown. */
  foods?: ManualFoodItem[];
  /**
   * Can stand beside foods: when a search fails, matching own foods are still listed.
   */
  failure?: { error: unknown; fallback: string; retry: () => unknown };
  searched?: string;
  more?: { loading: boolean; failed: boolean; load: () => void };
}

/** The foods of a tab, or of a search while one is typed. Each list stands under its own name or not at all. */
export function useVisibleFoods(category: string, typed: string) {
  const tabs = useTabs();
  const catalogue = useCatalogue(category);
  const own = useCustomFoods();
  const search = useTypedSearch(typed);

  const shown = (): VisibleFoods => {
    if (typed.trim()) {
      // While a new text waits for its answer, the last found one names the list: with 'ab' found
      // and 'abc' typed, own foods are matched against 'ab' too, so both halves belong together.
      const searched = search.found?.text ?? typed.trim();
      const matches = named(own.data ?? [], searched);
      // Own matches come first, so of a food found in both places the person's own entry stays.
      const foods = mergeFoods([...matches, ...(search.found?.foods ?? [])]);
      // Own matches may show before the answer, but a count is named only once it is there. With
      // neither, foods is left out instead of being an empty list.
      const summary = search.found ? `已找到 ${foods.length} 个结果` : '正在查找';
      return {
        title: '搜索结果',
        line: `围绕“${searched}”优先展示精准匹配`,
        summary: search.error ? '搜索失败' : summary,
        foods: search.found || foods.length ? foods : undefined,
        failure: search.error
          ? { error: search.error, fallback: '搜索失败，请稍后重试', retry: search.searchAgain }
          : undefined,
        searched,
      };
    }
    if (category === CUSTOM.key) {
      // Until the list is known the line goes without a number, as 0 would claim that there are
      // none.
      const count = own.data ? `${own.data.length} 个` : '';
      const line = `${count}自定义食物 · 可直接加入本餐`;
      return {
        title: CUSTOM.label,
        line,
        summary: line,
        foods: own.data,
        failure:
          own.error && !own.data
            ? { error: own.error, fallback: '食物库暂时无法读取', retry: own.refetch }
            : undefined,
      };
    }
    // An error counts as a failure only while there are no foods; a list once loaded stays in view
    // without it.
    const { items: foods, error } = catalogue;
    const line = `${foods ? `${foods.length} 个` : ''}常用食物 · 点击右侧加入`;
    return {
      title: tabs.find(({ key }) => key === category)?.label ?? '常见',
      line,
      summary: line,
      foods,
      failure:
        error && !foods ? { error, fallback: '食物目录暂时无法读取', retry: catalogue.refresh } : undefined,
      more: catalogue.hasMore
        ? { loading: catalogue.loadingMore, failed: catalogue.moreFailed, load: catalogue.loadMore }
        : undefined,
    };
  };

  return {
    tabs,
    list: shown(),
    searching: search.searching,
    // Reloads the catalogue and the own foods whatever is shown; a search has its own retry.
    refresh: () => Promise.all([catalogue.refresh(), own.refetch()]),
  };
}
