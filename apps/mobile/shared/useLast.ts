import { useState } from 'react';

/** The value, or the last one there was: what goes away still shows what was in it. */
export function useLast<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
