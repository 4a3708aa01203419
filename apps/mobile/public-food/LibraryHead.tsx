/*
 * Heads the food library with a row of chips for its modes and, in the mode for all foods, a title
 * and the switch between map and list. Both choices belong to the parent: the current values come
 * in as props, and taps go back through the callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipRow } from '../shared/forms/ChipRow';
import { Segments } from '../shared/views/Segments';
import { Text } from '../shared/views/Text';
import { figureFont, spacing } from '../shared/views/theme';
import { TitleAndHint } from '../shared/views/TitleAndHint';
import { PUBLIC_FOOD_MODES, type PublicFoodMode } from './libraryTables';

/**
 * Kept as const so that the keys stay literal; the Display type is read from them, and a new entry
 * here widens it.
 */
const DISPLAYS = [
  { key: 'map', label: '地图' },
  { key: 'list', label: '列表' },
] as const;

export type Display = (typeof DISPLAYS)[number]['key'];

interface LibraryHeadProps {
  mode: PublicFoodMode;
  onMode: (mode: PublicFoodMode) => void;
  display: Display;
  onDisplay: (display: Display) => void;
  /**
   * Drawn below the head in each mode, also where title and switch are left out.
   */
  children?: ReactNode;
}

/** The parts of the library and, for all foods, the choice between map and list. */
export function LibraryHead({ mode, onMode, display, onDisplay, children }: LibraryHeadProps) {
  return (
    <View>
      <ChipRow label="食物列表" options={PUBLIC_FOOD_MODES} selected={mode} onSelect={onMode} />
      {mode === 'all' ? (
        <View style={styles.title}>
          <View style={styles.words}>
            <Text size="xs" tone="brandText" style={styles.caption}>
              FOOD MAP
            </Text>
            <TitleAndHint size="xl" title="点亮美食" hint="看看附近被真实吃过的好味道" />
          </View>
          <View style={styles.displays}>
            <Segments label="显示方式" options={DISPLAYS} selected={display} onSelect={onDisplay} />
          </View>
        </View>
      ) : null}
      {children}
    </View>
  );
}

/**
 * The switch has a fixed width and the title takes the rest, so the hint wraps first on a narrow
 * phone.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.md,
    marginTop: spacing.xs,
    marginBottom: spacing.md,
  },
  words: { flex: 1 },
  caption: { fontFamily: figureFont.strong, letterSpacing: 1, marginBottom: -4 },
  displays: { width: 116 },
});
