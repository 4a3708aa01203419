/*
 * Drives the upload hook with uploads that the test ends by hand, so it can look at the form
 * between any two steps. The cases cover the order of the queue, removal during an upload, and
 * both ways of handling failures: an alert with a retry, or a callback after which the failed
 * photos go.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePhotoUploads } from './usePhotoUploads';

const mockAlert = jest.fn();
jest.mock('../overlays/DialogProvider', () => ({ useAppDialog: () => ({ alert: mockAlert }) }));
jest.mock('../session/AuthProvider', () => ({ useAuth: () => ({}) }));

interface Running {
  uri: string;
  end: (imageUrl: string) => Promise<void>;
  fail: (reason: string) => Promise<void>;
}

/**
 * Each started upload is added to `running` and stays open until the test calls its `end` or
 * `fail`. The length of the list thus tells how many were started so far.
 */
function openForm(most: number, onFailure?: (failed: number, sent: number) => void) {
  const running: Running[] = [];
  const upload = ({ fileUri: uri }: { fileUri: string }) =>
    new Promise<{ imageUrl: string }>((resolve, reject) =>
      running.push({
        uri,
        // `act` lets the hook take in the result and start the next upload before the test goes
        // on.
        end: (imageUrl) => act(async () => resolve({ imageUrl })),
        fail: (reason) => act(async () => reject(new Error(reason))),
      }),
    );
  const { result } = renderHook(() => usePhotoUploads(upload, most, onFailure));
  return { form: result, running };
}

const photo = (name: string) => ({ uri: `file:///${name}.jpg` });

test('photos go up one by one and keep their order; one that failed can be tried again', async () => {
  const { form, running } = openForm(3);
  // Four photos for three places: the last is dropped, and only the first upload starts.
  await act(async () => form.current.add(['a', 'b', 'c', 'd'].map(photo)));
  expect(form.current).toMatchObject({ room: 0, uploading: true });
  expect(running).toHaveLength(1);

  await running[0]!.fail('图片不能超过 10MB');
  // This entry exists only because the failure before it didn't stop the queue.
  await running[1]!.end('/b');
  await running[2]!.end('/c');
  expect(running.map(({ uri }) => uri)).toEqual(['file:///a.jpg', 'file:///b.jpg', 'file:///c.jpg']);
  expect(form.current).toMatchObject({ uploading: false, failed: true, urls: ['/b', '/c'] });
  // The failure is told once, after the queue has run empty.
  expect(mockAlert).toHaveBeenCalledTimes(1);
  expect(mockAlert).toHaveBeenCalledWith('图片上传失败', '图片不能超过 10MB', 'danger');

  await act(async () => form.current.retry(form.current.photos[0]!));
  await running[3]!.end('/a');
  expect(form.current).toMatchObject({ failed: false, urls: ['/a', '/b', '/c'] });
});

test('a removed photo is not uploaded, and does not come back when its upload ends', async () => {
  const { form, running } = openForm(3);
  await act(async () => form.current.add(['a', 'b', 'c'].map(photo)));
  const [first, second] = form.current.photos;
  // The first is already being uploaded and the second still waits. The first upload runs on, but
  // its result finds no photo to change; the second leaves the queue, so only the uploads of a and
  // c ever start.
  await act(async () => {
    form.current.remove(first!);
    form.current.remove(second!);
  });
  await running[0]!.end('/a');
  await running[1]!.end('/c');
  expect(running).toHaveLength(2);
  expect(form.current.urls).toEqual(['/c']);
});

test('a form can let failed photos go and say how many', async () => {
  const tell = jest.fn();
  const { form, running } = openForm(3, tell);
  await act(async () => form.current.add(['a', 'b'].map(photo)));
  await running[0]!.fail('图片不能超过 10MB');
  await running[1]!.end('/b');
  // The second number counts every upload tried, the failed one included: 1 of 2.
  expect(tell).toHaveBeenCalledWith(1, 2, new Error('图片不能超过 10MB'));
  // The failed photo has left the form, so one is held and 3 - 1 = 2 places are free.
  expect(form.current).toMatchObject({ failed: false, room: 2, urls: ['/b'] });
});
