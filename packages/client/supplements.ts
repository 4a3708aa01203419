/*
 * Lists supplements and the catalogue, reads labels from pictures, saves supplements, and records
 * or deletes intakes. Ids, filters and pictures are trimmed first, and a required one that turns
 * out blank rejects the call before a request is sent. Most answers are then unwrapped, so that
 * callers get the list, supplement or intake itself. The dashboard is handed on whole.
 */
import type {
  Supplement,
  SupplementComponent,
  SupplementDashboard,
  SupplementIntake,
  SupplementTemplate,
} from '@velmora/domain/records/supplement';
import type { ApiCore } from './core';
import { filledTexts, optionalText, requiredText } from './values';

/**
 * Creating and updating share this body, so an update sends the full set of fields and not just
 * the changed ones.
 */
export interface SupplementInput {
  name: string;
  brand: string;
  image_url: string | null;
  image_urls: string[];
  default_servings: number;
  serving_label: string;
  schedule_enabled: boolean;
  /** 'HH:mm' */
  schedule_time: string | null;
  /** Empty for every day. */
  schedule_days: number[];
  components: SupplementComponent[];
  /** The person has compared the fields with the label. */
  label_confirmed: boolean;
  /**
   * A literal type: a save can carry no other status.
   */
  status: 'active';
}

export interface SupplementIntakeInput {
  servings?: number;
  /** 'home_quick_log' or 'quick_log'. */
  source?: string;
  /** Keeps a repeated request from recording a second intake. */
  idempotency_key?: string;
}

/**
 * Only these four fields come from a label. Pictures, servings, schedule and confirmation have to
 * be added before it can be saved as a SupplementInput.
 */
export type RecognizedSupplement = Pick<Supplement, 'name' | 'brand' | 'serving_label' | 'components'>;

export interface SupplementRoutes {
  'GET /api/supplements': { query: { status: string }; answer: { items?: Supplement[] } };
  'GET /api/supplements/catalog': { query: { q?: string }; answer: { items?: SupplementTemplate[] } };
  'GET /api/supplements/dashboard': { query: { date?: string }; answer: SupplementDashboard };
  'POST /api/supplements/label/recognize': {
    body: { image_urls: string[] };
    answer: { supplement: RecognizedSupplement };
  };
  'POST /api/supplements': { body: SupplementInput; answer: { item: Supplement } };
  'PUT /api/supplements/{supplementId}': { body: SupplementInput; answer: { item: Supplement } };
  'POST /api/supplements/{supplementId}/intakes': {
    body: SupplementIntakeInput;
    answer: { intake: SupplementIntake };
  };
  'DELETE /api/supplement-intakes/{intakeId}': { answer: unknown };
}

const ID_MISSING = '缺少补剂编号';

export const supplementOperations = (core: ApiCore) => ({
  async listSupplements(status = '') {
    // A blank status means 'active', so it can't be used to ask for supplements of every status.
    const query = { status: optionalText(status) ?? 'active' };
    return (await core.send('GET /api/supplements', { query })).items ?? [];
  },

  async listSupplementCatalog(words = '') {
    // Blank words leave q undefined and the address without a query, which asks for the whole
    // catalogue.
    const query = { q: optionalText(words) };
    return (await core.send('GET /api/supplements/catalog', { query })).items ?? [];
  },

  getSupplementDashboard: (date?: string) => core.send('GET /api/supplements/dashboard', { query: { date } }),

  async recognizeSupplementLabel(imageUrls: string[]) {
    // Blanks go before the cut, so that they never take the place of a picture.
    const image_urls = filledTexts(imageUrls).slice(0, 3);
    if (!image_urls.length) throw new Error('请至少上传一张补剂标签图片');
    // Waits up to 90 seconds, six times as long as a save.
    const answer = await core.send('POST /api/supplements/label/recognize', {
      body: { image_urls },
      timeoutMs: 90_000,
    });
    return answer.supplement;
  },

  async createSupplement(supplement: SupplementInput) {
    const answer = await core.send('POST /api/supplements', { body: supplement, timeoutMs: 15_000 });
    return answer.item;
  },

  async updateSupplement(supplementId: string, supplement: SupplementInput) {
    // requiredText runs while the options are built, inside an async method, so a blank id shows
    // as a rejected promise and not as an immediate throw.
    const answer = await core.send('PUT /api/supplements/{supplementId}', {
      params: { supplementId: requiredText(supplementId, ID_MISSING) },
      body: supplement,
      timeoutMs: 15_000,
    });
    return answer.item;
  },

  // Without an intake the body is {}. No idempotency_key is made up here: a caller that may repeat
  // the request has to pass the same key each time.
  async recordSupplementIntake(supplementId: string, intake: SupplementIntakeInput = {}) {
    const answer = await core.send('POST /api/supplements/{supplementId}/intakes', {
      params: { supplementId: requiredText(supplementId, ID_MISSING) },
      body: intake,
    });
    return answer.intake;
  },

  // Takes the id of the intake, not of the supplement, and drops whatever the backend answers.
  async deleteSupplementIntake(intakeId: string) {
    const params = { intakeId: requiredText(intakeId, '缺少补剂记录编号') };
    await core.send('DELETE /api/supplement-intakes/{intakeId}', { params });
  },
});
