/*
 * Gathers the route families into the one list that the backend serves, and proves at type check
 * that together they cover the client's routes. A new family has to be imported and added to
 * `all`; the list and the check both follow from that object.
 */
import type { RouteName } from '@velmora/client';
import type { Family } from '../server/family';
import { account } from './account';
import { analysisTasks } from './analysisTasks';
import { blocks } from './blocks';
import { bodyMetrics } from './bodyMetrics';
import { campusDining } from './campusDining';
import { circlePosts } from './circlePosts';
import { community } from './community';
import { communityNotifications } from './communityNotifications';
import { company } from './company';
import { exerciseLogs } from './exerciseLogs';
import { feedback } from './feedback';
import { foodExpiry } from './foodExpiry';
import { foodNutritionContributions } from './foodNutritionContributions';
import { foodRecords } from './foodRecords';
import { friends } from './friends';
import { gooseDuckChicken } from './gooseDuckChicken';
import { healthProfile } from './healthProfile';
import { home } from './home';
import { invites } from './invites';
import { leaderboards } from './leaderboards';
import { locationSearch } from './locationSearch';
import { manualFoods } from './manualFoods';
import { messages } from './messages';
import { packagedFoods } from './packagedFoods';
import { petChats } from './petChats';
import { pets } from './pets';
import { precisionSessions } from './precisionSessions';
import { publicFoods } from './publicFoods';
import { pushReminders } from './pushReminders';
import { recipes } from './recipes';
import { reviews } from './reviews';
import { sleepRecords } from './sleepRecords';
import { stats } from './stats';
import { supplements } from './supplements';
import { uploads } from './uploads';
import { userPages } from './userPages';

/**
 * Left without a type annotation on purpose of the check below: declared as a record of plain
 * `Family` values, it would lose the exact route names of each member.
 */
const all = {
  account,
  analysisTasks,
  blocks,
  bodyMetrics,
  campusDining,
  circlePosts,
  community,
  communityNotifications,
  company,
  exerciseLogs,
  feedback,
  foodExpiry,
  foodNutritionContributions,
  foodRecords,
  friends,
  gooseDuckChicken,
  healthProfile,
  home,
  invites,
  leaderboards,
  locationSearch,
  manualFoods,
  messages,
  packagedFoods,
  petChats,
  pets,
  precisionSessions,
  publicFoods,
  pushReminders,
  recipes,
  reviews,
  sleepRecords,
  stats,
  supplements,
  uploads,
  userPages,
};

/** Every family that the backend serves. */
export const families: Family[] = Object.values(all);

/**
 * The union of the route names of all families; `company`, with no routes, adds nothing to it.
 * `Exclude` then leaves the client's names that are not in it. If `POST /api/feedback` were
 * unserved, the record below would require a key of that name, which the empty object lacks, and
 * the compiler would name it. With nothing left over, the record has no keys and the empty object
 * fits.
 */
type Served = { [Name in keyof typeof all]: keyof (typeof all)[Name]['routes'] }[keyof typeof all];

// Fails the type check, with its name, when a route of the client is served by no family.
({}) satisfies Record<Exclude<RouteName, Served>, never>;
