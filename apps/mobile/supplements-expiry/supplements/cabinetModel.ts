import type { SupplementDashboard } from '@velmora/client';

/** In percent. */
export function planProgress({ planned_count = 0, completed_count = 0 }: SupplementDashboard) {
  return planned_count > 0 ? Math.min(100, Math.round((completed_count / planned_count) * 100)) : 0;
}

const SHOWN = 3;

/** The first of a supplement's ingredients, in one line. */
export const ingredientLine = <Component>(
  components: Component[] | undefined,
  text: (component: Component) => string,
) => components?.slice(0, SHOWN).map(text).join(' · ');
