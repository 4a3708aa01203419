/*
 * Presents the pet as it looks now, with its features in words, whether a free rematch is left,
 * why it was matched, and a button to reroll it. The summary supplies the pet and its status,
 * while useReroll supplies the action and its busy state. Each part has a fallback, so the card
 * can be drawn without a pet.
 */
import type { PetSummary } from '@velmora/client';
import { derivePetAppearance } from '@velmora/domain/petLooks';
import { StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useReroll } from '../useReroll';
import {
  archetypeLabel,
  petAccessoryLabel,
  petAnimalLabel,
  petColorLabel,
  petPatternLabel,
  petShapeLabel,
} from './labLabels';

export function LabCurrentLook({ summary: { pet, status } }: { summary: PetSummary }) {
  // These words replace nothing in the card itself; they are handed to the hook for its question
  // and its outcome.
  const { rerolling, reroll } = useReroll(pet, {
    title: '刷新外观',
    message: '伙伴名字和等级不变，只重新生成外观。',
    confirmText: '立即刷新',
    failed: '刷新外观失败',
    done: ['已刷新', '新的外观已生成'],
  });
  // Two lines of three labels. The animal is worked out by derivePetAppearance, whereas the other
  // five are read straight from the pet. Each joined line also serves as its React key, so the two
  // must differ.
  const features = [
    [petColorLabel(pet?.color), petShapeLabel(pet?.shape), petAnimalLabel(derivePetAppearance(pet).animal)],
    [petPatternLabel(pet?.pattern), petAccessoryLabel(pet?.accessory), archetypeLabel(pet?.archetype)],
  ];
  // An empty name shows as two dashes. An empty list of match reasons joins to an empty string, so
  // it gets the same hint as a missing list.
  return (
    <Card style={styles.card}>
      <PetAvatar pet={pet} size="large" mood={status?.mood} state={status?.state} />
      <View style={styles.words}>
        <Text size="xs" tone="textSecondary">
          当前形象
        </Text>
        <Text size="lg" role="heading" numberOfLines={1}>
          {pet?.name || '--'}
        </Text>
        {features.map((line) => (
          <Text key={line.join()} size="sm" tone="textSecondary">
            {line.join(' / ')}
          </Text>
        ))}
        <View style={styles.badge}>
          <Badge
            label={pet?.free_profile_rematch_available ? '档案重配可用' : '已使用档案重配'}
            tone={pet?.free_profile_rematch_available ? 'green' : 'grey'}
          />
        </View>
        <Text size="sm">{pet?.match_reasons?.join('、') || '完善健康档案后会生成更明确的匹配原因。'}</Text>
        <AppButton
          small
          label="刷新"
          variant="secondary"
          busy={rerolling}
          onPress={reroll}
          style={styles.again}
        />
      </View>
    </Card>
  );
}

/**
 * The words take the width left beside the avatar, which is what lets a long name be cut to one
 * line.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: spacing.lg, gap: spacing.lg },
  words: { flex: 1, gap: 2 },
  badge: { flexDirection: 'row', marginVertical: 4 },
  again: { alignSelf: 'flex-start', marginTop: spacing.sm },
});
