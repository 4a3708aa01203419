/*
 * Shows one catalogue template as a card to pick, with its name, category, a short line of
 * ingredients and, where there is one, a description. A tap on the card calls onPick; the row
 * keeps no state of its own.
 */
import type { SupplementComponent, SupplementTemplate } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { wholeParts } from '../../shared/wholeParts';
import { ingredientLine } from './cabinetModel';
import { PillDisc } from './PillDisc';

/**
 * A category without an entry here gets the general badge 补剂.
 */
const SUPPLEMENT_CATALOG_CATEGORY_LABELS = new Map([
  ['vitamin', '维生素'],
  ['mineral', '矿物质'],
  ['sports', '运动营养'],
  ['wellness', '日常健康'],
]);

/**
 * Rounds to three decimals, and the outer Number drops the zeros that toFixed adds: 2.5 becomes
 * "2.500" and then 2.5, while 0.12345 becomes 0.123. An amount that is missing or not finite shows
 * as 0.
 */
const ingredientText = ({ name = '', amount, unit = '' }: SupplementComponent) =>
  `${name} ${Number.isFinite(amount) ? Number(amount?.toFixed(3)) : 0}${unit}`;

interface TemplateRowProps {
  template: SupplementTemplate;
  onPick: () => void;
}

export function TemplateRow({ template, onPick }: TemplateRowProps) {
  const { name = '', category = '', description, components } = template;
  // ingredientLine gives undefined without components and an empty string for an empty list; ||
  // catches both, where ?? would let the empty string through.
  const contents = ingredientLine(components, ingredientText) || '待核对成分';
  return (
    <Touchable
      label={`选用${name}`}
      spoken={[contents, description].filter(Boolean).join('，')}
      onPress={onPick}
    >
      <Card style={styles.card}>
        <PillDisc />
        <View style={styles.words}>
          <View style={styles.title}>
            <Text strong numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Badge tone="green" label={SUPPLEMENT_CATALOG_CATEGORY_LABELS.get(category) ?? '补剂'} />
          </View>
          <Text size="sm" tone="textSecondary" numberOfLines={2}>
            {wholeParts(contents)}
          </Text>
          {description ? (
            <Text size="xs" tone="textSecondary" numberOfLines={2} style={styles.description}>
              {description}
            </Text>
          ) : null}
        </View>
        <Text size="sm" strong tone="brandText">
          选用
        </Text>
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.lg },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  description: { marginTop: 2 },
});
