/*
 * Returns a function that opens the manual record screen with a dish filled in, or explains why
 * the dish can't be recorded yet.
 */
import { useNavigation } from '@react-navigation/native';
import type { PublicFoodItem } from '@velmora/client';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { publicFoodQuickItem } from '../quickItem';
import { dishPhase, type DishPhase } from './canteenModel';

/**
 * A phase without an entry here lets the dish through, so a new phase that must block recording
 * needs its own text.
 */
const refusals: Partial<Record<DishPhase, [title: string, message: string]>> = {
  analysing: ['营养信息分析中', '这份校园餐完成分析后就能记录。'],
  failed: ['暂时不能记录', '这份校园餐分析没有成功，可以先打开详情查看或补充信息。'],
  waiting: ['营养信息待补充', '这份校园餐还没有可记录的营养数据。'],
};

/** Puts a dish into the diary, once its figures are known. */
export function useDishRecording() {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  return (dish: PublicFoodItem) => {
    const refusal = refusals[dishPhase(dish)];
    if (refusal) alert(...refusal);
    else
      navigation.navigate('ManualRecord', { quickItem: publicFoodQuickItem(dish), sourceChannel: 'campus' });
  };
}
