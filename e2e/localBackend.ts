import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createBackend } from '../apps/backend/createBackend';

export const DEMO = { phone: '13800000001', password: 'yinshi2026' };

/** The real backend with the app, in a data folder of its own. */
export class LocalBackend {
  readonly dataFolder = mkdtempSync(join(tmpdir(), 'velmora-'));
  private app?: ReturnType<typeof createBackend>['app'];
  private port = 0;

  constructor(demoData?: string) {
    if (demoData) cpSync(demoData, this.dataFolder, { recursive: true });
  }

  get address() {
    return `http://127.0.0.1:${this.port}`;
  }

  /** Starts it, after a `stop` with the same data at the same address. */
  async start() {
    const { WEB_DIR: webFolder, APP_ORIGIN: appOrigin } = process.env;
    this.app = createBackend({ dataFolder: this.dataFolder, webFolder, appOrigin, demo: DEMO }).app;
    const address = await this.app.listen({ port: this.port, host: '127.0.0.1' });
    this.port = Number(new URL(address).port);
  }

  async stop() {
    await this.app?.close();
    this.app = undefined;
  }

  async remove() {
    await this.stop();
    rmSync(this.dataFolder, { recursive: true, force: true });
  }

  /** Uses one of the controls for developers, such as `GET /dev/sms/13900000002`. */
  async dev(control: `${'GET' | 'PUT' | 'POST' | 'DELETE'} /dev/${string}`, body?: object) {
    const [method, path] = control.split(' ') as [string, string];
    const answer = await fetch(this.address + path, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${control} answered ${answer.status}: ${await answer.text()}`);
    return answer.json();
  }
}
