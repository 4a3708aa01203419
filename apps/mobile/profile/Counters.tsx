/*
 * Shows a card with three counts, each of which opens its page, and optionally the companion
 * standing on the card's edge. The counts and the companion come from separate queries, so the
 * card is there before either is known. Counters picks the layout by window width; QuickAction
 * turns one count into its figure, badge and spoken label.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PetAvatar } from '../shared/pet/PetAvatar';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { CountDot } from '../shared/views/CountDot';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { countText } from './profileModel';
import { useCompanion, useCounts } from './profileQueries';

/** Three figures that lead to what they count; the companion looks over them, beside the person's name. */
export function Counters({ withCompanion }: { withCompanion: boolean }) {
  const navigation = useNavigation();
  const companion = useCompanion();
  // Widths up to 344 get the small companion; its size and its offset must switch together.
  const narrow = useWindowDimensions().width < 345;
  const { analyses, friends, favourites, requests } = useCounts();
  // The companion comes before the card in the tree, so the card is painted over its lower edge.
  return (
    <View>
      {withCompanion && companion ? (
        <View style={[styles.companion, narrow && styles.small]}>
          <PetAvatar pet={companion} size={narrow ? SMALL_PET : PET} />
        </View>
      ) : null}
      <Card style={styles.row}>
        <QuickAction
          first
          title="识别记录"
          count={analyses}
          onPress={() => navigation.navigate('AnalyzeHistory')}
        />
        <QuickAction
          title="好友管理"
          count={friends}
          badge={requests}
          onPress={() => navigation.navigate('Friends')}
        />
        <QuickAction title="我的收藏" count={favourites} onPress={() => navigation.navigate('Recipes')} />
      </Card>
    </View>
  );
}

interface QuickActionProps {
  title: string;
  /** Missing while it isn't known. */
  count?: number;
  /**
   * Things waiting for an answer; at 0 they are left out of the spoken label.
   */
  badge?: number;
  /**
   * Leaves out the dividing line on the left, which would otherwise run along the card's edge.
   */
  first?: boolean;
  onPress: () => void;
}

function QuickAction({ title, count, badge = 0, first, onPress }: QuickActionProps) {
  const palette = usePalette();
  // Compares with undefined, so a count of 0 is shown as a count and not as the dash.
  const value = count === undefined ? '–' : countText(count);
  // Joins what is there into one label: a value of 3 with a badge of 2 reads 好友管理，3，2 条待处理.
  // Without a badge the empty part is filtered out, so no comma trails.
  const spoken = [title, value, badge > 0 ? `${badge} 条待处理` : ''].filter(Boolean).join('，');
  return (
    <Touchable
      label={spoken}
      onPress={onPress}
      style={[
        styles.cell,
        !first && { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: palette.divider },
      ]}
    >
      <View>
        <Figure value={value} />
        <View style={styles.dot}>
          <CountDot count={badge} />
        </View>
      </View>
      <Text size="sm" tone="textSecondary">
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * Must stand above styles, which reads both sizes as soon as the module loads. The component reads
 * them only when it renders.
 */
const PET = 72;
const SMALL_PET = 46;

/**
 * The offsets follow from the sizes: 10 - 72 = -62 leaves ten points of the companion below the
 * card's top, and 8 - 46 = -38 leaves eight. It takes no touches, so what it overlaps can still be
 * pressed.
 */
const styles = StyleSheet.create({
  // Its feet are behind the card.
  companion: { position: 'absolute', right: 12, top: 10 - PET, pointerEvents: 'none' },
  // Else it would hide the words beside it.
  small: { right: 4, top: 8 - SMALL_PET },
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingVertical: spacing.lg },
  dot: { position: 'absolute', left: '100%', top: -7, marginLeft: -2 },
});
