import { normalizeNumber, clamp } from '@velmora/domain';
import Svg, { Circle } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';

const SIDE = 58;
const RADIUS = 25.5;
const LENGTH = 2 * Math.PI * RADIUS;

/** A share of the whole as a ring that begins at twelve o'clock. */
export function RingProgress({ progress, color }: { progress: number; color: string }) {
  const { track } = usePalette();
  const ring = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: 7, fill: 'none' };
  const share = clamp(normalizeNumber(progress), 0, 1);
  return (
    <Svg width={SIDE} height={SIDE} viewBox={`0 0 ${SIDE} ${SIDE}`} aria-hidden>
      <Circle {...ring} stroke={track} />
      {/* The round ends of an empty arc would leave a dot. */}
      {share > 0 ? (
        <Circle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[LENGTH, LENGTH]}
          strokeDashoffset={LENGTH * (1 - share)}
          transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
        />
      ) : null}
    </Svg>
  );
}
