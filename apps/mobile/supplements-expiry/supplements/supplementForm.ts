/*
 * Holds the supplement form as plain data and converts between it and what the backend uses. A
 * form starts from emptyForm or formOf, and a template or a recognition can then replace some of
 * its fields. Amounts and servings stay text while they are typed and become numbers in
 * supplementInput. formProblem has to pass before that, since supplementInput reports no problems
 * itself.
 */
import type {
  RecognizedSupplement,
  Supplement,
  SupplementComponent,
  SupplementInput,
  SupplementTemplate,
} from '@velmora/client';
import { componentCode, isClockTime, type SUPPLEMENT_NUTRIENT_OPTIONS } from '@velmora/domain';
import type { FormPhoto } from '../useUploadedPhotos';

export const SUPPLEMENT_LABEL_IMAGE_LIMIT = 3;

/** An ingredient while it is being typed: "0." is on its way to 0.5. */
export interface ComponentDraft extends SupplementComponent {
  /**
   * Tells rows apart while they are edited, as two may share a name or have none yet. It is
   * dropped before saving.
   */
  key: number;
  amountText: string;
}

export interface SupplementForm {
  name: string;
  brand: string;
  servingLabel: string;
  servings: string;
  scheduled: boolean;
  time: string;
  components: ComponentDraft[];
  photos: FormPhoto[];
  /** The person has compared all of it with the label. */
  checked: boolean;
}

/**
 * Counts on for as long as the module is loaded, so drafts made for different forms don't share a
 * key.
 */
let drafts = 0;

export function componentDraft(component: SupplementComponent): ComponentDraft {
  drafts += 1;
  // Fields the form doesn't edit are carried along. An amount of 0 or none becomes empty text, so
  // the field starts blank and not with a 0.
  return { ...component, key: drafts, amountText: component.amount ? String(component.amount) : '' };
}

const blank = { code: '', name: '', amount: 0, unit: 'mg' };
const blankNutrient = () => componentDraft({ ...blank, category: 'nutrient' });
export const blankIngredient = () => componentDraft({ ...blank, category: 'functional' });

export const emptyForm = (): SupplementForm => ({
  name: '',
  brand: '',
  servingLabel: '1粒',
  servings: '1',
  scheduled: true,
  time: '08:00',
  components: [blankNutrient()],
  photos: [],
  checked: false,
});

const storedPhotos = (urls: string[]): FormPhoto[] =>
  urls.slice(0, SUPPLEMENT_LABEL_IMAGE_LIMIT).map((url) => ({ uri: url, url }));

/**
 * Missing values get a usable default: servings of 0 or none become "1", and an empty component
 * list becomes one blank row. A missing schedule means off here, whereas a new form starts with it
 * on. image_url counts just when image_urls is empty.
 */
export function formOf(supplement: Supplement): SupplementForm {
  const { default_servings: servings, components = [], image_url, image_urls = [] } = supplement;
  return {
    name: supplement.name ?? '',
    brand: supplement.brand ?? '',
    servingLabel: supplement.serving_label || '1份',
    servings: servings && servings > 0 ? String(servings) : '1',
    scheduled: supplement.schedule_enabled ?? false,
    time: supplement.schedule_time || '08:00',
    components: components.length ? components.map(componentDraft) : [blankNutrient()],
    photos: storedPhotos(image_urls.length ? image_urls : image_url ? [image_url] : []),
    checked: Boolean(supplement.label_confirmed_at),
  };
}

/**
 * Leaves out scheduled, time and checked, so merging it into a form keeps the plan already set
 * there.
 */
export const fromTemplate = (template: SupplementTemplate): Partial<SupplementForm> => ({
  name: template.name ?? '',
  brand: template.brand ?? '',
  servingLabel: template.serving_label || '1份',
  servings: '1',
  components: (template.components ?? []).map(componentDraft),
  photos: storedPhotos(template.image_url ? [template.image_url] : []),
});

/** What was changed since the recognition began stays as it is; the ingredients count as one field. */
export function withRecognised(now: SupplementForm, before: SupplementForm, found: RecognizedSupplement) {
  const { name, brand, serving_label: servingLabel, components } = found;
  // These names must match the fields of SupplementForm, as they are used to look up its values
  // and to overwrite them.
  const read = { name, brand, servingLabel, components: components?.map(componentDraft) };
  // Takes a value if something was read and the field is still what it was. Components are
  // compared by reference, so a change to one row keeps the whole typed list. If the name was
  // typed meanwhile and the brand wasn't touched, the brand is taken and the name is not.
  const taken = Object.entries(read).filter(([field, value]) => {
    const key = field as keyof typeof read;
    return value?.length && now[key] === before[key];
  });
  return { ...now, ...Object.fromEntries(taken), checked: false };
}

/** The ingredients as they are saved; those without a name, an amount or a unit are left out. */
export const validComponents = (components: ComponentDraft[]) =>
  components.flatMap(({ key: _, amountText, ...component }): SupplementComponent[] => {
    const { code, name = '', unit = '' } = component;
    const amount = Number(amountText);
    // Number gives 0 for "" and "0." and NaN for text that is no number. NaN > 0 is false, so the
    // negated test drops it, which amount <= 0 would not.
    if (!name.trim() || !(amount > 0) || !unit.trim()) return [];
    // An existing code goes before the name, so renaming an ingredient doesn't change its code.
    return [
      { ...component, code: componentCode(code || name), name: name.trim(), amount, unit: unit.trim() },
    ];
  });

type NutrientOption = (typeof SUPPLEMENT_NUTRIENT_OPTIONS)[number];

export const asNutrient = ({ key, label, unit }: NutrientOption): SupplementComponent => ({
  code: componentCode(key),
  name: label,
  category: 'nutrient',
  unit,
  nutrient_key: key,
});

/**
 * Empty text counts as 0 and text that is no number as NaN, and both fail; 0.5 and 100 pass, 100.5
 * doesn't.
 */
const isServings = (servings: string) => Number(servings) > 0 && Number(servings) <= 100;

/** What keeps the form from being saved. */
export function formProblem(form: SupplementForm): { title: string; message?: string } | undefined {
  if (!form.name.trim()) return { title: '请填写补剂名称' };
  if (form.scheduled && !isClockTime(form.time.trim())) {
    return { title: '计划时间格式不正确', message: '请使用 24 小时格式，例如 08:00。' };
  }
  if (!isServings(form.servings)) {
    return { title: '请填写有效的服用份数', message: '每次服用份数应大于 0 且不超过 100。' };
  }
  if (!validComponents(form.components).length) return { title: '请至少填写一项有效成分' };
  if (!form.checked) {
    return {
      title: '请先核对标签成分',
      message: '确认名称、标签每份用量、计划剂量和全部成分无误后，再勾选核对项。',
    };
  }
  return undefined;
}

/**
 * Expects a form that formProblem has let through: label_confirmed is sent as true without a look
 * at checked. The first address doubles as image_url, which is null without photos.
 */
export const supplementInput = (form: SupplementForm, imageUrls: string[]): SupplementInput => ({
  name: form.name.trim(),
  brand: form.brand.trim(),
  image_url: imageUrls[0] ?? null,
  image_urls: imageUrls,
  default_servings: Number(form.servings),
  serving_label: form.servingLabel.trim() || '1份',
  schedule_enabled: form.scheduled,
  schedule_time: form.scheduled ? form.time.trim() : null,
  schedule_days: [],
  components: validComponents(form.components),
  label_confirmed: true,
  status: 'active',
});
