/** Names of dishes, and those in which they mean something else: "三鲜 - 地三鲜". */
export interface Names {
  all: string[];
  none: string[];
}

/** What dishes, sauces, snacks and drinks hold without their names saying so. */
interface Hidden {
  dishes: Names;
  /** As one says it: "花生碎". */
  has: string;
  /** How to order it without, or what to have instead; of foods in braces only those are told that suit somebody. */
  instead: string;
}

export interface HiddenFrom {
  /** Groups and foods as `avoidedFoods.ts` knows them. */
  groups: string[];
  /** How an allergy to it is called. None where people only do without. */
  allergies: string[];
  /** Names under which it is had openly. */
  open?: Names;
  hidden: Hidden[];
  /** What sounds as if it held some, and surely doesn't. */
  free: { names: Names; says: string }[];
  /** What to have instead of all that no line names. */
  instead: string;
}

const OTHER = '其他';
const FREE = '没有：';

function readNames(text: string): Names {
  const [all = '', none] = text.toLowerCase().split(' - ');
  return { all: all.split(' '), none: none ? none.split(' ') : [] };
}

function readPart(part: string): HiddenFrom {
  const [head = '', ...lines] = part.trim().split('\n');
  const [groups = '', allergies, open] = head.split(' | ');
  const rows = lines.map((line) => line.split(' | ') as [string, string, string?]);
  const instead = rows.find(([names]) => names === OTHER)?.[1] ?? '';
  const isFree = ([names]: (typeof rows)[number]) => names.startsWith(FREE);
  return {
    groups: groups.split(' '),
    allergies: allergies?.split(' ') ?? [],
    open: open === undefined ? undefined : readNames(open),
    instead,
    free: rows.filter(isFree).map(([names, says]) => ({ names: readNames(names.slice(FREE.length)), says })),
    hidden: rows
      .filter((row) => row[0] !== OTHER && !isFree(row))
      .map(([names, has, own = instead]) => ({ dishes: readNames(names), has, instead: own })),
  };
}

/**
 * "# who does without it | how the allergy is called | the thing itself", and below it a line for each kind of dish:
 * "names | what is in it | how to order it, or what instead". "其他" says what to have instead of all others, "没有："
 * what may be had although it sounds otherwise.
 */
export const HIDDEN = `
# peanut | 花生过敏 | 花生
其他 | 只挑出碎粒不保险，酱料、油和共用的勺子、锅上也会沾到。点餐先说“花生过敏，一点都不能沾”，换{白粥 蒸蛋 蒸豆腐 蒸鱼}
凉皮 擀面皮 酿皮 米皮 凉面 热干面 麻酱面 麻辣拌 麻辣烫 | 花生碎或花生酱 | 只说不放花生碎不够，麻酱里也掺，拌料的盆和勺也沾着。换{清汤面 清汤米线 白粥}；要拌就自己用醋、蒜泥和盐调
麻酱 芝麻酱 火锅蘸料 沙茶 沙爹 沙嗲 | 花生酱 | 换一把干净的勺，自己用醋、蒜泥、香菜和盐调蘸料
担担面 酸辣粉 螺蛳粉 桂林米粉 花甲粉 豆花 口水鸡 棒棒鸡 钵钵鸡 怪味 肺片 凉拌鸡 手撕鸡 香锅 老干妈 油辣子 | 花生碎或花生米 | 只挑掉不够，油和酱里也有。换成清汤、白灼、清蒸的，点餐先说“花生过敏，一点都不能沾”
宫保 宫爆 老醋 果仁菠菜 大丰收 | 花生米 | 只挑掉不够，汁里和锅里也有。换成清炒、清蒸的，请店家换干净的锅
泰国 泰式 泰餐 越南菜 印尼 炒河粉 冬阴功 | 花生碎或花生酱 | 不放花生碎也不保险，酱、油和锅铲都沾着。换一家不用花生的
肠粉 | 花生酱或花生油 | 请店家不淋酱汁、换别的油，店里在用花生酱就别吃
士力架 巧克力棒 能量棒 牛轧糖 雪花酥 沙琪玛 五仁 酥糖 麻薯 糯米糍 驴打滚 糍粑 汤圆 黄飞红 | 花生 | 换水果，或配料表没写“花生”“可能含花生”的点心
八宝粥 腊八粥 油茶 | 花生 | 换{白粥 小米粥 南瓜粥}

# nuts | 坚果过敏 腰果过敏 核桃过敏 杏仁过敏 榛子过敏 | 坚果 腰果 核桃 巴旦木 榛子 开心果 碧根果 松子
其他 | 只挑出碎粒不保险，酱和共用的刀、勺上也会沾到。换水果、{原味酸奶 蒸蛋 煮玉米}，买包装的看有没有写“坚果”“可能含坚果”
青酱 罗勒酱 | 松子或腰果 | 换成番茄酱汁的，请店家用干净的锅
马卡龙 费列罗 榛子酱 巧克力酱 布朗尼 大列巴 五仁 牛轧糖 雪花酥 沙琪玛 能量棒 | 杏仁、榛子或核桃 | 换水果，或配料表没写“坚果”“可能含坚果”的点心
什锦麦片 水果麦片 燕麦脆 格兰诺拉 | 坚果 | 换配料只有燕麦的{燕麦片 玉米片}，再加新鲜水果
八宝粥 腊八粥 八宝饭 杏仁茶 杏仁露 杏仁奶 | 核桃、杏仁或腰果 | 换{白粥 小米粥 豆浆}
印度咖喱 黄油鸡 玛莎拉 | 腰果 | 它磨在酱里，挑不出来。换成烤的、清炒的，点餐先说“坚果过敏”

# sesame | 芝麻过敏 | 芝麻 香油 麻油
其他 | 麻酱、香油和撒面的小粒都算。换醋、蒜和一点熟植物油来拌
凉皮 擀面皮 酿皮 凉面 热干面 麻辣烫 麻辣拌 棒棒鸡 口水鸡 钵钵鸡 火锅蘸料 油碟 涮羊肉 | 芝麻酱或香油 | 只说少放不够，盆和勺也沾着。换成清汤的，蘸料自己用醋、蒜泥和盐调
烧饼 火烧 汉堡 贝果 锅盔 馕 饼干 | 芝麻 | 把面上的抖掉不够。换{馒头 花卷 米饭 玉米}
鹰嘴豆泥 法拉费 | 芝麻酱 | 自己做：煮熟的鹰嘴豆加橄榄油、柠檬汁和蒜打成泥
汤圆 麻团 麻薯 糍粑 驴打滚 沙琪玛 八宝饭 油茶 | 芝麻 | 换水果、{煮玉米 蒸红薯}
寿司 饭团 石锅拌饭 紫菜包饭 辣椒油 油泼辣子 老干妈 | 香油或芝麻粒 | 请店家不放，换一副干净的手套和刀

# soy | 大豆过敏 黄豆过敏
其他 | 酱油、豆瓣酱和素肉里也是它，看配料表上有没有“大豆”。换{鸡蛋 瘦肉 鱼}，用盐调味
蚝油 豆豉 豉汁 豉油 照烧 红烧 卤味 卤肉 叉烧 火锅底料 黄焖 | 酱油或豆瓣酱 | 换成清蒸、白灼、清炒的，请店家只放盐
辣条 素肉 | 大豆
火腿肠 午餐肉 鱼丸 肉丸 牛肉丸 蟹棒 蛋白棒 | 大豆蛋白 | 换成整块的{瘦肉 鱼 鸡蛋}，包装的看有没有写“大豆”

# milk | 牛奶过敏 奶蛋白过敏 奶过敏 | 牛奶 羊奶 鲜奶 酸奶 奶粉 奶茶 奶酪 奶油 奶昔 奶片 奶盖 奶黄 双皮奶 炼乳 芝士 黄油 - 椰奶 豆奶 燕麦奶 母乳 喂奶
其他 | 水牛奶、羊奶、奶粉、黄油、芝士也是奶，配料表上写“乳”的都算。换{豆奶 燕麦奶 椰奶}做的，先看里面没加奶粉
杨枝甘露 拿铁 卡布奇诺 摩卡 布丁 冰淇淋 冰激凌 雪糕 慕斯 提拉米苏 - 生椰 椰奶 豆奶 燕麦 | 牛奶
三合一 速溶咖啡 植脂末 奶精 | 奶粉或酪蛋白 | 写“非乳”的植脂末也不行。换黑咖啡加{豆奶 燕麦奶}
面包 吐司 蛋糕 饼干 曲奇 泡芙 蛋挞 麦芬 可颂 华夫 松饼 瑞士卷 威化 苹果派 - 碱水面包 | 奶粉、黄油或奶油 | 换{馒头 花卷 煮玉米}，或配料表一个“乳”字都没有的
披萨 焗饭 焗土豆 千层面 白酱 蘑菇汤 蘑菇浓汤 南瓜浓汤 玉米浓汤 土豆泥 意式烩饭 凯撒沙拉 黄油鸡 | 黄油、奶油或芝士 | 换番茄汤底的、清炒的，请店家用植物油
巧克力 太妃糖 牛轧糖 雪花酥 | 奶粉 | 换配料没有“乳”、也没写“可能含乳”的黑巧克力，或者水果
火腿肠 午餐肉 热狗 烤肠 | 奶粉或酪蛋白 | 也有不加的：配料表没有“乳”和“酪蛋白”才吃，没有包装的别买
乳清 蛋白粉 蛋白棒 - 大豆 豌豆 植物 | 牛奶蛋白 | 分离乳清也是奶，一样不行。换大豆、豌豆做的植物蛋白粉，或者吃{鸡蛋 瘦肉 豆腐}
没有：生椰拿铁 | 能喝，生椰拿铁用椰浆，多半没有牛奶。点单先说“牛奶过敏”，问清椰浆里没加奶粉、酪蛋白，杯子和奶缸要干净
没有：豆腐乳 腐乳 | 能吃，腐乳是豆腐做的，没有牛奶。它咸，一天半块到一块；买包装的看一眼配料表

# lactose
其他 | 换成无乳糖的奶或者{豆奶 燕麦奶}做的就放心
乳清 蛋白粉 - 分离 水解 大豆 豌豆 植物 | 乳糖 | 换成分离乳清（配料写 WPI），或者大豆、豌豆做的植物蛋白粉就放心
没有：分离乳清 水解乳清 | 能喝，乳糖几乎都去掉了，配料要写 WPI 或“分离乳清”。先冲半勺，饭后喝，不胀再加到一勺
杨枝甘露 冰激凌 雪糕 卡布奇诺 - 生椰 椰奶 豆奶 燕麦 | 牛奶

# egg | 鸡蛋过敏 蛋过敏 蛋清过敏 | 鸡蛋 鸭蛋 鹅蛋 咸蛋 皮蛋 卤蛋 茶叶蛋 鹌鹑蛋 蛋挞 蛋黄 蛋羹 炒蛋 煎蛋 蒸蛋
其他 | 蛋糕、蛋面、沙拉酱和炸衣里也常有，鸭蛋、鹌鹑蛋也一样，挑掉蛋块不算。换{豆腐 瘦肉 鱼}，买包装的先看配料表
沙拉 蛋黄酱 美乃滋 千岛酱 塔塔酱 三明治 - 水果沙拉 油醋汁 | 蛋黄 | 请店家不放沙拉酱，换油醋汁，或者自己用橄榄油、醋和盐拌
天妇罗 炸猪排 炸鸡 鸡排 鸡米花 鸡块 小酥肉 锅包肉 软炸 藕盒 茄盒 炸虾 炸鱼 | 蛋液 | 炸衣是用蛋液调的，剥掉外皮不够。换不裹糊的，比如{白切鸡 清蒸鱼 烤鸡腿}
蛋糕 饼干 曲奇 泡芙 马卡龙 提拉米苏 慕斯 布丁 冰淇淋 冰激凌 华夫 松饼 瑞士卷 铜锣烧 沙琪玛 月饼 面包 吐司 可颂 菠萝包 餐包 牛轧糖 - 碱水面包 法棍 | 鸡蛋 | 换水果、{馒头 花卷 煮玉米}，或配料表没有“蛋”字的点心
云吞面 馄饨面 竹升面 碱水面 伊面 鲜意面 手抓饼 煎饼果子 章鱼小丸子 大阪烧 疙瘩汤 酸辣汤 木须 炒饭 - 碱水面包 | 鸡蛋 | 换米饭，或者只用面粉和水做的{挂面 馒头}，请店家不加蛋
鱼丸 虾滑 肉丸 蟹棒 狮子头 水煮鱼 水煮肉 酸菜鱼 滑肉 滑炒 | 蛋清 | 肉和鱼多用蛋清抓过。换没上浆的整块{瘦肉 鱼 豆腐}，点餐先说“鸡蛋过敏”

# gluten_free | 小麦过敏 麸质过敏 面粉过敏
其他 | 酱油、澄面、面筋和炸衣里也有，抽掉面做的那一样不够。换米饭、米粥、红薯、玉米，配清蒸、白灼的菜，别放酱油
凉皮 擀面皮 酿皮 烤麸 面筋 辣条 素肉 素肠 | 小麦淀粉或面筋 | 换成配料只有大米的米皮、米粉，或者米饭
荞麦面 荞麦馒头 冷面 莜面 青稞面 玉米饼 杂粮煎饼 | 小麦粉 | 要配料表只有荞麦或玉米、一点小麦粉都没掺的，没有就换米饭、红薯
肠粉 虾饺 水晶饺 水晶包 粉果 | 澄面，也就是小麦淀粉 | 换米饭、白粥或纯米的米粉
炸鸡 天妇罗 锅包肉 小酥肉 鸡排 鸡米花 藕盒 茄盒 | 面粉 | 炸衣是用面粉调的，剥掉外皮不够。换不裹粉的{白切鸡 清蒸鱼 蒸豆腐}
寿司 照烧 红烧 卤味 卤肉 黄焖 | 酱油，里面有小麦 | 换成清蒸、白灼的，自己带写明无麸质的酱油
咖喱 浓汤 白酱 味噌 鱼丸 蟹棒 火腿肠 肉丸 豆瓣酱 | 小麦粉 | 换成清汤和整块的{瘦肉 鱼}，只放盐
啤酒 麦芽 格瓦斯 | 大麦或小麦 | 换茶、气泡水和白水
没有：米粉 米线 河粉 米皮 粉丝 粉条 粿条 土豆粉 - 炒 肉 排骨 螺蛳 酸辣 桂林 老友 | 能吃，纯大米、绿豆或薯类做的没有小麦。看一眼配料表，掺了小麦粉、小麦淀粉的不行；汤里的酱油、面筋和炸物也有小麦，点清汤，只放盐和葱

# 虾 蟹 seafood | 虾过敏 蟹过敏 海鲜过敏 甲壳过敏 | 虾滑 虾酱 虾油 虾片 虾条 虾饺 虾仁 蟹黄 大闸蟹
其他 | 挑掉它、涮一下都不行，汤、酱油汁和同一口锅里也有。换一样不带海鲜、锅也没煮过海鲜的，比如{白切鸡 豆腐 蒸蛋}
沙茶 xo酱 海鲜酱 | 虾米 | 它磨在酱里，挑不出来。自己用醋、蒜泥、香菜和盐调蘸料
冬阴功 海鲜汤 海鲜锅 叻沙 佛跳墙 艇仔粥 泰式 泰国 | 虾或虾酱 | 都熬进汤里了，把虾挑掉也没用。换成番茄锅、菌汤锅，锅和勺要干净
鱼丸 鱼豆腐 鱼饼 蟹棒 蟹柳 蟹肉棒 关东煮 章鱼小丸子 大阪烧 | 虾肉或虾粉 | 同一锅汤也煮过虾。换成整块的{鸡肉 豆腐 鸡蛋}单独煮
泡菜饼 泡菜锅 泡菜汤 韩国泡菜 韩式泡菜 辣白菜 部队锅 部队火锅 | 虾酱 | 换成配料表没有虾和鱼露的素泡菜
馄饨 云吞 三鲜 烧卖 肠粉 什锦炒饭 扬州炒饭 炒米粉 车仔面 紫菜蛋花汤 - 地三鲜 素三鲜 | 虾仁或虾皮 | 要问清馅和汤里都没有虾和虾皮，用清水另煮，不然就换{清汤面 白粥 蒸蛋}

# fish seafood | 鱼过敏 海鲜过敏
其他 | 挑掉它、涮一下都不行，汤和同一口锅里也有。换一样不带鱼、锅也没煮过鱼的，比如{白切鸡 豆腐 蒸蛋}
凯撒沙拉 伍斯特 | 鳀鱼 | 凯撒酱里就有。请店家不放，换油醋汁
味噌汤 关东煮 乌冬 日式拉面 章鱼小丸子 大阪烧 寿喜 茶碗蒸 | 鱼熬的高汤或木鱼花 | 换清水或骨头汤煮的
鱼露 冬阴功 泰式 越南 韩国泡菜 韩式泡菜 辣白菜 泡菜饼 泡菜汤 沙茶 xo酱 | 鱼露或鱼干 | 请店家只用盐和酱油调味，锅和勺要干净
蟹棒 蟹柳 蟹肉棒 竹轮 甜不辣 | 鱼肉 | 换{鸡蛋 豆腐 瘦肉}
没有：鱼香肉丝 鱼香茄子 鱼香豆腐 | 能吃，“鱼香”是泡椒、葱姜蒜和糖醋的味道，没有鱼。在外面吃先说“鱼过敏”，别放鱼露，换干净的锅；油多，汁别拌饭

# shellfish seafood | 贝类过敏 海鲜过敏
其他 | 挑掉它、涮一下都不行，汤、酱油汁和同一口锅里也有。换一样不带海鲜、锅也没煮过海鲜的，比如{白切鸡 豆腐 蒸蛋}
xo酱 海鲜酱 佛跳墙 艇仔粥 | 干贝或蚝 | 请店家用盐和酱油调味，锅要洗过

# mango | 芒果过敏 | 芒果 - 芒果味 芒果香精
其他 | 挑出来也不行，汁还在里面。换{苹果 梨 草莓}做的，杯子和刀要洗过
杨枝甘露 水果捞 热带水果 混合果汁 | 芒果 | 换只有{橙子 苹果 草莓}的，请店家洗净杯子和刀
没有：芒果味软糖 芒果味的软糖 芒果味的糖 芒果味糖 芒果味硬糖 芒果香精 食用香精 | 只写“食用香精”的能吃，里面没有芒果。看一眼配料表，写着芒果汁、芒果浆、芒果粉的别吃；以前吃芒果喘过、脸肿过的就别试

# pork
其他 | 换牛羊肉、鸡肉或豆腐做的，先问清用的不是猪油
蛋黄酥 老婆饼 酥饼 鲜肉月饼 苏式月饼 绿豆饼 鲜花饼 桃酥 豆沙包 汤圆 八宝饭 | 猪油 | 看配料表，写黄油、植物油或有清真标志的能吃
软糖 果冻 棉花糖 橡皮糖 慕斯 | 猪皮做的明胶 | 看配料表，写果胶、琼脂、卡拉胶或有清真标志的能吃
麻婆豆腐 干煸四季豆 干煸豆角 蚂蚁上树 肉末 臊子 | 猪肉末 | 请店家不放肉末，用植物油炒，或者换牛肉末
日式拉面 螺蛳粉 桂林米粉 部队锅 关东煮 | 猪骨汤或猪油 | 换牛肉汤、番茄汤的，先问清没放猪油

# 牛肉
火锅底料 重庆火锅 红油火锅 麻辣火锅 毛血旺 麻辣香锅 冒菜 | 牛油 | 点清油锅、番茄锅或菌汤锅，先问清没放牛油

# vegetarian vegan
软糖 果冻 棉花糖 橡皮糖 慕斯 | 动物皮骨熬的明胶 | 看配料表，写果胶、琼脂、卡拉胶的能吃
麻婆豆腐 干煸四季豆 干煸豆角 蚂蚁上树 鱼香茄子 | 肉末 | 请店家不放肉末，用植物油炒
韩国泡菜 韩式泡菜 辣白菜 味噌汤 凯撒沙拉 沙茶 xo酱 | 虾酱、鱼露或鱼熬的高汤 | 看配料表或问店家，要写明全素的
蛋黄酥 老婆饼 酥饼 苏式月饼 豆沙包 | 猪油 | 看配料表，写植物油的能吃
蚝油 | 蚝汁 | 请店家用盐，或者香菇做的素蚝油

# alcohol | 酒精过敏
其他 | 换不放酒的；炒菜炖肉请店家别放料酒，煮过也还剩一些
提拉米苏 醪糟 糟卤 糟货 糟鸭 糟鱼 朗姆 黑森林 格瓦斯 康普茶 | 酒 | 换不放酒的点心，或者水果`
  .trim()
  .split(/\n*^# /m)
  .slice(1)
  .map(readPart);

/** The one of these names that a text holds. */
function nameIn(text: string, { all, none }: Names) {
  const plain = text.toLowerCase();
  return none.some((name) => plain.includes(name)) ? undefined : all.find((name) => plain.includes(name));
}

const from = (group: string) => HIDDEN.filter(({ groups }) => groups.includes(group));

/** The first dish that hides what somebody does without, what it is, and what to have instead. */
export function hiddenIn(dishes: string[], group: string) {
  for (const { hidden } of from(group)) {
    for (const { dishes: names, has, instead } of hidden) {
      const name = dishes.find((dish) => nameIn(dish, names));
      if (name) return { name, has, instead };
    }
  }
  return undefined;
}

export const insteadOf = (group: string) => from(group)[0]?.instead || undefined;

const freeOf = (group: string) => from(group).flatMap(({ free }) => free);

/** A name or a text without what only sounds as if it held some: "豆腐乳" for whoever does without milk. */
export const withoutFree = (text: string, group: string) =>
  freeOf(group).reduce((rest, { names }) => {
    const name = nameIn(rest, names);
    return name ? rest.replaceAll(name, '，') : rest;
  }, text);

/** Why something may be had although it sounds otherwise. */
export const whyFree = (text: string, group: string) =>
  freeOf(group).find(({ names }) => nameIn(text, names))?.says;

/** All dishes in a text that hide something from anybody, whether the food table knows them or not. */
export const hidingDishesIn = (text: string) => [
  ...new Set(HIDDEN.flatMap(({ hidden }) => hidden.flatMap(({ dishes }) => nameIn(text, dishes) ?? []))),
];
