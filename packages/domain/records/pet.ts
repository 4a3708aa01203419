/** The pet and how it feels about a day. */
export interface PetSummary {
  pet?: Pet;
  status?: { mood?: string; state?: string; meal_state?: string };
  meal_prompt?: { text?: string; starter_question?: string; meal_type?: string };
  event?: PetEvent;
}

export interface PetAvatarImages {
  /** One of the avatars drawn for the app; empty for a generated look. */
  builtin_avatar_id?: string;
  pixel_avatar_url?: string;
  pixel_avatar_blink_url?: string;
  pixel_avatar_squash_url?: string;
  pixel_avatar_jump_url?: string;
}

/** What a generated look is made of. */
export interface PetLook {
  pet_seed?: string;
  color?: string;
  shape?: string;
  pattern?: string;
  accessory?: string;
  archetype?: string;
  /** Why this look suits the person. */
  match_reasons?: string[];
}

export interface Pet extends PetAvatarImages, PetLook {
  name?: string;
  level?: number;
  level_exp?: number;
  next_level_exp?: number;
  /** Percent of the way to the next level. */
  level_progress?: number;
  total_events?: number;
  avatar_type?: string;
  selection_candidates?: PetAppearanceCandidate[];
  needs_selection?: boolean;
  free_profile_rematch_available?: boolean;
}

export interface PetAppearanceCandidate extends PetAvatarImages, PetLook {
  id: string;
  name?: string;
  style?: 'pretty' | 'quirky' | 'stable' | 'risky';
  score?: number;
}

export interface PetEvent {
  id: string;
  can_claim?: boolean;
  is_claimed?: boolean;
  exp_reward?: number;
}
