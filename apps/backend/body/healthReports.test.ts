import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../testing/testBackend';

let backend: TestBackend;

beforeEach(() => {
  backend = new TestBackend();
});
afterEach(() => backend.remove());

async function upload(me: VelmoraApiClient, content: string) {
  const base64Image = `data:image/png;base64,${btoa(`\x89PNG\r\n\x1a\n${content}`)}`;
  return (await me.uploadHealthReportImage({ base64Image })).imageUrl;
}

const submit = (me: VelmoraApiClient, ...imageUrls: string[]) => me.submitReportExtractionTask({ imageUrls });
const reportOf = async (me: VelmoraApiClient) =>
  (await me.getHealthProfile()).health_condition!.report_extract;
const plan = (body: object) => backend.dev('POST /dev/analysis/next', { kind: 'health_report', ...body });

test('a report is read in the background, and the same pages always say the same', async () => {
  const me = await backend.person();
  expect(await reportOf(me)).toBeUndefined();
  const pages = [await upload(me, 'blood'), await upload(me, 'liver')];
  await submit(me, ...pages);
  expect(await reportOf(me)).toMatchObject({ _status: 'processing', _image_urls: pages, indicators: [] });
  await backend.pass(10);
  const first = (await reportOf(me))!;
  expect(first).toMatchObject({ _status: 'done', _image_urls: pages });
  expect(first.indicators!.length).toBeGreaterThan(2);
  expect(first.conclusions).not.toEqual([]);

  await submit(me, await upload(me, 'blood'), await upload(me, 'liver'));
  await backend.pass(10);
  expect((await reportOf(me))!.indicators).toEqual(first.indicators);
  await submit(me, await upload(me, 'another page'));
  await backend.pass(10);
  expect((await reportOf(me))!.indicators).not.toEqual(first.indicators);
});

test('the newest report counts from its start; when it fails, the last one that was read stands again', async () => {
  const me = await backend.person();
  await plan({ seconds: 60 });
  await submit(me, await upload(me, 'slow'));
  await plan({ outcome: 'refused', seconds: 5 });
  const page = await upload(me, 'a cat');
  await submit(me, page);
  const expected = { _image_urls: [page], indicators: [] };
  expect(await reportOf(me)).toMatchObject({ ...expected, _status: 'processing' });
  await backend.pass(6);
  const failed = {
    ...expected,
    _status: 'failed',
    _error: expect.stringContaining('没有在图片中找到检查结果'),
  };
  expect(await reportOf(me)).toMatchObject(failed);
  await backend.pass(60);
  const read = await reportOf(me);
  expect(read).toMatchObject({ _status: 'done' });

  await plan({ outcome: 'refused' });
  await submit(me, page);
  expect(await reportOf(me)).toMatchObject({ _status: 'processing', indicators: [] });
  await backend.pass(10);
  expect(await reportOf(me)).toEqual(read);
});

test("only one's own uploads are read", async () => {
  const [me, other] = [await backend.person(), await backend.person('13800000002')];
  const page = await upload(other, 'private');
  await expect(submit(me, page)).rejects.toThrow('图片地址无效，请重新上传');
  await expect(submit(me, 'http://localhost/pictures/rice.webp')).rejects.toThrow('图片地址无效，请重新上传');
});
