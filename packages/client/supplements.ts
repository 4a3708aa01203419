import type { ApiCore } from './core';
import type { SupplementIntake } from './records/supplement';
import { requiredText } from './values';

export interface SupplementIntakeInput {
  servings?: number;
  /** 'home_quick_log' or 'quick_log'. */
  source?: string;
  /** Keeps a repeated request from recording a second intake. */
  idempotency_key?: string;
}

export interface SupplementRoutes {
  'POST /api/supplements/{supplementId}/intakes': {
    body: SupplementIntakeInput;
    answer: { intake: SupplementIntake };
  };
}

export const supplementOperations = (core: ApiCore) => ({
  async recordSupplementIntake(supplementId: string, intake: SupplementIntakeInput = {}) {
    const answer = await core.send('POST /api/supplements/{supplementId}/intakes', {
      params: { supplementId: requiredText(supplementId, '缺少补剂编号') },
      body: intake,
    });
    return answer.intake;
  },
});
