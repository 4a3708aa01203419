/*
 * Draws a decorative map background at the size it is given and lays its children on top. The
 * shapes stay the same everywhere; only the size and the colour scheme change how they look.
 */
import Svg, { G, Path, Rect } from 'react-native-svg';
import { useColorScheme } from '../../shared/views/ColorScheme';

const light = {
  land: '#e3ece5',
  park: '#d5e5d9',
  field: '#d9e6d5',
  quarter: '#dce5e0',
  road: '#f6f9f7',
  water: '#c8dfe8',
};
/**
 * Typed after the light colours, so a colour missing here fails to compile.
 */
const dark: typeof light = {
  land: '#1a2320',
  park: '#1c2b26',
  field: '#1b2924',
  quarter: '#1f2e29',
  road: '#2a3a35',
  water: '#16303b',
};

interface MapGroundProps {
  width: number;
  height: number;
  children?: React.ReactNode;
}

/** A drawn town that lies under the places and has nothing to do with them. */
export function MapGround({ width, height, children }: MapGroundProps) {
  const { isDark } = useColorScheme();
  const ink = isDark ? dark : light;
  // SVG fills a path with black by default, so the roads have to switch that off.
  const road = { fill: 'none', stroke: ink.road };
  // The town is drawn on a ground of 358 by 480 and scaled on each axis by itself, so 716 by 480
  // doubles only the widths. Children stand outside the scaled group and use the real width and
  // height. They come last, as later elements are painted on top.
  return (
    <Svg width={width} height={height} aria-hidden>
      <Rect width={width} height={height} fill={ink.land} />
      <G transform={`scale(${width / 358} ${height / 480})`}>
        <Rect x={22} y={20} width={116} height={92} rx={18} fill={ink.park} />
        <Rect x={206} y={104} width={128} height={96} rx={18} fill={ink.quarter} />
        <Rect x={18} y={196} width={104} height={117} rx={18} fill={ink.field} />
        <Path
          d="M-12 424C38 350 92 340 158 322C246 296 262 222 370 223"
          fill="none"
          stroke={ink.water}
          strokeWidth={38}
        />
        <Path d="M-4 261C70 250 128 264 182 283C252 308 312 344 362 392" {...road} strokeWidth={9} />
        <Path d="M-4 149C56 136 112 143 168 137C248 128 306 98 362 62" {...road} strokeWidth={13} />
        <Path d="M167 -4C161 58 164 102 170 158C176 222 180 300 179 484" {...road} strokeWidth={13} />
      </G>
      {children}
    </Svg>
  );
}
