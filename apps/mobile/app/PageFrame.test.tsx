/*
 * Checks that `PageFrame` pads an Android page by exactly the keyboard's height, with and without
 * a header. No real layout happens in the test, so it makes up a frame from where the padded view
 * sits in the drawn tree, then sends the keyboard event by hand. A wrapper slipped in between
 * header and page would thus change the numbers and fail the test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { PageFrame } from './PageFrame';

// Jest lifts this call above the imports, so the factory has to require its store itself.
jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));

type Drawn = typeof screen.root;

const HEIGHT = 844;
const HEADER = 68;
const KEYBOARD = 300;

const Stack = createNativeStackNavigator();
const Page = () => <View testID="page" />;

/** The drawn view in which another lies. */
function parentOf({ parent }: Drawn): Drawn {
  return !parent || typeof parent.type === 'string' ? parent! : parentOf(parent);
}

/** Nothing lays views out here: a page's part begins below the header if it lies beside it, else at its parent's top. */
function layout(view: Drawn, headerShown: boolean) {
  // With a header the frame is y 68 and height 776, ending at 844; the keyboard starts at 544,
  // which leaves 300 to pad. Were the view not beside the header, y would be 0, the end 776, and
  // the padding only 232.
  const besideHeader = headerShown && parentOf(view).findAllByProps({ testID: 'header' }).length > 0;
  return { x: 0, y: besideHeader ? HEADER : 0, width: 390, height: HEIGHT - (headerShown ? HEADER : 0) };
}

test.each([
  ['below a header', true],
  ['without a header', false],
])("on Android a page %s makes room for the keyboard's whole height", async (_place, headerShown) => {
  // Set before rendering, because `KeyboardRoom` chooses its branch by the platform while it
  // renders.
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <NavigationContainer>
      <Stack.Navigator
        screenOptions={{ headerShown, header: () => <View testID="header" /> }}
        screenLayout={({ children }) => <PageFrame look={headerShown ? {} : undefined}>{children}</PageFrame>}
      >
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The outermost `View` that `KeyboardAvoidingView` draws carries both the layout handler and the
  // padding.
  const room = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType(View)[0]!;
  await act(async () => {
    fireEvent(room, 'layout', { nativeEvent: { layout: layout(room, headerShown) }, persist() {} });
    const endCoordinates = { screenX: 0, screenY: HEIGHT - KEYBOARD, width: 390, height: KEYBOARD };
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates });
  });
  // Shows that the made-up event did reach the keyboard module, so a wrong padding can't be blamed
  // on that.
  expect(Keyboard.isVisible()).toBe(true);
  expect(StyleSheet.flatten(room.props.style).paddingBottom).toBe(KEYBOARD);
});
