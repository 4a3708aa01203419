export const HOME_DASHBOARD_REFRESH_EVENT = 'home-dashboard:refresh';
export const HOME_INTAKE_DATA_CHANGED_EVENT = 'home-intake:changed';
export const FOOD_EXPIRY_CHANGED_EVENT = 'food-expiry:changed';

type HomeDashboardEvent =
  | typeof HOME_DASHBOARD_REFRESH_EVENT
  | typeof HOME_INTAKE_DATA_CHANGED_EVENT
  | typeof FOOD_EXPIRY_CHANGED_EVENT;

interface HomeChange {
  /** The day that changed; today when missing. */
  date?: string;
}
type Listener = (change?: HomeChange) => void;

const listeners = new Map<HomeDashboardEvent, Set<Listener>>();

export function onHomeDashboardEvent(name: HomeDashboardEvent, listener: Listener) {
  const heard = listeners.get(name) ?? new Set();
  listeners.set(name, heard.add(listener));
  return () => {
    heard.delete(listener);
  };
}

function emitHomeDashboardEvent(name: HomeDashboardEvent, change?: HomeChange) {
  for (const listener of [...(listeners.get(name) ?? [])]) {
    try {
      listener(change);
    } catch (failure) {
      // Whoever saved a meal has nothing to do with what the home makes of it.
      console.error('[mobile] home event failed', name, failure);
    }
  }
}

/** Weight, water, exercise or supplements of a day changed. */
export const emitHomeDashboardRefreshEvent = (change?: HomeChange) =>
  emitHomeDashboardEvent(HOME_DASHBOARD_REFRESH_EVENT, change);

/** What was eaten on a day changed. */
export const emitHomeIntakeDataChangedEvent = (change?: HomeChange) =>
  emitHomeDashboardEvent(HOME_INTAKE_DATA_CHANGED_EVENT, change);

export const emitFoodExpiryChangedEvent = (change?: HomeChange) =>
  emitHomeDashboardEvent(FOOD_EXPIRY_CHANGED_EVENT, change);
