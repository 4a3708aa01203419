/*
 * Draws the reference object in proportion, with rulers that carry the measures as they were
 * typed. The texts of the form are read as millimetres, one scale is chosen that fits both sides
 * into the space, and the shapes and rulers are laid out from the scaled sides.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Rect } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { radius, spacing } from '../../shared/views/theme';
import { sizeIn, type ReferenceForm } from './referenceModel';

/**
 * The room for the shape alone, without rulers and figures.
 */
const MOST_WIDE = 127;
const MOST_HIGH = 80;
const GREEN = '#5cb896';

/** The object to its measures; nothing while one is missing. */
export default function ReferenceDrawing({ form }: { form: ReferenceForm }) {
  const palette = usePalette();
  const isRound = form.shape === 'circle';
  // A circle uses its diameter for both sides, so the rest of the code can treat it like a square.
  const [wideText, highText] = isRound ? [form.diameter, form.diameter] : [form.length, form.width];
  const [wideMm, highMm] = [sizeIn(wideText), sizeIn(highText)];
  if (!wideMm || !highMm) return null;

  // The tighter side decides. A card of 85.6 × 53.98 gets min(1.484, 1.482) and is drawn about
  // 126.9 × 80; a plate of 240 gets min(0.529, 0.333) and is drawn 80 × 80.
  const scale = Math.min(MOST_WIDE / wideMm, MOST_HIGH / highMm);
  // Very thin objects stay visible at the cost of their proportions: 300 × 5 would be about 2.1
  // high and is drawn 6 high.
  const wide = Math.max(6, wideMm * scale);
  const high = Math.max(6, highMm * scale);
  // Shared by the ruler lines. The end marks sit half a unit inside the edge, since a stroke of 1
  // centred on the edge would be cut in half.
  const line = { stroke: palette.hint, strokeWidth: 1 };
  return (
    <View aria-hidden style={[styles.box, { backgroundColor: palette.soft }]}>
      <View>
        <Svg width={wide} height={high}>
          {isRound ? (
            <>
              <Circle cx={wide / 2} cy={high / 2} r={wide / 2} fill={GREEN} />
              <Circle cx={wide / 2} cy={high / 2} r={wide * 0.36} fill="#4c9f80" />
            </>
          ) : (
            <Rect width={wide} height={high} rx={5} fill={GREEN} />
          )}
          {form.shape === 'rectangle' ? (
            <>
              <Rect y={high * 0.2} width={wide} height={high * 0.19} fill="#4c9f80" />
              <Rect
                x={wide * 0.1}
                y={high * 0.55}
                width={wide * 0.17}
                height={high * 0.2}
                rx={3}
                fill="#c9f0dd"
              />
            </>
          ) : null}
        </Svg>
        <View style={styles.below}>
          <Svg width={wide} height={8} style={styles.ruler}>
            <Line x1={0.5} x2={0.5} y1={0} y2={8} {...line} />
            <Line x1={wide - 0.5} x2={wide - 0.5} y1={0} y2={8} {...line} />
            <Line x1={0} x2={wide} y1={4} y2={4} {...line} />
          </Svg>
          <View style={{ backgroundColor: palette.soft, paddingHorizontal: 6 }}>
            <Figure value={wideText} unit={isRound ? 'mm' : undefined} size={13} />
          </View>
        </View>
      </View>
      {isRound ? null : (
        <View style={styles.beside}>
          <Svg width={8} height={high}>
            <Line y1={0.5} y2={0.5} x1={0} x2={8} {...line} />
            <Line y1={high - 0.5} y2={high - 0.5} x1={0} x2={8} {...line} />
            <Line y1={0} y2={high} x1={4} x2={4} {...line} />
          </Svg>
          <Figure value={highText} unit="mm" size={13} />
        </View>
      )}
    </View>
  );
}

/**
 * The margin under beside equals the height of below, so the upright ruler lines up with the shape
 * and not with the shape plus its lower ruler.
 */
const styles = StyleSheet.create({
  box: {
    height: 133,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  below: { height: 24, alignItems: 'center', justifyContent: 'center' },
  ruler: { position: 'absolute', left: 0, top: 8 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginBottom: 24 },
});
