/*
 * Placeholder cards for loading, with the normal card's picture size of 100.
 */
import { FoodCardBones } from '../shared/food/FoodCardBones';

export const PublicFoodSkeletonList = () => (
  <FoodCardBones label="正在加载公共食物" picture={100} ends={[72, 128]} above={27} below={0} />
);
