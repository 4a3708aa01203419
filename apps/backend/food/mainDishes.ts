/*
 * Holds cooked dishes as plain text rows, gathered in sections whose group and course hold for
 * each row below them. The rows are laid out in the columns that readDishes in foodTable.ts takes
 * apart. No row states nutrients: dishNutrients adds up the figures of the ingredients in the
 * recipe and divides them by the grams of the first portion, so a change to either changes what
 * 100 g of the dish hold. Recipe ids have to exist among the ingredients; a mistyped one passes
 * while rows are read and throws only once per100g is first asked for.
 */
import type { DishSection } from './dishes';

/**
 * Columns in order: id, name, other names / similar names, portions, meal letters, recipe, and
 * optionally the edible percent with its reason. Portions and recipe parts are split at a comma
 * plus space, names at spaces, so no other or similar name may contain one; a names column that
 * starts with a slash has similar names only. The recipe belongs to the first portion:
 * white-cut-chicken takes 150 g of chicken for "1 份 150", not for "1 只 700". Ingredients may
 * outweigh the portion, as 146 g of chicken breast and 1 g of salt do for 120 g served; the water
 * figure absorbs the difference.
 */
export const MAIN_DISHES: DishSection[] = [
  {
    group: 'protein',
    course: 'egg',
    rows: `
tea-egg | 茶叶蛋 | 五香茶叶蛋 / 卤蛋 | 1 个 50 | BS | egg 50, soy-sauce 3
fried-egg | 煎蛋 | 煎鸡蛋 荷包蛋 煎荷包蛋 太阳蛋 炸蛋 / 虎皮鸡蛋 | 1 个 50 | B | egg 52, oil 5, salt 0.3
steamed-egg | 蒸蛋羹 | 鸡蛋羹 蒸蛋 水蒸蛋 / 肉末蒸蛋 茶碗蒸 蛋羹 虾仁蒸蛋 蛤蜊蒸蛋 肉末鸡蛋羹 肉饼蒸蛋 炖蛋 蛤蜊炖蛋 | 1 碗 200 | BLD | egg 90, sesame-oil 2, soy-sauce 4, salt 1
scrambled-eggs | 滑嫩炒蛋 | 炒鸡蛋 炒蛋 / 美式炒蛋 玉子烧 鸡蛋卷 | 1 份 120 | B | egg 105, milk 15, butter 6, salt 1
egg-dumplings | 蛋饺 | / 燕饺 福袋 | 5 个 80 | LD | egg 45, minced-pork 28, oil 2, salt 0.9`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
twice-cooked-pork | 回锅肉 | 蒜苗回锅肉 川味回锅肉 / 盐煎肉 | 1 份 220 | LD | pork-belly 110, green-pepper 60, onion 30, oil 6, chili-bean-paste 12, sugar 3
braised-pork-belly | 红烧肉 | / 东坡肉 毛氏红烧肉 腊汁肉 把子肉 坛子肉 卤肉 梅干菜烧肉 土豆烧肉 笋烧肉 脆皮烧肉 | 1 份 160 | LD | pork-belly 150, soy-sauce 14, sugar 10, ginger 3
shredded-pork-garlic | 鱼香肉丝 | 鱼香里脊丝 / 肉丝 | 1 份 250 | LD | lean-pork 100, wood-ear 50, carrot 40, bamboo-shoot 30, oil 18, chili-bean-paste 10, soy-sauce 6, vinegar 6, sugar 8, starch 5
pepper-pork-strips | 青椒炒肉丝 | 青椒肉丝 尖椒肉丝 / 芹菜炒肉 莴笋炒肉 苦瓜炒肉 洋葱炒肉 黄瓜炒肉 香菇炒肉 花菜炒肉 蘑菇炒肉 过油肉 家常小炒 炒肉 炒肉丝 炒肉片 肉片 炒瘦肉 莴笋炒肉片 包菜炒肉 白菜炒肉 土豆炒肉 山药炒肉 西葫芦炒肉 茄子炒肉 豆芽炒肉 韭菜炒肉 黄瓜炒肉片 酸菜炒肉 雪菜炒肉 毛豆炒肉 土豆丝炒肉 炒里脊 杏鲍菇炒肉 胡萝卜炒肉 笋炒肉 茭白炒肉 豆腐炒肉 青椒肉片 炒肉末 肉炒白菜 | 1 份 220 | LD | lean-pork 100, green-pepper 110, oil 13, soy-sauce 8, starch 3, salt 1
hunan-pork | 农家小炒肉 | 小炒肉 辣椒炒肉 湖南小炒肉 | 1 份 230 | LD | pork-belly 50, lean-pork 60, green-pepper 100, chili 15, oil 10, soy-sauce 10, salt 1
garlic-scape-pork | 蒜苔炒肉 | 蒜薹炒肉 / 蒜苗炒肉 豆角炒肉 酸豆角肉末 酸豆角炒肉末 酸豆角炒肉 豇豆炒肉 | 1 份 230 | LD | lean-pork 80, garlic-chives 130, oil 13, soy-sauce 8, salt 1
moo-shu-pork | 木须肉 | 木樨肉 / 木耳炒肉 炒合菜 木耳炒肉片 木耳肉片 | 1 份 250 | LD | lean-pork 70, egg 55, wood-ear 50, cucumber 60, oil 15, soy-sauce 8, salt 1
sweet-sour-pork | 糖醋里脊 | / 咕咾肉 咕噜肉 菠萝咕噜肉 荔枝肉 | 1 份 220 | LD | lean-pork 120, starch 25, egg 10, oil 20, ketchup 25, sugar 15, vinegar 10, salt 1
guo-bao-rou | 锅包肉 | 东北锅包肉 / 溜肉段 | 1 份 220 | LD | lean-pork 120, starch 40, oil 22, sugar 20, vinegar 15, carrot 10, soy-sauce 3, salt 1
sweet-sour-ribs | 糖醋排骨 | 糖醋小排 / 无锡排骨 蒜香排骨 椒盐排骨 炸排骨 可乐排骨 | 1 份 180 | LD | pork-ribs 150, sugar 15, vinegar 12, soy-sauce 10, oil 6 | 72 去骨
braised-ribs | 红烧排骨 | / 土豆炖排骨 红烧肉炖土豆 土豆炖肉 酱骨头 大骨头 炖排骨 土豆烧排骨 玉米炖排骨 豆角烧排骨 土豆排骨 豆角排骨 冬瓜炖排骨 排骨炖土豆 排骨炖豆角 萝卜炖排骨 海带炖排骨 酱排骨 啤酒排骨 大骨棒 酱骨架 焖排骨 粉蒸排骨 拆骨肉 | 1 份 230 | LD | pork-ribs 140, potato 60, soy-sauce 12, sugar 5, oil 5, salt 0.4 | 76 去骨
pork-chop | 红烧大排 | 大排 猪大排 炸大排 / 糖醋大排 煎猪排 | 1 块 130 | LD | lean-pork 130, pork-belly 8, flour 6, oil 7, soy-sauce 10, sugar 4
steamed-ribs | 豉汁蒸排骨 | 蒸排骨 豆豉排骨 / 清蒸排骨 | 1 份 160 | BLD | pork-ribs 130, starch 6, soy-sauce 8, garlic 5, oil 3, salt 0.4 | 74 去骨
rice-flour-pork | 粉蒸肉 | 荷叶粉蒸肉 / 甜烧白 粉蒸牛肉 小笼牛肉 | 1 份 200 | LD | pork-belly 100, rice 25, sweet-potato 50, soy-sauce 10, fermented-tofu 4
mei-cai-pork | 梅菜扣肉 | 梅干菜扣肉 扣肉 / 蒜泥白肉 白肉 咸烧白 烧白 芋头扣肉 荔浦芋扣肉 | 1 份 190 | LD | pork-belly 130, pickled-greens 45, soy-sauce 8, sugar 5
lion-head | 红烧狮子头 | 狮子头 / 四喜丸子 蒸肉饼 梅菜肉饼 咸蛋蒸肉饼 汽水肉 | 1 个 150 | LD | minced-pork 105, yam 15, egg 10, starch 6, soy-sauce 8, sugar 3, oil 4, salt 0.7
jing-jiang-pork | 京酱肉丝 | / 酱爆肉丝 | 1 份 200 | LD | lean-pork 120, sweet-bean-paste 22, scallion 35, tofu-sheet 20, oil 12, sugar 4, salt 0.9
braised-trotter | 红烧猪蹄 | / 卤猪蹄 酱猪蹄 黄豆猪蹄 肘子 东坡肘子 酱肘子 猪肘 蹄髈 蹄花 猪脚姜 扒蹄 | 1 份 180 | LD | pork-trotter 150, soybean 8, soy-sauce 14, sugar 6 | 62 去骨
stir-fried-liver | 爆炒猪肝 | 炒猪肝 / 熘肝尖 | 1 份 200 | LD | pork-liver 120, green-pepper 50, onion 20, oil 14, soy-sauce 8, starch 4, salt 0.8
braised-intestine | 溜肥肠 | / 红烧肥肠 干锅肥肠 九转大肠 肥肠 大肠 羊杂 牛杂煲 火爆肥肠 羊杂碎 | 1 份 200 | LD | pork-intestine 130, green-pepper 60, oil 8, soy-sauce 10, chili 5, sugar 3, salt 0.4
cured-pork-bamboo | 腊肉炒笋 | 冬笋炒腊肉 / 腊肉炒蒜苗 荷兰豆炒腊肠 腊味合蒸 蒜苗炒腊肉 炒腊肉 蒜苔炒腊肉 腊肉炒蒜苔 腊肉炒蒜薹 | 1 份 200 | LD | cured-pork 55, bamboo-shoot 120, garlic 10, oil 6, chili 5
char-siu | 蜜汁叉烧 | 叉烧肉 叉烧 | 1 份 120 | LD | lean-pork 110, pork-belly 25, honey 10, soy-sauce 10, oil 2
maoxuewang | 毛血旺 | 重庆毛血旺 | 1 份 400 | LD | pork-blood 120, beef-tripe 60, luncheon-meat 40, soy-sprouts 80, celtuce 50, hotpot-base 20, oil 12, chili 5
mala-xiangguo | 麻辣香锅 | 干锅 香辣锅 / 干锅虾 干锅鸡 麻辣拌 | 1 份 400 | LD | lean-beef 50, luncheon-meat 40, shrimp 40, potato 80, lotus-root 60, celtuce 50, wood-ear 30, hotpot-base 20, oil 18, dried-chili 3
maocai | 冒菜 | 冒牛肉 / 自热火锅 钵钵鸡 串串 串串香 冷锅串串 牛油冒菜 | 1 份 450, 1 串 20 | LD | beef-tripe 50, lean-beef 50, luncheon-meat 30, napa-cabbage 80, potato 60, lotus-root 50, glass-noodles 20, hotpot-base 22, salt 1
crispy-pork | 小酥肉 | 酥肉 炸酥肉 / 炸里脊 炸猪排 猪排 猪扒 椒盐排条 排条 醋肉 | 1 份 150 | LD | lean-pork 85, pork-belly 15, starch 25, egg 12, oil 18, salt 1.6
pork-noodle-stew | 猪肉炖粉条 | 白菜炖粉条 猪肉白菜炖粉条 酸菜白肉 / 杀猪菜 酸菜炖粉条 白菜炖肉 大锅菜 炖粉条 东北乱炖 烩菜 大烩菜 | 1 份 350 | LD | pork-belly 60, napa-cabbage 130, glass-noodles 30, oil 4, soy-sauce 10, salt 1.5
ants-climbing-a-tree | 蚂蚁上树 | 肉末粉丝 / 包菜炒粉丝 炒粉丝 肉末粉条 白菜粉丝 粉丝煲 虾仁粉丝煲 炒粉条 韭菜炒粉条 | 1 份 250 | LD | glass-noodles 55, minced-pork 35, oil 12, chili-bean-paste 10, soy-sauce 6, scallion 5
grilled-pork-belly | 烤五花肉 | 韩式烤肉 烤肉 / 自助烤肉 铁板烧 烤肉自助 | 1 份 150, 1 串 25 | DE | pork-belly 110, lean-pork 55, lettuce 30, garlic 4, salt 1.5
fried-meatballs | 炸丸子 | 炸肉丸 干炸丸子 / 素丸子 萝卜丸子 炸素丸子 豆腐丸子 肉丸子 珍珠丸子 糯米丸子 肉圆 | 6 个 120 | LD | minced-pork 42, radish 40, flour 20, egg 8, oil 11, salt 1.4
lotus-root-sandwiches | 炸藕盒 | 藕盒 藕夹 / 茄盒 炸茄盒 | 3 个 150 | LD | lotus-root 70, minced-pork 35, flour 15, egg 8, oil 13, salt 1.4`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
beef-stir-fry | 小炒黄牛肉 | / 小炒牛肉 尖椒牛肉 青椒牛肉 炒牛肉 炒牛肉片 洋葱炒牛肉 芹菜炒牛肉 杏鲍菇炒牛肉 西红柿炒牛肉 土豆炒牛肉 蒜苔炒牛肉 青椒炒牛肉 牛肉片 炒牛肉丝 | 1 份 220 | LD | lean-beef 120, celery 50, chili 25, cilantro 10, oil 17, soy-sauce 10, starch 3, salt 0.4
beef-potato-stew | 土豆炖牛肉 | 土豆烧牛肉 土豆牛腩 / 萝卜牛腩 红烧牛肉 炖牛肉 萝卜炖牛肉 胡萝卜炖牛肉 牛肉炖土豆 咖喱土豆牛肉 炖牛腩 红烧牛腩 清炖牛肉 牛肉炖萝卜 红烧牛筋 红烧牛尾 牛肉煲 | 1 份 280 | LD | beef-brisket 50, lean-beef 70, potato 120, carrot 30, soy-sauce 14, oil 6, sugar 4
tomato-brisket | 番茄炖牛腩 | 番茄牛腩 西红柿牛腩 / 番茄牛腩汤 | 1 份 300 | LD | beef-brisket 70, lean-beef 40, tomato 160, onion 20, ketchup 8, salt 2
boiled-beef | 水煮牛肉 | 水煮肉片 麻辣水煮牛肉 | 1 份 350 | LD | lean-beef 130, soy-sprouts 90, lettuce 60, oil 28, dried-chili 5, chili-bean-paste 12, starch 6, salt 1
black-pepper-beef | 黑椒牛柳 | / 黑椒牛肉粒 杭椒牛柳 葱爆牛肉 蚝油牛肉 黑椒牛肉 泡椒牛肉 洋葱牛肉 沙茶牛肉 | 1 份 220 | LD | lean-beef 130, onion 50, bell-pepper 40, oil 15, oyster-sauce 10, soy-sauce 6, starch 4, salt 0.5
beef-and-eggs | 滑蛋牛肉 | 鸡蛋炒牛肉 | 1 份 220 | LD | lean-beef 90, egg 110, oil 16, soy-sauce 5, starch 3, salt 1
soy-beef | 酱牛肉 | 卤牛肉 五香牛肉 卤牛腱 / 白水煮牛肉 煮牛肉 白灼牛肉 卤牛腱子 肴肉 水晶肴肉 冷吃牛肉 干巴牛肉 跷脚牛肉 回锅牛肉 | 1 份 100 | LDS | lean-beef 150, soy-sauce 12, sugar 2
beef-offal-slices | 夫妻肺片 | 麻辣牛肉片 / 凉拌牛肉 | 1 份 180 | LD | lean-beef 70, beef-tripe 70, celery 30, oil 14, peanut 6, soy-sauce 8, dried-chili 3, cilantro 4, salt 0.8
steak | 黑椒牛排 | 牛排 煎牛排 西冷牛排 / 战斧牛排 牛小排 铁板牛肉 尖椒牛柳 | 1 块 180 | LD | lean-beef 170, beef-brisket 40, butter 6, salt 2
enoki-beef | 酸汤肥牛 | 金针菇肥牛 肥牛卷 / 番茄肥牛 肥牛锅 番茄肥牛锅 | 1 份 350 | LD | beef-brisket 90, enoki 120, chili 5, oil 6, vinegar 5, salt 2.5
cumin-lamb | 孜然羊肉 | 孜然炒羊肉 / 烤羊腿 手抓羊排 羊排 烤羊排 羊腿 手抓羊肉 手抓肉 | 1 份 180 | LD | lamb 140, onion 40, cilantro 10, oil 10, dried-chili 2, salt 2
scallion-lamb | 葱爆羊肉 | 大葱羊肉 | 1 份 200 | LD | lamb 130, scallion 70, oil 12, soy-sauce 10, salt 0.5
lamb-stew | 红烧羊肉 | / 羊蝎子 清炖羊肉 羊肉煲 羊肉炖萝卜 羊肉炖粉条 红焖羊肉 炖羊肉 羊肉炖土豆 焖羊肉 羊蹄 胡辣羊蹄 羊头肉 东山羊 | 1 份 280 | LD | lamb 140, carrot 60, radish 60, soy-sauce 12, oil 5, sugar 3 | 80 去骨`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
kung-pao-chicken | 宫保鸡丁 | 宫爆鸡丁 / 辣子鸡丁 酱爆鸡丁 鸡丁 炒鸡丁 腰果鸡丁 黄瓜炒鸡丁 黄瓜鸡丁 宫保虾球 炒鸡肉 | 1 份 230 | LD | chicken-breast 120, peanut 20, cucumber 40, scallion 15, oil 15, soy-sauce 8, sugar 8, vinegar 6, dried-chili 2, starch 4, salt 1.1
spicy-fried-chicken | 辣子鸡 | 重庆辣子鸡 歌乐山辣子鸡 | 1 份 200 | LD | chicken 150, dried-chili 8, oil 22, black-sesame 2, garlic 6, soy-sauce 6, salt 1 | 72 去骨
cola-wings | 可乐鸡翅 | / 红烧鸡翅 卤鸡翅 鸡翅包饭 蜜汁鸡翅 蒜香鸡翅 香煎鸡翅 煎鸡翅 炖鸡翅 | 4 个 160 | LD | chicken-wing 140, cola 60, soy-sauce 10, oil 5 | 70 去骨
white-cut-chicken | 白切鸡 | 白斩鸡 / 盐焗鸡 文昌鸡 葱油鸡 酱油鸡 豉油鸡 汽锅鸡 清蒸鸡 蒸鸡 扒鸡 熏鸡 葱油鸡腿 | 1 份 150, 1 只 700 | LD | chicken 150, ginger 4, scallion 5, oil 6, salt 1.5 | 68 去骨
mouthwatering-chicken | 口水鸡 | / 棒棒鸡 凉拌鸡 手撕鸡 椒麻鸡 凉拌鸡丝 手撕鸡胸肉 凉拌鸡胸肉 怪味鸡 | 1 份 180, 1 只 700 | LD | chicken 140, cucumber 30, oil 12, peanut 6, soy-sauce 10, dried-chili 3, sugar 3, salt 0.7
three-cup-chicken | 三杯鸡 | 台式三杯鸡 / 红烧鸡块 炖鸡 炖鸡块 黄焖鸡块 炒鸡块 板栗烧鸡 栗子烧鸡 焖鸡 炖鸡肉 板栗鸡 菠萝鸡 柠檬鸡 红烧鸡 麻油鸡 啫啫鸡煲 啫啫煲 鸡煲 | 1 份 200 | LD | chicken-leg 150, sesame-oil 8, soy-sauce 14, sugar 6, garlic 8, ginger 6 | 74 去骨
big-plate-chicken | 新疆大盘鸡 | 大盘鸡 / 土豆烧鸡 土豆鸡块 鸡公煲 土豆烧鸡块 土豆炖鸡 土豆炖鸡块 鸡肉炖土豆 地锅鸡 | 1 份 400 | LD | chicken 130, potato 130, green-pepper 40, fresh-noodles 50, oil 15, chili-bean-paste 8, soy-sauce 8, dried-chili 2 | 82 去骨
mushroom-chicken | 香菇滑鸡 | 香菇蒸鸡 / 小鸡炖蘑菇 香菇鸡块 香菇炖鸡 香菇鸡 | 1 份 220 | LD | chicken-leg 140, shiitake 60, oil 4, oyster-sauce 8, starch 4, salt 1 | 76 去骨
pan-fried-chicken-breast | 香煎鸡胸肉 | 煎鸡胸肉 鸡胸肉煎 黑椒鸡胸 / 煎鸡胸 烤鸡胸肉 炒鸡胸肉 煎鸡排 鸡胸肉饼 | 1 块 130 | LD | chicken-breast 160, olive-oil 5, salt 1.5
orleans-chicken-leg | 奥尔良烤鸡腿 | 烤鸡腿 / 卤鸡腿 红烧鸡腿 炖鸡腿 照烧鸡腿 香煎鸡腿 去皮鸡腿 水煮鸡腿 白切鸡腿 煎鸡腿 煮鸡腿 乳鸽 烤乳鸽 鸽子 鸽子腿 | 1 只 120 | LD | chicken-leg 140, honey 5, salt 1.5, dried-chili 1 | 74 去骨
braised-chicken-feet | 卤鸡爪 | / 柠檬鸡爪 泡椒凤爪 虎皮凤爪 豉汁凤爪 无骨鸡爪 酸辣鸡爪 红烧鸡爪 虎皮鸡爪 柠檬凤爪 卤凤爪 泡椒鸡爪 舂鸡脚 舂鸡爪 | 5 只 130 | LDS | chicken-feet 115, soy-sauce 10, chili 5, sugar 2 | 62 去骨
chicken-gizzards-fried | 爆炒鸡胗 | / 泡椒鸡胗 炒鸡杂 | 1 份 180 | LD | chicken-gizzard 120, celery 40, chili 15, oil 13, soy-sauce 8, salt 1
beer-duck | 啤酒鸭 | / 姜母鸭 红烧鸭 血鸭 八宝鸭 鸭肉煲 鸭血煲 魔芋烧鸭 子姜鸭 炖鸭 红烧鸭肉 柠檬鸭 鸭脚煲 螺蛳鸭脚煲 | 1 份 220 | LD | duck 150, potato 40, green-pepper 20, soy-sauce 12, sugar 4, ginger 6 | 74 去骨
peking-duck | 北京烤鸭 | 烤鸭 片皮鸭 / 烤鸭卷饼 | 1 份 200, 1 只 800 | LD | roast-duck-meat 100, flour 35, cucumber 25, scallion 12, sweet-bean-paste 12, salt 0.4
salted-duck | 南京盐水鸭 | 盐水鸭 / 板鸭 酱鸭 酱板鸭 樟茶鸭 | 1 份 130, 1 只 800 | LD | duck 140, salt 3 | 70 去骨
duck-neck | 卤鸭脖 | 鸭脖 麻辣鸭脖 / 鸭锁骨 锁骨 鸭掌 卤鸭翅 卤鸭掌 卤味 卤味拼盘 鸭舌 鸡脖 卤水拼盘 卤鸭头 鸭头 | 1 份 100, 1 根 60, 1 个 40 | S | duck-wing 110, soy-sauce 8, sugar 4, dried-chili 2, oil 2, salt 1.7 | 55 去骨
boiled-chicken-breast | 水煮鸡胸肉 | 即食鸡胸肉 白煮鸡胸肉 / 即食鸡胸 鸡丝 鸡胸肉丸 | 1 块 120 | LDS | chicken-breast 146, salt 1
curry-chicken | 咖喱鸡块 | 咖喱鸡 / 咖喱牛肉 咖喱牛腩 绿咖喱 咖喱土豆鸡块 咖喱土豆鸡 咖喱虾 咖喱 咖喱蟹 | 1 份 280 | LD | chicken 100, potato 70, carrot 30, onion 20, curry-roux 18, oil 4 | 86 去骨
roast-chicken | 烤鸡 | 烧鸡 / 叫花鸡 脆皮鸡 全家桶 | 1 份 150, 1 只 600 | LD | chicken 185, honey 3, oil 3, salt 2 | 69 去骨
roast-goose | 烧鹅 | 烧鸭 / 鹅肉 鹅 炖大鹅 乳猪 烧味 烧味拼盘 | 1 份 120, 1 只 1500 | LD | duck 135, honey 5, soy-sauce 10 | 70 去骨
dry-pot-frog | 干锅牛蛙 | 牛蛙锅 / 馋嘴蛙 | 1 份 300 | LD | bullfrog 170, celtuce 60, onion 30, oil 20, chili-bean-paste 10, soy-sauce 8, chili 8, salt 0.6 | 72 去骨`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
steamed-bass | 清蒸鲈鱼 | 清蒸鱼 蒸鱼 / 葱油鲈鱼 鱼饭 粉蒸鱼 | 1 份 180 | LD | sea-bass 180, scallion 10, ginger 5, oil 8, soy-sauce 12 | 60 去骨
braised-fish | 红烧鱼 | 红烧草鱼 / 糖醋鱼 松鼠桂鱼 干烧鱼 鱼 松鼠鳜鱼 红烧鲤鱼 糖醋鲤鱼 西湖醋鱼 臭鳜鱼 响油鳝丝 红烧鲫鱼 葱烧鲫鱼 红烧黄花鱼 家常烧鱼 煎鲅鱼 糖醋鱼块 红烧鱼块 豆豉鱼 啤酒鱼 冷锅鱼 藿香鲫鱼 | 1 份 200 | LD | grass-carp 170, oil 15, soy-sauce 12, sugar 6, vinegar 5, ginger 4 | 62 去骨
pickled-fish | 酸菜鱼 | 老坛酸菜鱼 金汤酸菜鱼 / 番茄鱼 酸汤鱼 番茄龙利鱼 柠檬鱼 石锅鱼 斑鱼火锅 | 1 份 400 | LD | grass-carp 180, pickled-greens 90, oil 20, chili 8, starch 6, garlic 5, salt 1 | 88 去骨
boiled-fish | 水煮鱼 | 沸腾鱼 麻辣水煮鱼 | 1 份 400 | LD | grass-carp 180, soy-sprouts 110, oil 32, dried-chili 6, chili-bean-paste 12, starch 6, salt 1 | 88 去骨
grilled-fish | 重庆烤鱼 | 烤鱼 万州烤鱼 香辣烤鱼 | 1 份 350 | LDE | grass-carp 180, potato 50, celery 40, soy-sprouts 40, oil 26, chili-bean-paste 12, dried-chili 4, peanut 6, salt 1 | 80 去骨
chili-fish-head | 剁椒鱼头 | 剁椒蒸鱼 | 1 份 250 | LD | grass-carp 190, chili 35, oil 12, garlic 6, soy-sauce 6, salt 2 | 55 去骨
fried-hairtail | 香煎带鱼 | / 红烧带鱼 炸带鱼 糖醋带鱼 煎鱼 小黄鱼 炸小黄鱼 秋刀鱼 熏鱼 | 1 份 150 | LD | hairtail 150, flour 8, oil 13, soy-sauce 6, salt 1 | 78 去骨
pan-fried-salmon | 香煎三文鱼 | 煎三文鱼 烤三文鱼 / 香煎龙利鱼 煎龙利鱼 香煎鳕鱼 煎鳕鱼 香煎巴沙鱼 | 1 块 130 | LD | salmon 150, olive-oil 4, lemon 5, salt 1.5
boiled-shrimp | 白灼虾 | 盐水虾 水煮虾 清蒸虾 / 蒸虾 | 10 只 100 | LD | shrimp 115, soy-sauce 8, ginger 3 | 60 去壳
braised-prawns | 油焖大虾 | / 红烧大虾 椒盐虾 蒜蓉虾 油爆虾 香辣虾 避风塘炒虾 干煎虾 炒虾 煎虾 红烧虾 干锅大虾 | 8 只 130 | LD | shrimp 125, oil 13, soy-sauce 10, sugar 7, ginger 4 | 64 去壳
shrimp-broccoli | 西兰花炒虾仁 | 虾仁西兰花 虾仁炒蔬菜 / 芦笋炒虾仁 虾仁豆腐 虾仁炒黄瓜 黄瓜炒虾仁 丝瓜虾仁 丝瓜炒虾仁 腰果虾仁 炒虾仁 清炒虾仁 虾仁炒西兰花 龙井虾仁 鲜虾豆腐 | 1 份 250 | LD | shrimp 100, broccoli 140, carrot 15, oil 11, starch 3, salt 2
shrimp-eggs | 虾仁滑蛋 | 虾仁炒蛋 虾仁炒鸡蛋 | 1 份 200 | LD | shrimp 70, egg 120, oil 13, starch 2, salt 1.5
garlic-scallops | 蒜蓉粉丝蒸扇贝 | 蒜蓉扇贝 粉丝扇贝 / 蒜蓉粉丝虾 | 6 个 180 | LD | scallop 110, glass-noodles 22, garlic 20, oil 10, soy-sauce 6 | 50 去壳
grilled-oysters | 蒜蓉烤生蚝 | 烤生蚝 生蚝烧烤 蒜蓉生蚝 | 5 只 130 | DE | oyster 100, garlic 20, oil 10, soy-sauce 5, salt 0.5 | 22 去壳
spicy-crayfish | 麻辣小龙虾 | 蒜蓉小龙虾 十三香小龙虾 / 口味虾 | 1 份 150 | DE | crayfish 150, oil 18, dried-chili 4, garlic 10, soy-sauce 8, salt 1.5 | 28 去壳
steamed-crab | 清蒸大闸蟹 | 清蒸螃蟹 蒸螃蟹 / 香辣蟹 醉蟹 帝王蟹 | 1 只 85 | D | crab 88, ginger 3, vinegar 5 | 42 去壳
spicy-clams | 爆炒花蛤 | 辣炒花甲 炒蛤蜊 / 炒螺蛳 海鲜 炒田螺 炒螺丝 炒花甲 | 1 份 150 | DE | clam 130, chili 8, garlic 6, oil 10, soy-sauce 5 | 40 去壳
stir-fried-squid | 爆炒鱿鱼 | 炒鱿鱼须 / 铁板鱿鱼 烤鱿鱼 | 1 份 200, 1 串 60 | LDE | squid 150, onion 40, green-pepper 20, oil 12, soy-sauce 8, chili-bean-paste 5
grilled-eel | 蒲烧鳗鱼 | 烤鳗鱼 | 1 份 130 | LD | eel 125, soy-sauce 12, sugar 6
tempura | 天妇罗 | 天妇罗虾 炸虾 / 炸鱼 鱼排 炸鱼排 虾排 | 5 个 120 | LD | shrimp 70, flour 25, egg 8, oil 16, salt 1
oyster-omelette | 海蛎煎 | 蚵仔煎 蚝仔煎 / 蚝烙 炸蛎黄 | 1 份 220 | LDE | oyster 60, egg 50, starch 30, lettuce 30, oil 13, ketchup 10, salt 1`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
tomato-eggs | 番茄炒蛋 | 西红柿炒鸡蛋 番茄炒鸡蛋 西红柿炒蛋 番茄鸡蛋 | 1 份 260 | LD | tomato 170, egg 110, oil 14, salt 2, sugar 4
chive-eggs | 韭菜炒鸡蛋 | 韭菜炒蛋 / 韭黄炒蛋 香椿炒蛋 香椿炒鸡蛋 | 1 份 200 | LD | garlic-chives 100, egg 110, oil 13, salt 2
bitter-melon-eggs | 苦瓜炒蛋 | 苦瓜炒鸡蛋 / 丝瓜炒蛋 丝瓜炒鸡蛋 | 1 份 220 | LD | bitter-melon 130, egg 100, oil 13, salt 2
cucumber-eggs | 黄瓜炒鸡蛋 | / 木耳炒鸡蛋 洋葱炒蛋 西葫芦炒鸡蛋 青椒炒蛋 青椒炒鸡蛋 尖椒炒鸡蛋 尖椒炒蛋 胡萝卜炒鸡蛋 胡萝卜炒蛋 火腿炒蛋 火腿肠炒蛋 午餐肉炒蛋 洋葱炒鸡蛋 木耳炒蛋 西葫芦炒蛋 黄瓜炒蛋 豆角炒鸡蛋 蒜苔炒鸡蛋 土豆炒鸡蛋 蘑菇炒鸡蛋 葱花炒鸡蛋 大葱炒鸡蛋 菠菜炒鸡蛋 | 1 份 240 | LD | cucumber 130, egg 100, wood-ear 20, oil 13, salt 2
mapo-tofu | 麻婆豆腐 | 麻辣豆腐 / 肉末豆腐 蟹黄豆腐 肉沫豆腐 豆腐肉末 蟹粉豆腐 | 1 份 280 | LD | tofu 200, minced-pork 30, oil 14, chili-bean-paste 12, soy-sauce 4, starch 4, scallion 4
home-style-tofu | 家常豆腐 | / 红烧豆腐 煎豆腐 铁板豆腐 炒豆腐 豆腐煲 石锅豆腐 客家酿豆腐 锅塌豆腐 番茄豆腐 酿豆腐 烧豆腐 西红柿豆腐 香菇豆腐 葱烧豆腐 油豆腐烧肉 油豆腐塞肉 面筋塞肉 油煎豆腐 | 1 份 260 | LD | tofu 190, wood-ear 30, green-pepper 30, oil 17, soy-sauce 10, starch 3, salt 0.8
century-egg-tofu | 皮蛋豆腐 | / 凉拌豆腐 小葱拌豆腐 皮蛋拌豆腐 烧椒皮蛋 | 1 份 250 | LD | silken-tofu 200, century-egg 45, soy-sauce 8, sesame-oil 4, scallion 4
braised-tofu-skin | 凉拌腐竹 | 拌腐竹 / 红烧腐竹 凉拌豆皮 凉拌豆腐丝 拌豆腐丝 凉拌豆腐皮 凉拌豆干 炒豆腐皮 凉拌千张 干丝 大煮干丝 烫干丝 | 1 份 160 | LD | tofu-skin 40, cucumber 40, carrot 20, oil 6, soy-sauce 6, vinegar 4, salt 1
pepper-dried-tofu | 香干炒肉 | 芹菜炒香干 香干炒芹菜 青椒炒豆干 / 尖椒干豆腐 尖椒豆皮 芹菜香干 卤豆皮 | 1 份 220 | LD | dried-tofu 90, lean-pork 40, celery 80, oil 12, soy-sauce 6, salt 1
cabbage-tofu-stew | 白菜炖豆腐 | 大白菜炖豆腐 白菜豆腐 / 白菜豆腐汤 豆腐炖白菜 炖白菜 熬白菜 炖豆腐 虾皮白菜 | 1 份 350 | LD | napa-cabbage 180, tofu 110, oil 7, salt 2
braised-gluten | 四喜烤麸 |  | 1 份 150 | LD | gluten 80, wood-ear 20, shiitake 15, peanut 8, oil 8, soy-sauce 12, sugar 8`,
  },
  {
    group: 'vegetable',
    course: 'side',
    rows: `
stir-fried-greens | 清炒青菜 | 清炒上海青 炒青菜 炒油菜 / 清炒时蔬 素炒三丝 炒三丝 清炒小白菜 炒时蔬 菜 凉拌莴笋 炒莴笋 炒荷兰豆 炒蒜苔 炒芹菜 炒胡萝卜 炒四季豆 烤韭菜 烤金针菇 时蔬 炒小白菜 炒荠菜 炒苦瓜 清炒苦瓜 炒黄瓜 炒洋葱 烤蔬菜 炒萝卜 萝卜丝 炒萝卜丝 清炒萝卜 炖萝卜 清炒荷兰豆 清炒西葫芦 炒韭菜 炒茭白 素菜 草头 酒香草头 马兰头 马兰头香干 炝莲白 莲白 儿菜 煲仔菜 | 1 份 200 | LD | rape-greens 220, oil 10, garlic 4, salt 2
mushroom-greens | 香菇青菜 | 香菇油菜 蘑菇青菜 | 1 份 220 | LD | rape-greens 160, shiitake 60, oil 11, oyster-sauce 6, salt 1.5
garlic-broccoli | 蒜蓉西兰花 | 清炒西兰花 炒西兰花 | 1 份 200 | LD | broccoli 200, garlic 6, oil 9, salt 2
oyster-lettuce | 蚝油生菜 | 蒜蓉生菜 白灼生菜 | 1 份 200 | LD | lettuce 210, oyster-sauce 12, garlic 5, oil 8, salt 0.5
garlic-water-spinach | 蒜蓉空心菜 | 炒空心菜 / 腐乳空心菜 | 1 份 200 | LD | water-spinach 220, garlic 6, oil 11, salt 2
stir-fried-spinach | 清炒菠菜 | 炒菠菜 / 凉拌菠菜 果仁菠菜 蒜蓉菠菜 蒜泥菠菜 炒茼蒿 炒苋菜 炒豆苗 清炒豆苗 凉拌茼蒿 炒红薯叶 | 1 份 180 | LD | spinach 210, garlic 4, oil 9, salt 2
garlic-leaf-lettuce | 清炒油麦菜 | 蒜蓉油麦菜 / 豆豉鲮鱼油麦菜 炒生菜 清炒生菜 | 1 份 200 | LD | leaf-lettuce 220, garlic 6, oil 10, salt 2
blanched-choy-sum | 白灼菜心 | 广东菜心 炒菜心 / 白灼时蔬 炒芥蓝 白灼芥蓝 白灼油菜 炒芥兰 | 1 份 200 | LD | choy-sum 210, oil 5, soy-sauce 10, sugar 1
vinegar-cabbage | 醋溜白菜 | 炒白菜 / 酸辣白菜 糖醋白菜 | 1 份 220 | LD | napa-cabbage 240, vinegar 10, oil 10, sugar 3, salt 2
hand-torn-cabbage | 手撕包菜 | 炝炒圆白菜 干锅包菜 炒包菜 / 炝炒包菜 | 1 份 200 | LD | cabbage 210, pork-belly 10, oil 10, soy-sauce 6, dried-chili 1, salt 1
dry-fried-beans | 干煸四季豆 | / 干煸豆角 炒豆角 四季豆炒肉 肉末豆角 肉末四季豆 炖豆角 土豆炖豆角 炒长豆角 焖豆角 蒜蓉豆角 凉拌豆角 | 1 份 200 | LD | green-beans 200, minced-pork 20, oil 18, pickled-mustard 6, dried-chili 2, salt 1
shredded-potato | 酸辣土豆丝 | 土豆丝 炒土豆丝 青椒土豆丝 醋溜土豆丝 / 炒土豆片 凉拌土豆丝 青椒土豆片 炒土豆 土豆炒青椒 | 1 份 200 | LD | potato 190, green-pepper 20, oil 12, vinegar 8, dried-chili 1, salt 2
di-san-xian | 地三鲜 | 东北地三鲜 | 1 份 250 | LD | eggplant 110, potato 90, green-pepper 50, oil 26, soy-sauce 10, sugar 4, garlic 5, starch 3, salt 0.8
braised-eggplant | 红烧茄子 | 烧茄子 / 肉末茄子 炒茄子 炖茄子 茄子炖土豆 土豆炖茄子 油焖茄子 | 1 份 230 | LD | eggplant 210, minced-pork 15, oil 22, soy-sauce 10, sugar 5, garlic 6, salt 0.8
fish-fragrant-eggplant | 鱼香茄子 | 鱼香茄子煲 茄子煲 / 茄子豆角 咸鱼茄子煲 鱼香茄饼 | 1 份 240 | LD | eggplant 210, minced-pork 20, oil 20, chili-bean-paste 10, sugar 6, vinegar 5, starch 3, salt 0.8
smashed-cucumber | 拍黄瓜 | 凉拌黄瓜 蒜泥黄瓜 刀拍黄瓜 / 拌黄瓜 腌黄瓜 | 1 份 180 | LD | cucumber 180, garlic 6, sesame-oil 4, vinegar 8, soy-sauce 5, salt 1
wood-ear-salad | 凉拌木耳 | / 凉拌黑木耳 洋葱拌木耳 凉拌金针菇 凉拌苦瓜 凉拌菜 凉菜 拌菜 小凉菜 折耳根 凉拌折耳根 | 1 份 150 | LD | wood-ear 130, onion 15, chili 4, sesame-oil 4, vinegar 8, soy-sauce 6, salt 0.5
kelp-salad | 凉拌海带丝 | 海带丝凉拌 拌海带 / 凉拌海蜇 老醋海蜇 卤海带 | 1 份 150 | LD | kelp 140, garlic 5, sesame-oil 4, vinegar 6, soy-sauce 5, sugar 1, salt 0.4
tiger-skin-peppers | 虎皮青椒 | 虎皮尖椒 炒青椒 / 虎皮辣子 虎皮辣椒 | 1 份 180 | LD | green-pepper 200, oil 14, soy-sauce 8, vinegar 6, sugar 3, salt 0.6
dry-pot-cauliflower | 干锅花菜 | 炒花菜 有机花菜 / 番茄炒花菜 番茄菜花 炒菜花 西红柿炒菜花 | 1 份 220 | LD | cauliflower 200, pork-belly 20, oil 11, soy-sauce 8, chili 5, salt 1
stir-fried-sprouts | 清炒豆芽 | 炒豆芽 醋溜豆芽 炒绿豆芽 / 韭菜炒豆芽 | 1 份 180 | LD | mung-sprouts 200, scallion 5, oil 9, vinegar 4, salt 2
lotus-pond-stir-fry | 荷塘小炒 | / 西芹百合 山药炒木耳 木耳山药 炒山药 清炒山药 炒木耳 百合炒西芹 木耳炒山药 山药木耳 | 1 份 220 | LD | lotus-root 70, yam 40, wood-ear 30, carrot 20, peas 40, oil 10, salt 2
stir-fried-lotus-root | 清炒藕片 | 炒藕片 / 糖醋藕片 桂花糯米藕 凉拌藕片 炒莲藕 炒藕 糯米藕 卤藕 | 1 份 200 | LD | lotus-root 190, oil 10, vinegar 4, salt 2
napa-in-broth | 上汤娃娃菜 | / 蒜蓉娃娃菜 蒸娃娃菜 炒娃娃菜 上汤菠菜 | 1 份 280 | LD | napa-cabbage 230, century-egg 15, ham-sausage 10, garlic 5, oil 6, salt 2
stir-fried-pumpkin | 清炒南瓜 | 南瓜丝 / 咸蛋黄焗南瓜 炒南瓜 | 1 份 200 | LD | pumpkin 210, salted-duck-egg 12, oil 9, salt 1
king-mushroom-fried | 黑椒杏鲍菇 | 炒杏鲍菇 / 手撕杏鲍菇 炒蘑菇 炒平菇 | 1 份 180 | LD | king-mushroom 190, oil 11, soy-sauce 8, oyster-sauce 4, salt 0.3
braised-winter-melon | 红烧冬瓜 | 炒冬瓜 清炒冬瓜 / 冬瓜虾米 虾皮冬瓜 海米冬瓜 | 1 份 220 | LD | winter-melon 230, oil 9, soy-sauce 9, scallion 4, dried-shrimp 1, salt 0.8
braised-bamboo | 油焖笋 | 油焖春笋 / 炒春笋 炒笋 炒冬笋 雪菜炒笋 | 1 份 180 | LD | bamboo-shoot 190, oil 14, soy-sauce 12, sugar 7
sweetcorn-nuts | 松仁玉米 | 炒玉米粒 / 玉米炒豌豆 | 1 份 220 | LD | corn 150, peas 25, carrot 15, walnut 10, oil 8, sugar 5, salt 0.6
loofah-edamame | 毛豆炒丝瓜 | / 清炒丝瓜 炒西葫芦 丝瓜毛豆 雪菜毛豆 炒毛豆 毛豆米 | 1 份 220 | LD | loofah 180, edamame 40, oil 9, salt 2
asparagus-fried | 清炒芦笋 | 炒芦笋 / 芦笋虾仁 | 1 份 180 | LD | asparagus 190, shrimp 15, oil 8, salt 1.5
okra-blanched | 白灼秋葵 | 凉拌秋葵 | 1 份 150 | LD | okra 150, soy-sauce 8, sesame-oil 3, garlic 3
dry-pot-potatoes | 干锅土豆片 | 香辣土豆片 / 干锅土豆 烙锅 | 1 份 240 | LD | potato 200, pork-belly 22, green-pepper 20, oil 13, soy-sauce 8, chili 5, salt 1.2
eggplant-salad | 凉拌茄子 | 蒜泥茄子 蒸茄子 手撕茄子 / 蒜蓉茄子 烧椒茄子 擂椒茄子 | 1 份 200 | LD | eggplant 190, garlic 6, sesame-oil 5, soy-sauce 8, vinegar 5, salt 0.8
potato-salad | 土豆沙拉 | 土豆泥沙拉 日式土豆沙拉 | 1 份 200 | LD | potato 130, carrot 15, cucumber 20, egg 15, mayonnaise 22, salt 0.8
glass-noodle-salad | 凉拌三丝 | 凉拌粉丝 / 东北大拉皮 拉皮 粉皮 凉拌粉条 丝娃娃 | 1 份 180 | LD | glass-noodles 20, carrot 30, cucumber 50, kelp 30, sesame-oil 5, vinegar 8, soy-sauce 6, salt 0.8
sugared-tomato | 糖拌西红柿 | 糖拌番茄 凉拌西红柿 | 1 份 220 | LD | tomato 205, sugar 16
fried-peanuts | 油炸花生米 | 炸花生米 酒鬼花生 / 老醋花生 醋泡花生 | 1 碟 50 | LD | peanut 46, oil 3, salt 0.6`,
  },
  {
    group: 'soup',
    course: 'soup',
    rows: `
tomato-egg-soup | 番茄鸡蛋汤 | 西红柿鸡蛋汤 番茄蛋花汤 番茄蛋汤 / 疙瘩汤面 西红柿汤 番茄汤 番茄土豆汤 番茄豆腐汤 | 1 碗 300 | LD | tomato 70, egg 25, oil 3, starch 2, salt 1.8
seaweed-egg-soup | 紫菜蛋花汤 | 紫菜汤 蛋花汤 / 汤 丝瓜汤 青菜汤 白菜汤 鸡蛋汤 黄瓜鸡蛋汤 菠菜鸡蛋汤 菠菜汤 虾皮紫菜汤 荷包蛋汤 小白菜汤 黄瓜汤 蔬菜蛋汤 生菜汤 西湖牛肉羹 玉米羹 鸡茸玉米羹 鱼羹 鸭架汤 牛肉羹 肉羹 鱿鱼羹 花枝羹 四神汤 | 1 碗 300 | LD | dried-seaweed 3, egg 25, dried-shrimp 1, sesame-oil 2, salt 1.6
winter-melon-rib-soup | 冬瓜排骨汤 | / 冬瓜汤 排骨汤 冬瓜丸子汤 猪肝汤 猪血汤 丸子汤 肉骨茶 肉丸汤 山药排骨汤 萝卜排骨汤 海带排骨汤 骨头汤 牛骨汤 肉片汤 猪杂汤 猪蹄汤 花生猪蹄汤 黄豆猪蹄汤 大骨汤 瘦肉汤 筒骨汤 萝卜牛腩汤 肉饼汤 蹄花汤 蹄髈汤 瓦罐汤 莲藕猪骨汤 猪骨汤 及第汤 贡丸汤 青红萝卜猪骨汤 五指毛桃汤 西洋菜陈肾汤 | 1 碗 350 | LD | winter-melon 110, pork-ribs 50, ginger 2, salt 2
corn-rib-soup | 玉米排骨汤 | 玉米胡萝卜排骨汤 玉米汤 / 腌笃鲜 | 1 碗 350 | LD | corn 50, carrot 25, pork-ribs 50, ginger 2, salt 2
lotus-root-rib-soup | 莲藕排骨汤 | 藕汤 排骨藕汤 | 1 碗 350 | LD | lotus-root 80, pork-ribs 55, ginger 2, salt 2
crucian-tofu-soup | 鲫鱼豆腐汤 | 鱼汤 / 鱼头豆腐汤 鲫鱼汤 鱼头汤 豆腐炖鱼 黑鱼汤 鱼丸汤 豆腐鱼汤 虾仁豆腐羹 蟹黄豆腐羹 | 1 碗 350 | LD | crucian-carp 60, tofu 60, oil 5, ginger 3, scallion 3, salt 2
chicken-soup | 老母鸡汤 | 鸡汤 土鸡汤 炖鸡汤 / 乌鸡汤 椰子鸡 猪肚鸡 老鸭汤 甲鱼汤 参鸡汤 佛跳墙 老火汤 炖汤 猪肚汤 鸽子汤 花胶鸡 鸡肉汤 香菇鸡汤 | 1 碗 350 | LD | chicken 70, shiitake 15, goji 3, ginger 3, salt 2
hot-sour-soup | 酸辣汤 | / 酸辣肚丝汤 冬阴功汤 冬阴功 碗仔翅 | 1 碗 300 | LD | tofu 40, egg 20, wood-ear 15, bamboo-shoot 15, starch 8, vinegar 12, soy-sauce 6, oil 3, salt 1
borscht | 罗宋汤 | / 番茄牛肉汤 蔬菜汤 | 1 碗 350 | LD | tomato 70, potato 40, cabbage 40, carrot 20, lean-beef 30, ketchup 8, butter 4, salt 2
mushroom-soup | 菌菇汤 | 蘑菇汤 鲜菌汤 / 例汤 菌汤 萝卜汤 白萝卜汤 萝卜丝汤 | 1 碗 300 | LD | mushroom 40, enoki 30, shiitake 20, tofu 30, oil 3, salt 2
cream-soup | 奶油蘑菇汤 | 蘑菇浓汤 / 玉米浓汤 南瓜浓汤 南瓜汤 土豆浓汤 番茄浓汤 | 1 碗 300 | LD | mushroom 70, milk 110, cream 15, flour 7, butter 7, onion 15, salt 1.6
lamb-soup | 羊肉汤 | 单县羊汤 / 羊汤 羊杂汤 羊杂割 牛肉汤 牛杂汤 驴肉汤 全羊汤 牛尾汤 羊排汤 当归羊肉汤 羊骨汤 缸子肉 糁汤 | 1 碗 400 | BLD | lamb 70, radish 50, cilantro 5, salt 2.5
white-fungus-soup | 银耳莲子羹 | 银耳汤 银耳羹 / 冰糖雪梨 银耳雪梨 雪梨银耳汤 桃胶 燕窝 雪梨汤 梨汤 糖水 杏仁茶 红枣银耳汤 雪梨银耳 银耳雪梨汤 银耳红枣汤 莲子羹 银耳莲子 糖芋苗 桂花糖芋苗 | 1 碗 250 | S | white-fungus 5, lotus-seed 5, jujube 6, goji 2, sugar 14
mung-bean-soup | 绿豆汤 | 绿豆沙 冰镇绿豆汤 | 1 碗 250 | S | mung-bean 20, sugar 10
red-bean-soup | 红豆汤 | / 红豆薏米水 五红汤 灰豆子 花生汤 | 1 碗 250 | S | red-bean 22, coix 6, sugar 10
kelp-tofu-soup | 海带豆腐汤 | / 味噌汤 海带汤 大酱汤 味增汤 泡菜汤 豆腐汤 | 1 碗 300 | LD | kelp 50, tofu 50, sweet-bean-paste 8, oil 2, salt 0.8
tangyuan | 黑芝麻汤圆 | 汤圆 元宵 芝麻汤圆 / 鲜肉汤圆 水果汤圆 花生汤圆 | 6 个 250 | BS | glutinous-rice 55, black-sesame 14, lard 8, sugar 14
jiuniang-balls | 酒酿圆子 | 酒酿小圆子 / 醪糟圆子 酒酿蛋花 醪糟 醪糟汤圆 小圆子 红糖鸡蛋 醪糟鸡蛋 糖水鸡蛋 糖水荷包蛋 米酒鸡蛋 蛋酒 甜醅 赤豆元宵 醪糟粉子蛋 粉子蛋 粉子 | 1 碗 300 | BS | glutinous-rice 45, rice-wine 15, egg 15, sugar 12`,
  },
  {
    group: 'meal',
    course: 'bowl',
    rows: `
mutton-hotpot | 老北京涮羊肉 | 涮羊肉 铜锅涮肉 / 涮肉 | 1 份 500 | DE | lamb 180, napa-cabbage 120, tofu 60, glass-noodles 20, sesame-paste 25, fermented-tofu 5, soy-sauce 5, salt 2.6
spicy-hotpot | 麻辣火锅 | 火锅 重庆火锅 牛油火锅 / 泡菜锅 部队锅 铁锅炖 寿喜锅 羊肉火锅 鸳鸯火锅 小火锅 部队火锅 寿喜烧 番茄火锅 牛肉火锅 涮锅 臭臭锅 涮涮锅 羊肉炉 糟粕醋火锅 | 1 份 550 | DE | beef-brisket 70, beef-tripe 70, luncheon-meat 30, lettuce 80, potato 60, enoki 50, dried-tofu 40, hotpot-base 30, sesame-oil 15, garlic 8`,
  },
  {
    group: 'meal',
    course: 'bowl',
    rows: `
chicken-salad | 鸡胸肉沙拉 | 鸡肉沙拉 减脂沙拉 轻食沙拉 / 轻食 | 1 份 320 | LD | chicken-breast 110, lettuce 90, tomato 50, cucumber 40, corn 30, egg 25, olive-oil 7, vinegar 6, salt 1
vegetable-salad | 蔬菜沙拉 | 田园沙拉 / 沙拉 大拌菜 沙拉碗 蘸酱菜 | 1 份 250 | LD | lettuce 110, tomato 50, cucumber 50, bell-pepper 25, olive-oil 9, vinegar 8, salt 1
caesar-salad | 凯撒沙拉 | 鸡肉凯撒沙拉 | 1 份 250 | LD | lettuce 130, chicken-breast 40, toast 22, cheese 12, mayonnaise 26, salt 0.4
tuna-salad | 金枪鱼沙拉 | 吞拿鱼沙拉 / 尼斯沙拉 | 1 份 300 | LD | canned-tuna 80, lettuce 90, egg 50, tomato 40, potato 30, olive-oil 8, salt 1
poke-bowl | 三文鱼波奇饭 | 波奇饭 / 三文鱼饭 轻食碗 | 1 份 400 | LD | cooked-rice 150, salmon 80, avocado 50, edamame 30, cucumber 50, corn 30, soy-sauce 8, sesame-oil 4, salt 0.7
quinoa-salad | 藜麦牛油果沙拉 | 藜麦沙拉 牛油果沙拉 | 1 份 300 | LD | quinoa 35, avocado 60, lettuce 60, tomato 50, shrimp 40, olive-oil 6, salt 1
tofu-grain-bowl | 豆腐糙米碗 | 素食碗 豆腐沙拉碗 | 1 份 400 | LD | brown-rice 50, tofu 100, edamame 35, broccoli 70, corn 40, carrot 30, sesame-oil 6, soy-sauce 6, salt 0.5
shrimp-grain-bowl | 减脂虾仁饭 | 虾仁糙米饭 / 减脂餐 健身餐 | 1 份 400 | LD | brown-rice 45, shrimp 90, broccoli 90, carrot 30, corn 30, egg 25, olive-oil 5, salt 1.5`,
  },
];
