/*
 * Carries a precision analysis session on with a single POST, whose body is the caller's request
 * as it stands and whose answer passes through `submission`.
 */
import type { PrecisionContinueRequest } from '@velmora/domain/records/analysisRequest';
import { submission, type TaskAccepted } from './analysisTasks';
import type { ApiCore } from './core';
import { requiredText } from './values';

export interface PrecisionSessionRoutes {
  'POST /api/precision-sessions/{sessionId}/continue': {
    body: PrecisionContinueRequest;
    answer: TaskAccepted;
  };
}

export const precisionSessionOperations = (core: ApiCore) => ({
  /** Answers with the task of the next round. */
  async continuePrecisionSession(sessionId: string, request: PrecisionContinueRequest) {
    // The ID fills a segment of the path, so a missing one is refused before a malformed address
    // can be requested.
    const params = { sessionId: requiredText(sessionId, '缺少精准分析会话编号') };
    return submission(
      await core.send('POST /api/precision-sessions/{sessionId}/continue', { params, body: request }),
    );
  },
});
