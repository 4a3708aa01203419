/*
 * Opens one look of the lab in a dialog, with its score, features, strengths and risks. The parent
 * decides what is open: a variant opens the dialog, undefined closes it, and onClose merely asks
 * for that. The last variant is kept for drawing while the dialog goes away.
 */
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { LayerTitle } from '../../shared/overlays/LayerTitle';
import { Overlay } from '../../shared/overlays/OverlayHost';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { useLast } from '../../shared/useLast';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useAppear } from '../../shared/views/useAppear';
import {
  archetypeLabel,
  labMoodLabel,
  petAccessoryLabel,
  petAnimalLabel,
  petColorLabel,
  petPatternLabel,
  petShapeLabel,
} from './labLabels';
import { archetypeMatch, type PetLabVariant } from './labVariants';

interface LabDetailProps {
  /**
   * Undefined means that nothing is open.
   */
  variant: PetLabVariant | undefined;
  /**
   * The archetype the match is worked out for, not a trait of the variant.
   */
  archetype: string;
  onClose: () => void;
}

export function LabDetail({ variant, archetype, onClose }: LabDetailProps) {
  const { progress, gone } = useAppear(variant !== undefined, 160);
  // Everything below reads this instead of variant, which is already undefined while the dialog
  // fades.
  const shown = useLast(variant);
  // Placed after the hooks, which React needs in the same order on every render. The second test
  // covers the time before any variant has been opened.
  if (gone || !shown) return null;

  // Undefined leaves the match line out, while a match of 0 would still be shown.
  const match = archetypeMatch(shown, archetype);
  // The labels double as React keys of the badges, so no two features of a look should read the
  // same.
  const features = [
    petColorLabel(shown.color),
    petShapeLabel(shown.shape),
    petAnimalLabel(shown.animal),
    petPatternLabel(shown.pattern),
    petAccessoryLabel(shown.accessory),
    labMoodLabel(shown.mood),
  ];
  // The Pressable fills the mask and is a sibling before the card, not its parent. A tap beside
  // the card therefore closes the dialog, and a tap on the card doesn't.
  return (
    <Overlay kind="dialog" label={shown.name ?? '伙伴详情'} onDismiss={onClose}>
      <Animated.View style={[styles.mask, { opacity: progress }]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} aria-label="关闭详情" />
        <Card style={styles.card}>
          <PetAvatar pet={shown} size="large" mood={shown.mood} />
          <LayerTitle size="lg">{`${shown.name ?? ''} · ${shown.score}`}</LayerTitle>
          <Text size="sm" tone="textSecondary">{`组合 ID：${shown.id}`}</Text>
          <Text size="sm">{`风格判断：${shown.sourceLabel}`}</Text>
          {match === undefined ? null : (
            <Text size="sm">{`当前画像匹配：${archetypeLabel(archetype)} · ${match}`}</Text>
          )}
          <View style={styles.features}>
            {features.map((feature) => (
              <Badge key={feature} label={feature} />
            ))}
          </View>
          {shown.strengths.map((line) => (
            <Text key={line} size="sm">
              {line}
            </Text>
          ))}
          {shown.riskReasons.map((line) => (
            <Text key={line} size="sm" tone="warmText">
              {line}
            </Text>
          ))}
          <Text size="xs" tone="hint">
            点空白处关闭
          </Text>
        </Card>
      </Animated.View>
    </Overlay>
  );
}

/**
 * The mask centres the card vertically, and its padding keeps the card off the edges.
 */
const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: spacing.xl,
    backgroundColor: 'rgba(15, 23, 42, 0.46)',
  },
  card: { alignItems: 'center', padding: spacing.xl, gap: spacing.sm },
  features: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
});
