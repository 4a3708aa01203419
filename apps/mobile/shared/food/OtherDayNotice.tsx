import { View } from 'react-native';
import { formatShortDate } from '../dateTexts';
import { useToday } from '../useClock';
import { Notice } from '../views/Notice';

/** Tells that a meal goes into another day than today, as it may have been chosen long before. */
export function OtherDayNotice({ date }: { date: string }) {
  if (date === useToday()) return null;
  return (
    <View role="note" aria-label={`正在补记${formatShortDate(date)}的饮食`}>
      <Notice
        icon="calendar"
        title={`补记 ${formatShortDate(date)} 的饮食`}
        text="分析结果会保存到所选日期。"
      />
    </View>
  );
}
