/** What the client is handed by its host: it never touches the network or a store itself. */
export interface ClientAdapters {
  request(url: string, options: RequestOptions): Promise<ApiResponse>;
  uploadFile(options: UploadFileOptions): Promise<ApiResponse>;
  tokenStorage: TokenStorage;
}

/** Every HTTP answer resolves, whatever its status; only a missing answer rejects. */
export interface ApiResponse {
  status: number;
  data: unknown;
  headers: Record<string, string>;
}

export interface RequestOptions {
  method?: string;
  headers?: Record<string, string>;
  body?: unknown;
  timeoutMs?: number;
}

export interface UploadFileOptions {
  url: string;
  fileUri: string;
  fieldName: string;
  fileName?: string;
  mimeType?: string;
  timeoutMs?: number;
  headers?: Record<string, string>;
  formFields?: Record<string, string>;
  onProgress?: (percent: number) => void;
}

export interface StoredTokens {
  accessToken: string;
  refreshToken: string;
  userId: string;
}

export interface TokenStorage {
  getAccessToken(): Promise<string | null | undefined>;
  setTokens(tokens: StoredTokens): Promise<void>;
  clearTokens(): Promise<void>;
}
