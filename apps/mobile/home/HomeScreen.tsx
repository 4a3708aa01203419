import { useState } from 'react';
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
import { DayNotLoaded } from './calories/DayNotLoaded';
import { HomeCalorieCard } from './calories/HomeCalorieCard';
import { HomeWellnessCalorieCard } from './calories/HomeWellnessCalorieCard';
import { energyOf, macrosOf } from './calories/intakeModel';
import { CardPlace } from './CardPlace';
import { HomeDateSelector } from './dates/HomeDateSelector';
import { useSelectedDay } from './dates/useSelectedDay';
import { HomeGreeting } from './greeting/HomeGreeting';
import { HomeBackground } from './HomeBackground';
import { CalorieBones, MicrosBones, SupplementBones } from './HomeLoading';
import { HomeLowerPart } from './HomeLowerPart';
import { useHomeDay } from './homeQueries';
import { HomeSheets, useHomeSheet } from './HomeSheets';
import { HomeMicrosSection, TodaySupplementsCard } from './lazyParts';
import { LoginBanner } from './LoginBanner';
import { HomeDietRecommendationEntry } from './nextMeal/HomeDietRecommendationEntry';
import { HomeBackfillHint } from './prompts/HomeBackfillHint';
import { HomeFirstRecordGuide } from './prompts/HomeFirstRecordGuide';
import { HomeHealthProfilePrompt } from './prompts/HomeHealthProfilePrompt';
import { useRecordRequests } from './recordSheet/useRecordRequests';
import { useKeptHome } from './useKeptHome';
import { useModeSwitch } from './useModeSwitch';
import { usePageScroll } from './usePageScroll';

export default function HomeScreen() {
  const { isDark } = useColorScheme();
  const { isAuthenticated } = useAuth();
  const insets = useSafeAreaInsets();
  const needsUser = useNeedsUser('HomeTab');
  const kept = useKeptHome();
  const modeSwitch = useModeSwitch(kept?.mode, kept?.setMode);
  const { today, picked, date, selectDate } = useSelectedDay();
  const home = useHomeDay(date);
  const { sheet, openSheet, closeSheet } = useHomeSheet();
  const openRecordSheet = () => openSheet({ kind: 'record' });
  useRecordRequests((wantedDate) => {
    if (wantedDate) selectDate(wantedDate);
    openRecordSheet();
  });
  const { scrolled, onScroll } = usePageScroll();
  const pull = usePull(home.refresh);
  const [nutritionExpanded, setNutritionExpanded] = useState(false);

  const wellness = kept?.mode === 'wellness';
  const palette = isDark
    ? palettes[wellness ? 'wellnessDark' : 'dark']
    : palettes[wellness ? 'wellness' : 'light'];
  // A browser has no status bar to keep clear of.
  const top = Math.max(insets.top, spacing.sm);
  const page = [styles.page, { backgroundColor: palette.background }];
  if (!kept) return <View style={page} />;

  const { day } = home;
  const reload = () => void home.reload();
  const energy = day && energyOf(day.intakeData);
  const CalorieCard = wellness ? HomeWellnessCalorieCard : HomeCalorieCard;
  const openTargets = () => needsUser(() => day && openSheet({ kind: 'targets', date, day }));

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
          <HomeGreeting
            kept={kept}
            date={date}
            picked={picked}
            onModeToggle={modeSwitch.toggle}
            onAutoRecorded={reload}
          />
          {isAuthenticated ? null : <LoginBanner onPress={() => needsUser(() => {})} />}
          {kept.userId && !kept.profileSnoozed ? (
            <HomeHealthProfilePrompt
              userId={kept.userId}
              wantedBefore={kept.profileWanted}
              onSnoozed={() => kept.change({ profileSnoozed: true })}
            />
          ) : null}
          <HomeDateSelector today={today} selectedDate={date} energy={energy} onSelect={selectDate} />
          {kept.guided ? null : (
            <HomeFirstRecordGuide
              userId={kept.userId}
              onDone={() => kept.change({ guided: true })}
              onStart={openRecordSheet}
            />
          )}
          <HomeBackfillHint
            userId={kept.userId}
            date={date}
            today={today}
            dismissedDays={kept.dismissedDays}
            onDismissed={(dismissedDays) => kept.change({ dismissedDays })}
            onRecord={openRecordSheet}
          />
          {energy ? (
            <Animated.View style={{ opacity: modeSwitch.opacity }}>
              <CalorieCard
                energy={energy}
                macros={macrosOf(day.intakeData)}
                onOpenTargetEditor={openTargets}
                supplements={
                  isAuthenticated ? (
                    <Afterwards meanwhile={<SupplementBones />}>
                      <CardPlace fallback={<SupplementBones />}>
                        <TodaySupplementsCard
                          date={date}
                          isToday={date === today}
                          summary={day.supplementSummary}
                          onRecorded={home.reload}
                        />
                      </CardPlace>
                    </Afterwards>
                  ) : null
                }
                micros={
                  <CardPlace fallback={<MicrosBones />}>
                    <HomeMicrosSection day={day} userId={kept.userId} onManage={openTargets} />
                  </CardPlace>
                }
                nutritionExpanded={nutritionExpanded}
                onToggleNutrition={() => setNutritionExpanded(!nutritionExpanded)}
              />
            </Animated.View>
          ) : home.error ? (
            <DayNotLoaded error={home.error} onRetry={reload} />
          ) : (
            <CalorieBones wellness={wellness} />
          )}
          <Afterwards>
            {!isAuthenticated && energy ? (
              <HomeDietRecommendationEntry remainingKcal={energy.remaining} />
            ) : null}
            <HomeLowerPart
              date={date}
              picked={picked}
              day={day}
              failed={Boolean(home.error)}
              onReload={reload}
              onOpenMeal={(meal) => openSheet({ kind: 'meal', meal })}
            />
          </Afterwards>
        </Animated.ScrollView>
        <Toast text={modeSwitch.told} top={top + 76} />
      </View>
      <HomeSheets
        sheet={sheet}
        onClose={closeSheet}
        userId={kept.userId}
        picked={picked}
        onTargetsSaved={home.reload}
      />
    </PaletteProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.lg },
});
