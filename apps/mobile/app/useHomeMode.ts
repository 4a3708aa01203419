/*
 * Gives the home's mode for the stored user and keeps it current. A change of tab or sign-in state
 * subscribes anew and reads the stored config again; 'balanced' stands until a first mode arrives.
 */
import { useEffect, useState } from 'react';
import {
  getStoredHomeExperienceConfig,
  onHomeExperienceModeChanged,
  type HomeMode,
} from '../shared/dashboard/homeMode';
import { getStoredUserId } from '../shared/device/tokenStorage';
import { useAuth } from '../shared/session/AuthProvider';

/** The home's mode of whoever is signed in: read anew with each tab, followed in between. */
export function useHomeMode(selectedTab: number) {
  const { isAuthenticated } = useAuth();
  const [mode, setMode] = useState<HomeMode>('balanced');

  useEffect(() => {
    let current = true;
    const unsubscribe = onHomeExperienceModeChanged((changed) => {
      // A change just announced is newer than the read still under way, whose result is then
      // ignored.
      current = false;
      setMode(changed);
    });
    getStoredUserId()
      .catch(() => null)
      .then((userId) => getStoredHomeExperienceConfig(userId ?? ''))
      .then((config) => current && setMode(config.mode));
    return () => {
      current = false;
      unsubscribe();
    };
  }, [selectedTab, isAuthenticated]);

  return mode;
}
