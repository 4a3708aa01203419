import type { PetChatStreamOptions } from '@velmora/client';
import { fetch } from 'expo/fetch';

/** On phones the usual `fetch` hands out a body only when all of it is there. */
export const mobilePetChatStreamFetch: NonNullable<PetChatStreamOptions['transport']> = (url, request) =>
  fetch(url, request);
