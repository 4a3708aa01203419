import { useQuery, type QueryClient } from '@tanstack/react-query';
import type { Pet } from '@velmora/client';
import { apiClient } from '../apiClient';
import { getStoredUserId } from '../device/tokenStorage';
import { readJson, writeJson } from '../jsonStore';

const storedAs = (userId: string) => `home_pet_v1:${encodeURIComponent(userId)}`;
const userOnDevice = async () => (await getStoredUserId().catch(() => null))?.trim();

/** The person's companion as it was last seen, null without one. Nobody waits for the backend to see who it is. */
export const knownPet = {
  queryKey: ['known pet'],
  queryFn: async () => {
    const userId = await userOnDevice();
    return userId ? ((await readJson(storedAs(userId))) as Pet | null) : null;
  },
  staleTime: Infinity,
  gcTime: Infinity,
};

/** Undefined until it has been read. */
export const useKnownPet = () => useQuery(knownPet).data;

export async function loadPetSummary(client: QueryClient, date: string) {
  // Whoever signs in meanwhile has another companion.
  const userId = await userOnDevice();
  const summary = await apiClient.getPetSummary(date);
  const pet = summary.pet ?? null;
  const before = client.getQueryData(knownPet.queryKey);
  // The same one again stays the same object.
  const isNew = client.setQueryData(knownPet.queryKey, pet) !== before;
  if (userId && isNew) writeJson(storedAs(userId), pet).catch(() => {});
  return summary;
}
