import type { AnalysisResult } from '@velmora/client';
import { useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { usePalette } from '../shared/ColorScheme';
import { Icon, type IconName } from '../shared/Icon';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import type { Palette } from '../shared/theme';
import { spacing } from '../shared/theme';
import { textIn } from './resultModel';

interface Insight {
  icon: IconName;
  label?: string;
  text?: string;
  tone: keyof typeof tones;
}

const tones = {
  plain: { disc: 'textSecondary', icon: 'textSecondary' },
  good: { disc: 'brand', icon: 'brandText' },
  ratio: { disc: 'carbs', icon: 'carbs' },
  uptake: { disc: 'protein', icon: 'protein' },
} satisfies Record<string, Record<string, keyof Palette>>;

const insightsOf = (result: AnalysisResult): Insight[] => [
  { icon: 'book-open', text: textIn(result.description) ?? '食物分析已完成', tone: 'plain' },
  { icon: 'check', label: '饮食比例建议', text: textIn(result.insight), tone: 'good' },
  { icon: 'sparkle', label: '营养比例', text: textIn(result.pfc_ratio_comment), tone: 'ratio' },
  { icon: 'coffee', label: '吸收与利用', text: textIn(result.absorption_notes), tone: 'uptake' },
  { icon: 'sun-horizon', label: '情境建议', text: textIn(result.context_advice), tone: 'plain' },
];

/** What the analysis has to say about the meal. */
export function InsightCard({ result }: { result: AnalysisResult }) {
  const palette = usePalette();
  const [open, setOpen] = useState(true);
  const toggle = () => {
    setOpen(!open);
    AccessibilityInfo.announceForAccessibility(open ? 'AI 饮食分析已收起' : 'AI 饮食分析已展开');
  };
  return (
    <Card>
      <Touchable
        label="AI 饮食分析"
        aria-expanded={open}
        accessibilityHint={open ? '双击收起分析详情' : '双击展开分析详情'}
        onPress={toggle}
        style={styles.head}
      >
        <Icon name="sparkle" size={18} color={palette.textSecondary} />
        <Text strong style={styles.title}>
          AI 饮食分析
        </Text>
        <Text size="sm" tone="textSecondary">
          {open ? '收起' : '展开'}
        </Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.textSecondary} />
      </Touchable>
      {open ? (
        <View style={styles.insights}>
          {insightsOf(result)
            .filter(({ text }) => text)
            .map(({ icon, label, text, tone }) => (
              <View key={icon} style={styles.insight}>
                <View style={[styles.disc, { backgroundColor: `${palette[tones[tone].disc]}1c` }]}>
                  <Icon name={icon} size={16} color={palette[tones[tone].icon]} />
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
