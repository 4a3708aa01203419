import { useState } from 'react';

/** The fields of a form. Changes add up, also when two come before the form is drawn again. */
export function useFields<Fields extends object>(initial: Fields | (() => Fields)) {
  const [fields, setFields] = useState(initial);
  const change = (changes: Partial<Fields>) => setFields((before) => ({ ...before, ...changes }));
  return [fields, change] as const;
}
