/*
 * Checks the hourly limit on words from one person across private messages, comments and food
 * comments, which share a count.
 */
import { TestBackend } from '../testing/testBackend';

test('nobody buries others under messages and comments, and an hour later all is well', async () => {
  const backend = new TestBackend();
  const [me, friend] = [await backend.person('13800000001'), await backend.person('13800000002')];
  const [{ id }, { id: friendId }] = [await me.getUserProfile(), await friend.getUserProfile()];
  // Uses up all 1000 tries directly, so the very next message is one too many.
  for (let sent = 0; sent < 1000; sent += 1) backend.services.attempts.spendWords({ id });
  const target = { targetId: 'any', content: '顶' };
  await expect(me.sendPrivateMessage(friendId, '在吗')).rejects.toMatchObject({ status: 429 });
  await expect(me.communityAddComment(target)).rejects.toMatchObject({ status: 429 });
  await expect(me.addPublicFoodComment('any', '顶')).rejects.toMatchObject({ status: 429 });
  // Tries are counted by the writer's id, so the friend may still answer.
  await friend.sendPrivateMessage(id, '在');
  // One second more than the 60 minutes for which tries count.
  await backend.pass(3601);
  await me.sendPrivateMessage(friendId, '在吗');
  await backend.remove();
});
