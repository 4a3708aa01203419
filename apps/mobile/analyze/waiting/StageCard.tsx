/*
 * Shows how far a waiting task seems to be: the current stage beside the time waited, the task's
 * label, and then the whole row of stages with the current one in strong text. The row's names
 * come from the kind and mode, the place in it from the label and seconds. The card holds no state
 * of its own, so it moves on only when its parent passes new props.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { GlassCard } from './GlassCard';
import type { TaskKind } from './taskModel';
import { currentStage, elapsedText, stagesOf } from './waitingModel';

// A browser would draw plain blanks as one.
const ARROW = '\u00a0\u00a0>\u00a0\u00a0';

interface StageCardProps {
  kind: TaskKind;
  executionMode: string;
  label: string;
  seconds: number;
}

export function StageCard({ kind, executionMode, label, seconds }: StageCardProps) {
  const stages = stagesOf(kind, executionMode);
  // An index from 0 to 3, and each list from stagesOf has four names, so the `!` below holds. With
  // the label 处理 after 20 seconds it is 2: the third name is lit and a screen reader hears 第 3 步，共
  // 4 步.
  const current = currentStage(label, seconds);
  return (
    <GlassCard>
      <View style={styles.row}>
        <SpokenText role="status" size="lg" numberOfLines={1} style={styles.stage}>
          {stages[current]!}
        </SpokenText>
        <Text size="sm" tone="textSecondary">
          {`已等待 ${elapsedText(seconds)}`}
        </Text>
      </View>
      <Text size="sm" tone="textSecondary">
        {`任务${label}`}
      </Text>
      <Text
        size="xs"
        tone="hint"
        numberOfLines={1}
        role="img"
        aria-label={`第 ${current + 1} 步，共 ${stages.length} 步`}
        style={styles.flow}
      >
        {stages.map((stage, index) => (
          <Fragment key={stage}>
            {index ? ARROW : ''}
            <Text size="xs" strong={index === current} tone={index === current ? 'text' : 'hint'}>
              {stage}
            </Text>
          </Fragment>
        ))}
      </Text>
      {kind === 'food' && executionMode.includes('strict') ? (
        <Text size="xs" tone="textSecondary" style={styles.flow}>
          精准模式会更细致地识别食物和份量，可以先离开，完成后到识别记录查看。
        </Text>
      ) : null}
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stage: { flex: 1 },
  flow: { marginTop: 4 },
});
