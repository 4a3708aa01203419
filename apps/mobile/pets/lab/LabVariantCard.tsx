/*
 * Draws one look as a card in the lab's grid: the upper part opens the details, and a button below
 * it chooses the look where that is possible. Colours follow the display style, and the last line
 * of text depends on the archetype being compared. The card holds no state; opening, choosing and
 * progress all belong to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { AppButton } from '../../shared/views/AppButton';
import { Badge, type BadgeTone } from '../../shared/views/Badge';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import {
  archetypeLabel,
  labMoodLabel,
  petAccessoryLabel,
  petAnimalLabel,
  petColorLabel,
  petPatternLabel,
  petShapeLabel,
} from './labLabels';
import { tintOf } from './labTints';
import { archetypeMatch, type DisplayStyle, type PetLabVariant } from './labVariants';

/**
 * Typed as a full Record, so a new display style won't compile until it has a badge tone.
 */
const badges: Record<DisplayStyle, BadgeTone> = { pretty: 'green', quirky: 'grey', risky: 'amber' };

interface LabVariantCardProps {
  variant: PetLabVariant;
  archetype: string;
  onOpen: () => void;
  /** Missing for what can only be looked at. */
  onChoose?: () => void;
  /**
   * Marks this card's own button as busy, whereas disabled can block the button without that sign.
   */
  choosing: boolean;
  disabled: boolean;
}

export function LabVariantCard({
  variant,
  archetype,
  onOpen,
  onChoose,
  choosing,
  disabled,
}: LabVariantCardProps) {
  const palette = usePalette();
  const { displayStyle, sourceLabel, score, strengths, riskReasons } = variant;
  // Undefined when there is no match to show, and the last line then falls back to the first risk
  // reason, the first strength or a fixed phrase.
  const match = archetypeMatch(variant, archetype);
  // The button is a sibling of the Touchable, not inside it, so choosing a look doesn't also open
  // it. A risky look keeps the warm text tone even when its line shows a match instead of a risk.
  return (
    <View style={[styles.card, tintOf(displayStyle, palette)]}>
      <Touchable label={`查看${variant.name ?? '组合'}`} onPress={onOpen} style={styles.look}>
        <PetAvatar pet={variant} mood={variant.mood} />
        <Text strong>{`${sourceLabel} · ${score}`}</Text>
        <Badge label={sourceLabel} tone={badges[displayStyle]} />
        <Text size="xs" tone="textSecondary" style={styles.line}>
          {[petColorLabel(variant.color), petShapeLabel(variant.shape), petAnimalLabel(variant.animal)].join(
            ' / ',
          )}
        </Text>
        <Text size="xs" tone="textSecondary" style={styles.line}>
          {[
            petPatternLabel(variant.pattern),
            petAccessoryLabel(variant.accessory),
            labMoodLabel(variant.mood),
          ].join(' / ')}
        </Text>
        <Text
          size="xs"
          tone={displayStyle === 'risky' ? 'warmText' : 'text'}
          numberOfLines={2}
          style={styles.line}
        >
          {match === undefined
            ? (riskReasons[0] ?? strengths[0] ?? '组合稳定')
            : `${archetypeLabel(archetype)}匹配 ${match}`}
        </Text>
      </Touchable>
      {onChoose ? (
        <AppButton small label="选择这个" busy={choosing} disabled={disabled} onPress={onChoose} />
      ) : null}
    </View>
  );
}

/**
 * Two cards side by side take 97% of the width, which leaves 3% for the space between them.
 */
const styles = StyleSheet.create({
  card: { width: '48.5%', padding: spacing.md, gap: spacing.sm, borderRadius: radius.lg, borderWidth: 1 },
  look: { alignItems: 'center', gap: 4 },
  line: { textAlign: 'center' },
});
