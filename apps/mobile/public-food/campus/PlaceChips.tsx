/*
 * Draws a scrolling row of chips, one for each dining level from the outside in. A chip carries
 * the name chosen on its level, or an invitation to choose; pressing it reports the level through
 * onOpen. No chip is held back when an outer level is still empty, so that check belongs to
 * whoever handles onOpen.
 */
import type { DiningLocationType } from '@velmora/client';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useChosenInView } from '../../shared/forms/useChosenInView';
import { Chip } from '../../shared/views/Chip';
import { spacing } from '../../shared/views/theme';
import { DINING_LEVELS, type DiningChoice, type DiningLevel } from './diningChoice';

/**
 * Just the outermost level is worded by type: with type `company` and no location, the first chip
 * reads 选择公司.
 */
const locations: Record<DiningLocationType, string> = {
  university: '选择高校',
  company: '选择公司',
  community: '选择社区',
};
const others = {
  site: '选择校区/园区',
  canteen: '选择食堂',
  floor: '选择楼层',
  window: '选择窗口',
};

interface PlaceChipsProps {
  choice: DiningChoice;
  onOpen: (level: DiningLevel) => void;
}

/** The way down through the dining directory, level by level. */
export function PlaceChips({ choice, onOpen }: PlaceChipsProps) {
  // With the beginning of the next one to choose.
  const { row, place } = useChosenInView(DINING_LEVELS.findLast((level) => choice[level]));
  return (
    <ScrollView
      {...row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {DINING_LEVELS.map((level) => (
        <View key={level} {...place(level)}>
          <Chip
            menu
            on={choice[level] !== undefined}
            label={choice[level]?.name ?? { location: locations[choice.type], ...others }[level]}
            onPress={() => onOpen(level)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The negative margin and the equal padding cancel out for the first chip, while the chips can
 * scroll through the space beside them.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -spacing.lg },
  content: { gap: spacing.sm, paddingVertical: 6, paddingHorizontal: spacing.lg },
});
