import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';
import type { QrCodeProps } from './QrCode';

export default function QrCodeDrawing({ text, size, label, ink = '#132f27' }: QrCodeProps) {
  const { data, size: modules } = encode(text, { ecc: 'M', border: 0 });
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${modules} ${modules}`} role="img" aria-label={label}>
      <Path d={darkRuns(data)} fill={ink} />
    </Svg>
  );
}

/** One rectangle for each run of dark squares, so that no light lines show between neighbours. */
function darkRuns(rows: boolean[][]) {
  let path = '';
  rows.forEach((row, y) => {
    for (let x = 0; x < row.length; x += 1) {
      if (!row[x]) continue;
      const start = x;
      while (row[x + 1]) x += 1;
      path += `M${start} ${y}h${x + 1 - start}v1H${start}z`;
    }
  });
  return path;
}
