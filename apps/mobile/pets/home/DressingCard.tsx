/*
 * Gathers the ways to change how the companion looks and whether it shows at home into one card of
 * rows. The pet is passed down to the rows that act on it, while the visibility row finds its own
 * setting.
 */
import type { Pet } from '@velmora/client';
import { ActivityIndicator, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useReroll } from '../useReroll';
import { DressingRow } from './DressingRow';
import { HomeVisibilityRow } from './HomeVisibilityRow';
import { PixelPetRow } from './PixelPetRow';

/**
 * Only the heading is given side padding here, because each DressingRow brings its own; padding
 * the whole card would indent the rows twice.
 */
export const DressingCard = ({ pet }: { pet: Pet | undefined }) => (
  <Card style={{ paddingTop: spacing.lg }}>
    <View style={{ paddingHorizontal: spacing.xl }}>
      <CardTitle title="外观换装">
        <Text size="sm" tone="textSecondary">
          统一角色体系
        </Text>
      </CardTitle>
    </View>
    <PixelPetRow pet={pet} />
    <HomeVisibilityRow />
    <RerollRow pet={pet} />
  </Card>
);

/**
 * A component of its own, so that the state of a reroll redraws this row and not the whole card.
 */
function RerollRow({ pet }: { pet: Pet | undefined }) {
  const palette = usePalette();
  const { rerolling, reroll } = useReroll(pet, {
    title: '随机换外观',
    message: '宠物名字和等级不变，只随机刷新颜色、体型、花纹和配饰。',
    confirmText: '立即更换',
    failed: '随机换外观失败',
    done: ['外观已更新', '伙伴名字和等级已保留。'],
  });
  // While a reroll runs the row can't be pressed again, its spoken label tells what is going on,
  // and the spinner takes the arrow's place.
  return (
    <DressingRow
      icon="refresh"
      tone="gold"
      title="随机换外观"
      text="保留名字和等级，随机刷新颜色、体型、花纹与配饰"
      label={rerolling ? '正在随机更换伙伴外观' : '随机换外观'}
      disabled={rerolling}
      onPress={reroll}
    >
      {rerolling ? (
        <ActivityIndicator size="small" color={palette.brand} />
      ) : (
        <Icon name="caret-right-bold" size={14} color={palette.hint} />
      )}
    </DressingRow>
  );
}
