import { useEffect } from 'react';
import { navigationRef } from '../shared/navigation/navigation';
import { takeMealLeftBehind } from '../shared/photos/mealCamera';

/** Goes on with the meal that was being photographed when the system ended the app. */
export function useMealLeftBehind(isAuthenticated: boolean, ready: boolean) {
  useEffect(() => {
    if (!isAuthenticated || !ready) return;
    takeMealLeftBehind().then(
      (meal) => meal && navigationRef.navigate('Analyze', meal),
      (failure) => console.warn('[mobile] photo left behind not read', failure),
    );
  }, [isAuthenticated, ready]);
}
