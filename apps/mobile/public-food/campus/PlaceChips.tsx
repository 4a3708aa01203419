import type { DiningLocationType } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Chip } from '../../shared/views/Chip';
import { spacing } from '../../shared/views/theme';
import { DINING_LEVELS, type DiningChoice, type DiningLevel } from './diningChoice';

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

const NEXT = 56;

interface PlaceChipsProps {
  choice: DiningChoice;
  onOpen: (level: DiningLevel) => void;
}

/** The way down through the dining directory, level by level. */
export function PlaceChips({ choice, onOpen }: PlaceChipsProps) {
  const row = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const [ends, setEnds] = useState<Partial<Record<DiningLevel, number>>>({});
  const last = DINING_LEVELS.findLast((level) => choice[level]);
  const end = (last && ends[last]) ?? 0;

  // What was chosen last stays in view, with the beginning of the next.
  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(0, end + NEXT - width) });
  }, [end, width]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {DINING_LEVELS.map((level) => (
        <View
          key={level}
          onLayout={({ nativeEvent: { layout } }) =>
            setEnds((known) => ({ ...known, [level]: layout.x + layout.width }))
          }
        >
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

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -spacing.lg },
  content: { gap: spacing.sm, paddingVertical: 6, paddingHorizontal: spacing.lg },
});
