/*
 * Puts the app together: colours, session and queries wrap everything, and below them the content
 * waits for the start to finish. Until then there is only a plain background, later with a
 * spinner. After that the safe area, dialogs and overlays are mounted around the navigator.
 */
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, Dimensions, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { installConsoleLogCapture } from '../shared/consoleCapture';
import { DialogProvider } from '../shared/overlays/DialogProvider';
import { OverlayHost } from '../shared/overlays/OverlayHost';
import { AuthProvider } from '../shared/session/AuthProvider';
import { ColorSchemeProvider, useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { useLate } from '../shared/views/useLate';
import { QueryProvider } from './QueryProvider';
import { RootNavigator } from './RootNavigator';
import { useStart } from './useStart';

// Runs as the module loads, so it is in place before any component here renders.
installConsoleLogCapture();

/** Without them nothing is drawn until the system has been asked. A browser tells later, if it has any. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * AppContent is a component of its own because its hooks need the providers above it.
 */
export function App() {
  return (
    <ColorSchemeProvider>
      <AuthProvider>
        <QueryProvider>
          <AppContent />
        </QueryProvider>
      </AuthProvider>
    </ColorSchemeProvider>
  );
}

function AppContent() {
  const { isDark } = useColorScheme();
  const ready = useStart();
  const statusBar = <StatusBar style={isDark ? 'light' : 'dark'} />;

  // The navigator isn't mounted before the start is done, so no screen runs its effects early. The
  // status bar is drawn in both cases and fits the scheme from the first frame.
  if (!ready) {
    return (
      <>
        {statusBar}
        <Starting />
      </>
    );
  }
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      {statusBar}
      <DialogProvider>
        <OverlayHost>
          <RootNavigator />
        </OverlayHost>
      </DialogProvider>
    </SafeAreaProvider>
  );
}

/**
 * Stands outside the safe area and dialog providers, so nothing in here may rely on them.
 */
function Starting() {
  const { background, brand } = usePalette();
  // Mostly all is there at once, and a spinner would only flash.
  const late = useLate(300);
  return (
    <View style={[styles.starting, { backgroundColor: background }]}>
      {late ? <ActivityIndicator size="large" color={brand} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ starting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
