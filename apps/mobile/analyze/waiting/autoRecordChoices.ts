/*
 * Remembers for the last 30 tasks whether each should be recorded by itself, all in one stored
 * object whose order is the order of the decisions.
 */
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { readAutoRecordPreference } from '../../shared/food/analysisPreferences';
import { readJson, writeJson } from '../../shared/jsonStore';

const CHOICES = 'analyze_auto_record_choices_v1';
const KEPT = 30;

/**
 * The user's id keeps accounts on one phone apart. The colon also keeps a key from looking like an
 * integer, which an object would sort to the front.
 */
const keyOf = async (taskId: string) => `${(await getStoredUserId()) ?? ''}:${taskId}`;

async function storedChoices(): Promise<[key: string, on: boolean][]> {
  const stored = Object.entries((await readJson(CHOICES)) ?? {});
  return stored.filter((choice): choice is [string, boolean] => typeof choice[1] === 'boolean');
}

/** What the person decided for this very task, else what they usually want. */
export async function readAutoRecordChoice(taskId: string) {
  const choices = new Map(await storedChoices());
  return choices.get(await keyOf(taskId)) ?? (await readAutoRecordPreference());
}

export async function keepAutoRecordChoice(taskId: string, on: boolean) {
  const key = await keyOf(taskId);
  // Taking out the old entry and adding the new one at the end makes a changed choice the newest.
  // With 30 others stored, the first of them drops out.
  const others = (await storedChoices()).filter(([other]) => other !== key);
  await writeJson(CHOICES, Object.fromEntries([...others, [key, on]].slice(-KEPT)));
}
