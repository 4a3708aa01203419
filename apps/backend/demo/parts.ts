import { circle } from './circle';
import { companion } from './companion';
import { companyBegins } from './company';
import { contributions } from './contributions';
import { days } from './days';
import type { DemoPart } from './demoData';
import { favourites } from './favourites';
import { fridge } from './fridge';
import { friends } from './friends';
import { letters } from './letters';
import { othersDays } from './othersDays';
import { pickedByHand } from './pickedByHand';
import { tasks } from './tasks';
import { townFoods } from './townFoods';

/** In the order in which they are lived. */
export const parts: DemoPart[] = [
  friends,
  days,
  tasks,
  othersDays,
  favourites,
  fridge,
  pickedByHand,
  townFoods,
  contributions,
  circle,
  letters,
  companion,
  companyBegins,
];
