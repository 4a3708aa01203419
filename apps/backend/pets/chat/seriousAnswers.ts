import type { SeriousMatter } from '@velmora/domain/petAnswer';
import { healthProfile } from '../../body/healthProfile';
import { proposedTargets } from '../../nutrition/targets';
import type { PersonalContext } from '../../server/context';

/** Said before any record is read, as no record bears on it. */
export const SERIOUS_ANSWERS: Record<SeriousMatter, (context: PersonalContext) => string> = {
  symptom: () =>
    '这不是饮食记录能解释的，先去看医生。如果来得突然、很强烈，或者同时胸痛、喘不上气、说话不清、半边身体没力气，马上拨打 120。',
  despair: () =>
    '谢谢你说出来，这比吃什么重要得多。先告诉一个你信任的人，也可以拨打心理援助热线 12356。如果现在就有危险，马上拨打 110 或 120。',
  starving(context) {
    const { bmr } = healthProfile(context);
    const atRest = bmr ? `身体躺着不动，一天也要消耗约 ${bmr} kcal，` : '';
    return `别用这种办法。${atRest}吃得太少会伤身体，也更容易反弹。每天按 ${proposedTargets(context).calories} kcal 吃好三餐。如果已经停不下来，或者想用药，先找医生。`;
  },
};
