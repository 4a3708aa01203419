/*
 * Picks the text and the button for an empty list according to the mode it is empty in.
 */
import { useNavigation } from '@react-navigation/native';
import { EmptyList } from '../shared/views/LoadStates';
import type { PublicFoodMode } from './libraryTables';

interface PublicFoodEmptyProps {
  mode: PublicFoodMode;
  /** A search or filter has left nothing. */
  filtered: boolean;
  onSeeAll: () => void;
}

export function PublicFoodEmpty({ mode, filtered, onSeeAll }: PublicFoodEmptyProps) {
  const navigation = useNavigation();
  // Shared by the faces for `all` and `mine`, which both invite the user to add a food.
  const share = {
    label: '去分享',
    onPress: () => navigation.navigate('PublicFoodShare', { mode: 'public' }),
  };
  // `filtered` changes the text for `all` alone; the other modes read the same either way.
  const faces = {
    all: { text: filtered ? '没有找到匹配的公共食物' : '暂无公共食物', action: share },
    campus: {
      text: '暂无校园餐',
      action: { label: '去校园专区', onPress: () => navigation.navigate('CampusCanteen') },
    },
    collections: { text: '还没有收藏公共食物', action: { label: '去逛逛', onPress: onSeeAll } },
    mine: { text: '还没有上传过公共食物', action: share },
  };
  return <EmptyList {...faces[mode]} />;
}
