import { useState } from 'react';
import type { Photo } from '../../../shared/device/picker';
import { useSaving } from '../../../shared/forms/useSaving';
import { useAppDialog } from '../../../shared/overlays/DialogProvider';
import { uploadReportPhotos } from '../reports/reportPhotos';

/** The pages that will be read once the profile is saved. A new choice takes the place of the last one. */
export function useReportPages() {
  const { alert } = useAppDialog();
  const [urls, setUrls] = useState<string[]>([]);
  const { busy, run } = useSaving('上传报告失败');
  return {
    urls,
    busy,
    add: (photos: Photo[]) =>
      run(async () => {
        const uploaded = await uploadReportPhotos(photos);
        setUrls(uploaded);
        alert('上传成功', `已上传 ${uploaded.length} 张报告图片，保存档案后开始分析。`, 'success');
      }),
  };
}
