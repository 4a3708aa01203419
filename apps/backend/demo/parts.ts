import type { DemoPart } from './demoData';
import { days } from './days';
import { favourites } from './daysFavourites';
import { fridge } from './daysFridge';
import { othersDays } from './daysOfOthers';
import { friends } from './friends';
import { tasks } from './tasks';

/** In the order in which they are lived. */
export const parts: DemoPart[] = [friends, days, tasks, othersDays, favourites, fridge];
