import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../food/FoodPicture';
import { usePalette } from './ColorScheme';
import { Icon } from './Icon';
import { Text } from './Text';
import { spacing } from './theme';
import { Touchable } from './Touchable';

interface PictureRowProps {
  picture?: string | null;
  title: string;
  text?: string;
  /** Behind the title, such as a `Badge`. */
  badge?: ReactNode;
  /** The first row of its card has no line above it. */
  first?: boolean;
  /** Inside a card among other things. Its title may take two lines. */
  small?: boolean;
  /** At the right end: a figure or a button. */
  children?: ReactNode;
  /** What a screen reader says of a row that opens something. */
  spoken?: string;
  onPress?: () => void;
}

/** A food in a list inside a card. The card itself has no padding. */
export function PictureRow({
  picture,
  title,
  text,
  badge,
  first,
  small,
  children,
  spoken = title,
  onPress,
}: PictureRowProps) {
  const palette = usePalette();
  const content = (
    <>
      <FoodPicture uri={picture} name={title} size={small ? 44 : undefined} />
      <View
        style={[
          styles.rest,
          small && styles.low,
          !first && { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.divider },
        ]}
      >
        <View style={styles.words}>
          <View style={styles.title}>
            <Text numberOfLines={small ? 2 : 1} style={styles.name}>
              {title}
            </Text>
            {badge}
          </View>
          {text ? (
            <Text size={small ? 'xs' : 'sm'} tone="textSecondary" numberOfLines={1}>
              {text}
            </Text>
          ) : null}
        </View>
        {children}
        {onPress ? <Icon name="caret-right-bold" size={12} color={palette.hint} /> : null}
      </View>
    </>
  );
  return onPress ? (
    <Touchable label={spoken} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.md, gap: spacing.md },
  rest: {
    flex: 1,
    minHeight: 80,
    paddingRight: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  low: { minHeight: 60, paddingVertical: 6 },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
