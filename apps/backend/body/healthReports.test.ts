/*
 * Follows health reports from the upload to the profile, through the client and with a clock that
 * the tests move on themselves. The helpers upload pages, submit them and read the report back
 * from the profile, and plan sets how the next analysis ends and how long it takes. Plans
 * therefore have to come before the submission they are meant for.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { backend, me } from '../testing/eachTest';

async function upload(content: string, person: VelmoraApiClient = me) {
  // A PNG signature followed by the given text. The text makes the bytes differ, and the bytes
  // decide what is found on the page.
  const base64Image = `data:image/png;base64,${btoa(`\x89PNG\r\n\x1a\n${content}`)}`;
  return (await person.uploadHealthReportImage({ base64Image })).imageUrl;
}

const submit = (...imageUrls: string[]) => me.submitReportExtractionTask({ imageUrls });
const reportOf = async () => (await me.getHealthProfile()).health_condition!.report_extract;
const plan = (body: object) => backend.dev('POST /dev/analysis/next', { kind: 'health_report', ...body });

test('a report is read in the background, and the same pages always say the same', async () => {
  expect(await reportOf()).toBeUndefined();
  const pages = [await upload('blood'), await upload('liver')];
  await submit(...pages);
  expect(await reportOf()).toMatchObject({ _status: 'processing', _image_urls: pages, indicators: [] });
  // Two pages take 4 + 2 = 6 seconds, so 10 are enough.
  await backend.pass(10);
  const first = (await reportOf())!;
  expect(first).toMatchObject({ _status: 'done', _image_urls: pages });
  expect(first.indicators!.length).toBeGreaterThan(2);
  expect(first.conclusions).not.toEqual([]);

  // The same bytes uploaded once more have to give the same values.
  await submit(await upload('blood'), await upload('liver'));
  await backend.pass(10);
  expect((await reportOf())!.indicators).toEqual(first.indicators);
  await submit(await upload('another page'));
  await backend.pass(10);
  expect((await reportOf())!.indicators).not.toEqual(first.indicators);
});

test('the newest report counts from its start; when it fails, the last one that was read stands again', async () => {
  await plan({ seconds: 60 });
  await submit(await upload('slow'));
  await plan({ outcome: 'refused', seconds: 5 });
  const page = await upload('a cat');
  await submit(page);
  const expected = { _image_urls: [page], indicators: [] };
  expect(await reportOf()).toMatchObject({ ...expected, _status: 'processing' });
  // The second report has failed after its 5 seconds while the first still runs. None has been
  // read yet, so the failure itself is shown.
  await backend.pass(6);
  const failed = {
    ...expected,
    _status: 'failed',
    _error: expect.stringContaining('没有在图片中找到检查结果'),
  };
  expect(await reportOf()).toMatchObject(failed);
  // Now 66 seconds have passed and the first report is done. It takes the place of the failed one,
  // although it was submitted earlier.
  await backend.pass(60);
  const read = await reportOf();
  expect(read).toMatchObject({ _status: 'done' });

  await plan({ outcome: 'refused' });
  await submit(page);
  expect(await reportOf()).toMatchObject({ _status: 'processing', indicators: [] });
  await backend.pass(10);
  // With a report that was read before, the failure doesn't show at all.
  expect(await reportOf()).toEqual(read);
});

test("only one's own uploads are read", async () => {
  const other = await backend.person('13800000002');
  // The address is a real upload, but lies in the folder of somebody else.
  const page = await upload('private', other);
  await expect(submit(page)).rejects.toThrow('图片地址无效，请重新上传');
  await expect(submit('http://localhost/pictures/rice.webp')).rejects.toThrow('图片地址无效，请重新上传');
});
