import { useQuery, useQueryClient } from '@tanstack/react-query';
import { MICRONUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import { readJson, writeJson } from '../../shared/jsonStore';

const keyOf = (userId: string) => `home_hidden_micronutrients_v1:${userId.trim() || 'guest'}`;

/** In the order of the table, whatever was stored. */
function knownNutrients(stored: unknown): MicronutrientKey[] {
  const listed = new Set(Array.isArray(stored) ? stored : []);
  return MICRONUTRIENTS.map(({ key }) => key).filter((key) => listed.has(key));
}

export const getHiddenMicronutrientKeys = async (userId: string) =>
  knownNutrients(await readJson(keyOf(userId)));

/** The nutrients that a person doesn't want to see on the home. */
export function useHiddenMicronutrients(userId: string) {
  const client = useQueryClient();
  const queryKey = ['home', 'hidden micronutrients', userId];
  const { data: hidden = [] } = useQuery({
    queryKey,
    queryFn: () => getHiddenMicronutrientKeys(userId),
    staleTime: Infinity,
  });
  const toggle = (nutrient: MicronutrientKey) => {
    const others = hidden.filter((key) => key !== nutrient);
    const next = knownNutrients(others.length < hidden.length ? others : [...hidden, nutrient]);
    client.setQueryData(queryKey, next);
    // If it can't be stored, it still holds until the app ends.
    writeJson(keyOf(userId), next).catch(() => {});
  };
  return { hidden, toggle };
}
