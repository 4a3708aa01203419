/*
 * Offers the known package sizes of a food and passes the chosen one to the parent. Whether the
 * food still waits for a size decides the words and colours: a warm request while it does, a quiet
 * remark once a weight was given by hand. The sizes stay open to choice in both cases, and nothing
 * is stored here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { packageSizes, type PackageSize } from './packageSizes';
import { waitsForSize, type ResultItem } from './resultModel';

interface PackageChoiceProps {
  item: ResultItem;
  /**
   * Gets the whole size, not its index, so the parent needs no lookup.
   */
  onChoose: (size: PackageSize) => void;
}

/** Keeps its place once a weight was given by hand, so that nothing moves under the finger that gives it. */
export function PackageChoice({ item, onChoose }: PackageChoiceProps) {
  const palette = usePalette();
  // Asked of the item on every render, so the box changes its tone as soon as a weight typed
  // elsewhere settles the question.
  const open = waitsForSize(item);
  const ink = open ? 'warmText' : 'textSecondary';
  // Adds 30 as alpha to the ink, 48 of 255 or about 19%, which needs a six-digit hex colour in the
  // palette.
  const line = `${palette[ink]}30`;
  return (
    <View style={[styles.box, { backgroundColor: open ? palette.warm : palette.soft }]}>
      <Text strong tone={ink}>
        {open ? '请选择包装规格' : '已按手动重量计入'}
      </Text>
      <Text size="xs" tone={ink}>
        {open ? '图片未读到确定净含量，确认后才计入总热量。' : '知道规格的话，也可以在下面选择。'}
      </Text>
      {packageSizes(item).map((size, index) => {
        // A size without a name is numbered from 1, so the second one becomes 规格 2. The index is
        // in the key as well, which keeps two sizes of the same name apart.
        const name = size.name ?? `规格 ${index + 1}`;
        const content = size.content ?? '规格待确认';
        return (
          <Fragment key={`${index} ${name}`}>
            {index ? <View style={[styles.line, { backgroundColor: line }]} /> : null}
            <Touchable label={`选择${name}${content}`} onPress={() => onChoose(size)} style={styles.size}>
              <View style={styles.about}>
                <Text numberOfLines={2}>{name}</Text>
                <Text size="xs" tone="textSecondary">
                  {`${content} · 每100g ${Math.round(size.per100g.calories ?? 0)} kcal`}
                </Text>
              </View>
              <View style={[styles.choose, { borderColor: line, backgroundColor: palette.card }]}>
                <Text size="sm" strong tone={ink}>
                  选择
                </Text>
              </View>
            </Touchable>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: spacing.md,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
    paddingBottom: 4,
    borderRadius: radius.md,
  },
  line: { height: StyleSheet.hairlineWidth },
  size: { minHeight: 56, paddingVertical: 8, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  about: { flex: 1 },
  choose: {
    height: 30,
    paddingHorizontal: 13,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 15,
    justifyContent: 'center',
  },
});
