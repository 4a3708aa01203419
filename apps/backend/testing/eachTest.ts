import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from './testBackend';

/** Whoever imports these gets a new backend for each test, and somebody who uses it. */
export let backend: TestBackend;
export let me: VelmoraApiClient;

beforeEach(async () => {
  backend = new TestBackend();
  me = await backend.person();
});
afterEach(() => backend.remove());
