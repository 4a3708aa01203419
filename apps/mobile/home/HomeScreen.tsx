/*
 * Puts the home together: greeting, prompts, dates, the day's card and the lower part in one
 * scroll view, with a background behind it and sheets over it. The outer component holds the
 * selected day and its data and shares them through `ShownDayContext`, so that cards and sheets
 * read the day there and not from props. The inner one holds what doesn't depend on the day: kept
 * settings, mode, open sheet and scroll position. Nothing but a plain background is drawn until
 * the kept settings are there.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from '../shared/overlays/Toast';
import { useAuth } from '../shared/session/AuthProvider';
import { useNeedsUser } from '../shared/session/useNeedsUser';
import { Afterwards } from '../shared/views/Afterwards';
import { PaletteProvider, useColorScheme } from '../shared/views/ColorScheme';
import { Refresh } from '../shared/views/Refresh';
import { palettes, spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { HomeDayCard } from './calories/HomeDayCard';
import { HomeDateSelector } from './dates/HomeDateSelector';
import { useSelectedDay } from './dates/useSelectedDay';
import { HomeGreeting } from './greeting/HomeGreeting';
import { HomeBackground } from './HomeBackground';
import { HomeLowerPart } from './HomeLowerPart';
import { useHomeDay } from './homeQueries';
import { HomeSheets, useHomeSheet } from './HomeSheets';
import { LoginBanner } from './LoginBanner';
import { HomeBackfillHint } from './prompts/HomeBackfillHint';
import { HomeFirstRecordGuide } from './prompts/HomeFirstRecordGuide';
import { HomeHealthProfilePrompt } from './prompts/HomeHealthProfilePrompt';
import { useRecordRequests } from './recordSheet/useRecordRequests';
import { ShownDayContext } from './shownDay';
import { useKeptHome } from './useKeptHome';
import { useModeSwitch } from './useModeSwitch';
import { usePageScroll } from './usePageScroll';

/**
 * The page only gets the two callbacks; the day itself travels by context.
 */
export default function HomeScreen() {
  const selected = useSelectedDay();
  // Its result is spread after `selected` in the context value, so a field of the same name in
  // both would come from here.
  const home = useHomeDay(selected.date);
  return (
    <ShownDayContext value={{ ...selected, ...home }}>
      <HomePage onSelectDate={selected.selectDate} onRefresh={home.refresh} />
    </ShownDayContext>
  );
}

interface HomePageProps {
  onSelectDate: (date: string) => void;
  onRefresh: () => Promise<unknown>;
}

/** All that stays while one goes from day to day. */
function HomePage({ onSelectDate, onRefresh }: HomePageProps) {
  // Read outside the `PaletteProvider` below, since this component is the one that chooses the
  // palette.
  const { isDark } = useColorScheme();
  const { isAuthenticated } = useAuth();
  const insets = useSafeAreaInsets();
  const needsUser = useNeedsUser('HomeTab');
  // May be undefined at first, hence the optional chaining in the hooks below. Once there,
  // `change` takes just the fields that differ.
  const kept = useKeptHome();
  const modeSwitch = useModeSwitch(kept?.mode, kept?.setMode);
  const { sheet, openSheet, closeSheet } = useHomeSheet();
  const openRecordSheet = () => openSheet({ kind: 'record' });
  // The day is chosen before the sheet opens, because the record sheet takes its date from the
  // context. A request without a date records for the day already shown.
  useRecordRequests((wantedDate) => {
    if (wantedDate) onSelectDate(wantedDate);
    openRecordSheet();
  });
  // `scrolled` links the list to the background, which lies outside the scroll view and has to
  // follow by itself: scrolled by 80, the hills are half faded and 80 further up.
  const { scrolled, onScroll } = usePageScroll();
  const pull = usePull(onRefresh);

  // False while `kept` is missing, so the blank page takes the ordinary light or dark background.
  const wellness = kept?.mode === 'wellness';
  // Two choices make four palettes: dark and wellness give `wellnessDark`, light without wellness
  // gives `light`.
  const palette = isDark
    ? palettes[wellness ? 'wellnessDark' : 'dark']
    : palettes[wellness ? 'wellness' : 'light'];
  // A browser has no status bar to keep clear of.
  const top = Math.max(insets.top, spacing.sm);
  const page = [styles.page, { backgroundColor: palette.background }];
  // Must stay below all hooks, as React needs the same ones in the same order on each render.
  if (!kept) return <View style={page} />;

  // The scroll view starts below the inset and the padding adds only what `top` has beyond it: an
  // inset of 47, if larger than `spacing.sm`, leaves 2, and no inset leaves `spacing.sm` + 2. The
  // toast stands outside the scroll view so that it doesn't scroll away, and the sheets stand
  // inside the provider so that they get the chosen palette.
  return (
    <PaletteProvider value={palette}>
      <View style={page}>
        <HomeBackground hills={wellness} top={top} scrolled={scrolled} />
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          style={{ marginTop: insets.top }}
          contentContainerStyle={[
            styles.content,
            { paddingTop: top - insets.top + 2, paddingBottom: 66 + 50 + insets.bottom },
          ]}
          showsVerticalScrollIndicator={false}
          refreshControl={<Refresh {...pull} />}
        >
          <HomeGreeting kept={kept} onModeToggle={modeSwitch.toggle} />
          {isAuthenticated ? null : <LoginBanner onPress={() => needsUser(() => {})} />}
          {kept.userId && !kept.profileSnoozed ? (
            <HomeHealthProfilePrompt
              userId={kept.userId}
              wantedBefore={kept.profileWanted}
              onSnoozed={() => kept.change({ profileSnoozed: true })}
            />
          ) : null}
          <HomeDateSelector />
          {kept.guided ? null : (
            <HomeFirstRecordGuide
              userId={kept.userId}
              onDone={() => kept.change({ guided: true })}
              onStart={openRecordSheet}
            />
          )}
          <HomeBackfillHint
            userId={kept.userId}
            dismissedDays={kept.dismissedDays}
            onDismissed={(dismissedDays) => kept.change({ dismissedDays })}
            onRecord={openRecordSheet}
          />
          <HomeDayCard
            userId={kept.userId}
            wellness={wellness}
            opacity={modeSwitch.opacity}
            onOpenTargets={(date, day) => needsUser(() => openSheet({ kind: 'targets', date, day }))}
          />
          <Afterwards>
            <HomeLowerPart onOpenMeal={(meal) => openSheet({ kind: 'meal', meal })} />
          </Afterwards>
        </Animated.ScrollView>
        <Toast text={modeSwitch.told} top={top + 76} />
      </View>
      <HomeSheets sheet={sheet} onClose={closeSheet} userId={kept.userId} />
    </PaletteProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.lg },
});
