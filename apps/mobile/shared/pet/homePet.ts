import { keyValueStore } from '../device/keyValueStore';

const HIDDEN = 'home_pet_companion_hidden_v1';

/** Whether the companion stays away from the home. */
export const getHomePetHidden = () =>
  keyValueStore.get(HIDDEN).then(
    (stored) => stored === '1',
    () => false,
  );

export const setHomePetHidden = (hidden: boolean) => keyValueStore.set(HIDDEN, hidden ? '1' : '0');
