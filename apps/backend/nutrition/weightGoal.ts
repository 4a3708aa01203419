import type { HealthProfile } from '@velmora/client';
import { conditionsFor } from '../body/conditions';

/** @deprecated Ask conditionsOf. */
export const mayLoseWeight = (profile: HealthProfile, today: string) =>
  conditionsFor(profile, { today }).mayLoseWeight;
