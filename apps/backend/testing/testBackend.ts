import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import {
  createVelmoraApiClient,
  parseResponseText,
  type ApiResponse,
  type ClientAdapters,
  type StoredTokens,
  type StreamRequest,
} from '@velmora/client';
import type { InjectOptions } from 'fastify';
import { accounts } from '../accounts/accounts';
import { type BackendOptions, createBackend } from '../createBackend';
import { Clock } from '../server/clock';
import { Context } from '../server/context';
import { Store } from '../server/store';

const PNG = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
const BOUNDARY = 'part-of-the-test';

/** Tests begin then unless they say otherwise, or some would fail shortly before midnight. */
const NOON = new Date('2026-05-20T12:30:00+08:00');

/** The whole backend inside the test, with a data folder of its own. */
export class TestBackend {
  private readonly dataFolder = mkdtempSync(join(tmpdir(), 'velmora-'));
  private running;

  constructor(
    private readonly options: Omit<BackendOptions, 'dataFolder'> = {},
    begin = NOON,
  ) {
    // Demo data is lived up to the present, so the clock must stand before the backend starts.
    const store = new Store(this.dataFolder);
    new Clock(store).set(begin);
    store.close();
    this.running = this.start();
  }

  private start() {
    return createBackend({ hurried: true, ...this.options, dataFolder: this.dataFolder });
  }

  async restart() {
    await this.running.app.close();
    this.running = this.start();
  }

  async remove() {
    await this.running.app.close();
    rmSync(this.dataFolder, { recursive: true, force: true });
  }

  get app() {
    return this.running.app;
  }

  get services() {
    return this.running.services;
  }

  /** Somebody with an account, who uses the app's own client. */
  async person(phone = '13800000001') {
    const client = this.guest();
    await client.registerWithPassword({ phone, password: 'correct horse' });
    return client;
  }

  /** What a handler is given when this person asks. */
  contextOf(telephone: string) {
    const context = new Context(this.services, this.services.clock.now());
    return context.as(context.all(accounts).find({ telephone })!);
  }

  /** Somebody who hasn't signed in yet. */
  guest() {
    let tokens: StoredTokens | undefined;
    return createVelmoraApiClient({
      baseUrl: 'http://localhost',
      adapters: {
        request: (url, { method, headers, body }) =>
          this.send({
            method: method as InjectOptions['method'],
            url,
            headers,
            payload: body == null ? undefined : JSON.stringify(body),
          }),
        uploadFile: (upload) => this.upload(upload),
        tokenStorage: {
          getAccessToken: async () => tokens?.accessToken,
          setTokens: async (given) => void (tokens = given),
          clearTokens: async () => void (tokens = undefined),
        },
      },
    });
  }

  /** Uses one of the controls for developers. */
  async dev(control: `${'GET' | 'PUT' | 'POST' | 'DELETE'} /dev/${string}`, payload?: object) {
    const [method, url] = control.split(' ') as [InjectOptions['method'], string];
    const { status, data } = await this.send({ method, url, payload });
    if (status !== 200) throw new Error(`${control} answered ${status}: ${JSON.stringify(data)}`);
    return data;
  }

  async pass(seconds: number) {
    await this.dev('PUT /dev/clock', { shift_ms: seconds * 1000 });
  }

  /** For operations that read their answer while it still arrives. */
  readonly transport = async (url: string, { method, headers, body }: StreamRequest) => {
    const answer = await this.running.app.inject({ method, url, headers, payload: body });
    return new Response(answer.body, { status: answer.statusCode });
  };

  async send(request: InjectOptions): Promise<ApiResponse> {
    const { statusCode, body, headers } = await this.running.app.inject(request);
    return { status: statusCode, data: parseResponseText(body), headers: headers as Record<string, string> };
  }

  /** What lies under the address of a file. */
  readonly files = new Map<string, Buffer>();

  /** Else the address given for a file stands for its content: equal ones are equal pictures. */
  upload({ url, fileUri, fieldName, headers, formFields = {} }: Parameters<ClientAdapters['uploadFile']>[0]) {
    const fields = Object.entries(formFields).map(
      ([name, value]) =>
        `--${BOUNDARY}\r\ncontent-disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
    );
    const head = `--${BOUNDARY}\r\ncontent-disposition: form-data; name="${fieldName}"; filename="a.png"\r\n\r\n`;
    return this.send({
      method: 'POST',
      url,
      headers: { ...headers, 'content-type': `multipart/form-data; boundary=${BOUNDARY}` },
      payload: Buffer.concat([
        Buffer.from(fields.join('') + head),
        this.files.get(fileUri) ?? Buffer.concat([PNG, Buffer.from(fileUri)]),
        Buffer.from(`\r\n--${BOUNDARY}--\r\n`),
      ]),
    });
  }
}
