/*
 * Shows the companion on its meadow between its level and its days of company, with its name below
 * as the way into the chat. Under the name is a place for the day's reward, which holds a claim
 * button, a line of text or nothing, depending on the event in the summary. Everything but the
 * claim itself is drawn straight from that summary.
 */
import { useNavigation } from '@react-navigation/native';
import type { PetEvent, PetSummary } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { PetMeadow } from './PetMeadow';
import { useReward } from './useReward';

/** The companion at home, and what has become of it. */
export function PetHero({ summary: { pet, status, event } }: { summary: PetSummary }) {
  const navigation = useNavigation();
  const palette = usePalette();
  // A name made only of spaces counts as missing too.
  const name = pet?.name?.trim() || '健康伙伴';
  return (
    <View style={styles.hero}>
      <PetMeadow />
      <View style={styles.row}>
        <Growth label="等级" value={`Lv.${pet?.level || 1}`} />
        <View>
          <View style={styles.ground} />
          <PetAvatar
            pet={pet}
            size={108}
            mood={status?.mood}
            state={status?.state}
            mealState={status?.meal_state}
            motion="companion"
          />
        </View>
        <Growth label="陪伴" value={pet?.total_events ?? 0} unit="天" />
      </View>
      <Touchable label={`和${name}聊天`} onPress={() => navigation.navigate('PetChat')} style={styles.name}>
        <Text size="xl" role="heading" numberOfLines={1} style={styles.nameText}>
          {name}
        </Text>
        <Icon name="caret-right-bold" size={16} color={palette.textSecondary} />
      </Touchable>
      <View style={styles.reward}>{event ? <Reward event={event} /> : null}</View>
    </View>
  );
}

/**
 * Accessible makes label and figure one element for a screen reader. A level of 0 or none arrives
 * here as Lv.1, because it is defaulted with ||, whereas total_events uses ?? and only a missing
 * count becomes 0.
 */
const Growth = ({ label, value, unit }: { label: string; value: string | number; unit?: string }) => (
  <View accessible style={styles.growth}>
    <Text size="sm" tone="textSecondary">
      {label}
    </Text>
    <Figure value={value} unit={unit} />
  </View>
);

/** Keeps its place when it has been collected, so that nothing moves under the finger. */
function Reward({ event }: { event: PetEvent }) {
  const { claiming, claim } = useReward();
  // Only an event that can be claimed and hasn't been gets the button: an exp_reward of 15 reads
  // +15, a missing one +0.
  if (event.can_claim && !event.is_claimed) {
    return (
      <AppButton
        label={`领取 +${event.exp_reward ?? 0} 经验`}
        busy={claiming}
        onPress={() => claim(event)}
        style={styles.claim}
      />
    );
  }
  // Two cases end here: the reward has been collected, or it can't be claimed yet and a meal is
  // asked for.
  return (
    <Text size="sm" tone="textSecondary">
      {event.is_claimed ? '今天的经验已领取，明天见' : '记录一餐，就能领取今天的经验'}
    </Text>
  );
}

/**
 * The negative margin lets the meadow reach beyond the parent's content on both sides. The shadow
 * is centred under an avatar of 108, as 12 + 84 leaves 12 at the right. The reward's height of 42
 * is fixed, so button, text and an empty place take the same room.
 */
const styles = StyleSheet.create({
  hero: { marginHorizontal: -spacing.lg, paddingTop: 16, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  growth: { flex: 1, alignItems: 'center', marginTop: -14 },
  // The companion hops; its shadow stays on the ground.
  ground: {
    position: 'absolute',
    left: 12,
    bottom: -4,
    width: 84,
    height: 12,
    borderRadius: '50%',
    backgroundColor: 'rgba(43, 90, 72, 0.16)',
  },
  name: {
    alignSelf: 'center',
    maxWidth: '90%',
    height: 44,
    marginTop: 9,
    marginBottom: 7,
    paddingHorizontal: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  nameText: { flexShrink: 1 },
  reward: { height: 42, alignItems: 'center', justifyContent: 'center' },
  claim: { minWidth: 176 },
});
