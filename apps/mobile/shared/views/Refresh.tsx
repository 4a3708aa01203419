import { RefreshControl } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from './ColorScheme';

interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The page begins at the top of the screen, where a camera would hide the sign. */
  withoutHeader?: boolean;
}

/** Pull to refresh, handed to a list or scroll view as its `refreshControl`. */
export function Refresh({ withoutHeader, ...props }: RefreshProps) {
  const { brand } = usePalette();
  const { top } = useSafeAreaInsets();
  return (
    <RefreshControl
      {...props}
      progressViewOffset={withoutHeader ? top : undefined}
      tintColor={brand}
      colors={[brand]}
    />
  );
}
