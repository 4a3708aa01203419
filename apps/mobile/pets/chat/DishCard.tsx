/*
 * Draws one recommended dish as a section of a chat answer. The helpers of `dietCardModel` turn
 * the option into texts, and the card arranges them and leaves out the parts that are missing.
 * Whether the option has a source id decides if the card can be pressed.
 */
import type { DietRecommendationOption } from '@velmora/client';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { dishName, evidenceOf, nutritionOf, placeOf, priceOf, sourceIdOf, spokenOf } from './dietCardModel';

interface DishCardProps {
  /**
   * The place in the list, counted from 1 by the parent.
   */
  number: number;
  option: DietRecommendationOption;
  onOpen: () => void;
}

/** One dish with its place, price and figures; a button where the public library knows it. */
export function DishCard({ number, option, onOpen }: DishCardProps) {
  const palette = usePalette();
  // The four figures stay on one line.
  const small = useWindowDimensions().width < 375 ? 'xs' : 'sm';
  // May be missing, and then the title takes the full width. The unit is nested in the amount's
  // text, so the two share a baseline in different sizes.
  const price = priceOf(option);
  const place = placeOf(option);
  // Shared by the plain and the pressable card, so both have the same spacing and line above.
  const look = [styles.card, { borderColor: palette.divider }];
  // Built once for both kinds of card. A figure may come without a label: its unit then serves as
  // the key, and no label or space is put before the amount. Label, or unit where there is none,
  // therefore has to be unique among the figures.
  const content = (
    <>
      <View style={styles.head}>
        <View style={[styles.number, { backgroundColor: palette.selected }]}>
          <Text size="xs" strong tone="brandText">
            {number}
          </Text>
        </View>
        <Text strong numberOfLines={2} style={styles.title}>
          {dishName(option)}
        </Text>
        {price ? (
          <Text size="lg">
            {price.amount}
            <Text size="sm" tone="textSecondary" style={styles.unit}>
              {price.unit}
            </Text>
          </Text>
        ) : null}
      </View>
      {place ? (
        <Text size="sm" tone="textSecondary">
          {place}
        </Text>
      ) : null}
      <View style={styles.figures}>
        {nutritionOf(option).map(({ label, amount, unit }) => (
          <Text key={label ?? unit} size={small} tone="textSecondary">
            {label ? `${label} ` : ''}
            <Text size={small} strong>
              {amount}
            </Text>
            {unit}
          </Text>
        ))}
      </View>
      {option.reason ? <Text size="sm">{option.reason}</Text> : null}
      <Text size="xs" tone="textSecondary">
        {evidenceOf(option)}
      </Text>
    </>
  );
  // Without a source id there is no detail page to ask for, so the card is a plain view and
  // `onOpen` is never called.
  if (!sourceIdOf(option)) return <View style={look}>{content}</View>;
  // The label names the dish, as several cards stand below each other and the visible link text is
  // the same on each.
  return (
    <Touchable label={`查看${dishName(option)}详情`} spoken={spokenOf(option)} onPress={onOpen} style={look}>
      {content}
      <Text size="sm" tone="brandText">
        查看菜品详情 ›
      </Text>
    </Touchable>
  );
}

/**
 * The figures may still wrap if the smaller text isn't enough, for example with a large system
 * font.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: spacing.md,
    paddingTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    gap: 4,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  number: {
    width: 20,
    height: 20,
    borderRadius: 10,
    marginTop: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1 },
  unit: { fontWeight: '400' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.sm },
});
