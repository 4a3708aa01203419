import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

interface PlotProps {
  height: number;
  /** Draws with svg elements into the width that there is. */
  children: (width: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The room of a chart, as wide as its surroundings. */
export function Plot({ height, children, style }: PlotProps) {
  const [width, setWidth] = useState(0);
  return (
    <View style={style}>
      <View style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width ? (
          <Svg width={width} height={height}>
            {children(width)}
          </Svg>
        ) : null}
      </View>
    </View>
  );
}
