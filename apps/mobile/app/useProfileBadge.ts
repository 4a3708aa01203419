import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useAuth } from '../shared/session/AuthProvider';
import {
  onProfileTabBadgeChanged,
  readProfileTabBadgeCount,
  refreshProfileTabBadge,
} from '../shared/session/profileBadge';

/** How much waits for the person on the Me tab: the last count at once, then what the backend says. */
export function useProfileBadge(selectedTab: number) {
  const { isAuthenticated } = useAuth();
  const [count, setCount] = useState(0);

  useEffect(() => {
    let current = true;
    const refresh = () => {
      refreshProfileTabBadge().catch(() => {});
    };
    readProfileTabBadgeCount()
      .then((stored) => current && setCount(stored))
      .catch(() => {});
    const unsubscribe = onProfileTabBadgeChanged(setCount);
    refresh();
    const foreground = AppState.addEventListener('change', (state) => state === 'active' && refresh());
    return () => {
      current = false;
      unsubscribe();
      foreground.remove();
    };
  }, [selectedTab, isAuthenticated]);

  return count;
}
