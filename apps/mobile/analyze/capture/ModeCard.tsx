/*
 * Lets the person pick a base mode and, below it, the way nutrients are calculated. Nothing is
 * stored here: each tap sends a partial change through `onChoose`, and the parent merges it into
 * the choices that come back as props. The two parts are not independent, as picking a mode also
 * sets the engine, whereas picking an engine leaves the mode alone. The line in the head names the
 * combined mode, worked out afresh from the choices on each render.
 */
import { useNavigation } from '@react-navigation/native';
import { executionModeLabels } from '@velmora/domain/executionModes';
import { StyleSheet, View } from 'react-native';
import { nutritionEngines } from '../../shared/food/nutritionEngines';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Segments } from '../../shared/views/Segments';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { baseModes, executionModeOf, withBaseMode, type CaptureChoices } from './captureModel';
import { CardHead } from './CardHead';
import { helpTopics } from './helpTopics';

interface ModeCardProps {
  choices: CaptureChoices;
  onChoose: (changes: Partial<CaptureChoices>) => void;
}

/** How thoroughly the photos are looked at, and where their nutrients come from. */
export function ModeCard({ choices, onChoose }: ModeCardProps) {
  // The link in the head just opens the health profile, where the usual mode is kept; it changes
  // nothing in the current choices.
  const navigation = useNavigation();
  const palette = usePalette();
  // `withBaseMode` sends more than the mode: a tap on 'fast' yields the base mode, that mode's
  // default engine and `separate: false`. An engine picked by hand is therefore replaced by the
  // next tap on a mode, so the order of taps matters.
  return (
    <Card style={styles.card}>
      <CardHead title="识别模式">
        <Text size="sm" tone="textSecondary" style={styles.summary}>
          {executionModeLabels[executionModeOf(choices)]}
        </Text>
        <Touchable
          label="设置默认识别模式"
          onPress={() => navigation.navigate('HealthProfileView')}
          style={styles.link}
        >
          <Text size="sm" tone="textSecondary">
            设为默认
          </Text>
          <Icon name="caret-right-bold" size={12} color={palette.hint} />
        </Touchable>
      </CardHead>
      <View style={styles.modes}>
        <Segments
          label="识别模式"
          options={baseModes}
          selected={choices.baseMode}
          onSelect={(mode) => onChoose(withBaseMode(mode))}
        />
      </View>
      <View style={[styles.divider, { backgroundColor: palette.divider }]} />
      <CardHead title="营养计算方式" help={helpTopics.engine} />
      <View role="radiogroup" aria-label="营养计算方式" style={styles.engines}>
        {nutritionEngines.map(({ value, label, description }, index) => (
          <EngineOption
            key={value}
            first={index === 0}
            label={label}
            description={description}
            on={value === choices.engine}
            onPress={() => onChoose({ engine: value })}
          />
        ))}
      </View>
    </Card>
  );
}

/**
 * `first` is true for the top option, which then gets no line above it. `on` is compared with the
 * choices by the card, so one engine at most is marked.
 */
interface EngineOptionProps {
  first: boolean;
  label: string;
  description: string;
  on: boolean;
  onPress: () => void;
}

/**
 * Name and description are joined into one spoken label, so a screen reader tells them together
 * with the radio state. The dividing colour is set on the first option too, but without a border
 * width it draws nothing.
 */
function EngineOption({ first, label, description, on, onPress }: EngineOptionProps) {
  const palette = usePalette();
  return (
    <Touchable
      role="radio"
      aria-checked={on}
      label={`${label}，${description}`}
      onPress={onPress}
      style={styles.engine}
    >
      <View
        style={[
          styles.radio,
          on ? { borderWidth: 6, borderColor: palette.brand } : { borderColor: palette.handle },
        ]}
      />
      <View style={[styles.engineText, !first && styles.underline, { borderColor: palette.divider }]}>
        <Text>{label}</Text>
        <Text size="sm" tone="textSecondary" style={styles.description}>
          {description}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The link is 44 high to be easy to hit, yet its margins of -11 above and below leave it 22 in the
 * layout, so the head doesn't grow. The chosen radio is a 20 wide circle with a border of 6, which
 * leaves a hole of 20 - 12 = 8 in the middle.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  summary: { flex: 1 },
  link: { height: 44, marginVertical: -11, flexDirection: 'row', alignItems: 'center', gap: 3 },
  modes: { marginTop: 10 },
  divider: { height: StyleSheet.hairlineWidth, marginTop: 14, marginBottom: 14 },
  engines: { marginTop: 4, marginBottom: -8 },
  engine: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  radio: { width: 20, height: 20, borderRadius: 10, borderWidth: 1 },
  engineText: { flex: 1, paddingVertical: 6 },
  // On the narrowest phones one character would be left over for a second line.
  description: { marginRight: -12 },
  underline: { borderTopWidth: StyleSheet.hairlineWidth },
});
