/*
 * Draws the day's chart as layers in one SVG: background, grid, the line of the current minute,
 * then the curves. Grid and now line need no simulation, so the frame stands even while that is
 * undefined. Positions come from the coordinate space of chartPaths, which the SVG stretches
 * sideways to the width of the phone. The strip of moons and sun is laid over it as ordinary
 * views, so its icons keep their proportions.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Path, Rect } from 'react-native-svg';
import { Icon } from '../../shared/views/Icon';
import { CHART, chartPaths, PLOT, xOf } from './chartPaths';
import type { MetabolicSimulation } from './simulation';

/**
 * The plot's height in thirds and its width in quarters: (186 - 18) / 3 = 56 and (288 - 30) / 4 =
 * 64.5. They are written out, so they have to follow any change of PLOT.
 */
const GRID_ROWS = [18, 74, 130, 186];
const GRID_COLUMNS = [30, 94.5, 159, 223.5, 288];

interface MetabolicChartProps {
  simulation: MetabolicSimulation | undefined;
  nowMinute: number;
}

export function MetabolicChart({ simulation, nowMinute }: MetabolicChartProps) {
  // Clamped by xOf, so a minute outside the day still lands on an edge of the plot.
  const now = xOf(nowMinute);
  return (
    <View accessible role="img" aria-label="当日吸收、消耗、参考消耗与转脂曲线">
      <Svg
        width="100%"
        height={CHART.height}
        viewBox={`0 0 ${CHART.width} ${CHART.height}`}
        preserveAspectRatio="none"
      >
        <Rect width={CHART.width} height={CHART.height} rx={16} fill="#f8fafc" fillOpacity={0.9} />
        {GRID_ROWS.map((y) => (
          <Line
            key={y}
            x1={PLOT.left}
            x2={PLOT.right}
            y1={y}
            y2={y}
            stroke="rgba(15, 23, 42, 0.06)"
            strokeWidth={1}
          />
        ))}
        {GRID_COLUMNS.map((x) => (
          <Line
            key={x}
            x1={x}
            x2={x}
            y1={PLOT.top}
            y2={PLOT.bottom}
            stroke="rgba(15, 23, 42, 0.04)"
            strokeWidth={1}
          />
        ))}
        <Line
          x1={now}
          x2={now}
          y1={PLOT.top}
          y2={PLOT.bottom}
          stroke="rgba(92, 184, 150, 0.55)"
          strokeWidth={1.2}
        />
        {simulation ? <Curves simulation={simulation} /> : null}
      </Svg>
      <Sky />
    </View>
  );
}

/**
 * Later paths cover earlier ones: the dashed reference lies lowest, the fat curve on top. Without
 * fill 'none' SVG would fill the area under each open path.
 */
function Curves({ simulation }: { simulation: MetabolicSimulation }) {
  const paths = chartPaths(simulation);
  const line = { fill: 'none', strokeLinejoin: 'round' } as const;
  return (
    <>
      <Path
        {...line}
        d={paths.reference}
        stroke="rgba(100, 116, 139, 0.62)"
        strokeWidth={1.35}
        strokeDasharray="5 5"
      />
      <Path {...line} d={paths.absorbed} stroke="#5cb896" strokeWidth={2.4} />
      <Path {...line} d={paths.spent} stroke="#5c9ed4" strokeWidth={2.4} />
      <Path {...line} d={paths.fat} stroke="#e57373" strokeWidth={2} />
    </>
  );
}

const NIGHT = '#a79ae2';
const DAWN = '#f1bd8f';
const DAY = '#efcf7c';

/** Which part of the day lies above: night, day, night. */
const Sky = () => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.sky}>
    <Icon name="moon" size={12} color="#8b7bd0" />
    <LinearGradient
      {...across}
      colors={[NIGHT, NIGHT, DAWN, DAY, DAY]}
      locations={[0, 0.33, 0.52, 0.75, 1]}
    />
    <Icon name="sun" size={14} color="#c99a2e" />
    <LinearGradient
      {...across}
      colors={[DAY, DAY, DAWN, NIGHT, NIGHT]}
      locations={[0, 0.25, 0.52, 0.75, 1]}
    />
    <Icon name="moon" size={12} color="#8b7bd0" />
  </View>
);

/**
 * Turns a chart x into a share of the width, as the SVG does when it stretches: PLOT.left gives 30
 * / 320 = 9.375%. Vertical values stay plain numbers, for the height isn't scaled.
 */
const percent = (x: number) => `${(x / CHART.width) * 100}%` as const;

const styles = StyleSheet.create({
  sky: {
    position: 'absolute',
    left: percent(PLOT.left),
    right: percent(CHART.width - PLOT.right),
    top: 196,
    height: 14,
    // The moons stand on the plot's edges.
    marginHorizontal: -6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  bar: { flex: 1, height: 4 },
});

/**
 * Reads styles.bar as the module loads, so it has to stand below styles. Sky may stand above both
 * because it reads them only when drawn.
 */
const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 }, style: styles.bar };
