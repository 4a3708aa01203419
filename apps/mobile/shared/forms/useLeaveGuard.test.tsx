/*
 * Checks when a guarded form may be left, in a real stack navigator with only the dialog mocked.
 * Each test opens the form above the tabs, asks for a tab from outside React, then looks at the
 * current route and at how often the question was put.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { navigationRef, openTab } from '../navigation/navigation';
import type { Routes } from '../navigation/routes';
import { useLeaveGuard } from './useLeaveGuard';

const mockConfirm = jest.fn();
// Jest lifts this call above the imports, and allows the outer variable in it only because its
// name begins with `mock`.
jest.mock('../overlays/DialogProvider', () => ({ useAppDialog: () => ({ confirm: mockConfirm }) }));

const Stack = createNativeStackNavigator<Routes>();
const Tabs = () => <View />;
let letGo = () => {};

async function openForm(state: { unsaved: boolean; busy?: boolean }) {
  function Form() {
    const release = useLeaveGuard({ title: '放弃修改？', ...state });
    // Without a dependency list this runs after each render, so `letGo` is the function of the
    // latest one.
    useEffect(() => {
      letGo = release;
    });
    return <View />;
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainTabs" component={Tabs} />
        <Stack.Screen name="RecipeEdit" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The stack starts on its first screen, `MainTabs`, so the form lies above it and leaving has
  // somewhere to go.
  await act(async () => navigationRef.navigate('RecipeEdit', { recipeId: 'r1' }));
}

/**
 * Going back to the tabs removes the form from the stack, which is what the guard holds up. The
 * async `act` lets the mocked answer arrive before the route is checked.
 */
const leave = () => act(async () => openTab('HomeTab'));
const isOpen = () => navigationRef.getCurrentRoute()?.name === 'RecipeEdit';

// The answer in the saving case would allow leaving, so the form staying open shows that it was
// never asked for.
test.each([
  ['nothing typed', { unsaved: false }, true, { asked: 0, open: false }],
  ['typed, and wants to leave', { unsaved: true }, true, { asked: 1, open: false }],
  ['typed, and stays', { unsaved: true }, false, { asked: 1, open: true }],
  ['saving', { unsaved: true, busy: true }, true, { asked: 0, open: true }],
])('leaving a form: %s', async (_case, state, answer, { asked, open }) => {
  mockConfirm.mockReset().mockResolvedValue(answer);
  await openForm(state);
  await leave();
  expect(mockConfirm).toHaveBeenCalledTimes(asked);
  expect(isOpen()).toBe(open);
});

// Nothing is drawn again after `letGo`, so the guard still sees `unsaved` and `busy` as true; only
// the ref that it sets can let the page go.
test('a saved form is left at once, though its page still shows the save running', async () => {
  mockConfirm.mockReset();
  await openForm({ unsaved: true, busy: true });
  letGo();
  await leave();
  expect(isOpen()).toBe(false);
  expect(mockConfirm).not.toHaveBeenCalled();
});
