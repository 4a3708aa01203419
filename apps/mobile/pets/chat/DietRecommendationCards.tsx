/*
 * Shows the dishes of a recommendation below a chat answer, headed by the school they were found
 * for, if there is one. Pressing a dish or the school's button is passed on to the owner; whether
 * the school counts as saved follows from `schoolId` alone.
 */
import type { DietRecommendationOption, DietRecommendationResult } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { MOST_CARDS, schoolName, sourceLine } from './dietCardModel';
import { DishCard } from './DishCard';
import { MiniButton } from './MiniButton';

interface DietRecommendationCardsProps {
  result: DietRecommendationResult;
  /** The usual school of the person. */
  schoolId?: string;
  /**
   * Receives the whole result, not just the school's id.
   */
  onSaveSchool: (result: DietRecommendationResult) => void;
  onOpen: (option: DietRecommendationOption) => void;
}

export function DietRecommendationCards({
  result,
  schoolId,
  onSaveSchool,
  onOpen,
}: DietRecommendationCardsProps) {
  const palette = usePalette();
  const { resolved_school: school, recommendations = [] } = result;
  const name = schoolName(result);
  // The first check is needed: if neither the school nor the person had an id, undefined would
  // equal undefined and the school would appear as saved.
  const saved = Boolean(school?.id) && school?.id === schoolId;
  // Once the school is saved, its button turns into a disabled label. At most `MOST_CARDS` dishes
  // are drawn, numbered from 1 in the order given. A dish without a `source_id` is keyed by its
  // position instead.
  return (
    <View>
      {school ? (
        <View style={[styles.school, { backgroundColor: palette.soft }]}>
          <View style={styles.schoolRow}>
            <Icon name="graduation-cap" size={18} color={palette.brandText} />
            <Text strong numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <MiniButton
              label={saved ? '已设为常用' : '设为常用学校'}
              spoken={saved ? `${name}已设为常用学校` : `将${name}设为常用学校`}
              active={!saved}
              disabled={saved}
              onPress={() => onSaveSchool(result)}
            />
          </View>
          <Text size="xs" tone="textSecondary">
            {sourceLine(result)}
          </Text>
        </View>
      ) : null}
      {recommendations.slice(0, MOST_CARDS).map((option, index) => (
        <DishCard
          key={option.source_id || index}
          number={index + 1}
          option={option}
          onOpen={() => onOpen(option)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  school: { marginTop: spacing.md, padding: spacing.md, paddingTop: 10, borderRadius: radius.md, gap: 4 },
  schoolRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
});
