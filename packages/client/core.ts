import type { ClientAdapters, RequestOptions } from './adapters';
import { assertOk, unwrapResponseData } from './answers';
import { LostAnswers, type Meaning } from './lostAnswers';
import type { Answer, PathParameters, RouteName, Routes, UploadName } from './routes';
import { tidy } from './tidy';
import { fillPath, queryText } from './urls';

export interface ClientOptions {
  baseUrl: string;
  /** Where shared links lead; the backend's own address, unless told otherwise. */
  shareBaseUrl?: string;
  /** By which that site knows the backend, such as 'dev'. */
  shareApiEnv?: string;
  adapters: ClientAdapters;
  /** Makes what no other save is called by. Without it a save that is sent again may stand twice. */
  newKey?: () => string;
}

type Request = RequestOptions & Meaning;

/** Who may send a request: signed-in people only, everybody, or everybody with their token if any. */
type Access = 'signedIn' | 'public' | 'optional';

type SendOptions<Name extends RouteName> = Omit<Routes[Name], 'answer'> &
  PathParameters<Name> &
  Meaning & { access?: Access; headers?: Record<string, string>; timeoutMs?: number };

type AnySendOptions = Request & {
  access?: Access;
  params?: Record<string, string>;
  query?: object;
};

export interface LocalFile {
  fileUri: string;
  fileName?: string;
  mimeType?: string;
}

interface UploadOptions<Name extends UploadName> {
  file: LocalFile;
  fields: Routes[Name]['upload'];
  /** What to say when the backend refuses without a reason. */
  failure: string;
  timeoutMs?: number;
  onProgress?: (percent: number) => void;
}

export class ApiCore {
  readonly baseUrl: string;
  readonly shareBaseUrl: string;
  readonly shareApiEnv: string;
  readonly adapters: ClientAdapters;
  private readonly lostAnswers: LostAnswers;

  constructor({ baseUrl, shareBaseUrl, shareApiEnv, adapters, newKey }: ClientOptions) {
    this.baseUrl = withoutEndSlash(baseUrl);
    if (!this.baseUrl) throw new Error('VelmoraApiClient requires a baseUrl');
    this.shareBaseUrl = withoutEndSlash(shareBaseUrl || baseUrl);
    this.shareApiEnv = shareApiEnv || (isOfThisMachine(this.baseUrl) ? 'local' : '');
    this.adapters = adapters;
    this.lostAnswers = new LostAnswers(newKey);
  }

  absoluteUrl(path: string) {
    return `${this.baseUrl}${path.startsWith('/') ? '' : '/'}${path}`;
  }

  publicRequest(path: string, options: RequestOptions = {}) {
    return this.request('public', path, options);
  }

  authenticatedRequest(path: string, options: RequestOptions = {}) {
    return this.request('signedIn', path, options);
  }

  optionalAuthenticatedRequest(path: string, options: RequestOptions = {}) {
    return this.request('optional', path, options);
  }

  /** Sends one row of the route map; without `access` only for signed-in people. */
  async send<Name extends RouteName>(
    name: Name,
    ...[options]: {} extends SendOptions<Name> ? [SendOptions<Name>?] : [SendOptions<Name>]
  ) {
    const { access = 'signedIn', params, query, ...request } = (options ?? {}) as AnySendOptions;
    const [method, path] = name.split(' ') as [string, string];
    const url = fillPath(path, params) + queryText(query);
    const payload = await this.request(access, url, { method, timeoutMs: 10_000, ...request });
    return tidy(payload) as Answer<Name>;
  }

  /** Sends one file as the part `file`, with the row's text fields beside it. */
  async upload<Name extends UploadName>(
    name: Name,
    { file, fields, failure, timeoutMs = 30_000, onProgress }: UploadOptions<Name>,
  ) {
    const path = String(name).slice('POST '.length);
    const authorization = await this.authorization('signedIn');
    const sent = { method: 'POST', path, body: { file: file.fileUri, fields } };
    const response = await this.lostAnswers.follow(sent, (key) =>
      this.adapters.uploadFile({
        ...file,
        url: this.absoluteUrl(path),
        fieldName: 'file',
        formFields: fields,
        headers: { ...authorization, ...key },
        timeoutMs,
        onProgress,
      }),
    );
    assertOk(response, failure);
    return tidy(unwrapResponseData(response.data)) as Answer<Name>;
  }

  /** Keeps a sign-in. An answer without an access token is no sign-in, so nothing is stored. */
  async storeLoginTokens(answer: Partial<LoginTokens> | null) {
    if (!answer?.access_token) throw new Error('登录失败，请稍后重试');
    await this.adapters.tokenStorage.setTokens({
      accessToken: answer.access_token,
      refreshToken: answer.refresh_token ?? '',
      userId: answer.user_id ?? '',
    });
  }

  async clearTokens() {
    await this.adapters.tokenStorage.clearTokens();
  }

  private async request(access: Access, path: string, { takesBack, mustBeFound, ...options }: Request) {
    const authorization = await this.authorization(access);
    const exchange = (key: object) =>
      this.adapters.request(this.absoluteUrl(path), {
        ...options,
        headers: { 'Content-Type': 'application/json', ...authorization, ...key, ...options.headers },
      });
    const response = await (authorization.Authorization
      ? this.lostAnswers.follow({ ...options, path, takesBack, mustBeFound }, exchange)
      : exchange({}));
    assertOk(response, '请求失败');
    return unwrapResponseData(response.data);
  }

  private async authorization(access: Access): Promise<Record<string, string>> {
    if (access === 'public') return {};
    const token = await this.adapters.tokenStorage.getAccessToken();
    if (token) return { Authorization: `Bearer ${token}` };
    if (access === 'signedIn') throw new Error('请先登录');
    return {};
  }
}

export interface LoginTokens {
  access_token: string;
  refresh_token: string;
  user_id: string;
}

const isOfThisMachine = (url: string) => /^\w+:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2)(:|\/|$)/i.test(url);

function withoutEndSlash(url: string) {
  return url.trim().replace(/\/+$/, '');
}
