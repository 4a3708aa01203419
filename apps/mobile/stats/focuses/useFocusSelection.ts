import { useEffect, useState } from 'react';
import { keyValueStore } from '../../shared/device/keyValueStore';
import { DEFAULT_FOCUS_KEYS, storedSelection } from './focusCards';

const STORED_AS = 'stats_risk_focus_keys';

/** Which directions are shown, in order. The device remembers them for everybody who signs in on it. */
export function useFocusSelection() {
  const [selected, setSelected] = useState(DEFAULT_FOCUS_KEYS);
  const [known, setKnown] = useState(false);

  useEffect(() => {
    keyValueStore.get(STORED_AS).then(
      (text) => {
        setSelected(storedSelection(text));
        setKnown(true);
      },
      // It may be readable the next time, so it isn't written over before somebody chooses anew.
      () => {},
    );
  }, []);

  useEffect(() => {
    if (known) keyValueStore.set(STORED_AS, JSON.stringify(selected)).catch(() => {});
  }, [known, selected]);

  const select = (change: (selected: string[]) => string[]) => {
    setSelected(change);
    setKnown(true);
  };
  return [selected, select] as const;
}
