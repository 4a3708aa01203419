/*
 * Checks how a loosely shaped classification answer is turned into a fixed result, and how the
 * request is trimmed.
 */
import { recordedClient } from './testing/recordedClient';

const input = { imageUrl: ' https://img/1.jpg ', additionalContext: ' ' };

// Confidence 1.7 is capped at 1, and six filled pieces of evidence are cut to five. 'constructor'
// is a name plain objects inherit, so a careless label lookup would find it.
test.each([
  [
    { species: 'Duck ', confidence: 1.7, reason: ' 皮厚 ', evidence: ['a', ' ', 'b', 'c', 'd', 'e', 'f'] },
    { species: 'duck', label: '鸭腿', confidence: 1, reason: '皮厚', evidence: ['a', 'b', 'c', 'd', 'e'] },
  ],
  [
    { species: 'constructor', confidence: '很高', evidence: '皮' },
    { species: 'unknown', label: '不确定', confidence: 0, reason: '', evidence: [] },
  ],
  [
    { species: 'goose', label: '大鹅腿', confidence: '0.4' },
    { species: 'goose', label: '大鹅腿', confidence: 0.4, reason: '', evidence: [] },
  ],
])('%j is read as %j', async (answer, result) => {
  const { client, requests } = recordedClient({ answer });
  await expect(client.classifyGooseDuckChicken(input)).resolves.toEqual(result);
  expect(requests[0]?.body).toEqual({ image_url: 'https://img/1.jpg' });
});
