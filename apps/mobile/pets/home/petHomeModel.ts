import type { Pet, PetAppearanceCandidate } from '@velmora/client';
import { isSupportedBuiltinPetAvatar } from '../../shared/pet/petFrames';

/** The looks on offer. A built-in avatar that this version hasn't got can't be offered. */
export function candidatesOf(pet: Pet | undefined) {
  const candidates = pet?.selection_candidates ?? [];
  return {
    generated:
      pet?.needs_selection || pet?.free_profile_rematch_available
        ? candidates.filter(({ builtin_avatar_id }) => !builtin_avatar_id)
        : [],
    builtIn: candidates.filter(({ builtin_avatar_id }) => isSupportedBuiltinPetAvatar(builtin_avatar_id)),
  };
}

export function isWorn({ builtin_avatar_id, pet_seed }: PetAppearanceCandidate, pet: Pet | undefined) {
  if (builtin_avatar_id) {
    return pet?.avatar_type === 'builtin_person' && pet.builtin_avatar_id === builtin_avatar_id;
  }
  return !pet?.builtin_avatar_id && Boolean(pet_seed) && pet?.pet_seed === pet_seed;
}

const styleLabels: Record<string, string> = {
  pretty: '漂亮亲和',
  quirky: '有特色',
  stable: '稳定可用',
  risky: '需要斟酌',
};

export function styleLine({ style, score }: PetAppearanceCandidate) {
  const label = styleLabels[style ?? ''] ?? '候选外观';
  return typeof score === 'number' ? `${label} · ${score}` : label;
}

/** Generated looks come as pictures too, but were not made from a photo. */
export const hasPixelPicture = (pet: Pet | undefined) =>
  Boolean(pet?.pixel_avatar_url) && pet?.avatar_type !== 'generated';

const LONGEST_NAME = 12;

/** What is wrong with a name, as the title and the message of a dialog. */
export function nameFault(name: string): [title: string, message: string] | undefined {
  if (!name.trim()) return ['请输入宠物名字', '宠物名字不能为空。'];
  if ([...name.trim()].length > LONGEST_NAME) {
    return ['宠物名字过长', `宠物名字最多 ${LONGEST_NAME} 个字。`];
  }
  return undefined;
}
