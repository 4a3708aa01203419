import type { PackageLabel } from './packageLabels';

/**
 * What a photographed packet may turn out to be: products of makers that don't exist, none of them in
 * the library. Their numbers are from the range that shops give out themselves.
 * brand | name | flavour | category | size | ingredients | barcode | grams of a serving | per 100 g: kcal, protein, fat, carbohydrates, sugar, saturated fat, fibre, sodium mg, calcium mg
 */
const PRODUCTS = `
田小禾 | 玉米薄脆 | 麻辣 | 膨化食品 | 70g | 玉米、植物油、麻辣调味粉 | 2000000000015 | 35 | 509 6.6 26.3 61.1 4.6 9.4 3.1 703 30
田小禾 | 藜麦米饼 | 海盐 | 饼干 | 100g | 大米、藜麦、植物油、海盐 | 2000000000022 | 25 | 395 8.2 6.5 76.5 3.2 1.1 2.8 420 18
云朵仓 | 冻干草莓脆 | 原味 | 果干 | 25g | 草莓 | 2000000000039 | 25 | 350 5.1 1.2 84 58 0.2 9.5 22 95
云朵仓 | 椰子脆片 | 原味 | 果干 | 40g | 椰肉、白砂糖、食用盐 | 2000000000046 | 20 | 575 6.3 44 44 24 38 11 110 15
小巷灯 | 手撕蟹味棒 | 香辣 | 即食水产 | 180g | 鱼糜、淀粉、辣椒、植物油 | 2000000000053 | 30 | 133 9.5 3.8 15.1 3 0.6 0 860 35
小巷灯 | 鸡肉肠 | 黑胡椒 | 肉制品 | 60g | 鸡肉、淀粉、黑胡椒、食用盐 | 2000000000060 | 60 | 186 14.2 11.6 6.2 1.4 3.6 0.3 890 22
南屿 | 芒果软糖 | 芒果 | 糖果 | 65g | 麦芽糖浆、白砂糖、浓缩芒果汁、明胶 | 2000000000077 | 20 | 342 5.5 0 80 58 0 0 35 5
早禾 | 山药小馒头 | 奶香 | 饼干 | 210g | 淀粉、山药粉、鸡蛋、乳粉 | 2000000000084 | 30 | 400 6 5.5 82 22 2.8 0.8 140 60
早禾 | 黑芝麻糊 | 低糖 | 冲调食品 | 40g*10袋 | 黑芝麻、糯米、核桃、麦芽糖醇 | 2000000000091 | 40 | 425 9.5 13.6 68 14 2.1 5.2 45 190`;

export const unlistedProducts = PRODUCTS.split('\n')
  .filter(Boolean)
  .map((line): PackageLabel => {
    const [brand, product_name = '', flavor_text, package_category, spec_text = '', ...rest] =
      line.split(' | ');
    const [ingredients_text, barcode, serving, figures = ''] = rest;
    const [kcal, protein, fat, carbs, sugar, saturatedFat, fiber, sodium, calcium] = figures
      .split(' ')
      .map(Number);
    const [, grams, count = 1] = /^([\d.]+)g(?:\*(\d+))?/.exec(spec_text) ?? [];
    return {
      brand,
      product_name,
      flavor_text,
      package_category,
      spec_text,
      ingredients_text,
      barcode,
      net_weight_g: Number(grams) * Number(count),
      serving_weight_g: Number(serving),
      energy_unit_raw: 'kJ',
      nutrition_basis_unit: '100g',
      kcal_per_100g: kcal,
      protein_per_100g: protein,
      fat_per_100g: fat,
      carbs_per_100g: carbs,
      sugar_per_100g: sugar,
      saturated_fat_per_100g: saturatedFat,
      fiber_per_100g: fiber,
      sodium_mg_per_100g: sodium,
      calcium_mg_per_100g: calcium,
    };
  });
