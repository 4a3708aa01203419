/*
 * Checks which addresses and bodies the supplement calls send and what they make of the answer.
 */
import { recordedClient } from './testing/recordedClient';

test('the cabinet lists what is in use, the catalogue everything, unless asked for less', async () => {
  const { client, requests } = recordedClient();
  // The recorded answer is {}, so this also shows that missing items read as an empty list.
  expect(await client.listSupplements(' ')).toEqual([]);
  expect(await client.listSupplementCatalog(' ')).toEqual([]);
  await client.listSupplementCatalog(' 维生素 D ');
  expect(requests.map(({ url }) => url)).toEqual([
    '/api/supplements?status=active',
    '/api/supplements/catalog',
    `/api/supplements/catalog?q=${encodeURIComponent('维生素 D')}`,
  ]);
});

test('a label is read from its first three pictures, never from none', async () => {
  const { client, requests } = recordedClient({ answer: { supplement: { name: '鱼油' } } });
  await expect(client.recognizeSupplementLabel([' '])).rejects.toThrow('请至少上传一张补剂标签图片');
  // The blank second entry doesn't use up a place, so '3' is still sent.
  expect(await client.recognizeSupplementLabel(['1', '', ' 2 ', '3', '4'])).toEqual({ name: '鱼油' });
  // A single body, because the call without pictures was refused before sending.
  expect(requests.map(({ body }) => body)).toEqual([{ image_urls: ['1', '2', '3'] }]);
});
