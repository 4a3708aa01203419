/*
 * Merges the stored profile and a hand-in still under way into one view of the lab report. Adding
 * photos and reading again both end in read, which submits the pictures, records the task through
 * handIn and then shows a dialog. useHandedIn yields that record, and while it has no end, the
 * report is built from its pictures instead of the profile.
 */
import type { HealthProfile } from '@velmora/client';
import { apiClient } from '../../../shared/apiClient';
import type { Photo } from '../../../shared/device/picker';
import { useSaving } from '../../../shared/forms/useSaving';
import { useAppDialog } from '../../../shared/overlays/DialogProvider';
import { isBadNews, reportNews, runningReport } from './reportModel';
import { uploadReportPhotos } from './reportPhotos';
import { useHandedIn, useHandIn } from './reportTask';

/** The lab report of a profile, and handing in another one. */
export function useReport(profile: HealthProfile) {
  const { alert } = useAppDialog();
  const handIn = useHandIn();
  const handedIn = useHandedIn();
  const upload = useSaving('上传报告失败');
  const again = useSaving('重新识别失败');
  const isRead = handedIn !== undefined && !handedIn.end;
  const report = isRead
    ? runningReport(handedIn.urls)
    : (profile.health_condition?.report_extract ?? undefined);

  async function read(urls: string[], told: string, news?: string) {
    const { taskId } = await apiClient.submitReportExtractionTask({ imageUrl: urls[0], imageUrls: urls });
    // When add calls, news is undefined, so handIn falls back on its default text, which counts
    // the pictures.
    handIn(taskId, urls, news);
    alert(told, '报告正在后台识别，完成后会自动刷新到健康档案。', 'success');
  }

  return {
    report,
    running: isRead,
    busy: upload.busy || again.busy,
    news: handedIn && { text: reportNews(handedIn), bad: isBadNews(handedIn) },
    add: (photos: Photo[]) =>
      upload.run(async () => {
        // The task is submitted with urls, so the upload has to finish first; if it rejects,
        // nothing is submitted.
        const urls = await uploadReportPhotos(photos);
        await read(urls, '已提交识别');
      }),
    readAgain: () =>
      again.run(() =>
        read(report?._image_urls ?? [], '已重新提交', '已重新提交报告识别，完成后会自动刷新。'),
      ),
  };
}
