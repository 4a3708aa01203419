import { registerRootComponent } from 'expo';
import { Platform } from 'react-native';
import { App } from './App';
import { fetchSharedCodeFirst } from './lateCode';
import { pressWhatWasTouched } from './steadyTaps';

function start() {
  // Before React listens.
  pressWhatWasTouched();
  registerRootComponent(App);
  // Expo has installed its loader by now.
  fetchSharedCodeFirst();
}

// Chrome reads the whole script a second time for the first error thrown while it still runs, and
// react-native-web throws one. A moment later the script has ended.
if (Platform.OS === 'web') queueMicrotask(start);
else start();
