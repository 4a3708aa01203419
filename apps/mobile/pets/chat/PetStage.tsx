/*
 * Draws the companion beside a speech bubble. Its two halves fill independently: the avatar waits
 * for the summary, the words wait for the guidance, and both keep their room meanwhile so that the
 * page doesn't shift. An empty summary counts as known and draws the avatar without a pet, whereas
 * a missing one leaves the place blank.
 */
import type { PetSummary } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';

interface PetStageProps {
  /** Missing until somebody knows which pet it is. */
  summary?: PetSummary;
  /**
   * Appears only together with the guidance; until then bones stand in for both.
   */
  name: string;
  /** What it does with the records; missing while that isn't known. */
  guidance?: string;
}

/** The companion at the top of its page, and what it says of itself. */
export function PetStage({ summary, name, guidance }: PetStageProps) {
  const palette = usePalette();
  // The empty object keeps the destructuring from throwing while there is no summary. For a
  // summary of {} both values are undefined as well, which is why the avatar below depends on
  // `summary` and not on `pet`.
  const { pet, status } = summary ?? {};
  // Shared by the bubble and its tail; with different colours the tail would show as a separate
  // square.
  const bubble = { backgroundColor: palette.card, borderColor: palette.line };
  return (
    <View style={styles.row}>
      <View style={styles.pet}>
        {summary ? (
          <>
            <View style={styles.ground} />
            <PetAvatar
              pet={pet}
              size={56}
              mood={status?.mood}
              state={status?.state}
              mealState={status?.meal_state}
              motion="companion"
            />
          </>
        ) : null}
      </View>
      <View style={[styles.bubble, bubble]}>
        <View style={[styles.tail, bubble]} />
        {guidance ? (
          <>
            <View style={styles.title}>
              <Text size="sm" strong numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Text size="sm" strong style={styles.does}>
                在读你的饮食记录
              </Text>
            </View>
            <Text size="sm" tone="textSecondary">
              {guidance}
            </Text>
          </>
        ) : (
          <Loading style={styles.bones}>
            <Bone style={{ width: '70%' }} />
            <Bone />
            <Bone style={{ width: '50%' }} />
          </Loading>
        )}
      </View>
    </View>
  );
}

/**
 * The tail is a 9 by 9 square turned by 45 degrees, so its bottom left corner points left at the
 * pet, and only the two edges that meet there have a border. It comes after the bubble's own
 * border and covers it where the two join. The ground is centred under the avatar, 9 + 38 + 9 =
 * 56, and comes before it in the row so that the avatar lies on top. In the title a long name is
 * cut short, while the words after it keep their full width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
  },
  pet: { width: 56, height: 56 },
  ground: {
    position: 'absolute',
    left: 9,
    width: 38,
    bottom: -2,
    height: 6,
    borderRadius: '50%',
    backgroundColor: 'rgba(43, 90, 72, 0.16)',
  },
  bubble: {
    flex: 1,
    // From the first frame on, or the messages below would jump.
    minHeight: 102,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
  },
  title: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  does: { flexShrink: 0 },
  tail: {
    position: 'absolute',
    left: -5,
    bottom: 22,
    width: 9,
    height: 9,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    transform: [{ rotate: '45deg' }],
  },
  bones: { gap: 6, paddingVertical: 4 },
});
