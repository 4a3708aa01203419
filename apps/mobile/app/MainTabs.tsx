import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import HomeScreen from '../home/HomeScreen';
import { useAuth } from '../shared/AuthProvider';
import type { Tabs } from '../shared/routes';
import { CustomTabBar } from './CustomTabBar';
import { ScreenBoundary } from './ScreenBoundary';
import UnbuiltScreen from './UnbuiltScreen';
import { lazyScreen } from '../shared/lazyScreen';

const Tab = createBottomTabNavigator<Tabs>();

const ProfileScreen = lazyScreen(() => import('../profile/ProfileScreen'));

export function MainTabs() {
  const { session } = useAuth();
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <CustomTabBar key={session} {...props} />}
      screenLayout={({ children }) => (
        <TabPage>
          <ScreenBoundary>{children}</ScreenBoundary>
        </TabPage>
      )}
    >
      <Tab.Screen name="HomeTab" component={HomeScreen} />
      <Tab.Screen name="StatsTab" component={UnbuiltScreen} />
      <Tab.Screen name="CommunityTab" component={UnbuiltScreen} />
      <Tab.Screen name="ProfileTab" component={ProfileScreen} />
    </Tab.Navigator>
  );
}

/** In a browser the other tabs only lie behind the shown one, where the keyboard would still reach them. */
function TabPage({ children }: { children: ReactNode }) {
  const inert = !useIsFocused();
  return (
    <View style={styles.page} {...{ inert }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
