import type { ManualFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/views/AppButton';
import { Badge } from '../shared/views/Badge';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { FoodPicture } from '../shared/food/FoodPicture';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';
import { spacing } from '../shared/views/theme';
import { portionLabel } from './libraryList';
import {
  caloriesOf,
  carbsOf,
  fatOf,
  manualFoodImageUri,
  manualFoodSourceLabel,
  manualFoodTitle,
  proteinOf,
} from './manualFood';

interface FoodLibraryCardProps {
  item: ManualFoodItem;
  latest: boolean;
  onOpen: () => void;
  onRecord: () => void;
}

export function FoodLibraryCard({ item, latest, onOpen, onRecord }: FoodLibraryCardProps) {
  const palette = usePalette();
  const title = manualFoodTitle(item);
  const source = manualFoodSourceLabel(item);
  const portion = portionLabel(item);
  return (
    <Card style={styles.card}>
      <Touchable label={`查看${title}`} onPress={onOpen} style={styles.row}>
        <View>
          <FoodPicture uri={manualFoodImageUri(item)} name={title} size={PICTURE} />
          {latest ? (
            <View style={[styles.latest, { backgroundColor: palette.card }]}>
              <Text size="xs" strong tone="brandText">
                最新
              </Text>
            </View>
          ) : null}
        </View>
        <View style={styles.about}>
          <View style={styles.title}>
            <Text strong numberOfLines={1} style={styles.name}>
              {title}
            </Text>
            <Badge label={source} />
          </View>
          <Text size="sm" tone="textSecondary" numberOfLines={2} style={styles.description}>
            {item.recommend_reason || portion}
          </Text>
          <Figure value={Math.round(caloriesOf(item))} unit="kcal" size={18} />
          <View style={styles.macros}>
            <Badge label={`蛋白 ${Math.round(proteinOf(item))}g`} />
            <Badge label={`碳水 ${Math.round(carbsOf(item))}g`} />
            <Badge label={`脂肪 ${Math.round(fatOf(item))}g`} />
          </View>
        </View>
      </Touchable>
      <View style={[styles.footer, { borderColor: palette.divider }]}>
        <Text size="xs" tone="textSecondary" numberOfLines={1} style={styles.source}>
          {`${source} · ${portion}`}
        </Text>
        <Touchable label={`${title}详情`} onPress={onOpen} style={styles.open}>
          <Text size="sm" strong tone="textSecondary">
            详情
          </Text>
        </Touchable>
        <AppButton small variant="secondary" label="记录" spoken={`记录${title}`} onPress={onRecord} />
      </View>
    </Card>
  );
}

const PICTURE = 110;

const styles = StyleSheet.create({
  card: { padding: spacing.md, paddingBottom: 0 },
  row: { flexDirection: 'row', gap: spacing.md },
  latest: {
    position: 'absolute',
    left: 6,
    top: 6,
    height: 22,
    borderRadius: 11,
    paddingHorizontal: 9,
    justifyContent: 'center',
  },
  about: { flex: 1, minHeight: PICTURE },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flexShrink: 1 },
  // Energy and macros stay at the picture's lower edge, however short this is.
  description: { flexGrow: 1 },
  macros: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 2 },
  footer: {
    height: 56,
    marginTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
  },
  source: { flex: 1 },
  open: { height: 44, paddingHorizontal: spacing.lg, justifyContent: 'center' },
});
