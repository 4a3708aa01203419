import { listeners } from '../listeners';

interface HomeChange {
  /** The day that changed; today when missing. */
  date?: string;
}
type Listener = (change?: HomeChange) => void;

const homes = listeners<Parameters<Listener>>();

/** Tells of everything that the home shows differently from now on. */
export const onHomeChange = (listener: Listener) =>
  homes.add((change) => {
    try {
      listener(change);
    } catch (failure) {
      // Whoever saved a meal has nothing to do with what the home makes of it.
      console.error('[mobile] home event failed', failure);
    }
  });

// Listeners can't tell these apart; their names are for whoever reads the code that calls them.

/** Weight, water, exercise or supplements of a day changed. */
export const emitHomeDashboardRefreshEvent = homes.tell;

/** What was eaten on a day changed. */
export const emitHomeIntakeDataChangedEvent = homes.tell;

export const emitFoodExpiryChangedEvent = homes.tell;
