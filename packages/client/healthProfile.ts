import type { ApiCore } from './core';
import type { HealthFocus, HealthProfile, HealthProfileChanges } from './records/healthProfile';
import { requiredText } from './values';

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
}

export const healthProfileOperations = (core: ApiCore) => ({
  getHealthProfile: () => core.send('GET /api/user/health-profile'),

  updateHealthProfile: (changes: HealthProfileChanges) =>
    core.send('PUT /api/user/health-profile', { body: changes }),

  async addHealthFocus(label: string) {
    const body = { label: requiredText(label, '请输入关注方向') };
    return core.send('POST /api/user/health-focuses', { body });
  },

  async removeHealthFocus(focusId: string) {
    const params = { focusId: requiredText(focusId, '缺少关注项标识') };
    return core.send('DELETE /api/user/health-focuses/{focusId}', { params });
  },
});
