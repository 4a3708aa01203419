import type { ApiCore } from './core';
import type { PetSummary } from './records/pet';

export interface PetRoutes {
  'GET /api/pet/summary': { query: { date?: string }; answer: PetSummary };
}

export const petOperations = (core: ApiCore) => ({
  getPetSummary: (date?: string) => core.send('GET /api/pet/summary', { query: { date } }),
});
