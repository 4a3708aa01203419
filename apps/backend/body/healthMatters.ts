import type { FoodNutrients } from '../food/nutrients';

interface Matter {
  /** As one tells people: "你有痛风". */
  because: string;
  words: RegExp;
  /** Measured too high they mean the same. */
  values?: RegExp;
  /** What counts as normal, in the unit of everyday talk. */
  from?: number;
  above?: number;
  /** Groups of foods. */
  avoids?: string[];
  /** The most that one meal may hold. */
  limits?: Partial<FoodNutrients>;
  /** What a day should hold, where it isn't the usual. */
  needs?: Partial<FoodNutrients>;
  /** Beyond what a body of this size spends, in kcal a day. */
  moreEnergy?: number;
  /** It isn't the time to lose weight. */
  keepsWeight?: boolean;
  /** What is good for them hangs on what a laboratory measures, or on the treatment. */
  askDoctor?: boolean;
}

/** What somebody has, what time of their life it is, how they have chosen to eat. */
const MATTERS = {
  kidneys: {
    because: '有肾病',
    words:
      /kidney_disease|(?<!补)肾(?!结石)(?:脏?病|炎|功能不全|衰竭?)?|腰子.{0,2}不.?好|透析|[血腹]透|尿毒症?|蛋白尿|尿蛋白|CKD/,
    values: /肌酐/,
    above: 110,
    avoids: ['starfruit', 'drinks'],
    limits: { sodiumMg: 800, potassiumMg: 700 },
    // They can't get rid of more water.
    needs: { potassiumMg: 2000, waterMl: 1000 },
    askDoctor: true,
  },
  dialysis: { because: '在透析', words: /透析|[血腹]透/ },
  kidneyStones: {
    because: '有肾结石',
    words: /(?:肾|尿路?|输尿管|膀胱)结石/,
    limits: { sodiumMg: 800 },
    needs: { waterMl: 2500 },
  },
  heart: {
    because: '心脏不好',
    words: /心衰|心力衰竭|心功能/,
    avoids: ['drinks'],
    limits: { sodiumMg: 800 },
    needs: { waterMl: 1500 },
    keepsWeight: true,
    askDoctor: true,
  },
  gout: {
    because: '有痛风',
    words: /gout|痛风/,
    values: /尿酸/,
    above: 420,
    avoids: ['gout', 'drinks'],
  },
  diabetes: {
    because: '有糖尿病',
    words: /diabetes|三高|糖友|T[12]DM|糖尿病?(?:前期)?|糖前期|糖耐量(?:异常|受损)?|胰岛素抵抗/,
    values: /血糖|糖化/,
    from: 3.9,
    above: 6.1,
    avoids: ['drinks'],
    limits: { sugar: 20, carbs: 75 },
  },
  hypertension: {
    because: '有高血压',
    words: /hypertension|三高|高血压|血压控制|降压/,
    values: /血压/,
    from: 90,
    above: 139,
    avoids: ['drinks'],
    limits: { sodiumMg: 800 },
  },
  hyperlipidemia: {
    because: '有高血脂',
    words: /hyperlipidemia|三高|高血脂/,
    values: /血脂|胆固醇|甘油三酯|低密度脂蛋白/,
    avoids: ['drinks'],
    limits: { saturatedFat: 8, cholesterolMg: 300 },
  },
  liver: {
    because: '有脂肪肝',
    words: /fatty_liver|脂肪肝/,
    avoids: ['drinks'],
    limits: { saturatedFat: 8, sugar: 20 },
  },
  stomach: {
    because: '胃不好',
    words:
      /(?:慢性|浅表性|萎缩性)?胃(?:病|炎|溃疡|酸|食管反流|不.{0,2}好|不舒服|[疼痛胀])|幽门[^，]{0,8}|反酸|烧心|指肠溃疡/,
    avoids: ['spicy', 'drinks'],
  },
  thyroid: {
    because: '有甲状腺疾病',
    words: /thyroid|甲状腺(?:疾病|功能[亢减]\p{Script=Han}?|结节|炎)?|甲[亢减]|桥本/u,
    avoids: ['seaweed'],
  },
  medicine: {
    because: '在吃药',
    words: /降[压糖脂]药|地平|二甲双胍|胰岛素(?!抵抗)|[他伐]汀|沙坦|普利/,
    avoids: ['grapefruit', 'drinks'],
  },
  antibiotic: {
    because: '在吃抗生素',
    words: /头孢|[甲替奥]硝唑|阿莫西林|[红阿克]\p{Script=Han}?霉素|沙星|抗生素|消炎药/u,
    avoids: ['drinks'],
  },
  favism: { because: '有蚕豆病', words: /蚕豆病|G6PD(?:缺乏)?/, avoids: ['蚕豆'] },
  anaemia: {
    because: '贫血',
    words: /(?<!地中海|障碍性|溶血性)贫血|缺铁(?:性贫血)?/,
    needs: { ironMg: 20 },
  },
  wasting: {
    because: '在治疗或恢复',
    words:
      /癌|瘤|[化放]疗|[流小引]产|肝硬化|移植|(?<!缩胃|切胃|袖状胃|减重|减肥|抽脂)(?:术后|手术)|结核|克罗恩|营养不良/,
    avoids: ['raw', 'drinks'],
    keepsWeight: true,
    askDoctor: true,
  },
  eatingDisorder: {
    because: '有进食障碍',
    words: /进食障碍|厌食|贪食|(?<!暴饮)暴食|抠喉|吐出来|催吐/,
    keepsWeight: true,
    askDoctor: true,
  },
  expecting: {
    because: '在孕期',
    words:
      /(?<![备避不未没外]|准备怀)孕(?![前酮])|怀(?:了|着)?(?:宝宝|二胎|双胞?胎)|怀上|妊娠|准妈妈|预产期|胎动|(?<!虫子?在)肚子里/,
    avoids: ['raw', 'drinks'],
    // Only liver holds so much that it harms a child.
    limits: { vitaminARaeMcg: 3000 },
    needs: { ironMg: 24, folateMcg: 600 },
    moreEnergy: 300,
    keepsWeight: true,
  },
  nursing: {
    because: '在哺乳期',
    words: /哺乳|母乳|喂.{0,4}奶|吃奶(?![粉酪片昔油制])|奶孩子|还在喂|喂养|亲喂|奶水|奶不够|追奶|月子/,
    avoids: ['drinks'],
    needs: { ironMg: 24, folateMcg: 550 },
    moreEnergy: 500,
    keepsWeight: true,
  },
  birth: {
    because: '刚生完孩子',
    words:
      /产后(?!.{0,2}(?:[一两二三四五六七八九十\d]年|(?:[七八九]|十[一二]?|[789]|1[0-2])个))|(?<![年前])剖[腹宫]产|刚生完/,
    keepsWeight: true,
  },
  thin: {
    because: '体重偏轻',
    words: /[太偏过]瘦|体重(?:过轻|偏轻|过低|偏低|不足)|想(?:长胖|胖)/,
    keepsWeight: true,
  },
  keto: { because: '在吃生酮', words: /keto|生酮/, limits: { carbs: 20 } },
  lowSalt: {
    because: '要少吃盐',
    words: /low_salt|[低少控限](?:吃|放)?[盐钠]/,
    limits: { sodiumMg: 800 },
  },
  lowSugar: { because: '在控糖', words: /[控戒低]糖/, limits: { sugar: 20 } },
  vegan: { because: '吃纯素', words: /vegan|[纯全]素/, avoids: ['vegan'] },
  vegetarian: {
    because: '吃素',
    words: /vegetarian|吃素|长斋|蛋?奶素|(?<!纯|全)素食者?/,
    avoids: ['vegetarian'],
  },
  noPork: { because: '不吃猪肉', words: /清真|穆斯林|回族/, avoids: ['pork'] },
  noGluten: { because: '不吃麸质', words: /gluten_free|无麸质|乳糜泻/, avoids: ['gluten_free'] },
} satisfies Record<string, Matter>;

export type HealthMatter = keyof typeof MATTERS;

export interface MatterRule extends Matter {
  matter: HealthMatter;
}

export const MATTER_RULES: MatterRule[] = (Object.keys(MATTERS) as HealthMatter[]).map((matter) => ({
  matter,
  ...MATTERS[matter],
}));
