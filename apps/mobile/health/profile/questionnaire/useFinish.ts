/*
 * Carries the questionnaire through its end: check that the required answers are there, ask for
 * confirmation, then store. Storing sends the profile first, then any changed targets, then hands
 * the uploaded pages over for reading, and leaves for the profile tab once the closing message has
 * been dismissed. An error thrown on the way goes to the shared saving hook, except one from the
 * report, which only changes that message.
 */
import { useNavigation } from '@react-navigation/native';
import type { DashboardTargets, HealthProfile } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { apiClient } from '../../../shared/apiClient';
import { useLeaveGuard } from '../../../shared/forms/useLeaveGuard';
import { useSaving } from '../../../shared/forms/useSaving';
import { useAppDialog } from '../../../shared/overlays/DialogProvider';
import { useProfileUpdate } from '../profileQueries';
import { useHandIn } from '../reports/reportTask';
import { settledAnswers, wholeProfile, type Answers } from './answers';
import { isComplete } from './steps';
import { changedTargets, type TypedTargets } from './targets';

interface Filled {
  profile: HealthProfile;
  given: Answers;
  typed: TypedTargets;
  targets?: DashboardTargets;
  /** Of a lab report, already uploaded. */
  pages: string[];
}

/** Saves all that was filled in, has the report read, and leads to the Me tab. */
export function useFinish({ profile, given, typed, targets, pages }: Filled) {
  const navigation = useNavigation();
  const { alert, confirm } = useAppDialog();
  const update = useProfileUpdate();
  const { busy, run } = useSaving('保存失败');
  const handIn = useHandIn();
  const letGo = useLeaveGuard({ unsaved: false, busy, title: '正在保存' });

  const store = () =>
    run(async () => {
      // Worked out before the first request, so that a target out of bounds, such as 99 kcal,
      // stops everything while nothing has been stored.
      const wanted = changedTargets(typed, targets);
      if (typeof wanted === 'string') throw new Error(wanted);
      await update({
        ...wholeProfile(given, profile),
        report_image_url: pages[0],
      });
      if (wanted) await apiClient.updateDashboardTargets({ ...wanted, target_date: todayKey() });
      await alert('已保存', await resultText(pages, handIn), 'success');
      letGo();
      navigation.navigate('MainTabs', { screen: 'ProfileTab' });
    });

  const save = async () => {
    // Proposals don't count here: an age of 25 that was merely shown and never accepted is still
    // missing.
    if (!isComplete(settledAnswers(given, profile))) {
      const reason = '性别、年龄、身高、体重、健康目标和日常活动会影响营养建议。';
      return void alert('请完成必填信息', reason, 'warning');
    }
    const question = pages.length
      ? {
          message: '确定保存健康档案吗？体检报告将在后台自动识别，完成后会更新到档案中。',
          confirmText: '保存并分析',
        }
      : { message: '确定将当前填写的健康信息保存到个人档案吗？', confirmText: '直接完成' };
    if (await confirm({ title: '确认保存', kind: 'info', ...question })) store();
  };
  return { busy, save };
}

/** The profile's own page tells when the report has been read. */
async function resultText(pages: string[], handIn: ReturnType<typeof useHandIn>) {
  if (!pages.length) return '健康档案已更新';
  try {
    // Caught here because the profile is already stored by now; a failed hand-in must not make the
    // whole saving look failed.
    const { taskId } = await apiClient.submitReportExtractionTask({ imageUrl: pages[0], imageUrls: pages });
    handIn(taskId, pages);
    return '健康档案已更新，报告正在后台分析。';
  } catch {
    return '健康档案已更新，但报告分析没有开始。可在健康档案中重新上传报告。';
  }
}
