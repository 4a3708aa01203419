/*
 * Checks judgeLeg through the client: the same picture gets the same answer, a clue naming one
 * bird overrides it, and a picture uploaded by another person is refused.
 */
import { backend, me } from '../testing/eachTest';

test('the picture decides whose leg it is, every time alike, unless the person knows', async () => {
  const judge = async (fileUri: string, additionalContext?: string) => {
    const { imageUrl } = await me.uploadAnalyzeImageFile({ fileUri });
    return me.classifyGooseDuckChicken({ imageUrl, additionalContext });
  };
  const answers = [];
  for (let picture = 0; picture < 24; picture++) answers.push(await judge(`leg ${picture}`));
  // The leg pictures must between them bring all three birds and the unsure answer.
  expect(new Set(answers.map(({ label }) => label))).toEqual(new Set(['鹅腿', '鸭腿', '鸡腿', '不确定']));
  expect(await judge('leg 3')).toEqual(answers[3]);

  const goose = answers.findIndex(({ species }) => species === 'goose');
  await expect(judge(`leg ${goose}`, '摊主说是鸭腿')).resolves.toMatchObject({ species: 'duck' });
  // Two birds named leave the choice to the picture, as if nothing had been said.
  await expect(judge(`leg ${goose}`, '鸡还是鸭？')).resolves.toEqual(answers[goose]);
});

test("somebody else's picture is not looked at", async () => {
  const other = await backend.person('13800000002');
  const { imageUrl } = await other.uploadAnalyzeImageFile({ fileUri: 'theirs' });
  await expect(me.classifyGooseDuckChicken({ imageUrl })).rejects.toThrow('图片地址无效');
});
