import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Keeps what stands on the page as it is while somebody looks at it: what a late answer would add or
 * take away moves all that lies below, under the finger. What the person does themselves shows at once.
 */
export function useUntilNextVisit<Value>(latest: Value) {
  const seen = useIsFocused();
  const [shown, setShown] = useState(latest);
  if (!seen && shown !== latest) setShown(latest);
  return [shown, setShown] as const;
}
