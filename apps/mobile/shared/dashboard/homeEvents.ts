interface HomeChange {
  /** The day that changed; today when missing. */
  date?: string;
}
type Listener = (change?: HomeChange) => void;

const listeners = new Set<Listener>();

/** Tells of everything that the home shows differently from now on. */
export function onHomeChange(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function tell(change?: HomeChange) {
  for (const listener of [...listeners]) {
    try {
      listener(change);
    } catch (failure) {
      // Whoever saved a meal has nothing to do with what the home makes of it.
      console.error('[mobile] home event failed', failure);
    }
  }
}

// Listeners can't tell these apart; their names are for whoever reads the code that calls them.

/** Weight, water, exercise or supplements of a day changed. */
export const emitHomeDashboardRefreshEvent = tell;

/** What was eaten on a day changed. */
export const emitHomeIntakeDataChangedEvent = tell;

export const emitFoodExpiryChangedEvent = tell;
