/*
 * Turns the route table into one native stack: the tabs at the bottom and, above them, the pages
 * that the present user or guest may open. Signing in or out swaps the set of registered routes,
 * and effects then go to where the person was heading. Such navigation waits for a timer of 0,
 * since a route can only be reached once the commit that adds it is done. The container's
 * callbacks keep the browser's history in step, let waiting links open and preload the pages that
 * may come next.
 */
import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef, useState, type ComponentType } from 'react';
import { lazyScreen } from '../shared/navigation/lazyScreen';
import { navigationRef, openTab } from '../shared/navigation/navigation';
import type { RouteName, Routes } from '../shared/navigation/routes';
import { TapShield } from '../shared/overlays/TapShield';
import { useAuth } from '../shared/session/AuthProvider';
import { takePendingAuthDestination } from '../shared/session/pendingDestination';
import { useColorScheme } from '../shared/views/ColorScheme';
import { colors } from '../shared/views/theme';
import { useBrowserBack } from './browserBack';
import { MainTabs, tabScreens } from './MainTabs';
import { useMealLeftBehind } from './mealLeftBehind';
import { openWaitingLinks, useLinks } from './openLinks';
import { PageFrame, type PageLook } from './PageFrame';
import { useReminderTaps } from './reminderTaps';
import { routeTable, type RouteEntry } from './routeTable';
import { FailureBoundary, ScreenBoundary } from './ScreenBoundary';
import { StackHeader } from './StackHeader';
import { preloadWaysFrom } from './waysAhead';

const Stack = createNativeStackNavigator<Routes>();

/**
 * Each entry's `title` and `look` expect the params of their own route; widened to `object`, they
 * can be called for whichever route is at hand.
 */
type AnyEntry = Omit<RouteEntry<RouteName>, 'title' | 'look'> & {
  title?: string | ((params: object) => string);
  look?: PageLook | ((params: object) => PageLook);
};

/**
 * Built once for the module: a `lazyScreen` made during a render would be a new component each
 * time, and React would throw away the open page.
 */
const screens = Object.entries(routeTable as Record<string, AnyEntry>).map(([name, entry]) => ({
  ...entry,
  name: name as RouteName,
  component: lazyScreen(entry.load as () => Promise<{ default: ComponentType }>),
}));

const looks = new Map<string, AnyEntry['look']>(screens.map(({ name, look }) => [name, look]));

/**
 * A route without params counts as having empty ones, so a `look` function can read fields without
 * a check; a route without a look gets `{}`, which still means a header with the usual wash.
 */
function lookOf({ name, params = {} }: { name: string; params?: object }): PageLook {
  const look = looks.get(name) ?? {};
  return typeof look === 'function' ? look(params) : look;
}

export function RootNavigator() {
  const { isAuthenticated, session, signInAsked } = useAuth();
  const theme = useNavigationTheme();
  const browserBack = useBrowserBack();
  const [ready, setReady] = useState(false);
  useReminderTaps(isAuthenticated, ready);
  useMealLeftBehind(isAuthenticated, ready);
  useLinks();
  useArrival(isAuthenticated, session);
  useSignInAgain(signInAsked);

  const who = isAuthenticated ? 'user' : 'guest';
  // `Login` is also registered while a sign-in is asked for, even if the person still counts as
  // authenticated. Without that, `useSignInAgain` would navigate to a route that doesn't exist.
  const open = screens.filter(
    (screen) =>
      screen.who === 'everyone' || screen.who === who || (screen.name === 'Login' && signInAsked > 0),
  );
  // Only the tabs and the routes registered now are offered, so a guest doesn't preload the pages
  // meant for users.
  const preloadAhead = () =>
    preloadWaysFrom(navigationRef.getCurrentRoute()?.name, {
      ...tabScreens,
      ...Object.fromEntries(open.map(({ name, component }) => [name, component])),
    });
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ formatter: (options) => options?.title ?? '澄曜禾屿' }}
      onReady={() => {
        browserBack.follow();
        // The reminder and meal hooks above take this flag as well as the sign-in; it turns true
        // once and stays so.
        setReady(true);
        openWaitingLinks();
        preloadAhead();
      }}
      onStateChange={() => {
        browserBack.follow();
        preloadAhead();
      }}
    >
      <Stack.Navigator
        screenLayout={({ children, route, options }) => {
          // The tabs are screens with boundaries of their own. Their bar stays under the keyboard.
          if (route.name === 'MainTabs') return <FailureBoundary>{children}</FailureBoundary>;
          // Without a header there is no look either: the page still gets room for the keyboard
          // but no wash or fade.
          return (
            <PageFrame look={options.headerShown ? lookOf(route) : undefined}>
              <ScreenBoundary>{children}</ScreenBoundary>
            </PageFrame>
          );
        }}
        layout={({ state, children }) => (
          <>
            {children}
            <ArrivalShield page={state.routes[state.index]!.key} />
          </>
        )}
      >
        <Stack.Screen name="MainTabs" component={MainTabs} options={{ headerShown: false }} />
        {open.map(({ name, component, title }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={({ route }) => ({
              headerShown: title !== undefined,
              title: typeof title === 'function' ? title(route.params ?? {}) : title,
              // The same `lookOf(route)` feeds the header and the frame below it, so their colours
              // agree even when they depend on the params.
              header: (props) => <StackHeader {...props} look={lookOf(route)} />,
            })}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** On the page that the app starts with, no tap can be the second half of another. */
function ArrivalShield({ page }: { page: string }) {
  // Holds the first page's key until another page is shown, and is then cleared for good. Starting
  // on A there is no shield; going to B mounts one, and coming back to A mounts one there too,
  // since each key makes a new shield.
  const [first, setFirst] = useState<string | undefined>(page);
  if (first && first !== page) setFirst(undefined);
  return first ? null : <TapShield key={page} />;
}

/** Sign-in itself never navigates: the other set of routes appears, and this goes where the person wanted to. */
function useArrival(isAuthenticated: boolean, session: number) {
  const wasAuthenticated = useRef(false);
  useEffect(() => {
    // True only when one signed-in session directly follows another. From guest to user it is
    // false, so the pages opened as a guest aren't reset to the home tab here.
    const isAnother = isAuthenticated && wasAuthenticated.current;
    wasAuthenticated.current = isAuthenticated;
    // The new set of routes is registered only after this commit.
    const timer = setTimeout(() => {
      // The pages that are open were somebody else's.
      if (isAnother) openTab('HomeTab');
      // The destination is taken only when somebody is signed in and the container is ready;
      // otherwise it isn't used up on a navigation that couldn't happen.
      const destination =
        isAuthenticated && navigationRef.isReady() ? takePendingAuthDestination() : undefined;
      // A tab comes first: it clears away what lies over the tabs.
      if (destination?.kind === 'tab') openTab(destination.tab);
      // Links come after the tab, which would clear them away, and before the pages below, which
      // therefore end up on top.
      openWaitingLinks(isAuthenticated);
      if (destination?.kind === 'circle-post-edit') navigationRef.navigate('CirclePostEdit');
      if (destination?.kind === 'invite-friends') navigationRef.navigate('InviteFriends', destination.params);
    }, 0);
    // If the session changes again before the timer fires, the outdated arrival is dropped.
    return () => clearTimeout(timer);
  }, [isAuthenticated, session]);
}

/** Opens the way in over the pages of somebody whose sign-in has ended; they are there again afterwards. */
function useSignInAgain(asked: number) {
  // `asked` works as a counter: 0 does nothing, and a step from 1 to 2 runs the effect again and
  // navigates once more.
  useEffect(() => {
    if (!asked) return;
    // The route is registered only after this commit.
    const timer = setTimeout(() => navigationRef.navigate('Login'), 0);
    return () => clearTimeout(timer);
  }, [asked]);
}

/**
 * What isn't named here, such as the notification colour, stays that of `DefaultTheme`, in the
 * dark scheme as well.
 */
function useNavigationTheme(): Theme {
  const { isDark } = useColorScheme();
  return {
    ...DefaultTheme,
    dark: isDark,
    colors: {
      ...DefaultTheme.colors,
      primary: colors.brand,
      background: isDark ? '#0d1312' : colors.background,
      card: isDark ? '#181f1d' : '#ffffff',
      text: isDark ? '#f2f7f4' : colors.text,
      border: isDark ? 'rgba(255,255,255,0.08)' : colors.border,
    },
  };
}
