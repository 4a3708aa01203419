/*
 * Keeps unsent comments on the device, one per user and post; a failed read gives an empty text.
 */
import { keyValueStore } from '../../shared/device/keyValueStore';
import type { FeedEntry } from '../feedEntry';

export const commentDraftStorageKey = (userKey: string, { target_type, target_id }: FeedEntry) =>
  `mobile_community_comment_draft_v1:${userKey}:${target_type}:${target_id}`;

export const readCommentDraft = async (key: string) => (await keyValueStore.get(key).catch(() => null)) ?? '';

/**
 * Blank text removes the draft; other text is kept untrimmed.
 */
export const keepCommentDraft = (key: string, text: string) =>
  (text.trim() ? keyValueStore.set(key, text) : keyValueStore.remove(key)).catch(() => {});
