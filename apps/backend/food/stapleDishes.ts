/*
 * Lists staple dishes as plain text tables, grouped into sections that give their rows a group and
 * a course. The group is the same throughout, while the course tells bowls, bites and porridges
 * apart; several sections share the same pair, so a section can't be identified by it. Nothing is
 * computed here: whoever reads the sections has to take the rows apart, which makes the layout of
 * a row part of the contract.
 */
import type { DishSection } from './dishes';

/**
 * A row has six cells between bars: a key, the main name, further names, portions, letters or a
 * dash, and ingredients with amounts. Names are separated by blanks, so none may contain one, and
 * a slash splits them into two groups, the first of which may be empty. Misspellings such as 肉家馍
 * are names too and shouldn't be corrected. Portions of one row share a scale: 15 个 330 makes 22
 * for each dumpling, so 1 两 110 is five. Ingredients needn't add up to the portion: a bowl of 白米粥
 * has 300, but only 40 of rice.
 */
export const STAPLE_DISHES: DishSection[] = [
  {
    group: 'staple',
    course: 'bowl',
    rows: `
egg-fried-rice | 蛋炒饭 | 鸡蛋炒饭 黄金炒饭 / 蛋包饭 鸡蛋炒米饭 番茄蛋包饭 咖喱蛋包饭 日式蛋包饭 蛋炒米饭 剩饭炒鸡蛋 鸡蛋炒剩饭 虾仁蛋炒饭 火腿蛋炒饭 腊肠蛋炒饭 猪油炒饭 滑蛋炒饭 | 1 份 350, 1 碗 250 | LD | cooked-rice 270, egg 70, scallion 8, oil 14, salt 2
yangzhou-fried-rice | 扬州炒饭 | / 什锦炒饭 炒饭 腊肠炒饭 腊肉炒饭 虾仁炒饭 火腿炒饭 咖喱炒饭 泡菜炒饭 三鲜炒饭 蔬菜炒饭 土豆炒饭 咸鱼鸡粒炒饭 虾酱炒饭 糙米炒饭 杂粮炒饭 炒米饭 炒剩饭 炒剩米饭 印尼炒饭 香肠炒饭 午餐肉炒饭 番茄炒饭 西红柿炒饭 叉烧炒饭 鸡肉炒饭 鸡胸肉炒饭 三文鱼炒饭 蟹黄炒饭 咸蛋黄炒饭 辣白菜炒饭 韩式炒饭 芽菜炒饭 榨菜炒饭 酸菜炒饭 玉米炒饭 素炒饭 洋葱炒饭 豇豆炒饭 酸豆角炒饭 橄榄菜炒饭 榄菜炒饭 紫菜炒饭 | 1 份 400, 1 碗 250 | LD | cooked-rice 260, egg 50, shrimp 25, ham-sausage 25, peas 20, carrot 20, oil 15, salt 2
soy-fried-rice | 酱油炒饭 | 肉丝炒饭 / 猪油拌饭 鸡蛋拌饭 生鸡蛋拌饭 猪油渣拌饭 酱油拌饭 酱油捞饭 酱油米饭 老抽拌饭 剁椒拌饭 辣酱拌饭 纳豆拌饭 黄油酱油拌饭 猪油捞饭 金枪鱼拌饭 肉松拌饭 鱼松拌饭 麻酱拌饭 螺蛳粉拌饭 汤汁拌饭 菜汤拌饭 芝麻酱拌饭 | 1 份 360, 1 碗 250 | LD | cooked-rice 270, lean-pork 40, egg 30, scallion 8, oil 14, soy-sauce 10, salt 0.8
beef-fried-rice | 牛肉炒饭 | 生炒牛肉饭 | 1 份 380, 1 碗 250 | LD | cooked-rice 260, lean-beef 60, lettuce 30, egg 30, oil 15, soy-sauce 8, salt 1
pineapple-fried-rice | 菠萝炒饭 | 菠萝饭 / 泰式炒饭 海鲜炒饭 | 1 份 380, 1 碗 250 | LD | cooked-rice 230, pineapple 60, shrimp 40, egg 30, cashew 10, oil 13, salt 2
braised-pork-rice | 卤肉饭 | 台式卤肉饭 肉燥饭 / 排骨饭 红烧肉饭 把子肉饭 鲁肉饭 焢肉饭 控肉饭 爌肉饭 烧肉饭 扣肉饭 甏肉干饭 甏肉 把子肉干饭 把子肉米饭 打抛饭 打抛猪饭 打抛猪肉饭 打抛肉饭 泰式打抛饭 香菇卤肉饭 香菇肉末饭 猪扒饭 咖喱猪扒饭 芋头排骨饭 凤爪排骨饭 酱大骨饭 红烧排骨饭 蒜香排骨饭 糖醋排骨饭 台式排骨饭 黄焖排骨饭 梅菜扣肉饭 梅干菜扣肉饭 脆皮五花肉饭 五花肉饭 豉汁排骨蒸饭 豉汁排骨饭 卤肉拌饭 狮子头饭 扎肉饭 肉饼饭 肉饼蒸饭 瘦肉饭 猪肉饭 椰浆饭 马来椰浆饭 生姜烧肉饭 | 1 碗 400 | LD | cooked-rice 230, pork-belly 70, egg 50, rape-greens 40, soy-sauce 12, sugar 4, salt 0.7
char-siu-rice | 叉烧饭 | 蜜汁叉烧饭 / 烧腊饭 滑蛋叉烧饭 黯然销魂饭 叉烧煎蛋饭 叉烧双拼饭 叉烧蛋饭 | 1 份 420 | LD | cooked-rice 250, lean-pork 90, pork-belly 20, choy-sum 50, honey 8, soy-sauce 12, oil 4, salt 1
roast-duck-rice | 烧鸭饭 | / 烤鸭饭 烧鹅饭 叉烧烧鸭饭 烧腊双拼饭 烧鸭叉烧饭 台式鸭腿饭 鸭腿饭 卤鸭腿饭 鸭肉饭 双拼烧腊饭 | 1 份 420 | LD | cooked-rice 250, roast-duck-meat 90, choy-sum 60, soy-sauce 8, salt 0.8
pork-trotter-rice | 猪脚饭 | 隆江猪脚饭 猪手饭 | 1 份 450 | LD | cooked-rice 250, pork-trotter 120, pickled-greens 30, egg 25, soy-sauce 12, sugar 3
braised-chicken-rice | 黄焖鸡米饭 | 黄焖鸡饭 黄焖鸡 / 鸡公煲饭 黄焖排骨 地锅鸡饭 大盘鸡饭 大盘鸡盖饭 瓦香鸡米饭 瓦香鸡 土豆鸡块饭 黄焖鸡翅饭 柴火鸡饭 | 1 份 550 | LD | cooked-rice 220, chicken-leg 160, potato 70, shiitake 30, green-pepper 25, oil 8, soy-sauce 15, sugar 3, salt 1.1
curry-chicken-rice | 咖喱鸡肉饭 | 咖喱饭 咖喱鸡饭 咖喱鸡块饭 / 咖喱土豆饭 咖喱鸡胸肉饭 日式咖喱饭 咖喱拌饭 咖喱牛丸饭 咖喱海鲜饭 咖喱虾饭 咖喱蔬菜饭 | 1 份 480 | LD | cooked-rice 230, chicken-breast 90, potato 70, carrot 40, onion 30, curry-roux 22, oil 5, salt 0.6
curry-beef-rice | 咖喱牛肉饭 | 咖喱牛腩饭 | 1 份 480 | LD | cooked-rice 230, beef-brisket 70, potato 70, carrot 40, onion 30, curry-roux 22, salt 0.6
tomato-brisket-rice | 番茄牛腩饭 | 西红柿牛腩饭 / 番茄牛肉饭 牛腩饭 | 1 份 480 | LD | cooked-rice 230, beef-brisket 80, tomato 120, onion 20, ketchup 8, salt 2
beef-topped-rice | 牛肉盖浇饭 | 青椒牛肉盖饭 / 盖浇饭 盖饭 盒饭 便当 自热米饭 土豆牛肉盖饭 土豆牛肉饭 土豆牛肉盖浇饭 木桶饭 石锅饭 牛排饭 盖码饭 青椒肉丝盖饭 快餐 自助快餐 日式定食 双拼饭 三拼饭 三荤一素 两荤两素 一荤两素 两荤一素 一荤一素 一荤二素 二荤一素 两荤三素 飞机餐 航空餐 瓦罐饭 瓦煲饭 铁板饭 铁板牛肉饭 牛杂饭 牛舌饭 黑椒牛肉饭 番茄土豆牛腩饭 免治牛肉饭 烂肉粉条饭 炒鸡饭 水煮牛肉饭 排骨便当 鸡腿便当 鸡胸肉便当 寿司便当 牛肉便当 高铁盒饭 外卖盒饭 自选餐 称重快餐 | 1 份 480 | LD | cooked-rice 250, lean-beef 90, green-pepper 60, onion 40, oil 14, soy-sauce 12, starch 4, salt 1.1
shredded-pork-topped-rice | 鱼香肉丝盖饭 | 鱼香肉丝饭 肉丝盖饭 | 1 份 480 | LD | cooked-rice 250, lean-pork 80, wood-ear 40, carrot 40, green-pepper 20, oil 16, chili-bean-paste 8, soy-sauce 6, sugar 6, starch 4, salt 0.9
tomato-egg-topped-rice | 番茄炒蛋盖饭 | 西红柿鸡蛋盖饭 番茄鸡蛋饭 / 滑蛋饭 滑蛋虾仁饭 滑蛋牛肉饭 番茄鸡蛋盖饭 西红柿鸡蛋盖浇饭 番茄鸡蛋盖浇饭 西红柿鸡蛋饭 西红柿炒鸡蛋盖饭 番茄炒蛋盖浇饭 番茄炒蛋饭 滑蛋盖饭 滑蛋虾仁盖饭 滑蛋牛肉盖饭 鸡蛋盖饭 | 1 份 480 | LD | cooked-rice 250, tomato 130, egg 90, oil 13, salt 2, sugar 3
mushroom-tofu-rice | 菌菇豆腐盖饭 | 豆腐盖饭 菌菇饭 / 素盖饭 香菇饭 红烧豆腐盖饭 | 1 份 450 | LD | cooked-rice 210, tofu 100, shiitake 40, king-mushroom 40, rape-greens 50, oil 9, soy-sauce 8, starch 3, salt 0.6
gyudon | 肥牛饭 | 日式牛丼 牛丼 / 牛肉饭 牛丼饭 牛肉丼 肥牛盖饭 肥牛盖浇饭 黑椒肥牛饭 番茄肥牛饭 洋葱肥牛饭 牛肉盖饭 孜然牛肉饭 | 1 碗 420 | LD | cooked-rice 240, beef-brisket 80, onion 60, soy-sauce 15, sugar 6, salt 0.6
teriyaki-chicken-rice | 照烧鸡腿饭 | 照烧鸡排饭 鸡腿饭 / 亲子丼 鸡柳饭 鸡块饭 炸鸡饭 鸡扒饭 日式鸡扒饭 唐扬鸡块饭 奥尔良鸡腿饭 烤鸡腿饭 卤鸡腿饭 大鸡腿饭 照烧鸡饭 照烧鸡肉饭 鸡翅饭 脆皮鸡腿饭 鸡腿盖饭 炸鸡腿饭 鸡腿拌饭 奥尔良鸡饭 黑椒鸡扒饭 | 1 份 450 | LD | cooked-rice 240, chicken-leg 130, broccoli 50, carrot 20, soy-sauce 15, honey 8, oil 4, salt 0.4
bibimbap | 石锅拌饭 | 韩式拌饭 拌饭 / 牛肉石锅拌饭 肥牛石锅拌饭 韩国拌饭 韩式石锅拌饭 海鲜石锅拌饭 牛肉拌饭 肥牛拌饭 泡菜拌饭 干锅拌饭 生拌牛肉饭 | 1 份 480 | LD | cooked-rice 240, lean-beef 40, egg 50, soy-sprouts 40, spinach 40, carrot 30, shiitake 20, chili-bean-paste 12, sesame-oil 6, sugar 4, salt 0.6
claypot-rice | 腊味煲仔饭 | 煲仔饭 广式煲仔饭 / 腊肠饭 焖饭 腊肉饭 腊肠焖饭 排骨焖饭 土豆焖饭 咸肉菜饭 窝蛋牛肉煲仔饭 滑鸡煲仔饭 排骨煲仔饭 黄鳝煲仔饭 香菇滑鸡煲仔饭 腊肠煲仔饭 牛肉煲仔饭 腊味饭 番茄焖饭 洋芋焖饭 火腿焖饭 羊肉焖饭 牛肉焖饭 豆角焖饭 豇豆焖饭 香菇鸡肉焖饭 香菇焖饭 鸡肉焖饭 鸡腿焖饭 南瓜焖饭 土豆腊肠焖饭 胡萝卜焖饭 五花肉焖饭 电饭煲焖饭 电饭锅焖饭 洋芋饭 芋头饭 香芋饭 土豆饭 上海菜饭 骨头汤菜饭 猪油菜饭 咸肉饭 荷叶饭 荷叶蒸饭 排骨蒸饭 腊肠蒸饭 腊味蒸饭 盖蒸饭 豆角饭 豇豆饭 香菇肉饭 茄子饭 茄子焖饭 瓦罐煨饭 咸饭 火腩饭 钱钱饭 | 1 份 420, 1 碗 300 | LD | rice 100, cured-sausage 35, cured-pork 20, choy-sum 50, egg 40, soy-sauce 12, oil 6
hainan-chicken-rice | 海南鸡饭 | 白切鸡饭 / 鸡肉饭 鸡丝饭 滑鸡饭 豉油鸡饭 手撕鸡饭 手撕鸡拌饭 鸡胸肉饭 鸡胸饭 椒麻鸡饭 口水鸡饭 葱油鸡饭 盐焗鸡饭 文昌鸡饭 火鸡肉饭 嘉义鸡肉饭 胡椒猪肚鸡饭 猪肚鸡饭 椰子鸡饭 花胶鸡饭 花胶鸡捞饭 鲍鱼捞饭 海参捞饭 鲍汁捞饭 捞饭 | 1 份 430 | LD | cooked-rice 250, chicken 130, cucumber 40, ginger 5, oil 8, salt 2
pilaf | 新疆手抓饭 | 手抓饭 羊肉抓饭 / 抓饭 羊排抓饭 羊腿抓饭 羊肉手抓饭 牛肉抓饭 鸡肉抓饭 素抓饭 薄皮包子抓饭 新疆羊肉抓饭 黄萝卜抓饭 | 1 份 420, 1 碗 280 | LD | rice 100, lamb 80, carrot 80, onion 30, raisins 8, oil 12, salt 2
grilled-meat-rice | 烤肉拌饭 | 烤肉饭 韩式烤肉饭 / 脆皮烤肉饭 烤肉盖饭 土耳其烤肉饭 烤五花肉饭 五花肉拌饭 巴西烤肉饭 炭烤肉饭 | 1 份 450 | LD | cooked-rice 240, lean-pork 60, pork-belly 30, lettuce 40, corn 30, carrot 20, oil 6, soy-sauce 12, mayonnaise 8, salt 0.8
sushi | 寿司 | 寿司拼盘 三文鱼寿司 / 加州卷 反转卷 豆皮寿司 稻荷寿司 肉松寿司 蟹籽寿司 金枪鱼寿司 火炙三文鱼寿司 鳗鱼寿司 玉子寿司 小卷寿司 花寿司 握寿司 牛油果寿司 寿司卷 甜虾寿司 牛肉寿司 军舰卷 军舰寿司 反卷寿司 | 8 个 240, 8 块 240 | LD | cooked-rice 160, salmon 50, cucumber 15, crab-stick 15, dried-seaweed 2, vinegar 5, sugar 3, salt 1.4
gimbap | 紫菜包饭 | 韩式紫菜包饭 / 海苔卷 金枪鱼紫菜包饭 肉松紫菜包饭 海苔包饭 紫菜饭卷 牛肉紫菜包饭 海苔饭卷 折叠紫菜包饭 折叠饭团 四方饭团 | 1 份 260, 1 块 22, 1 个 22, 1 根 260 | LDS | cooked-rice 170, egg 25, ham-sausage 20, carrot 20, cucumber 20, dried-seaweed 3, sesame-oil 3, salt 1.7
rice-ball | 三角饭团 | 饭团 金枪鱼饭团 / 便利店饭团 三文鱼饭团 鸡肉饭团 海苔饭团 照烧鸡饭团 梅子饭团 烤饭团 日式饭团 奥尔良鸡饭团 蛋黄酱饭团 | 1 个 110 | BS | cooked-rice 90, canned-tuna 14, mayonnaise 5, dried-seaweed 1, salt 0.7
ci-fan | 粢饭团 | 糯米饭团 油条饭团 / 粢饭 台式饭团 血糯米饭团 黑米饭团 紫米饭团 肉松饭团 咸蛋黄饭团 蛋黄饭团 榨菜肉松饭团 粢饭包油条 包脚布 粢毛团 大饭团 里脊饭团 | 1 个 220 | B | glutinous-rice 75, flour 20, pork-floss 12, pickled-mustard 12, oil 6
mixed-grain-rice | 杂粮饭 | / 糙米饭 五谷饭 粗粮饭 红豆饭 藜麦饭 荞麦饭 紫米饭 二米饭 燕麦饭 黑米饭 小米饭 玉米饭 红薯饭 地瓜饭 南瓜饭 苞谷饭 玉米糁饭 鹰嘴豆饭 金裹银 蓑衣饭 甑子饭 豌豆米饭 土豆米饭 薯仔饭 竹筒饭 竹筒米饭 椰子饭 菠萝紫米饭 高粱米饭 红薯米饭 二合饭 纳豆饭 海苔饭 花生饭 板栗饭 栗子饭 混合米饭 糙米藜麦饭 三色饭 | 1 碗 150 | LD | brown-rice 25, rice 20, black-rice 8, red-bean 5
eel-rice | 鳗鱼饭 | 蒲烧鳗鱼饭 / 烤鱼饭 秋刀鱼饭 龙利鱼饭 煎鱼饭 海鱼饭 带鱼饭 鳗鱼盖饭 鱼肉饭 三文鱼排饭 烤鳗鱼饭 鳗鱼拌饭 | 1 份 430 | LD | cooked-rice 250, eel 110, soy-sauce 16, sugar 8, black-sesame 1
cutlet-rice | 炸猪排饭 | 猪排饭 日式猪排饭 鸡排饭 / 炸鸡排饭 脆皮鸡饭 鱼排饭 虾排饭 黑椒鸡排饭 猪排咖喱饭 咖喱猪排饭 咖喱鸡排饭 脆皮猪排饭 天妇罗盖饭 天妇罗饭 天丼 炸虾饭 滑蛋猪排饭 炸鸡排盖饭 鸡排盖饭 猪排盖饭 猪排丼 炸猪排丼 | 1 份 450 | LD | cooked-rice 250, lean-pork 110, flour 22, egg 12, oil 18, cabbage 40, ketchup 10, salt 2
baked-rice | 芝士焗饭 | 焗饭 / 海鲜焗饭 西班牙海鲜饭 海鲜饭 海鲜烩饭 意式烩饭 蘑菇烩饭 奶油蘑菇烩饭 烩饭 焗猪扒饭 焗猪排饭 福建海鲜饭 番茄焗饭 鸡肉焗饭 咖喱焗饭 金枪鱼焗饭 芝士饭 奶油烩饭 奶油炖饭 培根焗饭 焗烤饭 | 1 份 420 | LD | cooked-rice 240, mozzarella 35, chicken 50, onion 20, corn 20, ketchup 15, oil 8, salt 1.5`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
lanzhou-noodles | 兰州牛肉面 | 兰州拉面 拉面 牛肉拉面 / 兰拉 毛细 二细 三细 韭叶 牛大 韭叶子 兰州拉面二细 牛肉面二细 拉面二细 牛肉拉面二细 | 1 碗 650 | BLD | fresh-noodles 150, lean-beef 40, radish 50, cilantro 5, garlic 5, oil 10, dried-chili 2, salt 4
beef-noodle-soup | 红烧牛肉面 | 牛肉面 川味牛肉面 / 板面 牛肉板面 牛腩面 车仔面 沙茶面 大肠面 肥肠面 番茄牛肉面 西红柿牛肉面 卤肉面 牛杂面 牛筋面 牛尾面 沙爹牛肉面 沙嗲牛肉面 铁板面 担仔面 雪花牛肉面 襄阳牛肉面 牛肉宽面 牛肉汤面 台湾牛肉面 羊杂面 酸菜牛肉面 泡椒牛肉面 肥牛面 酸汤肥牛面 番茄肥牛面 牛三星汤面 鸡杂面 腰花面 泡椒鸡杂面 | 1 碗 650 | BLD | fresh-noodles 145, lean-beef 70, rape-greens 50, oil 12, chili-bean-paste 8, soy-sauce 12, salt 1
tomato-egg-noodles | 番茄鸡蛋面 | 西红柿鸡蛋面 鸡蛋面 / 西红柿面 番茄面 鸡蛋面条 荷包蛋面 | 1 碗 600 | BLD | fresh-noodles 135, tomato 130, egg 55, rape-greens 40, oil 10, salt 3
plain-noodle-soup | 阳春面 | 面条 / 清汤面 汤面 光面 面 猫耳朵 揪片 拉条子 炝锅面 面线 手擀面 素面 煮面条 青菜面 全麦面 白水面 挂面汤 饸饹 扯面 刀拨面 浆水面 皮带面 宽面 大宽 捞面 砂锅面 宝宝面 蝴蝶面 糊涂面 浆面条 蚵仔面线 大肠面线 肉羹面 旗花面 软面 棍棍面 踅面 黄面 煮挂面 鸡蛋挂面 青菜挂面 番茄挂面 西红柿挂面 清汤挂面 葱油挂面 油茶面条 绿豆面条 红薯叶面条 芝麻叶面条 杂面条 豆面条 酸汤面叶 汤面叶 拨鱼儿 剔尖儿 炮仗子 汤面片 尕面片 揪面片 糊涂面条 疙瘩面 抿节 汤面条 荞麦饸饹 羊肉饸饹面 粉浆面条 浆水面条 龙须面汤 煨面 鸡汤煨面 虾子面 蘸水面 白面条 面片 羊肉面片 搓鱼面 拨鱼面 姜汤面 嵌糕 抿须 抿须面 红薯面饸饹 | 1 碗 500 | BLD | dried-noodles 100, scallion 8, lard 8, soy-sauce 12, salt 1
chicken-noodle-soup | 鸡汤面 | 鸡丝面 鸡丝汤面 | 1 碗 600 | BLD | fresh-noodles 140, chicken 80, rape-greens 50, salt 3
pork-noodle-soup | 雪菜肉丝面 | 肉丝面 / 榨菜肉丝面 三鲜面 海鲜面 排骨面 大肉面 虾仁面 羊肉面 肉面 咸菜肉丝面 片儿川 焖肉面 辣肉面 大排面 爆鱼面 鳝丝面 爆鳝面 黄鱼面 三虾面 蟹黄面 皮肚面 奥灶面 锅盖面 肠旺面 小煮面 虾爆鳝面 鳝鱼面 三丝面 猪肝面 猪肝腰花面 小排面 咸肉面 丸子面 鸡腿面 鸭腿面 黄鱼煨面 蚬子面 罗汉上素面 素浇面 素鸡面 八宝辣酱面 辣酱面 钢丝面 花甲面 蛤蜊面 三鲜汤面 三鲜烩面 | 1 碗 600 | BLD | fresh-noodles 140, lean-pork 50, pickled-greens 40, oil 10, salt 2
wonton-noodles | 云吞面 | 馄饨面 鲜虾云吞面 | 1 碗 550 | BLD | fresh-noodles 90, flour 30, shrimp 40, minced-pork 30, choy-sum 30, sesame-oil 3, salt 3
knife-cut-noodles | 刀削面 | 山西刀削面 / 臊子面 饸饹面 莜面 莜面栲栳栳 莜面窝窝 剪刀面 biangbiang面 岐山臊子面 炒刀削面 剔尖 莜面鱼鱼 饸络面 抿尖 栲栳栳 羊肉饸饹 荞面饸饹 饸饹条 哨子面 羊肉臊子面 肉臊子面 西红柿刀削面 番茄刀削面 牛肉刀削面 肉丝刀削面 羊肉刀削面 莜面窝窝羊肉 河捞 河捞面 炸酱刀削面 小炒肉刀削面 莜面饸饹 | 1 碗 600 | LD | flour 130, minced-pork 50, rape-greens 40, soy-sauce 12, vinegar 8, oil 6, salt 1
hot-sour-noodles | 酸辣粉 | 重庆酸辣粉 / 火锅粉 火锅川粉 川粉 麻辣粉 红油苕粉 红薯粉条汤 酸辣苕粉 红薯粉汤 砂锅酸辣粉 酸辣宽粉 酸辣红薯粉 手工红薯粉 | 1 碗 550 | LD | glass-noodles 90, peanut 12, soybean 8, lettuce 30, oil 15, vinegar 20, soy-sauce 12, dried-chili 3, salt 2
luosifen | 螺蛳粉 | 柳州螺蛳粉 螺丝粉 / 螺狮粉 | 1 碗 600 | LD | rice-noodles 100, tofu-skin 15, peanut 12, bamboo-shoot 40, lettuce 40, wood-ear 15, oil 20, chili 5, salt 4
crossing-bridge-noodles | 过桥米线 | 米线 云南米线 鸡汤米线 / 饵丝 砂锅米线 三鲜米线 豆花米线 臭豆腐米线 火锅米线 花甲米线 肉酱米线 牛肉米线 羊肉米线 耙肉米线 耙肉饵丝 煮饵丝 卤饵丝 巍山饵丝 酸汤米线 土鸡米线 焖肉米线 番茄米线 酸菜米线 肥肠米线 鳝鱼米线 排骨米线 菌菇米线 麻辣米线 小锅米线 酸辣米线 鸡丝米线 牛肉小饭 过桥米先 | 1 碗 650 | LD | rice-noodles 100, chicken 50, ham-sausage 15, quail-egg 20, tofu-sheet 15, mung-sprouts 40, oil 10, salt 4
beef-rice-noodles | 牛肉粉 | 牛肉米粉 湖南牛肉粉 / 米粉 粉 越南粉 肥肠粉 常德米粉 鱼粉 老友粉 糊汤粉 羊肉粉 汤粉 河粉汤 叻沙 三鲜粉 牛腩粉 羊肉米粉 排骨粉 粿条 濑粉 牛肉粿条 牛肉粿条汤 粿条汤 粿汁 肉丝粉 砂锅粉 粉干 粿条面 鱼蛋河 鱼蛋粉 鱼丸粉 牛丸粉 肉饼粉 肉沫粉 肉末粉 酸辣肉末粉 辣鸡粉 火车头河粉 越南河粉 汤河粉 牛肉河粉 海南粉 陵水酸粉 抱罗粉 后安粉 猪脚粉 花甲米粉 肠旺粉 肠旺米粉 大片粉 生榨米粉 榨粉 卤粉 羊杂粉 糊粉 鱼糊粉 猪杂粉 猪杂汤粉 丸子粉 冬阴功米粉 冬阴功粉 叻沙面 叻沙米粉 新加坡叻沙 兴化粉 沙茶粉 牛杂粉 汤米粉 鸡杂粉 酸粉 酸汤粉 烧鹅濑粉 湖南米粉 桂林汤粉 牛巴粉 肥牛粉 牛腩米粉 番茄米粉 番茄牛肉粉 鸡汤粉 猪肝粉 香菇肉丝粉 牛丸河粉 鱼蛋河粉 粄条 粄条汤 | 1 碗 600 | BLD | rice-noodles 95, lean-beef 60, cilantro 5, oil 12, chili-bean-paste 5, soy-sauce 10, salt 2
duck-blood-noodles | 鸭血粉丝汤 | 鸭血粉丝 老鸭粉丝汤 / 牛肉粉丝汤 粉丝汤 牛肉粉丝 羊血粉丝 粉汤羊血 羊杂粉丝汤 羊肉粉丝 酸菜粉丝汤 酥肉粉丝汤 牛杂粉丝汤 鸡汤粉丝 肥肠粉丝 淮南牛肉汤 砂锅粉丝 粉丝煲汤 | 1 碗 600 | BLD | glass-noodles 60, pork-blood 80, duck 30, chicken-gizzard 20, fried-tofu 20, cilantro 5, salt 4
lamb-pita-soup | 羊肉泡馍 | 泡馍 羊肉泡馍汤 / 水盆羊肉 葫芦头 卤煮 卤煮火烧 红肉煮馍 羊汤泡饼 羊肉汤泡饼 牛肉汤泡饼 羊汤烩饼 羊肉烩馍 烩馍 小炒泡馍 豆花泡馍 豆腐泡馍 三鲜煮馍 优质泡馍 牛肉泡馍 羊汤泡馍 鸡汤泡馍 葫芦头泡馍 丸子汤泡馍 胡辣汤泡馍 羊汤烧饼 烩饼丝 肉丝烩饼 素烩饼 羊肉烩饼 牛肉烩饼 豆腐脑泡馍 | 1 碗 650 | BLD | flour 110, lamb 70, glass-noodles 15, wood-ear 20, scallion 8, salt 4
instant-noodle-soup | 泡面 | 方便面 煮方便面 红烧牛肉泡面 / 炒方便面 拌方便面 火鸡面 干拌方便面 公仔面 餐蛋面 桶面 韩式拉面 拌面泡面 拉面泡面 袋装泡面 桶装方便面 杯面 速食面 芝士火鸡面 芝士泡面 香菇鸡肉泡面 香菇鸡肉方便面 番茄泡面 酸菜泡面 酸菜方便面 老坛酸菜面 干拌泡面 泡面拌面 方便米线 速食米线 速食粉丝 方便粉丝 自热面 非油炸泡面 骨汤泡面 海鲜泡面 番茄方便面 鸡蛋方便面 煮泡面 奶酪泡面 煮拉面 辣拉面 石锅拉面 | 1 碗 500 | LDS | instant-noodles 85, lettuce 20, salt 2.4
udon | 日式乌冬面 | 乌冬面 / 豚骨拉面 日式拉面 叉烧拉面 地狱拉面 味噌拉面 咖喱乌冬 炒乌冬 鸡白汤拉面 叉烧面 咖喱乌冬面 炒乌冬面 蔬菜拉面 牛肉乌冬 牛肉乌冬面 肥牛乌冬 肥牛乌冬面 锅烧乌冬 锅烧意面 海鲜乌冬 海鲜乌冬面 天妇罗乌冬 天妇罗乌冬面 石锅乌冬面 石锅乌冬 沾面 蘸面 豚骨面 豚骨汤面 酱油拉面 盐味拉面 海鲜辣汤面 炒码面 韩式海鲜面 部队火锅面 冬阴功面 鳗鱼面 鸡汤拉面 番茄乌冬面 味增拉面 担担拉面 辣味噌拉面 | 1 碗 600 | LD | fresh-noodles 145, pork-belly 35, egg 30, wood-ear 15, dried-seaweed 1, scallion 8, soy-sauce 15, salt 2
spicy-hotpot-bowl | 麻辣烫 | 骨汤麻辣烫 / 麻辣烫泡面 番茄麻辣烫 清汤麻辣烫 麻辣烫小份 干拌麻辣烫 无骨麻辣烫 菌汤麻辣烫 自选麻辣烫 牛奶麻辣烫 麻酱麻辣烫 甘肃麻辣烫 天水麻辣烫 | 1 碗 700 | LDS | glass-noodles 40, napa-cabbage 80, spinach 50, fish-ball 50, lean-beef 40, fried-tofu 30, potato 40, quail-egg 20, sesame-paste 12, hotpot-base 12, salt 2
clam-noodles | 花甲粉 | 花甲粉丝 锡纸花甲粉 | 1 碗 500 | LDE | glass-noodles 65, clam 70, enoki 40, tofu-skin 8, oil 12, chili 8, garlic 6, soy-sauce 8, salt 2
rice-cake-soup | 年糕汤 | 青菜年糕汤 白菜年糕汤 / 排骨年糕 年糕排骨 雪菜年糕汤 肉丝年糕汤 汤年糕 荠菜年糕汤 韩式年糕汤 菜年糕 | 1 碗 450 | BLD | rice-cake 180, rape-greens 50, lean-pork 25, oil 5, salt 2
lamb-wide-noodles | 羊肉烩面 | 烩面 河南烩面 / 滋补烩面 牛肉烩面 羊杂烩面 河南羊肉烩面 海鲜烩面 | 1 碗 650 | BLD | flour 125, lamb 45, glass-noodles 12, kelp 25, tofu-sheet 12, oil 5, cilantro 3, salt 4
potato-noodles | 砂锅土豆粉 | 土豆粉 / 麻辣土豆粉 酸辣土豆粉 番茄土豆粉 火锅土豆粉 砂锅宽粉 | 1 碗 550 | LD | glass-noodles 90, quail-egg 20, fish-ball 25, lettuce 40, tofu-skin 8, oil 11, salt 3.5`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
hot-dry-noodles | 热干面 | 武汉热干面 芝麻酱拌面 / 麻酱面 麻酱拌面 | 1 碗 350 | BL | fresh-noodles 155, sesame-paste 25, sesame-oil 6, pickled-mustard 12, radish 15, soy-sauce 10, scallion 5, salt 0.7
zhajiang-noodles | 炸酱面 | 老北京炸酱面 杂酱面 / 炸酱面条 豌豆杂酱面 韩式炸酱面 鸡蛋炸酱面 鸡蛋酱面 肉酱拌面 | 1 碗 450 | LD | fresh-noodles 150, minced-pork 45, sweet-bean-paste 25, cucumber 50, mung-sprouts 30, radish 20, oil 8, salt 2.4
scallion-oil-noodles | 葱油拌面 | 拌面 葱油面 / 干拌面 鸡丝拌面 蛋拌面 腌面 鸡蛋拌面 姜葱捞面 虾籽捞面 虾子捞面 牛腩捞面 叉烧捞面 云吞捞面 过水面 过水面条 捞面条 拌面条 拌拉条子 拌宽面 蒜面条 蒜蘸面 蟹黄拌面 蟹粉拌面 蟹黄面条 葱油拌面条 牛肉拌面 豆瓣酱拌面 肉末拌面 酱油拌面 猪油拌面 辣酱拌面 番茄拌面 红油拌面 香辣拌面 拌挂面 家常拌面 拌刀削面 大刀面 格拉条 | 1 碗 320 | BLD | fresh-noodles 150, scallion 25, oil 16, soy-sauce 16, sugar 5, salt 0.6
biangbiang-noodles | 油泼面 | 油泼扯面 裤带面 / 油泼刀削面 油泼拉条子 油泼面条 三合一面 | 1 碗 450 | LD | flour 140, rape-greens 50, mung-sprouts 30, oil 18, dried-chili 4, soy-sauce 10, vinegar 8, salt 1
chongqing-noodles | 重庆小面 | 小面 麻辣小面 / 豌杂面 | 1 碗 480 | BLD | fresh-noodles 145, rape-greens 50, peanut 8, minced-pork 15, oil 15, dried-chili 3, soy-sauce 15, pickled-mustard 8, salt 1.2
dandan-noodles | 担担面 | 四川担担面 / 燃面 甜水面 | 1 碗 350 | BLD | fresh-noodles 140, minced-pork 35, sesame-paste 8, peanut 6, rape-greens 30, oil 12, soy-sauce 12, dried-chili 3, salt 1.2
cold-noodles | 鸡丝凉面 | 凉面 麻酱凉面 | 1 份 380 | LD | fresh-noodles 150, chicken-breast 40, cucumber 60, sesame-paste 15, soy-sauce 12, vinegar 10, oil 6, sugar 4, salt 1
buckwheat-noodles | 荞麦冷面 | 荞麦面 冷面 朝鲜冷面 | 1 份 450 | LD | buckwheat 95, lean-beef 30, egg 25, cucumber 50, kimchi 30, pear 20, vinegar 12, soy-sauce 8, sugar 6, salt 1.5
liangpi | 凉皮 | 陕西凉皮 / 米皮 擀面皮 酿皮 热米皮 热面皮 汉中面皮 汉中米皮 汉中热面皮 秘制凉皮 岐山擀面皮 麻酱凉皮 凉皮子 黄面凉皮 面筋凉皮 炒凉皮 炒面皮 酿皮子 凉拌面皮 宝鸡擀面皮 黄面烤肉 剪粉 | 1 份 350 | LD | flour 75, starch 10, cucumber 50, mung-sprouts 40, oil 12, vinegar 15, soy-sauce 8, dried-chili 3, garlic 4, salt 1
fried-noodles | 肉丝炒面 | 炒面 鸡蛋炒面 / 炮仗面 丁丁炒面 炒面片 炒面条 炒拉条 炒拉条子 炒手擀面 炒宽面 炒挂面 豉油皇炒面 三丝炒面 牛肉炒面 鸡肉炒面 火腿炒面 火腿肠炒面 海鲜炒面 日式炒面 铁板炒面 两面黄 番茄炒面 西红柿炒面 虾仁炒面 什锦炒面 炒栗子面 福建炒面 黑椒炒面 印尼炒面 炒泡面 泡面炒蛋 炒猫耳朵 新疆炒面 炒意面 炒挂面条 | 1 份 400 | LD | fresh-noodles 155, lean-pork 40, cabbage 70, carrot 20, egg 25, oil 16, soy-sauce 12, salt 1
vegetable-noodles | 素炒面 | 蔬菜炒面 青菜炒面 / 素什锦炒面 | 1 份 360 | LD | fresh-noodles 125, cabbage 70, mung-sprouts 40, carrot 25, wood-ear 20, oil 11, soy-sauce 10, salt 0.35
beef-chow-fun | 干炒牛河 | 炒河粉 牛河 / 河粉 湿炒牛河 滑蛋牛河 炒牛河 豉椒牛河 炒贵刁 炒粿条 炒果条 牛肉炒河粉 牛肉炒粿条 鸡蛋炒河粉 槟城炒粿条 | 1 份 400 | LD | rice-noodles 95, lean-beef 70, mung-sprouts 60, garlic-chives 20, oil 20, soy-sauce 15, salt 1
fried-rice-noodles | 炒米粉 | 星洲炒米粉 炒粉 / 炒米线 泰式炒河粉 拌粉 拌米线 星洲炒米 三丝炒米粉 炒粉干 拌粉干 炒米果 炒螺蛳粉 炒土豆粉 炒年糕粉 鸡蛋炒粉干 干拌粉 干拌米粉 干捞粉 南昌拌粉 江西拌粉 凉拌米线 凉米线 炒宽粉 炒红薯粉 炒苕粉 海鲜炒米粉 牛肉炒米粉 牛肉炒粉 铁板炒粉 新疆炒米粉 沙茶炒粉 台式炒米粉 兴化炒米粉 炒兴化粉 撒撇米线 | 1 份 380 | LD | rice-noodles 90, egg 45, cabbage 60, carrot 20, mung-sprouts 30, oil 16, soy-sauce 10, salt 1
spaghetti-bolognese | 番茄肉酱意面 | 意面 肉酱面 意大利面 番茄意面 / 千层面 焗意面 空心粉 螺旋面 奶油意面 培根意面 意式肉酱面 奶油蘑菇意面 黑椒意面 海鲜意面 通粉 火腿通粉 芝士焗意面 芝士通心粉 奶酪通心粉 意式面 空心面 意粉 肉酱意粉 番茄意粉 白汁意粉 白酱意面 青酱意面 蒜香意面 黑椒牛柳意面 黑椒牛肉意面 奶油培根意面 培根蛋面 鸡胸肉意面 番茄虾仁意面 虾仁意面 金枪鱼意面 明太子意面 牛肉意面 鸡肉意面 牛排意面 意面沙拉 土豆面疙瘩 意式土豆丸子 通心粉汤 贝壳面 蔬菜意面 番茄肉丸意面 奶油虾仁意面 焗通心粉 | 1 份 380 | LD | pasta 90, lean-beef 50, tomato 100, onion 30, ketchup 15, cheese 6, olive-oil 10, salt 2
guilin-noodles | 桂林米粉 | / 卤菜粉 干捞米粉 | 1 碗 450 | BLD | rice-noodles 95, lean-beef 40, peanut 12, long-beans 30, oil 10, soy-sauce 15, scallion 5, salt 1
gravy-noodles | 打卤面 | 卤面 / 茄丁打卤面 大卤面 肉卤面 茄子卤面 西红柿打卤面 番茄打卤面 茄子打卤面 豆角打卤面 鸡蛋打卤面 三鲜打卤面 漳州卤面 卤子面 | 1 碗 450 | LD | fresh-noodles 150, egg 25, lean-pork 25, wood-ear 15, shiitake 15, starch 6, oil 7, soy-sauce 14, salt 1.8
braised-noodles | 豆角焖面 | 焖面 扁豆焖面 / 过油肉拌面 蒸面 羊肉焖面 焖面条 卤面条 蒸面条 豆角蒸面 豆角焖面条 豆角卤面 扁豆卤面 芹菜卤面 五花肉焖面 排骨焖面 土豆焖面 肉丝蒸面 大盘鸡拌面 辣子鸡拌面 新疆拌面 碎肉拌面 新疆拉条子 | 1 碗 400 | LD | fresh-noodles 150, pork-belly 20, lean-pork 25, green-beans 100, oil 11, soy-sauce 14, salt 1.4
stir-fried-flatbread | 肉丝炒饼 | 炒饼 素炒饼 / 烩饼 焖饼 炒馍 洋芋擦擦 不烂子 炒不烂子 拨烂子 糊饽 炒糊饽 炒饼丝 炒烩饼 鸡蛋炒饼 炒馍花 炒馍丁 炒馒头 炒馒头丁 鸡蛋炒馒头 鸡蛋炒馍 孜然馒头丁 炒面疙瘩 炒面鱼 炒面鱼儿 炒麻食 炒花卷 | 1 份 350 | LD | flour 105, cabbage 100, lean-pork 35, oil 19, soy-sauce 10, salt 1.6`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
cabbage-dumplings | 猪肉白菜水饺 | 水饺 饺子 白菜猪肉饺子 猪肉水饺 / 蒸饺 钟水饺 酸菜饺子 猪肉饺子 牛肉饺子 三鲜饺子 扁食饺 鲅鱼饺子 芹菜饺子 速冻饺子 玉米猪肉水饺 牛肉水饺 羊肉水饺 白菜水饺 芹菜猪肉水饺 香菇猪肉水饺 荠菜水饺 茴香饺子 羊肉饺子 白菜饺子 芹菜水饺 牛肉大葱水饺 鱼皮饺 酸菜馅饺子 猪肉大葱饺子 玉米猪肉饺子 猪肉白菜饺子 猪肉芹菜饺子 猪肉酸菜饺子 猪肉韭菜饺子 韭菜猪肉饺子 萝卜猪肉饺子 萝卜饺子 角瓜饺子 豆角饺子 尖椒饺子 香菇饺子 荠菜饺子 香菜饺子 牛肉大葱饺子 牛肉胡萝卜饺子 羊肉胡萝卜饺子 三鲜蒸饺 牛肉蒸饺 羊肉蒸饺 猪肉蒸饺 灌汤蒸饺 酸汤水饺 酸汤饺子 红油水饺 大葱猪肉饺子 虾肉饺子 墨鱼饺子 黄花鱼饺子 鸡肉饺子 鸡肉水饺 煮饺子 煮水饺 冻饺子 手工饺子 手工水饺 酸菜水饺 韭菜猪肉水饺 猪肉韭菜水饺 圆白菜饺子 大馅饺子 马蹄饺子 | 15 个 330, 1 两 110 | LD | flour 110, minced-pork 90, napa-cabbage 100, scallion 10, soy-sauce 8, sesame-oil 4, salt 2
chive-egg-dumplings | 韭菜鸡蛋水饺 | 韭菜鸡蛋饺子 / 韭菜饺子 素饺子 韭菜水饺 西葫芦鸡蛋饺子 素三鲜饺子 全素水饺 素水饺 鸡蛋饺子 素馅饺子 西葫芦饺子 黄瓜鸡蛋饺子 番茄鸡蛋饺子 西红柿鸡蛋饺子 木耳鸡蛋饺子 茄子饺子 豆腐饺子 香菇青菜饺子 菠菜鸡蛋饺子 槐花饺子 韭菜蒸饺 素蒸饺 角瓜鸡蛋饺子 胡萝卜饺子 胡萝卜鸡蛋饺子 南瓜饺子 芹菜鸡蛋饺子 土豆饺子 韭菜虾皮饺子 土豆丝饺子 | 15 个 330, 1 两 110 | LD | flour 110, garlic-chives 90, egg 80, glass-noodles 10, oil 10, salt 3
shrimp-dumplings-boiled | 三鲜虾仁水饺 | 虾仁水饺 虾仁饺子 / 三鲜水饺 虾仁玉米水饺 鲜虾水饺 虾饺子 韭菜虾仁饺子 虾仁韭菜饺子 韭菜虾仁水饺 虾仁玉米饺子 虾仁蒸饺 鲜虾饺子 | 15 个 330, 1 两 110 | LD | flour 110, shrimp 70, minced-pork 40, garlic-chives 40, egg 25, sesame-oil 5, salt 3
potstickers | 煎饺 | 锅贴 生煎饺子 / 锅烙 三鲜锅贴 牛肉锅贴 鲜肉锅贴 褡裢火烧 生煎饺 鲜虾锅贴 虾仁锅贴 韭菜锅贴 冰花煎饺 玉米煎饺 日式煎饺 煎饺子 油煎饺子 油煎饺 牛肉煎饺 韭菜煎饺 褡裢 煎蒸饺 | 8 个 200, 1 两 100 | BLD | flour 75, minced-pork 65, cabbage 50, oil 14, soy-sauce 6, salt 1
wonton-soup | 鲜肉馄饨 | 馄饨 云吞 抄手 小馄饨 扁肉 / 大馄饨 龙抄手 扁食 鸡汤馄饨 虾肉馄饨 菜肉馄饨 荠菜馄饨 虾仁馄饨 牛肉馄饨 三鲜馄饨 炸馄饨 冷馄饨 拌馄饨 肉燕 混沌 小混沌 大混沌 浑沌 馄钝 混饨 鲜虾云吞 鲜肉云吞 鲜虾馄饨 鲜肉小馄饨 鲜肉大馄饨 菜肉大馄饨 泡泡馄饨 绉纱馄饨 柴火馄饨 酸汤馄饨 清汤抄手 鸡汤抄手 酸汤抄手 老麻抄手 清汤馄饨 鸡丝馄饨 紫菜馄饨 曲曲儿 太平燕 馄炖 馄沌 馄屯 | 12 个 450, 1 两 150 | BLD | flour 65, minced-pork 60, dried-seaweed 1, dried-shrimp 2, scallion 5, sesame-oil 3, salt 3
red-oil-wonton | 红油抄手 | 麻辣抄手 / 麻辣馄饨 干拌抄手 红油馄饨 花生酱馄饨 麻酱馄饨 干拌馄饨 煎馄饨 炒馄饨 | 10 个 280, 1 两 95 | BLD | flour 60, minced-pork 60, oil 14, dried-chili 3, soy-sauce 12, sugar 3, salt 0.8`,
  },
  {
    group: 'staple',
    course: 'bite',
    rows: `
soup-dumplings | 小笼包 | 小笼汤包 灌汤包 汤包 / 蟹黄汤包 蟹黄包 小笼 蟹粉小笼 灌汤小笼 鲜肉小笼 小笼包子 牛肉小笼包 虾仁小笼 开封灌汤包 蟹黄小笼 小笼馒头 南翔小笼 杭州小笼包 杭州小笼包子 牛肉小笼 素小笼 蟹黄灌汤包 小龙包 小茏包 小龙包子 | 8 个 200, 1 两 100 | BL | flour 70, minced-pork 85, soy-sauce 6, sugar 3, ginger 3, salt 1
pan-fried-buns | 生煎包 | 生煎 / 水煎包 牛肉煎包 鲜肉生煎 鲜虾生煎 牛肉生煎 生煎馒头 生煎包子 水煎包子 韭菜水煎包 素水煎包 素煎包 韭菜煎包 牛肉水煎包 煎包子 鸡肉生煎 虾仁生煎 | 4 个 200, 1 两 200 | BL | flour 75, minced-pork 70, scallion 6, black-sesame 2, oil 12, soy-sauce 6, sugar 2, salt 0.9
pork-bun | 鲜肉包子 | 肉包 肉包子 包子 猪肉大葱包子 / 薄皮包子 烤包子 肉龙 懒龙 煎包 牛肉包子 大包子 三丁包 破酥包 面窝 酱肉包 牛肉包 羊肉包子 粉条包子 酱肉包子 大肉包 肉笼 懒龙肉龙 猪肉包 猪肉包子 猪肉大葱包 猪肉白菜包子 白菜猪肉包子 猪肉粉条包子 猪肉豆角包子 猪肉芹菜包子 猪肉酸菜包子 猪肉韭菜包子 猪肉茴香包子 茴香包子 大葱猪肉包子 萝卜牛肉包 牛肉大葱包子 羊肉胡萝卜包子 胡萝卜羊肉包子 酸菜肉包子 豆角肉包子 韭菜肉包子 霉干菜肉包 梅干菜肉包 梅菜肉包 梅菜包 咸肉包 芽菜包 芽菜肉包 天津包子 灌汤包子 蟹黄包子 鲜虾包子 虾仁包子 藏式包子 糯米烧肉包 葱肉包 香葱肉包 香菇肉包 玉米肉包 黑椒牛肉包 孜然羊肉包 鲜虾包 大葱包 手工包子 速冻包子 蒸包子 鲜肉包 | 1 个 100, 1 笼 300, 1 屉 300 | BL | flour 42, minced-pork 32, scallion 8, soy-sauce 4, oil 1, salt 0.3
vegetable-bun | 香菇青菜包 | 菜包 菜包子 青菜包 / 素包子 菜团子 素包 素馅包子 韭菜包子 粉丝包 酸菜粉丝包 酸菜包 萝卜丝包 韭菜鸡蛋包子 白菜包子 豆角包子 梅干菜包子 香菇包 豆腐包子 萝卜包子 南瓜包子 素菜包 青菜香菇包 香菇菜包 雪菜包 豇豆包 豇豆包子 酸豆角包 酸豆角包子 野菜包 荠菜包 荠菜包子 茄子包子 茄子包 角瓜包子 西葫芦包子 西葫芦鸡蛋包子 角瓜鸡蛋包子 胡萝卜包子 萝卜丝包子 白菜豆腐包子 豆腐包 豆腐粉条包子 麻辣豆腐包子 麻辣豆腐包 辣豆腐包子 韭菜包 韭菜粉丝包 韭菜粉条包子 粉丝包子 香菇包子 菌菇包 笋丁包 冬菜包 豆芽包子 海带包子 油菜包子 菠菜包子 鸡蛋粉丝包 | 1 个 100 | BL | flour 42, rape-greens 45, shiitake 10, oil 4, salt 1
bean-paste-bun | 豆沙包 | 红豆包 / 梅花糕 海棠糕 糖三角 豆包 粘豆包 奶香包 糖包 三角糖包 紫薯包 红糖包 芝麻包 核桃包 南瓜包 糖包子 红糖糖包 刺猬包 小猪包 香芋包 枣泥包 莲蓉包 莲蓉包子 豆沙包子 豆沙卷 枣馒头 红枣馒头 枣花馍 枣花卷 枣糕馍 枣卷 花馍 葡萄干馒头 红豆馒头 紫薯卷 紫薯花卷 黑糖馒头 黑糖包 芋泥包 紫米包 雪山包 核桃馒头 枣馍 | 1 个 80 | BS | flour 35, red-bean-paste 28, sugar 2
custard-bun | 奶黄包 | / 流沙包 金沙奶黄包 金沙包 黄金流沙包 咸蛋黄包 蛋黄包 | 2 个 90 | BS | flour 35, milk-powder 5, egg 12, butter 5, sugar 10, condensed-milk 5, salt 0.2
char-siu-bun | 叉烧包 | 蜜汁叉烧包 | 2 个 120 | BL | flour 48, lean-pork 28, pork-belly 8, sugar 7, oyster-sauce 5, oil 2, salt 0.6
shaomai | 糯米烧麦 | 烧麦 烧卖 鲜肉烧卖 / 稍美 稍麦 烧麦儿 羊肉烧麦 牛肉烧麦 羊肉烧卖 牛肉烧卖 干蒸烧卖 蟹籽烧卖 蟹黄烧卖 虾仁烧卖 糯米烧卖 鲜肉烧麦 内蒙烧麦 蛋黄烧卖 香菇烧卖 重油烧麦 虾肉烧卖 | 3 个 150, 1 两 100 | B | flour 28, glutinous-rice 32, minced-pork 22, shiitake 10, soy-sauce 6, oil 3, salt 0.6
har-gow | 水晶虾饺 | 虾饺 虾饺皇 / 粉果 潮州粉果 鱼翅饺 灌汤饺 潮式粉果 韭菜虾饺 鲜虾饺 虾饺王 蟹籽虾饺 翡翠虾饺 | 4 个 120 | BL | starch 32, shrimp 60, bamboo-shoot 8, lard 4, salt 1
rice-rolls | 鲜虾肠粉 | 肠粉 广东肠粉 / 鸡蛋肠粉 卷粉 布拉肠 斋肠 鲜虾肠 虾肠 牛肉肠 叉烧肠 猪肉肠 蛋肠 蛋肉肠 瘦肉肠 红米肠 脆皮红米肠 金沙红米肠 拉肠 布拉肠粉 斋肠粉 猪肠粉 卷筒粉 潮汕肠粉 石磨肠粉 牛肉肠粉 叉烧肠粉 瘦肉肠粉 猪肉肠粉 虾仁肠粉 双蛋肠粉 鸡蛋瘦肉肠粉 抽屉肠粉 肉蛋肠粉 裹卷 豆沙肠 红米肠粉 | 1 份 250, 1 条 100 | B | rice 45, starch 8, shrimp 35, egg 30, lettuce 20, oil 5, soy-sauce 12, sugar 2
flower-roll | 葱花卷 | 花卷 / 油塔子 银丝卷 金线油塔 麻酱花卷 火腿花卷 千层花卷 千层馒头 椒盐花卷 香葱花卷 南瓜花卷 玉米花卷 肉松花卷 红糖花卷 紫菜花卷 老面馒头 呛面馒头 高桩馒头 手工馒头 豆渣馒头 玉米面馍 饽饽 大饽饽 胶东大饽饽 焜锅馍馍 枣馍馍 | 1 个 90 | BLD | flour 52, scallion 3, oil 3, salt 1
corn-bun | 玉米窝头 | 窝窝头 窝头 玉米面馒头 / 玉米饼 贴饼子 面饼子 饼子 玉米饼子 大饼子 苞米面饼子 玉米面饼子 苞米饼子 锅贴饼子 菜窝窝 菜窝头 黑面窝头 高粱饼子 小米饼 小米面饼 野菜饼子 糊饼 玉米面发糕 杂粮窝头 杂粮馍 黄面馍 黄馍馍 莜面窝头 紫米窝头 | 1 个 80 | BLD | corn-flour 28, flour 14, sugar 2
sponge-cake-steamed | 发糕 | 红糖发糕 / 红枣发糕 米糕 马蹄糕 马拉糕 红糖米糕 松糕 定胜糕 蒸糕 甑糕 钵仔糕 碗糕 大米发糕 米发糕 黄米糕 黄糕 素糕 粑粑糕 黄金糕 镜糕 千层糕 红豆糕 椰汁糕 蒸蛋糕 松花糕 桂花松糕 重阳糕 紫米糕 白糖糕 伦教糕 糯米糕 枣泥糕 芡实糕 桂花糖年糕 枣花糕 米饭糕 蜂糕 | 1 块 100 | BS | flour 45, jujube 8, brown-sugar 8
zongzi | 鲜肉粽子 | 粽子 肉粽 嘉兴粽子 / 大肉粽 蛋黄粽 蛋黄肉粽 烧肉粽 | 1 个 160 | BS | glutinous-rice 68, pork-belly 30, soy-sauce 6, sugar 2, salt 0.3
sweet-zongzi | 蜜枣粽 | 甜粽子 / 豆沙粽 碱水粽 | 1 个 130 | BS | glutinous-rice 58, jujube 12, sugar 5
savoury-doupi | 三鲜豆皮 | 武汉豆皮 / 牛肉豆皮 蛋光豆皮 糯米豆皮 | 1 份 200 | B | glutinous-rice 55, mung-bean 8, egg 30, lean-pork 20, dried-tofu 15, shiitake 10, oil 12, salt 1.5
lo-mai-gai | 糯米鸡 | 荷叶糯米鸡 / 珍珠鸡 糯米饭 米血 米血糕 猪血糕 筒仔米糕 碗粿 五色糯米饭 八宝甜饭 糯米肠 腊味糯米饭 腊肠糯米饭 腊肉糯米饭 生炒糯米饭 豌豆糯米饭 乌米饭 贵州糯米饭 台湾米糕 糯米蒸排骨 糯米卷 荷叶糯米饭 芋头糯米饭 香菇糯米饭 糯米猪肠 猪肠胀糯米 闽南咸饭 黄粑 | 1 个 180 | B | glutinous-rice 60, chicken-leg 30, shiitake 8, cured-sausage 6, oil 6, soy-sauce 6, salt 0.6
radish-cake | 萝卜糕 | 煎萝卜糕 / 芋头糕 芋头粿 | 2 块 120 | B | rice 28, radish 60, cured-sausage 8, dried-shrimp 1, oil 4, salt 0.8
fried-mantou | 炸馒头片 | 煎馒头片 煎馒头 炸馒头 / 馒头片 烤馒头片 鸡蛋馒头片 炸馒头丁 烤馒头 炸馍片 金银馒头 烤馍 | 3 片 100 | B | mantou 80, egg 20, oil 10, salt 0.5`,
  },
  {
    group: 'staple',
    course: 'bite',
    rows: `
youtiao | 油条 | 炸油条 大油条 / 油炸鬼 薄脆 油糕 油馍头 油馍 炸两 牛脷酥 油炸桧 油炸果 馃子 油条儿 老油条 棒槌果子 油馍条 | 1 根 60 | B | flour 37, oil 10, salt 0.8
jianbing | 煎饼果子 | 山东煎饼 杂粮煎饼 煎饼 / 煎饼馃子 杂粮煎饼果子 菜煎饼 天津煎饼 绿豆煎饼 煎饼卷大葱 大煎饼 煎饼卷 鸡蛋煎饼果子 手工煎饼 薄脆煎饼 | 1 份 220 | B | flour 40, mung-bean 20, egg 50, lettuce 15, sweet-bean-paste 12, oil 10, scallion 5, salt 1.3
shouzhuabing | 手抓饼 | 鸡蛋手抓饼 台湾手抓饼 / 手抓饼加蛋 葱抓饼 里脊手抓饼 火腿手抓饼 培根手抓饼 飞饼 印度飞饼 印度抛饼 榴莲飞饼 香蕉飞饼 印度甩饼 甩饼 | 1 个 180 | B | flour 60, egg 45, ham-sausage 20, lettuce 15, oil 18, salt 1.3
egg-pancake | 鸡蛋灌饼 | 鸡蛋饼 鸡蛋煎饼 / 蛋饼 鸡蛋汉堡 鸡蛋卷饼 鸡蛋软饼 灌饼 里脊灌饼 里脊饼 酱香饼加蛋 蛋堡 鸡蛋堡 鸡蛋肉堡 公婆饼 原味蛋饼 培根蛋饼 玉米蛋饼 起司蛋饼 台式蛋饼 火腿蛋饼 蔬菜蛋饼 蔬菜鸡蛋饼 胡萝卜鸡蛋饼 西葫芦鸡蛋饼 韭菜鸡蛋饼 葱花鸡蛋饼 土豆鸡蛋饼 菠菜鸡蛋饼 西班牙蛋饼 鸡蛋布袋 鸡蛋软饼子 摊鸡蛋饼 摊饼 | 1 个 180 | B | flour 65, egg 60, lettuce 20, oil 14, sweet-bean-paste 8, salt 1.3
scallion-pancake | 葱油饼 | 葱花饼 / 千层饼 烙饼 酱香饼 饼 大饼 发面饼 梅干菜饼 韭菜饼 西葫芦饼 胡萝卜饼 蔬菜饼 香蕉饼 燕麦饼 死面饼 白饼 葱油粑粑 筋饼 麦饼 土家酱香饼 家常饼 油酥饼 手工烙饼 千层油酥饼 鸡蛋烙饼 鸡蛋葱油饼 椒盐饼 麻酱饼 麻酱糖饼 红糖饼 红糖锅盔 土豆丝饼 白吉饼 烤饼 印度烤饼 皮塔饼 口袋饼 千层葱油饼 馒头饼 南瓜烙饼 大葱油饼 油旋儿 锅边饼 狗浇尿 狗浇尿饼 猪油盒 吊炉饼 武城旋饼 食饼筒 肉旋饼 | 1 块 100, 1 张 120, 1 牙 50, 1 角 50 | BL | flour 55, scallion 8, oil 11, salt 1
thin-pancakes | 春饼 | 荷叶饼 薄饼 单饼 / 卷饼皮 烤鸭饼 卷鸭饼 | 3 张 90 | LD | flour 62, oil 3, salt 0.3
roujiamo | 肉夹馍 | 腊汁肉夹馍 / 烧饼夹肉 驴肉火烧 驴火 割包 刈包 粉蒸肉夹馍 腊牛肉夹馍 菜夹馍 花干夹馍 肉夹饼 夹肉馍 白吉馍夹肉 馍夹肉 馍夹菜 孜然夹馍 孜然肉夹馍 鸡蛋夹馍 驴肉夹饼 酱肉烧饼 酱肉夹饼 里脊夹饼 里脊夹馍 肉沫烧饼 肉末烧饼 土豆片夹馍 炸土豆片夹馍 牛肉夹馍 羊肉夹馍 锅盔夹肉 锅盔夹凉粉 锅盔夹大头菜 光饼夹肉 土耳其肉夹馍 土耳其肉夹饼 烤肉夹馍 夹馍 馕包肉 馍夹辣子 花卷夹菜 对夹 赤峰对夹 熏肉大饼 熏肉卷饼 肉加馍 肉夹膜 肉夹莫 肉家馍 | 1 个 190 | BL | flour 70, pork-belly 35, lean-pork 35, green-pepper 12, cilantro 4, soy-sauce 6, salt 1
chive-pockets | 韭菜盒子 | 韭菜鸡蛋盒子 菜盒子 菜角 / 菜盒 菜馍 韭菜合子 韭菜盒 糖酥饼 茴香盒子 西葫芦盒子 萝卜丝盒子 三鲜盒子 香煎韭菜饼 煎韭菜饼 韭菜馅饼 | 1 个 150 | BL | flour 52, garlic-chives 45, egg 32, glass-noodles 4, oil 9, salt 1.3
sesame-ball | 麻团 | 芝麻球 麻球 煎堆 / 红糖糍粑 炸糕 糖糕 油炸糕 欢喜坨 麻圆 糖油粑粑子 豆沙炸糕 耳朵眼炸糕 炸元宵 糖麻圆 炸糖糕 炸黄糕 糖油饼子 雪衣豆沙 雪绵豆沙 炸枣 | 2 个 100 | BS | glutinous-rice 42, red-bean-paste 22, black-sesame 5, sugar 6, oil 10
pumpkin-cake | 南瓜饼 | 糯米南瓜饼 / 粢饭糕 土豆饼 糊塌子 红薯饼 土豆饼子 洋芋粑 洋芋粑粑 蛋烘糕 地瓜球 咸水角 芋角 蜂巢芋角 糍饭糕 柿子饼 黄桂柿子饼 油墩子 油端子 油糍 油糍粑 萝卜丝饼 萝卜丝油墩子 灯盏糕 灯盏窝 苕面窝 红薯丸子 炸红薯丸子 地瓜丸 地瓜丸子 红薯圆子 炸糍饭糕 土豆饼儿 紫薯饼 糯米饼 炸南瓜饼 炸土豆饼 土豆丝煎饼 香芋饼 芋头饼 芋饺 海蛎饼 虾饼 煎虾饼 泰式虾饼 可乐饼 土豆可乐饼 日式可乐饼 薯饼子 藕饼 炸藕饼 藕丝圆子 炸藕圆 藕圆子 藕丸子 豆腐圆子 糯米包油条 糯米包油饺 油饺 鸡冠饺 炸糖油饼 笋粿 韭菜粿 无米粿 菜头粿 鼠曲粿 清明粿 甜粿 红桃粿 薏粑 | 3 个 120 | BS | pumpkin 50, glutinous-rice 45, sugar 8, oil 9
sesame-flatbread | 芝麻烧饼 | 烧饼 黄桥烧饼 / 火烧 糖火烧 油酥烧饼 麻酱烧饼 油旋 光饼 石子馍 蟹壳黄 炕馍 炕炕馍 牛舌头饼 缸炉烧饼 吊炉烧饼 朝牌 甜大饼 咸大饼 麻饼 糖烧饼 甜烧饼 椒盐烧饼 空心烧饼 肉烧饼 周村烧饼 瓤烧饼 马蹄烧饼 牛肉烧饼 梅干菜烧饼 缙云烧饼 黄山烧饼 | 1 个 90 | B | flour 55, black-sesame 4, sesame-paste 4, oil 5, salt 1
guokui | 肉末锅盔 | 锅盔 / 梅干菜锅盔 牛肉锅盔 梅菜锅盔 梅菜扣肉锅盔 混糖锅盔 鲜肉锅盔 公安锅盔 荆州锅盔 军屯锅盔 | 1 个 140 | BL | flour 68, minced-pork 25, pickled-greens 12, oil 9, salt 0.9
naan | 新疆烤馕 | 馕 烤馕 馕饼 / 馕坑烤馕 烤馕饼 油馕 辣皮子馕 芝麻馕 玫瑰馕 小油馕 | 半个 120 | BLD | flour 88, onion 5, black-sesame 1, oil 3, salt 1
sandwich | 火腿鸡蛋三明治 | 三明治 火腿三明治 鸡蛋三明治 / 帕尼尼 潜艇堡 可颂三明治 吐司三明治 金枪鱼三明治 鸡肉三明治 芝士三明治 培根三明治 鸡排三明治 三文治 火腿三文治 公司三文治 棺材板 吐司夹蛋 火腿蛋三文治 火腿蛋三明治 火腿鸡蛋三文治 咸牛肉三文治 鸡蛋三文治 芝士火腿三明治 培根鸡蛋三明治 俱乐部三明治 总汇三明治 公司三明治 沼三明治 烤芝士三明治 贝果三明治 鸡肉贝果 法棍三明治 越南法棍 越南法棍三明治 煎蛋三明治 厚蛋烧三明治 蛋沙拉三明治 滑蛋吐司 炒蛋吐司 炒蛋多士 鸡蛋吐司 吐司煎蛋 三明治加蛋 猪柳蛋堡 猪柳蛋汉堡 早餐堡 早餐汉堡 烟肉蛋堡 芝士蛋堡 热压三明治 水果三明治 奶油三明治 | 1 个 180, 1 块 90 | BL | toast 75, egg 40, ham-sausage 25, lettuce 15, tomato 20, mayonnaise 10, salt 0.3
whole-wheat-sandwich | 全麦鸡胸三明治 | 鸡胸肉三明治 全麦三明治 / 牛油果吐司 全麦鸡蛋三明治 牛油果三明治 牛油果鸡蛋三明治 牛油果鸡蛋吐司 鸡胸三明治 全麦贝果三明治 水波蛋吐司 牛油果贝果 牛油果鸡胸三明治 牛油果鸡胸肉三明治 越式法棍 越南三明治 | 1 个 200, 1 片 100 | BL | whole-wheat-bread 80, chicken-breast 60, lettuce 20, tomato 30, cheese 10, mayonnaise 4
french-toast | 西多士 | 法式吐司 法式煎吐司 / 多士 奶油多士 法兰西多士 厚多士 咖椰吐司 咖椰多士 黄油吐司 黄油多士 吐司披萨 炼乳吐司 芝士吐司 奶油吐司 蒜香吐司 花生酱吐司片 鸡蛋煎吐司 煎吐司 吐司煎 烤芝士吐司 | 1 份 130 | BS | toast 70, egg 40, milk 25, butter 9, sugar 6
oil-cake | 油饼 | 炸油饼 糖油饼 / 糖饼 油馃子 糖油果 鸡蛋油饼 炸糖饼 | 1 个 100 | B | flour 57, oil 21, salt 1.2
meat-pie | 猪肉馅饼 | 馅饼 肉饼 牛肉饼 牛肉馅饼 / 门钉肉饼 京东肉饼 香河肉饼 鲜肉饼 葱肉饼 牛肉酥饼 酥肉饼 千层肉饼 牛肉千层饼 肉火烧 潍坊肉火烧 羊肉馅饼 猪肉大葱馅饼 青菜馅饼 香菇青菜馅饼 素馅饼 老北京肉饼 家常肉饼 香酥牛肉饼 牛肉火烧 俄式肉饼 牛肉盒子 鸡肉派 咖喱牛肉派 | 1 个 120 | BL | flour 42, minced-pork 33, scallion 10, oil 7, soy-sauce 5, salt 0.7
spring-rolls | 炸春卷 | 春卷 / 越南春卷 五香卷 葱包桧 腐皮卷 韭黄春卷 三丝春卷 豆沙春卷 荠菜春卷 炸响铃 干炸响铃 鸡卷 越式春卷 夏卷 越南夏卷 米纸卷 越式米纸卷 咖喱角 印度咖喱角 炸云吞 腐竹卷 煎腐竹卷 鲜竹卷 煎腐皮卷 虾卷 炸虾卷 海苔虾卷 炸卷圈 素卷圈 卷圈 炸咯吱 炸荷花 | 2 个 80, 1 根 40 | BS | flour 26, lean-pork 10, cabbage 20, carrot 5, oil 12, salt 0.8
fried-rings | 焦圈 | 炸焦圈 / 馓子 蛋散 馓子麻花 | 2 个 40 | - | flour 24, oil 14, salt 0.6`,
  },
  {
    group: 'staple',
    course: 'porridge',
    rows: `
rice-congee | 白米粥 | 白粥 大米粥 稀饭 粥 / 米汤 面汤 饺子汤 糊糊 咸粥 稀粥 二米粥 高粱米粥 大米稀饭 糙米粥 清粥 | 1 碗 300 | BD | rice 40
millet-congee | 小米粥 | 小米稀饭 / 黄米粥 小米汤 大黄米粥 小米糊 黄米稀饭 | 1 碗 300 | BD | millet 40
century-egg-congee | 皮蛋瘦肉粥 | 瘦肉粥 皮蛋粥 / 及第粥 鱼片粥 排骨粥 牛肉粥 鸡丝粥 生滚粥 鸡肉粥 香菇鸡肉粥 猪肝粥 肉末粥 肉粥 生滚鱼片粥 生滚牛肉粥 滑蛋牛肉粥 虾仁粥 蟹粥 鲍鱼粥 田鸡粥 猪红粥 咸骨粥 菜干咸骨粥 干贝粥 鸡蛋粥 滑蛋粥 状元粥 猪杂粥 猪润粥 鸡粥 牡蛎粥 肉糜粥 青菜肉粥 骨头粥 瑶柱粥 柴鱼花生粥 香菇瘦肉粥 香菇青菜粥 玉米排骨粥 番茄鸡蛋粥 | 1 碗 350 | BD | rice 35, century-egg 25, lean-pork 30, scallion 3, salt 2
eight-treasure-congee | 八宝粥 | 腊八粥 / 杂粮粥 五谷粥 燕麦片粥 | 1 碗 300 | BDS | glutinous-rice 15, black-rice 8, red-bean 8, mung-bean 5, lotus-seed 4, jujube 6, peanut 5, sugar 8
pumpkin-congee | 南瓜小米粥 | 南瓜粥 / 小米南瓜粥 山药小米粥 红枣小米粥 小米山药粥 小米红枣粥 南瓜羹 | 1 碗 300 | BD | millet 25, pumpkin 80
greens-congee | 青菜粥 | 蔬菜粥 菜粥 / 青菜瘦肉粥 | 1 碗 300 | BD | rice 30, rape-greens 40, lean-pork 12, oil 2, salt 1.5
rice-in-soup | 菜泡饭 | 泡饭 汤泡饭 咸泡饭 / 上海泡饭 海鲜泡饭 茶泡饭 开水泡饭 水泡饭 豆汤饭 韩式汤饭 泡菜汤饭 牛肉汤泡饭 | 1 碗 350 | BLD | cooked-rice 170, rape-greens 50, lean-pork 20, oil 4, salt 2
seafood-congee | 潮汕海鲜粥 | 海鲜粥 / 虾粥 砂锅粥 艇仔粥 | 1 碗 400 | BD | rice 45, shrimp 60, scallop 15, ginger 4, celery 10, oil 3, salt 2.5
sweet-potato-congee | 红薯粥 | 地瓜粥 番薯粥 红薯稀饭 地瓜稀饭 / 山药粥 芋头粥 胡萝卜粥 | 1 碗 300 | BD | rice 25, sweet-potato 60
oatmeal | 牛奶燕麦粥 | 燕麦粥 牛奶麦片 / 燕麦牛奶 麦片粥 红枣牛奶 燕麦牛奶粥 牛奶冲麦片 鲜奶麦片 | 1 碗 300 | B | oats 40, milk 220
purple-rice-congee | 黑米粥 | 紫米粥 黑米红枣粥 / 银耳粥 红枣粥 血糯米粥 | 1 碗 300 | BD | black-rice 25, glutinous-rice 10, jujube 6, sugar 5
tofu-pudding | 咸豆腐脑 | 豆腐脑 老豆腐脑 / 豆花 豆腐花 豆腐脑儿 咸豆花 辣豆花 卤豆腐脑 羊肉豆腐脑 麻辣豆花 酸辣豆花 牛肉豆花 肥肠豆花 豆花儿 富顺豆花 水豆花 豆花汤 | 1 碗 350 | B | silken-tofu 250, wood-ear 10, egg 10, pickled-mustard 8, starch 6, soy-sauce 10, oil 3
hulatang | 胡辣汤 | 逍遥镇胡辣汤 糊辣汤 / 锅边糊 面线糊 嘎巴菜 锅巴菜 甜沫 不翻汤 鼎边糊 牛肉胡辣汤 素胡辣汤 肉丸胡辣汤 羊肉胡辣汤 糁 牛肉糁 羊肉糁 鸡肉糁 撒汤 辣汤 㵘汤 虾米糊 稀豆粉 豌豆粉 豆沫 咸米稀饭 咸麻糊 珍珠翡翠白玉汤 羊血粉汤 丸子胡辣汤 曲曲 曲曲汤 | 1 碗 350 | B | flour 22, lean-beef 25, glass-noodles 12, wood-ear 15, starch 8, oil 4, vinegar 5, salt 3
mung-bean-congee | 绿豆粥 | / 红豆粥 薏米粥 红豆薏米粥 糊粥 豆面糊 绿豆稀饭 花生粥 豌豆粥 藜麦粥 鹰嘴豆粥 燕麦绿豆粥 | 1 碗 300 | BD | rice 25, mung-bean 15
corn-congee | 玉米粥 | 玉米糊 棒子面粥 棒碴粥 玉米面粥 玉米糁粥 / 玉米碴粥 玉米碴子粥 苞米粥 大碴粥 大馇粥 苞米碴子粥 苞米面粥 大碴子粥 米糊 玉米糁 玉米糁子 玉米糁糊 包谷糁 苞谷糁 苞谷糊 玉米碴 玉米碴子 糁子粥 糁子 玉米渣粥 玉米渣 苞米碴 苞米糊 棒子粥 棒渣粥 玉米面糊 玉米面糊糊 包谷粥 苞谷粥 | 1 碗 300 | BD | corn-flour 33
dough-drop-soup | 番茄疙瘩汤 | 疙瘩汤 西红柿疙瘩汤 面疙瘩 / 面片汤 拌汤 麻食 烩麻食 面疙瘩汤 鸡蛋疙瘩汤 海鲜疙瘩汤 海鲜疙瘩 面鱼儿 面鱼 面絮汤 面穗汤 青菜面疙瘩 番茄面疙瘩 西红柿面疙瘩 珍珠疙瘩汤 疙瘩白汤 絮絮汤 西红柿鸡蛋疙瘩汤 番茄鸡蛋疙瘩汤 雀舌面 面糊汤 面糊糊 丸子面片汤 老鸹撒 老鸹头 西红柿面片汤 番茄面片汤 鸡蛋面片汤 羊肉面片汤 | 1 碗 350 | BD | flour 45, tomato 50, egg 25, oil 4, salt 2
savoury-soy-milk | 咸豆浆 | / 咸浆 | 1 碗 350 | B | soy-milk 290, flour 8, oil 3, dried-shrimp 1, pickled-mustard 6, soy-sauce 6
fermented-mung-drink | 豆汁 | 老北京豆汁 豆汁儿 | 1 碗 300 | - | mung-bean 10
liver-stew | 炒肝 | 北京炒肝 | 1 碗 300 | - | pork-liver 25, pork-intestine 40, starch 12, garlic 5, soy-sauce 10, salt 1
millet-sesame-porridge | 面茶 | / 油茶 油炒面 油茶面 茶汤 咸面茶 打油茶 恭城油茶 侗族油茶 油茶汤 | 1 碗 300 | - | millet 30, sesame-paste 15, salt 0.8`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
beef-burger | 牛肉汉堡 | 汉堡 汉堡包 芝士汉堡 / 皮塔汉堡 牛肉堡 双层汉堡 牛肉芝士汉堡 双层牛堡 厚牛堡 安格斯牛堡 | 1 个 210 | LD | toast 70, lean-beef 60, beef-brisket 25, cheese 14, lettuce 15, tomato 20, mayonnaise 8, ketchup 8, salt 0.9
chicken-burger | 香辣鸡腿堡 | 鸡腿堡 鸡肉汉堡 鸡腿汉堡 / 鸡堡 猪扒包 鱼堡 鸡排汉堡 虾堡 鳕鱼堡 炸鸡汉堡 板烧鸡腿堡 奥尔良鸡腿堡 鳕鱼汉堡 鱼排汉堡 鸡柳汉堡 鸡扒堡 鸡排堡 猪排堡 猪排汉堡 虾排堡 米汉堡 | 1 个 210 | LD | toast 75, chicken-leg 85, flour 15, oil 8, lettuce 15, mayonnaise 13, salt 1.4
pizza | 芝士披萨 | 披萨 pizza 披萨饼 奶酪披萨 比萨 意式披萨 培根披萨 / 榴莲披萨 匹萨 比萨饼 意式薄饼 海鲜披萨 牛肉披萨 鸡肉披萨 香肠披萨 意大利香肠披萨 金枪鱼披萨 蔬菜披萨 水果披萨 土豆披萨 黑椒牛肉披萨 手抓饼披萨 夏威夷披萨 玛格丽特披萨 至尊披萨 薄底披萨 火腿披萨 虾仁披萨 鸡胸肉披萨 | 2 块 220, 1 个 600, 1 张 600, 1 片 110 | LD | flour 85, mozzarella 50, tomato 30, bacon 20, ketchup 12, green-pepper 12, olive-oil 7, salt 1
chicken-wrap | 墨西哥鸡肉卷 | 鸡肉卷 / 卷饼 塔可 老北京鸡肉卷 墨西哥卷 京酱肉丝卷饼 土豆丝卷饼 牛肉卷饼 鸡蛋卷馍 可丽饼 鸡肉卷饼 墨西哥卷饼 墨西哥牛肉卷 卷饼卷菜 烤肉卷 土耳其烤肉卷 沙威玛 鸡柳卷饼 鸡蛋卷饼卷 春饼卷菜 卷饼子 大饼卷肉 大饼卷菜 大饼卷鸡蛋 烙饼卷菜 烙馍卷菜 烙馍 单饼卷菜 筋饼卷菜 芝士薄饼 奶酪薄饼 taco 墨西哥薄饼 润饼 润饼卷 厦门润饼 潮汕春饼 台湾润饼 | 1 个 200 | LD | flour 48, chicken-breast 60, lettuce 25, cucumber 20, sweet-bean-paste 10, oil 14, mayonnaise 8, salt 1.5
hot-dog | 热狗 | 热狗面包 香肠面包 / 大肠包小肠 | 1 个 130 | BLS | toast 60, ham-sausage 55, ketchup 8, mayonnaise 5`,
  },
];
