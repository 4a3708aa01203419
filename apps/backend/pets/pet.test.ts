/*
 * Plays a user's way through the pet features by client calls: choosing a look, getting it drawn,
 * and collecting the daily reward. The helpers ask for the summary anew each time, so the checks
 * see what the backend answers after each step. Steps within a test build on each other and can't
 * be reordered.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { backend, me } from '../testing/eachTest';

const pet = async () => (await me.getPetSummary()).pet!;
/**
 * Leaves out the built-in avatars, which are offered in the same list.
 */
const generated = async () =>
  (await pet()).selection_candidates!.filter(({ builtin_avatar_id }) => !builtin_avatar_id);
/**
 * Base64 turns the image into a string, so that a Set can tell equal pictures from different ones.
 */
const png = async (address?: string) => {
  const { statusCode, headers, rawPayload } = await backend.app.inject(address!);
  expect([statusCode, headers['content-type']]).toEqual([200, 'image/png']);
  return rawPayload.toString('base64');
};

test('newcomers choose among three looks, and once more when their profile is complete', async () => {
  const offers = await generated();
  for (const field of ['pet_seed', 'color', 'shape', 'pattern', 'accessory', 'name'] as const) {
    expect(new Set(offers.map((look) => look[field])).size).toBe(3);
  }
  // Until a choice is made, the pet already shows the first offer, and asking again must not draw
  // new ones.
  expect(await pet()).toMatchObject({ needs_selection: true, pet_seed: offers[0]!.pet_seed });
  expect(await generated()).toEqual(offers);

  await me.selectPetAppearance(offers[2]!.id);
  const { pixel_avatar_url } = offers[2]!;
  expect(await pet()).toMatchObject({ needs_selection: false, pet_seed: offers[2]!.id, pixel_avatar_url });
  expect(await generated()).toEqual([]);
  // The choice uses up the other offers too, not just the one taken.
  await expect(me.selectPetAppearance(offers[1]!.id)).rejects.toThrow('这个形象已不在可选范围');

  await me.updateHealthProfile({ diet_goal: 'muscle_gain', onboarding_completed: true });
  expect(await pet()).toMatchObject({ needs_selection: false, free_profile_rematch_available: true });
  const [suited] = await generated();
  // The first look has a favourite colour, shape and accessory: 66 + 3 × 10 = 96.
  expect(suited).toMatchObject({ archetype: 'protein_guardian', score: 96 });
  await me.selectPetAppearance(suited!.id);
  expect(await pet()).toMatchObject({ pet_seed: suited!.id, free_profile_rematch_available: false });
});

test('each look is drawn in four frames of its own, and leaves nothing of the one before', async () => {
  const photo = readFileSync(join(__dirname, '../../mobile/assets/icon.png'));
  backend.files.set('me.png', photo);
  const frames = async () => {
    const { pixel_avatar_url, pixel_avatar_blink_url, pixel_avatar_squash_url, pixel_avatar_jump_url } =
      await pet();
    const urls = [pixel_avatar_url, pixel_avatar_blink_url, pixel_avatar_squash_url, pixel_avatar_jump_url];
    return Promise.all(urls.map(png));
  };
  const seen = await frames();

  await me.selectPetAppearance('mipo-01');
  expect(await pet()).toMatchObject({ avatar_type: 'builtin_person', builtin_avatar_id: 'mipo-01' });
  expect(await pet()).not.toHaveProperty('pixel_avatar_url');

  // Starts from a built-in avatar, which has no drawn frames, so these four must come from the new
  // look.
  await me.rerollPetAppearance();
  seen.push(...(await frames()));
  // Back to a built-in avatar, so that the upload has a builtin_avatar_id to clear.
  await me.selectPetAppearance('mipo-01');

  await me.customizePetPixelAvatarFile({ fileUri: 'me.png', petName: ' 小像素 ' });
  expect(await pet()).toMatchObject({ name: '小像素', level: 1 });
  expect(await pet()).not.toHaveProperty('builtin_avatar_id');
  expect(await pet()).not.toHaveProperty('pet_seed');
  seen.push(...(await frames()));
  // Three looks of four frames each make 12 pictures, none of them alike.
  expect(new Set(seen).size).toBe(12);

  await expect(me.customizePetPixelAvatarFile({ fileUri: 'torn.png', petName: '禾禾' })).rejects.toThrow(
    '这张照片无法识别',
  );
  // The failed upload has changed nothing, not even the name sent along with it.
  expect(await pet()).toMatchObject({ name: '小像素' });
});

test('a day with a meal is rewarded once', async () => {
  const { event } = await me.getPetSummary();
  expect(event).toMatchObject({ can_claim: false, is_claimed: false });
  await expect(me.claimPetEvent(event!.id)).rejects.toThrow('先记录一餐');
  await expect(me.claimPetEvent('2026-05-21')).rejects.toThrow('先记录一餐');

  await me.saveManualFoodRecord({ item: { title: '米饭', calories: 116 }, mealType: 'lunch' });
  expect((await me.getPetSummary()).event).toMatchObject({ can_claim: true });
  // The first reward of 20 is 40 percent of the 50 that level 1 needs.
  expect(await me.claimPetEvent(event!.id)).toMatchObject({
    exp_awarded: 20,
    event: { can_claim: false, is_claimed: true },
    pet: { level: 1, level_exp: 20, next_level_exp: 50, level_progress: 40, total_events: 1 },
  });
  // A repeated claim succeeds but adds nothing, so the experience stays at 20.
  expect(await me.claimPetEvent(event!.id)).toMatchObject({ exp_awarded: 0, pet: { level_exp: 20 } });
});
