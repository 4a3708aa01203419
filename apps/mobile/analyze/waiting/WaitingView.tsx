/*
 * Lays out the waiting screen as one centred, scrolling column over a fixed background. What it
 * knows about the task comes in as props; the only things it follows by itself are the window, the
 * safe area, the focus and a tick that turns the tips. The kind decides most of the differences:
 * text tasks show words instead of a photo, and exercise has neither the auto-record card nor the
 * button to the history. The leave button just switches tabs and cancels nothing here.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { MealType } from '@velmora/client';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openTab } from '../../shared/navigation/navigation';
import { OwnPet } from '../../shared/pet/OwnPet';
import { AppButton } from '../../shared/views/AppButton';
import { PaletteProvider } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { AutoRecordCard } from './AutoRecordCard';
import { QuizCard } from './QuizCard';
import { ScanFrame } from './ScanFrame';
import { StageCard } from './StageCard';
import type { TaskKind } from './taskModel';
import type { useAutoRecord } from './useAutoRecord';
import { useTicks } from './useTicks';
import { WaitingBackground } from './WaitingBackground';
import { headlines, modeBadge } from './waitingModel';
import { waitingPalette } from './waitingPalette';
import { WAITING_TIPS } from './waitingTexts';

/**
 * Compared with the seconds waited, so the auto-record card gets `shown` as false at 4 and true
 * from 5 on.
 */
const AUTO_RECORD_AFTER_SECONDS = 5;
/**
 * Also goes into the margin beside the pet, so a new size moves the room left for the headline.
 */
const PET = 64;
/** As wide as the headline needs. */
const TITLE = 164;

interface WaitingViewProps {
  kind: TaskKind;
  /**
   * Picks the names of the stages and the words on the badge.
   */
  executionMode: string;
  /**
   * May be empty; the background then draws no photo.
   */
  imageUri: string;
  /**
   * Shown in the frame for text tasks only, see frameWords.
   */
  words: string;
  mealType: MealType;
  /**
   * Not just for display: currentStage looks for certain words in it, so a label worded
   * differently can move the stage.
   */
  label: string;
  /** Waited so far. */
  seconds: number;
  /**
   * Handed in instead of calling the hook here, so the card shows and changes the same switch that
   * the caller follows.
   */
  autoRecord: ReturnType<typeof useAutoRecord>;
}

/** Keeps people company for the seconds that an analysis takes, and lets them go without losing it. */
export function WaitingView({
  kind,
  executionMode,
  imageUri,
  words,
  mealType,
  label,
  seconds,
  autoRecord,
}: WaitingViewProps) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  // The height becomes the content's least height, so the column fills the window even when the
  // cards are short.
  const { width, height } = useWindowDimensions();
  // The ticks keep growing and the remainder wraps them: with six tips, tick 7 shows the second
  // one, and a full round takes 27 seconds.
  const tip = WAITING_TIPS[useTicks(4500) % WAITING_TIPS.length];
  // Leaves 20 on either side, within limits: a window 340 wide gives 300, one 390 wide stops at
  // 320, and one 280 wide still gets 260. The pet's margin follows from it: at 320 it is the full
  // 76, at 260 only 260 - 64 - 164 = 32, which leaves the headline exactly its 164.
  const side = Math.min(Math.max(width - 40, 260), 320);
  const { title, subtitle } = headlines[kind];
  // All texts and cards have to stay inside the provider to get the light colours for the dark
  // background. The light status bar is mounted only while the screen has the focus, as a screen
  // covered by another can stay mounted and would go on setting the bar's style. The gradient
  // behind the clock comes last, so it lies over the scrolling content, and it lets touches
  // through.
  return (
    <PaletteProvider value={waitingPalette}>
      {useIsFocused() ? <StatusBar style="light" /> : null}
      <View style={styles.screen}>
        <WaitingBackground kind={kind} imageUri={imageUri} />
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{
            minHeight: height,
            paddingTop: insets.top + 10,
            paddingBottom: insets.bottom + spacing.xl,
            alignItems: 'center',
          }}
        >
          <View style={{ width: side }}>
            <View style={styles.head}>
              <View style={styles.headline}>
                <Text size="xl" role="heading" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.82}>
                  {title}
                </Text>
                <Text size="sm" tone="textSecondary">
                  {subtitle}
                </Text>
              </View>
              <View style={[styles.pet, { marginRight: Math.min(76, side - PET - TITLE) }]}>
                <OwnPet size={PET} />
              </View>
            </View>
            <ScanFrame
              side={side}
              imageUri={kind === 'food_text' ? '' : imageUri}
              {...frameWords(kind, words)}
            />
            <View style={styles.tip}>
              <Text size="sm" strong>
                小贴士
              </Text>
              <Text size="sm" tone="textSecondary" style={styles.tipText}>
                {tip}
              </Text>
            </View>
            <View style={styles.cards}>
              <StageCard kind={kind} executionMode={executionMode} label={label} seconds={seconds} />
              {kind === 'exercise' ? null : (
                <AutoRecordCard
                  shown={seconds >= AUTO_RECORD_AFTER_SECONDS}
                  mealType={mealType}
                  on={autoRecord.on}
                  busy={autoRecord.busy}
                  onChange={autoRecord.change}
                />
              )}
              <QuizCard />
            </View>
            <View style={styles.badge}>
              <Text size="xs">{modeBadge(kind, executionMode)}</Text>
            </View>
            <AppButton tall label="先离开，稍后查看" onPress={() => openTab('HomeTab')} />
            {kind === 'exercise' ? null : (
              <Touchable
                label="识别记录"
                onPress={() => navigation.navigate('AnalyzeHistory')}
                style={styles.glassButton}
              >
                <Text style={styles.glassLabel}>识别记录</Text>
              </Touchable>
            )}
            <Text size="xs" tone="hint" style={styles.footer}>
              禾屿 · 智能饮食记录
            </Text>
          </View>
        </ScrollView>
        {/* Keeps the phone's clock readable over what scrolls by. */}
        <LinearGradient
          colors={['rgba(24, 31, 29, 0.7)', 'rgba(24, 31, 29, 0)']}
          pointerEvents="none"
          style={[styles.statusBar, { height: insets.top }]}
        />
      </View>
    </PaletteProvider>
  );
}

/**
 * Food photos and exercise have fixed words, whatever was written. A text task shows the person's
 * own words, and a note that there is no photo when they are empty.
 */
function frameWords(kind: TaskKind, words: string) {
  if (kind === 'exercise') return { glyph: '动', words: '运动记录' };
  return { glyph: '食', words: kind === 'food' ? '识别任务' : words || '文字记录，未提供实物照片' };
}

/**
 * These styles are made once, outside the provider, so they take their colours straight from
 * waitingPalette.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  head: { flexDirection: 'row', alignItems: 'flex-end', height: 66 },
  headline: { flex: 1, paddingBottom: 8 },
  // Sits on the frame, its feet behind the edge.
  pet: { marginBottom: -4 },
  tip: { flexDirection: 'row', gap: 10, marginTop: 16, minHeight: 40 },
  tipText: { flex: 1 },
  cards: { marginTop: 16, gap: spacing.md },
  badge: {
    alignSelf: 'center',
    height: 24,
    marginVertical: 16,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    justifyContent: 'center',
    backgroundColor: waitingPalette.card,
    borderColor: waitingPalette.line,
  },
  glassButton: {
    height: 48,
    marginTop: spacing.md,
    borderRadius: radius.md,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: waitingPalette.card,
    borderColor: waitingPalette.line,
  },
  glassLabel: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  footer: { marginTop: spacing.lg, textAlign: 'center' },
});
