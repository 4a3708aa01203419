/*
 * Keeps one unfinished new post as JSON in the device's store, and remembers whether the notice
 * about drafts was shown. What is read back is rebuilt field by field, so the composer gets a
 * complete form even from a partial or odd entry. A text that is no JSON object is removed and an
 * empty post opens instead.
 */
import { keyValueStore } from '../../shared/device/keyValueStore';
import { writeJson } from '../../shared/jsonStore';
import {
  BODY_LENGTH,
  emptyPost,
  imageList,
  nutritionTexts,
  type StoredPostForm,
  TITLE_LENGTH,
} from './circlePostForm';

/** One for each device, whoever is signed in. */
const DRAFT = 'circle_post_draft_v2';
const TIP_SHOWN = 'circle_post_draft_tip_shown_v1';

interface CirclePostDraft extends StoredPostForm {
  /**
   * Only written; parseDraft doesn't hand it on.
   */
  savedAt: string;
}

/** The new post as it was left, or an empty one. */
export async function readPostDraft(): Promise<StoredPostForm> {
  // A store that doesn't answer now may still hold it next time.
  const text = await keyValueStore.get(DRAFT).catch(() => null);
  if (!text) return emptyPost;
  // Undefined means the text can't be used at all. A failing removal is swallowed, so the empty
  // form opens even then.
  const draft = parseDraft(text);
  if (!draft) await forgetPostDraft();
  return draft ?? emptyPost;
}

export function parseDraft(text: string): StoredPostForm | undefined {
  const draft = parseRecord(text);
  if (!draft) return undefined;
  const { title, body, images, nutritionEnabled, nutrition } = draft;
  // Object() makes an empty object of null or undefined, so looking up a key below can't throw.
  const texts = Object(nutrition) as Record<string, unknown>;
  return {
    title: textIn(title).slice(0, TITLE_LENGTH),
    body: textIn(body).slice(0, BODY_LENGTH),
    images: imageList((Array.isArray(images) ? images : []).map((image) => image?.url ?? image)),
    nutritionEnabled: Boolean(nutritionEnabled),
    nutrition: nutritionTexts((key) => textIn(texts[key])),
  };
}

/**
 * Doesn't trim, unlike the reader for published posts: a draft has to come back as it was typed.
 */
const textIn = (value: unknown) => (typeof value === 'string' ? value : '');

function parseRecord(text: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text);
    // typeof also says 'object' for null and for arrays, so both are ruled out by hand.
    const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value);
    return isRecord ? (value as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * There is one key, so this replaces the draft saved before.
 */
export const savePostDraft = (form: StoredPostForm) =>
  writeJson(DRAFT, { ...form, savedAt: new Date().toISOString() } satisfies CirclePostDraft);

/** If that fails, the published post stands all the same. */
export const forgetPostDraft = () => keyValueStore.remove(DRAFT).catch(() => {});

export const draftTip = {
  wasShown: async () => Boolean(await keyValueStore.get(TIP_SHOWN)),
  markShown: () => keyValueStore.set(TIP_SHOWN, '1'),
};
