/*
 * Reads and changes the health profile and its focuses, and takes in pictures of medical reports.
 * Operations with a required text check it before they call `core.send`, so a blank one reaches no
 * route. A report goes in two steps: the upload answers with an address, and the extraction task
 * is then submitted with one or more addresses.
 */
import type { HealthFocus, HealthProfile, HealthProfileChanges } from '@velmora/domain/records/healthProfile';
import type { ApiCore } from './core';
import { filledTexts, optionalText, requiredText } from './values';

export interface HealthFocusAddResult {
  /** All of them, the new one included. */
  focuses?: HealthFocus[];
  focus_id?: string;
  already_exists?: boolean;
}

export interface HealthProfileRoutes {
  'GET /api/user/health-profile': { answer: HealthProfile };
  'PUT /api/user/health-profile': { body: HealthProfileChanges; answer: HealthProfile };
  'POST /api/user/health-focuses': { body: { label: string }; answer: HealthFocusAddResult };
  'DELETE /api/user/health-focuses/{focusId}': { answer: unknown };
  'POST /api/user/health-profile/upload-report-image': {
    body: { base64Image: string };
    answer: { imageUrl: string };
  };
  'POST /api/user/health-profile/submit-report-extraction-task': {
    body: { imageUrl: string; imageUrls: string[] };
    answer: { taskId: string };
  };
}

export const healthProfileOperations = (core: ApiCore) => ({
  getHealthProfile: () => core.send('GET /api/user/health-profile'),

  updateHealthProfile: (changes: HealthProfileChanges) =>
    core.send('PUT /api/user/health-profile', { body: changes }),

  // Being async, this turns the error for a blank label into a rejected promise, so callers handle
  // it like a failed request.
  async addHealthFocus(label: string) {
    const body = { label: requiredText(label, '请输入关注方向') };
    return core.send('POST /api/user/health-focuses', { body });
  },

  async removeHealthFocus(focusId: string) {
    // The name `focusId` has to match the placeholder in the route.
    const params = { focusId: requiredText(focusId, '缺少关注项标识') };
    return core.send('DELETE /api/user/health-focuses/{focusId}', { params });
  },

  async uploadHealthReportImage(input: { base64Image: string }) {
    const base64Image = requiredText(input.base64Image, '请选择报告图片');
    return core.send('POST /api/user/health-profile/upload-report-image', {
      body: { base64Image },
      timeoutMs: 30_000,
    });
  },

  /** Answers with the task that reads the report into the profile. */
  async submitReportExtractionTask(input: { imageUrl?: string; imageUrls?: string[] }) {
    // Blank entries go first, so that the cover chosen next can't be one of them: [' ', ' 1.jpg',
    // '2.jpg'] leaves ['1.jpg', '2.jpg'].
    const imageUrls = filledTexts(input.imageUrls);
    // A single `imageUrl` goes before the list as cover. It isn't added to the list, so '3.jpg'
    // given alone is sent with empty `imageUrls`.
    const imageUrl = requiredText(optionalText(input.imageUrl) ?? imageUrls[0], '请至少上传一张报告图片');
    return core.send('POST /api/user/health-profile/submit-report-extraction-task', {
      body: { imageUrl, imageUrls },
      timeoutMs: 15_000,
    });
  },
});
