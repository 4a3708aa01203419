import { RefreshControl } from 'react-native';
import { usePalette } from './ColorScheme';

interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Pull to refresh, handed to a list or scroll view as its `refreshControl`. */
export function Refresh(props: RefreshProps) {
  const { brand } = usePalette();
  return <RefreshControl {...props} tintColor={brand} colors={[brand]} />;
}
