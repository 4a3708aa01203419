/*
 * Lists short remarks about a meal in a card that folds when its head is tapped. The parent
 * supplies the title and the insights; only whether the card is open is kept here, and it starts
 * open. Each insight that has a text becomes a tinted disc with an icon, an optional small label
 * and the text itself.
 */
import { useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import type { Palette } from '../shared/views/theme';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

export interface Insight {
  /**
   * Forms the list key together with the label, so two insights in one card must differ in at
   * least one of them.
   */
  icon: IconName;
  label?: string;
  /**
   * An empty string counts as missing too, because the filter tests for truth.
   */
  text?: string;
  /** Of the icon, and faintly of the disc behind it. */
  tone: keyof Palette;
}

interface InsightCardProps {
  title: string;
  /** Those without a text are left out. */
  insights: Insight[];
}

/** What the analysis has to say about the meal. */
export function InsightCard({ title, insights }: InsightCardProps) {
  // The disc takes the colour of the tone with 1c added as its alpha, 28 of 255 or about 11%. That
  // only works for a tone whose palette entry is a six-digit hex colour.
  const palette = usePalette();
  const [open, setOpen] = useState(true);
  // The open read here is still the value from before the tap, even after setOpen. So an open card
  // announces 收起, which is what has just been done to it.
  const toggle = () => {
    setOpen(!open);
    AccessibilityInfo.announceForAccessibility(`${title}已${open ? '收起' : '展开'}`);
  };
  return (
    <Card>
      <Touchable
        label={title}
        aria-expanded={open}
        accessibilityHint={open ? '双击收起分析详情' : '双击展开分析详情'}
        onPress={toggle}
        style={styles.head}
      >
        <Icon name="sparkle" size={18} color={palette.textSecondary} />
        <Text strong style={styles.title}>
          {title}
        </Text>
        <Text size="sm" tone="textSecondary">
          {open ? '收起' : '展开'}
        </Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.textSecondary} />
      </Touchable>
      {open ? (
        <View style={styles.insights}>
          {insights
            .filter(({ text }) => text)
            .map(({ icon, label, text, tone }) => (
              <View key={`${icon} ${label}`} style={styles.insight}>
                <View style={[styles.disc, { backgroundColor: `${palette[tone]}1c` }]}>
                  <Icon name={icon} size={16} color={palette[tone]} />
                </View>
                <View style={styles.words}>
                  {label ? (
                    <Text size="xs" tone="textSecondary">
                      {label}
                    </Text>
                  ) : null}
                  <Text>{text}</Text>
                </View>
              </View>
            ))}
        </View>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { height: 48, paddingHorizontal: spacing.xl, flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1, marginLeft: 3 },
  insights: { gap: spacing.lg, paddingHorizontal: spacing.xl, paddingTop: 10, paddingBottom: spacing.xl },
  insight: { flexDirection: 'row', gap: 10 },
  disc: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, justifyContent: 'center' },
});
