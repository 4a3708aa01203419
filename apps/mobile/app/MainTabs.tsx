/*
 * Builds the four tabs from one table and puts the app's own bar under them. Each tab's screen is
 * wrapped in a page that goes inert when unfocused, and inside that in a boundary that is made
 * anew for every session. The bar is keyed by session too, so nothing its hooks keep in component
 * state passes from one person to the next.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import HomeScreen from '../home/HomeScreen';
import { lazyScreen } from '../shared/navigation/lazyScreen';
import type { TabName, Tabs } from '../shared/navigation/routes';
import { useAuth } from '../shared/session/AuthProvider';
import { CustomTabBar } from './CustomTabBar';
import { ScreenBoundary } from './ScreenBoundary';

const Tab = createBottomTabNavigator<Tabs>();

/**
 * The order here becomes the order of the navigator's routes, and so of the bar, which puts the
 * first two left of its button. The home page is imported directly, the others load through
 * `lazyScreen`.
 */
export const tabScreens: Record<TabName, ComponentType> = {
  HomeTab: HomeScreen,
  StatsTab: lazyScreen(() => import('../stats/StatsScreen')),
  CommunityTab: lazyScreen(() => import('../community/CommunityScreen')),
  ProfileTab: lazyScreen(() => import('../profile/ProfileScreen')),
};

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
      {Object.entries(tabScreens).map(([name, component]) => (
        <Tab.Screen key={name} name={name as TabName} component={component} />
      ))}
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
