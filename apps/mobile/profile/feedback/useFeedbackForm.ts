/*
 * Holds everything the feedback page collects and submits it as one report. Pictures are uploaded
 * on their own beforehand, so submit sends just their addresses, and the form is ready only when
 * no upload is running or failed. After a success it takes away what was sent and keeps what was
 * typed meanwhile.
 */
import { getRecentRequestTraces, type FeedbackCategory } from '@velmora/client';
import { useRef, useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { APP_VERSION } from '../../shared/config';
import { getRecentConsoleLogs } from '../../shared/consoleCapture';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoUploads } from '../../shared/photos/usePhotoUploads';
import { diagnosticsOf, FEEDBACK_IMAGE_LIMIT, SHORTEST_REPORT, withoutSent } from './feedbackModel';

export function useFeedbackForm() {
  const { alert } = useAppDialog();
  const [category, setCategory] = useState<FeedbackCategory>('bug');
  const [content, setContent] = useState('');
  const [contact, setContact] = useState('');
  const [withDiagnostics, setWithDiagnostics] = useState(true);
  const pictures = usePhotoUploads(apiClient.uploadFeedbackImageFile, FEEDBACK_IMAGE_LIMIT, '上传图片失败');
  const { busy: sending, run } = useSaving('提交失败');
  /** As at the first try: a report whose answer was lost is sent again as the same one. */
  const held = useRef<Parameters<typeof diagnosticsOf>[0]>(undefined);

  // Blanks around the text don't count towards the minimum, though the text is sent as typed.
  const tooShort = content.trim().length < SHORTEST_REPORT;
  const submit = () =>
    run(async () => {
      // The pictures as they were when submit was tapped; the same list is removed after success,
      // so one added later stays.
      const { photos, urls } = pictures;
      // Only the first try fills this, since ??= keeps what is there. If consent is withdrawn
      // before a second try, the held entries stay but are not sent.
      if (withDiagnostics)
        held.current ??= { recentRequests: getRecentRequestTraces(), consoleLogs: getRecentConsoleLogs() };
      // A failure throws past everything below, so the text, the pictures and the held diagnostics
      // remain for another try.
      await apiClient.submitFeedback({
        category,
        content,
        contact,
        pagePath: 'app://feedback',
        appVersion: APP_VERSION,
        imageUrls: urls,
        ...diagnosticsOf(withDiagnostics ? held.current : undefined),
      });
      held.current = undefined;
      // Whoever went on writing meanwhile keeps that.
      setContent((text) => withoutSent(text, content));
      // The updater gets the newest text, while contact is still the one that was sent.
      setContact((text) => withoutSent(text, contact));
      photos.forEach(pictures.remove);
      alert('已提交', '反馈已经进入处理队列。', 'success');
    });

  return {
    category,
    setCategory,
    content,
    setContent,
    contact,
    setContact,
    withDiagnostics,
    setWithDiagnostics,
    pictures,
    tooShort,
    sending,
    ready: !tooShort && !pictures.uploading && !pictures.failed,
    submit,
  };
}
