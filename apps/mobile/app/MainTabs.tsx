import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import HomeScreen from '../home/HomeScreen';
import type { Tabs } from '../shared/routes';
import { CustomTabBar } from './CustomTabBar';
import { ScreenBoundary } from './ScreenBoundary';
import UnbuiltScreen from './UnbuiltScreen';
import { lazyScreen } from '../shared/lazyScreen';

const Tab = createBottomTabNavigator<Tabs>();

const ProfileScreen = lazyScreen(() => import('../profile/ProfileScreen'));

export function MainTabs() {
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <CustomTabBar {...props} />}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      <Tab.Screen name="HomeTab" component={HomeScreen} />
      <Tab.Screen name="StatsTab" component={UnbuiltScreen} />
      <Tab.Screen name="CommunityTab" component={UnbuiltScreen} />
      <Tab.Screen name="ProfileTab" component={ProfileScreen} />
    </Tab.Navigator>
  );
}
