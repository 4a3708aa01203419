/*
 * Tests what api.ts does around handlers, through requests injected into a whole backend:
 * cross-origin headers, refusal of harmful JSON, compression and uploads. The tests share one
 * backend, which is removed at the end, and sign in with codes of their own.
 */
import { gunzipSync } from 'node:zlib';
import { TestBackend } from '../testing/testBackend';

const backend = new TestBackend();
afterAll(() => backend.remove());

// The preflight asks for a path that has real routes, yet none for OPTIONS, so the wildcard route
// in api.ts answers it. The requested headers come back word for word.
test('a page from another address may use the API and read its traces', async () => {
  const preflight = await backend.app.inject({
    method: 'OPTIONS',
    url: '/api/user/account',
    headers: {
      origin: 'http://localhost:8081',
      'access-control-request-method': 'DELETE',
      'access-control-request-headers': 'authorization,idempotency-key',
    },
  });
  expect(preflight.statusCode).toBe(204);
  expect(preflight.headers).toMatchObject({
    'access-control-allow-origin': '*',
    'access-control-allow-methods': expect.stringContaining('DELETE'),
    'access-control-allow-headers': 'authorization,idempotency-key',
  });
  // Nobody is signed in here, so this is a refusal. The trace headers must be readable on it too,
  // as that is when they are needed.
  const { headers } = await backend.app.inject('/api/user/profile');
  expect(String(headers['access-control-expose-headers']).split(',')).toEqual(
    expect.arrayContaining(['x-trace-id', 'x-request-id', 'x-host-name']),
  );
  expect(headers['x-trace-id']).toBeTruthy();
});

// None of the three gets as far as the token check. The brackets pass the parser, but withoutHost
// gives up once it is more than 50 levels down. The long text exceeds the body limit that holds
// for routes without a file, and Fastify's parser by default refuses a __proto__ key.
test.each([
  ['deep enough to exhaust the stack', `{"items":${'['.repeat(20_000)}${']'.repeat(20_000)}}`, 400],
  ['larger than anything but a picture', JSON.stringify({ description: 'x'.repeat(2e6) }), 413],
  ['that would change all objects', '{"__proto__":{"admin":true}}', 400],
])('JSON %s is refused', async (_, payload, status) => {
  const me = await backend.guest().loginWithAppWechat({ code: 'wechat-stand-in:json' });
  const answer = await backend.app.inject({
    method: 'POST',
    url: '/api/food-record/save',
    headers: { authorization: `Bearer ${me.access_token}`, 'content-type': 'application/json' },
    payload,
  });
  expect(answer.statusCode).toBe(status);
});

test('long answers travel packed to whoever can unpack them', async () => {
  const me = await backend.guest().loginWithAppWechat({ code: 'wechat-stand-in:packed' });
  const ask = (url: string, encoding: string) =>
    backend.app.inject({
      url,
      headers: { authorization: `Bearer ${me.access_token}`, 'accept-encoding': encoding },
    });
  const plain = await ask('/api/manual-food/catalog', 'identity');
  const packed = await ask('/api/manual-food/catalog', 'gzip, deflate, br');
  // inject does not unpack answers, so the header and the raw bytes can be compared as they were
  // sent.
  expect([plain, packed].map(({ headers }) => headers['content-encoding'])).toEqual([undefined, 'gzip']);
  expect(packed.rawPayload.length).toBeLessThan(plain.rawPayload.length / 2);
  expect(gunzipSync(packed.rawPayload).toString()).toBe(plain.payload);
  // This answer is far below the 1000 characters at which packing starts. Were it packed, json()
  // would fail on it.
  expect((await ask('/api/user/record-days', 'gzip')).json().data).toEqual({ record_days: 0 });
});

describe('files', () => {
  // The PNG signature followed by plain text, which is enough to pass for a picture here. With
  // latin1 \x89 stays one byte; UTF-8 would make two of it and spoil the signature.
  const PNG = Buffer.from('\x89PNG\r\n\x1a\n rest of the picture', 'latin1');
  // Builds a Request that is never sent, just to have the form encoded as multipart with a
  // matching boundary. The part always claims to be image/png, so a refusal must come from the
  // bytes.
  const upload = async (bytes: Buffer, name = 'meal.png') => {
    const me = await backend.guest().loginWithAppWechat({ code: 'wechat-stand-in:files' });
    const body = new FormData();
    body.append('file', new Blob([new Uint8Array(bytes)], { type: 'image/png' }), name);
    const request = new Request('http://localhost', { method: 'POST', body });
    return backend.app.inject({
      method: 'POST',
      url: '/api/upload-analyze-image-file',
      headers: {
        host: '192.168.1.5:8080',
        authorization: `Bearer ${me.access_token}`,
        'content-type': request.headers.get('content-type')!,
      },
      payload: Buffer.from(await request.arrayBuffer()),
    });
  };

  test('are served from the host that was asked, as what they are', async () => {
    // Neither the folders nor the .html of the sent name may show up in the address. The ending
    // follows the content, and host and port are those of the host header.
    const { imageUrl } = (await upload(PNG, '../../page.html')).json();
    expect(imageUrl).toMatch(/^http:\/\/192\.168\.1\.5:8080\/uploads\/[\w-]+\/[\w-]+\.png$/);
    const served = await backend.app.inject(new URL(imageUrl).pathname);
    expect(served.rawPayload).toEqual(PNG);
    expect(served.headers).toMatchObject({
      'content-type': 'image/png',
      'x-content-type-options': 'nosniff',
      'access-control-allow-origin': '*',
    });
  });

  // The body stops without the closing boundary --x--, as when a connection drops. That the whole
  // PNG has arrived by then does not help, since the server cannot know it.
  test('one that breaks off is not kept', async () => {
    const { access_token } = await backend.guest().loginWithAppWechat({ code: 'wechat-stand-in:files' });
    const answer = await backend.app.inject({
      method: 'POST',
      url: '/api/upload-analyze-image-file',
      headers: {
        authorization: `Bearer ${access_token}`,
        'content-type': 'multipart/form-data; boundary=x',
      },
      payload: Buffer.concat([
        Buffer.from('--x\r\ncontent-disposition: form-data; name="file"; filename="a"\r\n\r\n'),
        PNG,
      ]),
    });
    expect([answer.statusCode, answer.json()]).toEqual([400, { detail: '文件没有传完整，请重新上传' }]);
  });

  // In the second case the header bytes 75 30 give 30000 for width and for height, so 900 million
  // pixels in a few bytes. In the third the message naming 10 MB shows that the file check refused
  // it and not the general body limit.
  test.each([
    ['a page that calls itself a picture', Buffer.from('<script>'), 415, '仅支持 JPG、PNG、GIF 或 WebP 图片'],
    [
      'a small file of 900 megapixels',
      Buffer.from('\x89PNG\r\n\x1a\n\0\0\0\x08IHDR\0\0\x75\x30\0\0\x75\x30sum!', 'latin1'),
      413,
      '图片尺寸过大，请缩小后重试',
    ],
    ['a picture of 11 MB', Buffer.concat([PNG, Buffer.alloc(11e6)]), 413, '图片不能超过 10 MB，请压缩后重试'],
  ])('%s is refused', async (_, bytes, status, detail) => {
    const answer = await upload(bytes);
    expect([answer.statusCode, answer.json()]).toEqual([status, { detail }]);
  });
});
