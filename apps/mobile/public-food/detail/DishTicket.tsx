/*
 * Draws a dish's place above and its price and portion below, divided by a dashed line with a
 * round notch at either end. The notches are circles in the colour of the card behind, half cut
 * off by the ticket's edge, which makes them look punched out.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { publicFoodLocationText } from '../publicFoodModel';
import { dateText } from './dateText';
import { ticketPrice } from './dishSupply';

/**
 * Diameter of a notch, and also the height of the strip it lies in.
 */
const NOTCH = 16;

/** Place and price, printed like a meal ticket. */
export function DishTicket({ food }: { food: PublicFoodItem }) {
  const palette = usePalette();
  // Without a price a placeholder stands in its place, and the date of the price is left out too.
  const price = ticketPrice(food);
  // Must match the surface the ticket lies on, or the notches show as coloured discs.
  const notch = { backgroundColor: palette.card, borderColor: palette.line };
  // An amount of 8 characters keeps the large figures, one of 9 gets the smaller ones. A missing
  // portion description reads as about one portion.
  return (
    <View style={[styles.ticket, { backgroundColor: palette.soft, borderColor: palette.line }]}>
      <View style={styles.place}>
        <Icon name="map-pin" size={18} color={palette.brandText} />
        <Text style={styles.grow}>{publicFoodLocationText(food)}</Text>
      </View>
      <View style={styles.tear}>
        <View style={[styles.notch, styles.left, notch]} />
        <View style={[styles.line, { borderColor: palette.handle }]} />
        <View style={[styles.notch, styles.right, notch]} />
      </View>
      <View style={styles.price}>
        {price ? (
          <Text style={[styles.amount, price.amount.length > 8 && styles.long]}>
            {price.amount}
            {price.unit ? <Text tone="textSecondary">{` ${price.unit}`}</Text> : null}
          </Text>
        ) : (
          <Text tone="textSecondary">价格待补充</Text>
        )}
        <View style={styles.about}>
          <Text style={styles.portion}>{food.portion_description || '约 1 份'}</Text>
          {price ? (
            <Text size="xs" tone="textSecondary">{`价格更新于 ${dateText(food.price_collected_at)}`}</Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The sides are offset by -16 / 2 - 1 = -9: half a notch, plus the ticket's border of 1, which
 * puts the centre on the outer edge. Hidden overflow cuts the outer half away. The dashed line
 * keeps 16 from both sides and so stays clear of the notches.
 */
const styles = StyleSheet.create({
  ticket: { borderRadius: radius.md, borderWidth: 1, overflow: 'hidden' },
  place: { flexDirection: 'row', gap: spacing.sm, padding: spacing.lg, paddingBottom: spacing.sm },
  grow: { flex: 1 },
  tear: { height: NOTCH, justifyContent: 'center' },
  line: { marginHorizontal: NOTCH, borderTopWidth: 1, borderStyle: 'dashed' },
  notch: { position: 'absolute', width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, borderWidth: 1 },
  left: { left: -NOTCH / 2 - 1 },
  right: { right: -NOTCH / 2 - 1 },
  price: {
    flexDirection: 'row',
    // A long price and a long portion stand one above the other.
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.xs,
    paddingBottom: spacing.md,
  },
  amount: { fontFamily: figureFont.strong, fontSize: 30, lineHeight: 38 },
  long: { fontSize: 22, lineHeight: 30 },
  about: { flexGrow: 1, flexShrink: 1, flexBasis: 116, alignItems: 'flex-end' },
  portion: { textAlign: 'right' },
});
