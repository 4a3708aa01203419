import { useReaderFocus } from '../device/layerFocus';
import { Text, type TextProps } from '../views/Text';

/** What a dialog or a sheet is about. */
export const LayerTitle = ({ children, ...props }: TextProps & { children: string }) => (
  <Text {...props} ref={useReaderFocus(children)} role="heading">
    {children}
  </Text>
);
