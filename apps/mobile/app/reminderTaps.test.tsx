/*
 * Plays a start from a tapped reminder with a real navigator and AuthProvider, while the phone,
 * the stores and the server are mocks. Shell joins them as the app would: sign-in and the
 * navigator's readiness both feed useReminderTaps. The steps build on each other: nothing opens
 * for a guest, signing in opens the day, and the same tap told again opens nothing.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { push, type NotificationTap } from '../shared/device/push';
import { navigationRef } from '../shared/navigation/navigation';
import type { Routes } from '../shared/navigation/routes';
import { AuthProvider, useAuth } from '../shared/session/AuthProvider';
import { useReminderTaps } from './reminderTaps';

/**
 * Jest moves its mock calls above the imports and lets their factories use outer variables only if
 * the name begins with "mock". lastTap reads it when called, by which time it has a value.
 */
const mockTap: NotificationTap = {
  id: 'tap-1',
  data: { source: 'velmora-reminder', user_id: 'u1', route: 'DayRecord', date: '2026-05-07' },
};

// The factory runs before this file's imports are ready, hence the require inside it.
jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));
jest.mock('../shared/device/secretStore', () => ({
  secretStore: { ...require('../shared/testing/memoryStore').memoryStore, watch: () => () => {} },
}));
jest.mock('../shared/device/push', () => ({
  push: {
    showInForeground: () => {},
    lastTap: jest.fn(() => mockTap),
    onTap: jest.fn(() => () => {}),
    onTokenChanged: () => () => {},
    hasPermission: async () => false,
    forgetLastTap: jest.fn(),
  },
}));

jest.mock('../shared/apiClient', () => ({
  apiClient: {
    // Signing in leaves a token and a user id in the memory store. The id is the one that the
    // reminder carries.
    loginWithPassword: async () => {
      const { memory: stored } = require('../shared/testing/memoryStore');
      stored.set('velmora_mobile_access_token', 'token');
      stored.set('velmora_mobile_user_id', 'u1');
    },
  },
}));

const phone = jest.mocked(push);
const Stack = createNativeStackNavigator<Routes>();
const Page = () => <View />;

function Shell() {
  const { isAuthenticated, loginWithPassword } = useAuth();
  const [ready, setReady] = useState(false);
  useReminderTaps(isAuthenticated, ready);
  return (
    <>
      <Pressable aria-label="登录" onPress={() => loginWithPassword('13800000001', 'password')} />
      <NavigationContainer ref={navigationRef} onReady={() => setReady(true)}>
        <Stack.Navigator>
          <Stack.Screen name="MainTabs" component={Page} />
          <Stack.Screen name="DayRecord" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </>
  );
}

/**
 * Route keys are generated by the navigator, so they are left out of the comparison.
 */
const pages = () => navigationRef.getRootState()?.routes.map(({ name, params }) => ({ name, params }));

test('a reminder that started the app opens its page once somebody is signed in, and only once', async () => {
  render(<Shell />, { wrapper: AuthProvider });
  // Lets the promises started by the first render settle before the pages are counted.
  await act(async () => {});
  expect(pages()).toHaveLength(1);

  fireEvent.press(screen.getByLabelText('登录'));
  await act(async () => {});
  expect(pages()).toEqual([{ name: 'MainTabs' }, { name: 'DayRecord', params: { date: '2026-05-07' } }]);
  expect(phone.forgetLastTap).toHaveBeenCalledTimes(1);

  // The system tells of the same tap a second time.
  act(() => navigationRef.goBack());
  // Calls the listener that the hook registered. The id equals the one opened before, so
  // openReminder returns early and the stack stays at one page.
  await act(async () => phone.onTap.mock.calls[0]![0](mockTap));
  expect(pages()).toHaveLength(1);
});
