/*
 * Lays out sample looks in a sideways scrolling row under a title and a hint. Each sample is
 * tinted by its display style and hands its whole variant to onOpen when pressed, so the parent
 * decides what opening means.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { Touchable } from '../../shared/views/Touchable';
import { petAnimalLabel } from './labLabels';
import { tintOf } from './labTints';
import type { PetLabVariant } from './labVariants';

interface LabSampleRowProps {
  title: string;
  text: string;
  /**
   * Ids must be unique within a row, as they are the React keys. An empty list leaves just the
   * title and hint.
   */
  samples: PetLabVariant[];
  onOpen: (variant: PetLabVariant) => void;
}

export function LabSampleRow({ title, text, samples, onOpen }: LabSampleRowProps) {
  const palette = usePalette();
  // The last line of a sample depends on its style: a risky one gives its first risk reason, or
  // its source label if it has none, and others give score and animal. The row's title is part of
  // each label, which tells apart samples of the same name in different rows.
  return (
    <View>
      <TitleAndHint title={title} hint={text} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.content}
      >
        {samples.map((variant) => (
          <Touchable
            key={variant.id}
            label={`${title}：${variant.name ?? ''}`}
            onPress={() => onOpen(variant)}
            style={[styles.sample, tintOf(variant.displayStyle, palette)]}
          >
            <PetAvatar pet={variant} size="small" mood={variant.mood} />
            <Text size="sm" strong>
              {variant.sourceLabel}
            </Text>
            <Text size="xs" tone="textSecondary" numberOfLines={2} style={styles.line}>
              {variant.displayStyle === 'risky'
                ? (variant.riskReasons[0] ?? variant.sourceLabel)
                : `${variant.score} · ${petAnimalLabel(variant.animal)}`}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The negative margin lets samples scroll through the surrounding padding, and the same amount
 * inside the content brings the first one back in line with the title.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -spacing.lg, marginTop: spacing.sm },
  content: { paddingHorizontal: spacing.lg, gap: spacing.sm },
  sample: { width: 112, alignItems: 'center', padding: spacing.sm, borderRadius: radius.md, borderWidth: 1 },
  line: { textAlign: 'center' },
});
