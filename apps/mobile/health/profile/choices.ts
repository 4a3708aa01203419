import { saysNothing } from '@velmora/domain/saysNothing';

/** What is ticked of a list. Entries in a person's own words stay listed while they are unticked. */
export interface Choices {
  ticked: string[];
  own: string[];
  /** The one that is being written, and what it was called before. */
  typed?: string;
  renamed?: string;
}

const isFilled = (entry: string) => entry !== '' && entry !== 'none';

export function choicesOf(stored: readonly string[] | null | undefined, presets: { key: string }[]): Choices {
  const ticked = (stored ?? []).map((entry) => (saysNothing(entry) ? 'none' : entry.trim())).filter(Boolean);
  return { ticked, own: ticked.filter((entry) => !presets.some(({ key }) => key === entry)) };
}

/** '无' never stands beside anything else, nor beside what is being written. */
export function toggled(choices: Choices, entry: string): Choices {
  const { ticked, own } = choices;
  if (ticked.includes(entry)) return { ...choices, ticked: ticked.filter((other) => other !== entry) };
  return entry === 'none'
    ? { own, ticked: ['none'] }
    : { ...choices, ticked: [...ticked.filter(isFilled), entry] };
}

/** Adds an entry, or gives one of them another name; either way it is ticked. "无" is '无', typed or not. */
export function withOwn({ ticked, own }: Choices, name: string, renamed?: string): Choices {
  if (saysNothing(name)) return { own, ticked: ticked.some(isFilled) ? ticked : ['none'] };
  const named = (entries: string[]) =>
    renamed && entries.includes(renamed)
      ? entries.map((entry) => (entry === renamed ? name : entry))
      : [...entries, name];
  return { own: named(own), ticked: named(ticked.filter(isFilled)) };
}

/** Whoever goes on means what they have typed, added or not. */
export function withTyped({ ticked, own, typed = '', renamed }: Choices): Choices {
  const name = typed.trim();
  if (!name || name === renamed) return { ticked, own };
  return own.includes(name)
    ? { own, ticked: [...ticked.filter((entry) => isFilled(entry) && entry !== name), name] }
    : withOwn({ ticked, own }, name, renamed);
}

export const withoutOwn = (choices: Choices, name: string): Choices => ({
  ...choices,
  ticked: choices.ticked.filter((entry) => entry !== name),
  own: choices.own.filter((entry) => entry !== name),
});

export const isTaken = ({ own }: Choices, presets: { key: string }[], name: string, renamed?: string) =>
  name !== renamed && (own.includes(name) || presets.some(({ key }) => key === name));

/** Without the word 'none' the backend would keep what was taken back. */
export function healthListForSubmit(choices: Choices) {
  const entries = withTyped(choices).ticked.filter(isFilled);
  return entries.length ? entries : ['none'];
}
