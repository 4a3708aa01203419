/*
 * Draws the top row of the home: the companion, a greeting or a reminder in its place, and the
 * switch between the two modes. The shown day arrives deferred, and the pet's summary and reminder
 * are asked for that day. What useKeptHome kept fills in until the summary is there, so the
 * companion can appear earlier. Tapping the mode only calls onModeToggle; the new mode comes back
 * through kept.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HomeMode } from '../../shared/dashboard/homeMode';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { useNeedsUser } from '../../shared/session/useNeedsUser';
import { useClock } from '../../shared/useClock';
import { Afterwards } from '../../shared/views/Afterwards';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useShownDay } from '../shownDay';
import type { KeptHome } from '../useKeptHome';
import { greetingAt } from './greetingModel';
import { PetBubble } from './PetBubble';
import { usePetReminder } from './usePetReminder';
import { usePetSummary } from './usePetSummary';

export const modeNames: Record<HomeMode, string> = { balanced: '均衡', wellness: '养生' };
/**
 * With two modes, applying it twice leads back to the first. It names the mode in the switch's
 * hint.
 */
export const otherMode = (mode: HomeMode): HomeMode => (mode === 'wellness' ? 'balanced' : 'wellness');

interface HomeGreetingProps {
  kept: KeptHome;
  onModeToggle: () => void;
}

/** The companion knows the day that is looked at, but its figures needn't wait for that. */
export const HomeGreeting = (props: HomeGreetingProps) => (
  <Greeting {...props} shown={useDeferredValue(useShownDay())} />
);

/**
 * Handed in rather than read inside, because calling useShownDay in Greeting would tie it to the
 * newest day again and undo the deferral.
 */
interface GreetingProps extends HomeGreetingProps {
  shown: ReturnType<typeof useShownDay>;
}

function Greeting({ kept, onModeToggle, shown }: GreetingProps) {
  const { date, picked, reload } = shown;
  const { mode, petHidden, userId } = kept;
  const palette = usePalette();
  const navigation = useNavigation();
  const needsUser = useNeedsUser('HomeTab');
  // Follows the deferred date, so right after a tap it can still belong to the day before the
  // change.
  const summary = usePetSummary(date);
  // Undefined until somebody knows which pet it is.
  const petSummary = summary ?? (kept.pet ? { pet: kept.pet } : undefined);
  // A pet that was merely kept comes without a status. Mood, state and meal state are then
  // undefined, and the avatar is drawn from the pet alone.
  const { pet, status } = petSummary ?? {};
  // The prompt is read from summary, not from petSummary, as the kept pet knows nothing of meals.
  // A reminder takes the place of both greeting lines.
  const { reminder, open } = usePetReminder({
    userId,
    date,
    picked,
    petHidden,
    mealPrompt: summary?.meal_prompt,
    // A meal that was recorded by itself changes the day's figures, so the shown day is loaded
    // anew. The promise is dropped on purpose, as nothing here waits for it.
    onAutoRecorded: () => void reload(),
  });
  // The shadow waits for the avatar's onDrawn, or it would lie on the ground before anybody stands
  // there. It isn't reset, so it stays when the day changes.
  const [standing, setStanding] = useState(false);
  // Made beside the summary, it would be a new one for each day, and the companion drawn anew.
  const stand = () => setStanding(true);
  // False while another screen has the focus; the avatar then learns that it is covered.
  const seen = useIsFocused();
  const greeting = useClock(greetingAt);
  return (
    <View style={styles.row}>
      {petHidden ? null : (
        <Touchable
          label={`和${pet?.name?.trim() || '成长伙伴'}聊聊`}
          accessibilityHint="打开伙伴对话"
          onPress={() => needsUser(() => navigation.navigate('PetChat'))}
          style={styles.pet}
        >
          {pet && standing ? <View style={styles.ground} /> : null}
          {/* Its picture takes longer than the words in any case. */}
          <Afterwards>
            {petSummary ? (
              <PetAvatar
                pet={pet}
                size={67}
                mood={status?.mood}
                state={status?.state}
                mealState={status?.meal_state}
                motion="companion"
                covered={!seen}
                onDrawn={stand}
              />
            ) : null}
          </Afterwards>
        </Touchable>
      )}
      <View style={styles.words}>
        {reminder ? (
          <PetBubble reminder={reminder} onPress={open} />
        ) : (
          <>
            <Text size="xl" role="heading" numberOfLines={1}>
              {greeting}
            </Text>
            <Text size="sm" tone="textSecondary" numberOfLines={1}>
              今天也要健康饮食哦
            </Text>
          </>
        )}
      </View>
      <Touchable
        label={`当前${modeNames[mode]}模式，点击切换`}
        accessibilityHint={`切换到${modeNames[otherMode(mode)]}首页`}
        aria-selected={mode === 'wellness'}
        onPress={onModeToggle}
        hitSlop={6}
        style={[styles.mode, { backgroundColor: palette.card, borderColor: palette.line }]}
      >
        <Text size="sm">{modeNames[mode]}</Text>
        <Icon name="swap" size={14} color={palette.hint} style={styles.swap} />
      </Touchable>
    </View>
  );
}

/**
 * The fixed height keeps what follows in place when a reminder replaces the greeting. The shadow
 * is centred by numbers, 12 + 43 + 12 = 67, so it has to change with the pet's width. The mode
 * button is 32 high, and its hitSlop of 6 on each side makes that 44 to the finger.
 */
const styles = StyleSheet.create({
  row: { height: 70, flexDirection: 'row', alignItems: 'center' },
  pet: { width: 67, height: 67, marginLeft: -5, marginRight: spacing.md },
  // The companion hops; its shadow stays on the ground.
  ground: {
    position: 'absolute',
    left: 12,
    bottom: 0,
    width: 43,
    height: 6,
    borderRadius: '50%',
    backgroundColor: 'rgba(43, 90, 72, 0.16)',
  },
  words: { flex: 1, marginRight: spacing.md },
  swap: { transform: [{ scaleX: -1 }] },
  mode: {
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
});
