/*
 * Draws a small pill with the state of an analysis. The tone and the colour scheme together pick
 * three colours from `looks`, and `busy` puts a spinner in the label's place, in the same ink.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useColorScheme } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import type { BadgeTone } from './historyModel';

/**
 * The order counts: the colours are taken out by position as background, border and text.
 */
type Look = [fill: string, line: string, ink: string];

/**
 * `Record` asks for an entry for every `BadgeTone`, so a new tone doesn't compile until it has its
 * colours here. `done` and `recorded` differ only in their light ink; in the dark they look the
 * same.
 */
const looks: Record<BadgeTone, { light: Look; dark: Look }> = {
  processing: { light: ['#dbeafe', '#93c5fd', '#2563eb'], dark: ['#172554', '#1d4ed8', '#93c5fd'] },
  done: { light: ['#d1fae5', '#86efac', '#047857'], dark: ['#12382d', '#166534', '#6ee7b7'] },
  recorded: { light: ['#d1fae5', '#86efac', '#00a871'], dark: ['#12382d', '#166534', '#6ee7b7'] },
  waiting: { light: ['#fef3c7', '#fcd34d', '#b45309'], dark: ['#3d2f16', '#92400e', '#fbbf24'] },
  retry: { light: ['#fff7ed', '#fed7aa', '#c2410c'], dark: ['#3a2418', '#9a3412', '#fdba74'] },
  failed: { light: ['#fef2f2', '#fecaca', '#c53030'], dark: ['#43272c', '#9f1239', '#fda4af'] },
  default: { light: ['#f3f4f6', '#e5e7eb', '#4b5563'], dark: ['#252f2c', '#475569', '#cbd5e1'] },
};

interface HistoryBadgeProps {
  label: string;
  tone: BadgeTone;
  /**
   * The label isn't drawn while this is true, so whoever uses the badge has to tell a screen
   * reader about the state in another way, as `HistoryCard` does with `aria-busy`.
   */
  busy: boolean;
}

/** How far an analysis has come. */
export function HistoryBadge({ label, tone, busy }: HistoryBadgeProps) {
  const { isDark } = useColorScheme();
  const [backgroundColor, borderColor, color] = looks[tone][isDark ? 'dark' : 'light'];
  return (
    <View style={[styles.badge, { backgroundColor, borderColor }]}>
      {busy ? (
        <ActivityIndicator size={12} color={color} style={styles.spinner} />
      ) : (
        <Text size="xs" strong numberOfLines={1} style={{ color }}>
          {label}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    height: 24,
    borderWidth: 1,
    borderRadius: 12,
    paddingHorizontal: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { width: 24 },
});
