import type { ManualFoodItem, PackagedFoodItem } from '@velmora/client';
import type { Verdict } from '../reviews/reviewKinds';
import type { PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import { collection, type Stored } from '../server/store';
import { manualPackage } from './manualFoodEntries';
import {
  allPackagedFoods,
  findPackagedFood,
  namesOf,
  packagedFoodItem,
  packageSearch,
  rankedPackages,
  readSize,
  type PackagedFood,
} from './packagedFoods';
import { nutrientsOn, type PackageLabel } from './packageLabels';

interface Product extends PackageLabel, Pick<Verdict, 'review_note'> {
  /** Until it is approved only whoever sent it sees it. */
  review_status: Verdict['review_status'] | 'pending';
  /** Read from its photo; nobody has looked over it yet. */
  is_only_read?: boolean;
}

/** What people have added to the library, and what was corrected in it since, under the same id. */
export const packagedProducts = collection<Product>('packaged_products');

const visible = (context: PersonalContext) => {
  const own = context.own(packagedProducts).list();
  const approved = context.all(packagedProducts).list({ where: { review_status: 'approved' } });
  return [...own, ...approved.filter(({ user_id }) => user_id !== context.user.id)];
};

const shown = ({ user_id, is_only_read, ...item }: Stored<Product>): PackagedFoodItem => item;

/** Its label as it is now; what somebody may not see yet is as good as missing. */
function findProduct(context: PersonalContext, id: string) {
  const listed = findPackagedFood(id);
  const product = context.all(packagedProducts).get(listed?.size.id ?? id);
  if (product && (product.review_status === 'approved' || product.user_id === context.user.id)) {
    return shown(product);
  }
  return listed && packagedFoodItem(listed);
}

export function needProduct(context: PersonalContext, id: string) {
  const product = findProduct(context, id);
  if (!product) throw refuse(404, '这个包装食品不存在或已下架');
  return product;
}

/** Changes what the library says of a product, whoever has sent it. Some are gone by then. */
export function correctProduct(context: PersonalContext, id: string, label: PackageLabel) {
  const product = context.all(packagedProducts).get(id);
  const item = product ?? findProduct(context, id);
  if (!item) return;
  const review_status = product?.review_status ?? 'approved';
  context.all(packagedProducts).put({ ...item, ...label, review_status });
}

/** Best answers first, by brand, name, flavour, category or barcode. */
export function searchProducts(context: PersonalContext, text: string): ManualFoodItem[] {
  const rankOf = packageSearch(text);
  const products = visible(context);
  const added = products.map((product) => {
    const { id, brand = '', product_name = '', flavor_text = '', package_category, barcode } = product;
    const kin = findPackagedFood(id)?.food.kin;
    const full = brand + product_name + flavor_text + (ownName(product) ?? '');
    const rank = rankOf(full, package_category, kin && namesOf(kin));
    return { food: entryOf(product), rank: barcode && barcode === text.trim() ? Infinity : rank };
  });
  const corrected = new Set(products.map(({ id }) => id));
  const listed = rankedPackages(text).flatMap(({ food, rank }) =>
    food.sizes
      .filter(({ id }) => !corrected.has(id))
      .map((size) => ({ food: manualPackage(food, size), rank })),
  );
  return [...added.filter(({ rank }) => rank > 0), ...listed]
    .sort((a, b) => (a.rank === b.rank ? 0 : b.rank - a.rank))
    .map(({ food }) => food);
}

/** As it is offered to whoever writes down a meal. */
export function productEntry(context: PersonalContext, id: string) {
  const product = visible(context).find((known) => known.id === id);
  if (product) return entryOf(product);
  const listed = findPackagedFood(id);
  return listed && manualPackage(listed.food, listed.size);
}

/** Under which a product shall be shown, where that isn't what is printed on it. */
const ownName = ({ display_name, product_name }: PackageLabel) =>
  display_name && display_name !== product_name ? display_name : undefined;

function entryOf({ id, ...label }: Stored<Product>) {
  const { brand, product_name, flavor_text, package_category = '' } = label;
  const { net_weight_g, serving_weight_g, source_image_urls = [] } = label;
  const spec = label.spec_text || (net_weight_g ? `${net_weight_g}g` : '');
  return manualPackage(
    {
      brand: '',
      name: ownName(label) ?? [brand, product_name, flavor_text].filter(Boolean).join(' '),
      category: package_category,
      picture: source_image_urls[0] ?? '',
      per100g: nutrientsOn(label, findPackagedFood(id)?.food.per100g.waterMl),
    },
    {
      ...readSize(id, spec),
      ...(net_weight_g && { netWeightG: net_weight_g }),
      ...(serving_weight_g && { servingG: serving_weight_g }),
    },
  );
}

/** For what is recognised in a photo. */
export function asCorrected(context: PersonalContext, food: PackagedFood): PackagedFood {
  const [corrected] = food.sizes.flatMap(({ id }) => context.all(packagedProducts).get(id) ?? []);
  return corrected ? { ...food, per100g: nutrientsOn(corrected, food.per100g.waterMl) } : food;
}

const plain = (text = '') => text.replace(/\s+/g, '').toLowerCase();

/** The product of the library that somebody has in hand. */
export function sameProduct(context: PersonalContext, label: PackageLabel): PackagedFoodItem | undefined {
  // Whatever was read from a photo is mended in the form. Later the same photo may stand there for another packet.
  const onSamePhoto = context
    .own(packagedProducts)
    .list({ where: { is_only_read: true } })
    .find(({ source_image_urls }) =>
      source_image_urls?.some((address) => label.source_image_urls?.includes(address)),
    );
  if (onSamePhoto) return shown(onSamePhoto);

  const added = visible(context);
  const corrected = new Set(added.map(({ id }) => id));
  const listed = allPackagedFoods()
    .flatMap((food) => food.sizes.map((size) => packagedFoodItem({ food, size })))
    .filter(({ id }) => !corrected.has(id));
  const nameOf = ({ brand, product_name }: PackageLabel) => plain(brand) + plain(product_name);
  return [...added.map(shown), ...listed].find((known) => {
    // A barcode may be left over from the packet that was typed in before.
    const isOneKind = plain(label.flavor_text) === plain(known.flavor_text) && isOneSize(label, known);
    const hasBarcode = Boolean(label.barcode) && label.barcode === known.barcode;
    return isOneKind && (hasBarcode || nameOf(label) === nameOf(known));
  });
}

function isOneSize(label: PackageLabel, known: PackageLabel) {
  const [spec, knownSpec] = [plain(label.spec_text), plain(known.spec_text)];
  const [weight, knownWeight] = [label.net_weight_g, known.net_weight_g];
  if (weight && knownWeight && weight !== knownWeight) return false;
  return spec && knownSpec ? spec === knownSpec : weight === knownWeight;
}
