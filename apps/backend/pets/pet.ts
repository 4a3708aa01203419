/*
 * Stores each person's pet and decides which looks it may be given. Reading never writes: until
 * the first change, a pet is worked out from the person's id, and `changePet` is the one place
 * here that puts a record. `petOf` and `selectAppearance` both ask `openOffer` which offer stands
 * and make its looks afresh, so no list of offered looks has to be kept between showing and
 * choosing.
 */
import { randomUUID } from 'node:crypto';
import type { Pet, PetAppearanceCandidate, PetAvatarImages, PetLook } from '@velmora/client';
import { conditionsOf, healthProfile } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { Random } from '../server/random';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import { picturesOf } from './companionPictures';
import { growthOf } from './growth';
import { archetypeOf, asCandidate, newLooks } from './looks';

interface OwnPet {
  name: string;
  /** A built-in avatar, a generated look or a pixel picture, with nothing left of the one before. */
  wears: Pick<Pet, 'avatar_type'> & PetAvatarImages & PetLook;
  /** Which offers of generated looks its person has made use of. */
  chosen: Offer[];
}

/** Newcomers choose, and once more when their health profile says what suits them. */
type Offer = 'newcomer' | 'profile';

/** Under its person's id, from the first change on. */
export const pets = collection<OwnPet>('pets');

const BUILT_IN: PetAppearanceCandidate[] = [
  ['sorin-01', '团团'],
  ['bramo-01', '菇菇'],
  ['pindle-kit-01', '薯薯'],
  ['ottel-01', '獭獭'],
  ['mipo-01', '火火'],
].map(([id, name]) => ({ id: id!, name, builtin_avatar_id: id }));

export function petOf(context: PersonalContext): Pet {
  const pet = ownPet(context);
  const offer = openOffer(context, pet);
  return {
    name: pet.name,
    ...pet.wears,
    ...growthOf(context),
    needs_selection: offer === 'newcomer',
    free_profile_rematch_available: offer === 'profile',
    selection_candidates: [...generatedCandidates(context, offer), ...BUILT_IN],
  };
}

function ownPet(context: PersonalContext): OwnPet {
  // The first newcomer look stands in for a missing record, so the pet shown before any choice is
  // also the first of the candidates.
  return (
    context.own(pets).get(context.user.id) ?? {
      name: '禾禾',
      wears: generated(looksOf(context, 'newcomer')[0]!),
      chosen: [],
    }
  );
}

/**
 * The merge is shallow: a new `wears` replaces the old one whole, and whatever `changes` leaves
 * out, such as `name`, stays.
 */
export function changePet(context: PersonalContext, changes: Partial<OwnPet>) {
  context.own(pets).put({ ...ownPet(context), ...changes, id: context.user.id });
}

const generated = (look: PetLook) => ({ avatar_type: 'generated', ...look, ...picturesOf(look) });

/**
 * With `chosen` empty the answer is 'newcomer'; with ['newcomer'] it is 'profile' once onboarding
 * is completed; with both it is undefined.
 */
function openOffer(context: PersonalContext, { chosen }: OwnPet): Offer | undefined {
  if (!chosen.includes('newcomer')) return 'newcomer';
  return !chosen.includes('profile') && healthProfile(context).onboarding_completed ? 'profile' : undefined;
}

/** The same at every look, until one is chosen. */
function looksOf(context: PersonalContext, offer: Offer) {
  const archetype =
    offer === 'profile' ? archetypeOf(healthProfile(context), conditionsOf(context)) : undefined;
  // The seed holds the offer too, so the two offers draw from different sequences. Changing this
  // string changes the looks of everybody who hasn't chosen yet.
  return newLooks(3, new Random(`${context.user.id} ${offer}`), archetype);
}

const generatedCandidates = (context: PersonalContext, offer: Offer | undefined) =>
  offer ? looksOf(context, offer).map((look) => ({ ...asCandidate(look), ...picturesOf(look) })) : [];

export function selectAppearance(context: PersonalContext, id: string) {
  const pet = ownPet(context);
  const offer = openOffer(context, pet);
  // The id is compared with the seeds of the open offer alone, so a look from an offer already
  // used is no longer found.
  const look = offer && looksOf(context, offer).find(({ pet_seed }) => pet_seed === id);
  if (look) return changePet(context, { wears: generated(look), chosen: [...pet.chosen, offer] });
  if (!BUILT_IN.some((avatar) => avatar.id === id)) throw refuse(404, '这个形象已不在可选范围，请刷新后重选');
  changePet(context, { wears: { avatar_type: 'builtin_person', builtin_avatar_id: id } });
}

export function rerollAppearance(context: PersonalContext) {
  // A fresh UUID as seed gives another look at each call, and no archetype steers it.
  const [look] = newLooks(1, new Random(randomUUID()));
  changePet(context, { wears: generated(look!) });
}
