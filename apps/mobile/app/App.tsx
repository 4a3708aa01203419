import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthProvider } from '../shared/AuthProvider';
import { ColorSchemeProvider, useColorScheme, usePalette } from '../shared/ColorScheme';
import { DialogProvider } from '../shared/DialogProvider';
import { OverlayHost } from '../shared/OverlayHost';
import { installConsoleLogCapture } from '../shared/consoleCapture';
import { QueryProvider } from './QueryProvider';
import { RootNavigator } from './RootNavigator';
import { useAppFonts } from './useAppFonts';

installConsoleLogCapture();

export function App() {
  return (
    <ColorSchemeProvider>
      <AppContent />
    </ColorSchemeProvider>
  );
}

function AppContent() {
  const { isDark } = useColorScheme();
  const palette = usePalette();
  const fontsSettled = useAppFonts();
  const statusBar = <StatusBar style={isDark ? 'light' : 'dark'} />;

  if (!fontsSettled) {
    return (
      <View style={[styles.starting, { backgroundColor: palette.background }]}>
        {statusBar}
        <ActivityIndicator size="large" color={palette.brand} />
      </View>
    );
  }
  return (
    <SafeAreaProvider>
      {statusBar}
      <AuthProvider>
        <QueryProvider>
          <DialogProvider>
            <OverlayHost>
              <RootNavigator />
            </OverlayHost>
          </DialogProvider>
        </QueryProvider>
      </AuthProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ starting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
