import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * What was known when the visit began: what a late answer would add or take away moves all that lies below,
 * under the finger.
 */
export function useUntilNextVisit<Value>(latest: Value) {
  const seen = useIsFocused();
  const [visit, setVisit] = useState({ seen, shown: latest });
  if (seen !== visit.seen) setVisit({ seen, shown: latest });
  return visit.shown;
}
