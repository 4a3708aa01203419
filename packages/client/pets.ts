/*
 * Reads the pet's summary, claims event rewards and changes the pet's appearance through the
 * shared `ApiCore`. The two calls that take an ID check it first and reject without a request if
 * it is missing; the answers are returned as `core.send` gives them.
 */
import type { Pet, PetEvent, PetSummary } from '@velmora/domain/records/pet';
import type { ApiCore } from './core';
import { requiredText } from './values';

export interface PetEventReward {
  pet?: Pet;
  event?: PetEvent;
  exp_awarded?: number;
}

export interface PetRoutes {
  'GET /api/pet/summary': { query: { date?: string }; answer: PetSummary };
  'POST /api/pet/events/{eventId}/claim': { answer: PetEventReward };
  'POST /api/pet/reroll-appearance': { answer: { pet?: Pet } };
  'POST /api/pet/select-appearance': { body: { candidate_id: string }; answer: unknown };
}

export const petOperations = (core: ApiCore) => ({
  // Without a date the key is still passed, as undefined, which the route's query type permits.
  getPetSummary: (date?: string) => core.send('GET /api/pet/summary', { query: { date } }),

  async claimPetEvent(eventId: string) {
    const params = { eventId: requiredText(eventId, '缺少事件 ID') };
    return core.send('POST /api/pet/events/{eventId}/claim', { params });
  },

  rerollPetAppearance: () => core.send('POST /api/pet/reroll-appearance'),

  async selectPetAppearance(candidateId: string) {
    const body = { candidate_id: requiredText(candidateId, '请选择宠物形象') };
    return core.send('POST /api/pet/select-appearance', { body });
  },
});
