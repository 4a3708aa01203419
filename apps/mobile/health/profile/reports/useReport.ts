import type { HealthProfile } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../../shared/apiClient';
import { useAppDialog } from '../../../shared/overlays/DialogProvider';
import type { Photo } from '../../../shared/device/picker';
import { useSaving } from '../../../shared/forms/useSaving';
import { useProfileChange } from '../profileQueries';
import { reportNews, reportState, runningReport } from './reportModel';
import { uploadReportPhotos } from './reportPhotos';

export interface FollowedReport {
  profile: HealthProfile;
  /** It has been read for so long that nobody looks any more. */
  overdue: boolean;
  onHandedIn: () => void;
}

/** The lab report of a profile, and handing in another one. */
export function useReport({ profile, overdue, onHandedIn }: FollowedReport) {
  const { alert } = useAppDialog();
  const change = useProfileChange();
  const upload = useSaving('上传报告失败');
  const again = useSaving('重新识别失败');
  const [handedIn, setHandedIn] = useState('');
  const report = profile.health_condition?.report_extract ?? undefined;

  async function read(urls: string[], told: string, news: string) {
    await apiClient.submitReportExtractionTask({ imageUrl: urls[0], imageUrls: urls });
    await change((profile) => ({
      ...profile,
      health_condition: { ...profile.health_condition, report_extract: runningReport(urls) },
    }));
    setHandedIn(news);
    onHandedIn();
    alert(told, '报告正在后台识别，完成后会自动刷新到健康档案。', 'success');
  }

  return {
    report,
    running: reportState(report) === 'running' && !overdue,
    busy: upload.busy || again.busy,
    news: handedIn && reportNews(report, handedIn, overdue),
    add: (photos: Photo[]) =>
      upload.run(async () => {
        const urls = await uploadReportPhotos(photos);
        await read(urls, '已提交识别', `已上传 ${urls.length} 张报告，识别完成后会自动刷新。`);
      }),
    readAgain: () =>
      again.run(() =>
        read(report?._image_urls ?? [], '已重新提交', '已重新提交报告识别，完成后会自动刷新。'),
      ),
  };
}
