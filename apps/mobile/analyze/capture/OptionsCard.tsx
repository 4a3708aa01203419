/*
 * Shows the switches that fit the chosen base mode and turns each flip into a partial change of
 * the choices. One option name serves as the key for its title, its help topic, its current value
 * and the change sent back, so the names have to agree in all four places.
 */
import { StyleSheet } from 'react-native';
import { Card } from '../../shared/views/Card';
import type { IconName } from '../../shared/views/Icon';
import { spacing } from '../../shared/views/theme';
import type { CaptureChoices } from './captureModel';
import { helpTopics } from './helpTopics';
import { OptionSwitch } from './OptionSwitch';

type Option = 'interactive' | 'webSearch' | 'separate' | 'multiView' | 'suggestRatio';

const options: Record<Option, { title: string; icon: IconName }> = {
  interactive: { title: '交互确认', icon: 'chat-dots' },
  webSearch: { title: '联网校准', icon: 'globe' },
  separate: { title: '分项模式', icon: 'squares-four' },
  multiView: { title: '多视角辅助', icon: 'refresh' },
  suggestRatio: { title: 'AI摄入比例', icon: 'sparkle' },
};

/**
 * The order here is the order on screen. A switch that disappears with a change of mode keeps its
 * value in the choices, except `separate`, which `withBaseMode` clears outside strict mode.
 */
const offered: Record<'usual' | 'strict', Option[]> = {
  usual: ['webSearch', 'multiView', 'suggestRatio'],
  strict: ['interactive', 'webSearch', 'separate', 'suggestRatio'],
};

interface OptionsCardProps {
  choices: CaptureChoices;
  onChoose: (changes: Partial<CaptureChoices>) => void;
  /** A session goes on as it was begun. */
  inSession: boolean;
}

export function OptionsCard({ choices, onChoose, inSession }: OptionsCardProps) {
  // 'fast' and 'standard' share the usual list. Within a session web search and `separate` are
  // locked, while the remaining switches can still be flipped.
  const shown = offered[choices.baseMode === 'strict' ? 'strict' : 'usual'];
  return (
    <Card style={styles.card}>
      {shown.map((option, index) => (
        <OptionSwitch
          key={option}
          first={index === 0}
          {...options[option]}
          help={helpTopics[option]}
          on={choices[option]}
          disabled={inSession && (option === 'webSearch' || option === 'separate')}
          onChange={(on) => onChoose({ [option]: on })}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: spacing.xl } });
