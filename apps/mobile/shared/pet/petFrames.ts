/*
 * Chooses the pictures a pet is drawn with. A known builtin id wins, then the pet's own remote
 * pictures, then the default set. Ids and addresses are trimmed first, and blank ones count as
 * absent.
 */
import type { PetAvatarImages } from '@velmora/client';
import type { ImageSource } from 'expo-image';
import bramoBlink from '../../assets/pets/bramo-01-blink.svg';
import bramo from '../../assets/pets/bramo-01.svg';
import mipoBlink from '../../assets/pets/mipo-01-blink.svg';
import mipo from '../../assets/pets/mipo-01.svg';
import ottelBlink from '../../assets/pets/ottel-01-blink.svg';
import ottel from '../../assets/pets/ottel-01.svg';
import pindleKitBlink from '../../assets/pets/pindle-kit-01-blink.svg';
import pindleKit from '../../assets/pets/pindle-kit-01.svg';
import sorinBlink from '../../assets/pets/sorin-01-blink.svg';
import sorinIdle from '../../assets/pets/sorin-01-idle.svg';
import sorinJump from '../../assets/pets/sorin-01-jump.svg';
import sorinSquash from '../../assets/pets/sorin-01-squash.svg';

export type PetPicture = number | ImageSource;

/**
 * Only idle is certain. A set without blink doesn't blink, and hopping needs both squash and jump.
 */
export interface PetFrames {
  idle: PetPicture;
  blink?: PetPicture;
  squash?: PetPicture;
  jump?: PetPicture;
}

const builtin = new Map<string, PetFrames>([
  ['sorin-01', { idle: sorinIdle, blink: sorinBlink, squash: sorinSquash, jump: sorinJump }],
  ['bramo-01', { idle: bramo, blink: bramoBlink }],
  ['pindle-kit-01', { idle: pindleKit, blink: pindleKitBlink }],
  ['ottel-01', { idle: ottel, blink: ottelBlink }],
  ['mipo-01', { idle: mipo, blink: mipoBlink }],
]);

/**
 * Also stands in for a single picture that fails to load, so its id must stay in the map.
 */
export const defaultFrames = builtin.get('sorin-01')!;

export const isSupportedBuiltinPetAvatar = (id?: string | null) => builtin.has(id?.trim() ?? '');

export function petFrames(pet: PetAvatarImages): PetFrames {
  const drawn = builtin.get(pet.builtin_avatar_id?.trim() ?? '');
  const idle = remote(pet.pixel_avatar_url);
  // Without an idle address the other remote pictures are ignored too, so a pet never mixes its
  // own with the default ones.
  if (drawn || !idle) return drawn ?? defaultFrames;
  return {
    idle,
    blink: remote(pet.pixel_avatar_blink_url),
    squash: remote(pet.pixel_avatar_squash_url),
    jump: remote(pet.pixel_avatar_jump_url),
  };
}

/**
 * Gives undefined rather than an empty uri, so that callers can test for a missing picture.
 */
function remote(address?: string | null) {
  const uri = address?.trim();
  return uri ? { uri } : undefined;
}
