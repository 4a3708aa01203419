import { Card } from '../shared/views/Card';
import { EmptyList } from '../shared/views/LoadStates';

/** The photo showed nothing to eat, or everything was removed. Foods can still be added by hand. */
export function NoFoods({ onAdd }: { onAdd: () => void }) {
  return (
    <Card>
      <EmptyList
        text="没有识别到食物"
        hint="可以在纠错入口补充食物，或返回重新拍摄更清晰的照片。"
        action={{ label: '手动添加食物', onPress: onAdd }}
      />
    </Card>
  );
}
