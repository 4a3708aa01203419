/*
 * Chooses one of three remarks for the food map: loading failed, nothing is lit yet, or a hint to
 * tap a marker. Each has a single button with its own callback. No state is kept here, so the
 * caller's props alone decide.
 */
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { usePalette } from '../../shared/views/ColorScheme';
import { MapRemark } from './MapRemark';

interface DiscoverySheetProps {
  /** Nothing is lit yet. */
  empty: boolean;
  /** Why it isn't known what is lit. */
  error: unknown;
  onRefresh: () => void;
  onFocusFirst: () => void;
  onLight: () => void;
}

/** What one can do while no place is chosen. */
export function DiscoverySheet({ empty, error, onRefresh, onFocusFirst, onLight }: DiscoverySheetProps) {
  const { brandText, textSecondary } = usePalette();
  // The error goes first: after a failed load, an empty map doesn't prove that nothing is lit.
  if (error) {
    return (
      <MapRemark
        icon="cloud-slash"
        color={textSecondary}
        title="获取美食地图失败"
        text={userFacingErrorMessage(error)}
        action={{ label: '重试', spoken: '重新读取美食地图', onPress: onRefresh }}
      />
    );
  }
  // Focusing the first place is offered only when there is one; an empty map asks for a new one
  // instead.
  return empty ? (
    <MapRemark
      icon="sparkle"
      color={brandText}
      title="附近还没有被点亮的美食"
      text="拍下你吃过的一餐，让这张地图从这里亮起来"
      action={{ label: '点亮一家', spoken: '点亮一家美食', onPress: onLight }}
    />
  ) : (
    <MapRemark
      icon="sparkle"
      color={brandText}
      title="点一个标记，看看这里有什么好吃的"
      text="可以看看已点亮地点，或成为第一个分享的人"
      action={{ label: '看已点亮', spoken: '查看已点亮地点', onPress: onFocusFirst }}
    />
  );
}
