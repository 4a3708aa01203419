import { useState } from 'react';

/** Tells what is wrong with a field once it has been left, or with all fields once somebody sends the form. */
export function useProblems<Field extends string>(problems: Partial<Record<Field, string>>) {
  const [told, setTold] = useState<readonly Field[]>([]);
  const fields = Object.keys(problems) as Field[];
  const problemOf = (field: Field) => (told.includes(field) ? problems[field] : undefined);
  return {
    problemOf,
    /** To be told beside the button, as its field may be out of sight. */
    first: fields.map(problemOf).find(Boolean),
    leave: (field: Field) => setTold((now) => [...now, field]),
    /** While it is being typed, a field is left in peace. */
    touch: (changed: readonly Field[]) => setTold((now) => now.filter((field) => !changed.includes(field))),
    /** Whether the form can't be sent. */
    tellAll() {
      setTold(fields);
      return fields.length > 0;
    },
    clear: () => setTold([]),
  };
}
