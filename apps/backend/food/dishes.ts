import type { Course, FoodGroup, UsualShare } from './foodTable';

interface DishSection {
  group: FoodGroup;
  course: Course;
  usualShare?: UsualShare;
  rows: string;
}

/**
 * id | name | other names / names of close relatives | portion and its edible weight as served | meals | ingredients of that portion in edible grams | edible share
 * Water isn't listed: whatever the portion weighs beyond the dry matter of its ingredients is water.
 * Oil counts as far as it is eaten, not what stays in the pan.
 */
export const DISHES: DishSection[] = [
  {
    group: 'staple',
    course: 'bowl',
    rows: `
egg-fried-rice | 蛋炒饭 | 鸡蛋炒饭 黄金炒饭 | 1 份 350 | LD | cooked-rice 270, egg 70, scallion 8, oil 14, salt 2
yangzhou-fried-rice | 扬州炒饭 | / 什锦炒饭 炒饭 | 1 份 400 | LD | cooked-rice 260, egg 50, shrimp 25, ham-sausage 25, peas 20, carrot 20, oil 15, salt 2
soy-fried-rice | 酱油炒饭 | 肉丝炒饭 | 1 份 360 | LD | cooked-rice 270, lean-pork 40, egg 30, scallion 8, oil 14, soy-sauce 10
beef-fried-rice | 牛肉炒饭 | 生炒牛肉饭 | 1 份 380 | LD | cooked-rice 260, lean-beef 60, lettuce 30, egg 30, oil 15, soy-sauce 8, salt 1
pineapple-fried-rice | 菠萝炒饭 | 菠萝饭 / 泰式炒饭 | 1 份 380 | LD | cooked-rice 230, pineapple 60, shrimp 40, egg 30, cashew 10, oil 13, salt 2
braised-pork-rice | 卤肉饭 | 台式卤肉饭 肉燥饭 | 1 碗 400 | LD | cooked-rice 230, pork-belly 70, egg 50, rape-greens 40, soy-sauce 12, sugar 4
char-siu-rice | 叉烧饭 | 蜜汁叉烧饭 / 烧腊饭 | 1 份 420 | LD | cooked-rice 250, lean-pork 90, pork-belly 20, choy-sum 50, honey 8, soy-sauce 12, oil 4
roast-duck-rice | 烧鸭饭 | / 烤鸭饭 | 1 份 420 | LD | cooked-rice 250, roast-duck-meat 90, choy-sum 60, soy-sauce 8
pork-trotter-rice | 猪脚饭 | 隆江猪脚饭 猪手饭 | 1 份 450 | LD | cooked-rice 250, pork-trotter 120, pickled-greens 30, egg 25, soy-sauce 12, sugar 3
braised-chicken-rice | 黄焖鸡米饭 | 黄焖鸡饭 黄焖鸡 | 1 份 550 | LD | cooked-rice 220, chicken-leg 160, potato 70, shiitake 30, green-pepper 25, oil 8, soy-sauce 15, sugar 3
curry-chicken-rice | 咖喱鸡肉饭 | 咖喱饭 咖喱鸡饭 咖喱鸡块饭 | 1 份 480 | LD | cooked-rice 230, chicken-breast 90, potato 70, carrot 40, onion 30, curry-roux 22, oil 5
curry-beef-rice | 咖喱牛肉饭 | 咖喱牛腩饭 | 1 份 480 | LD | cooked-rice 230, beef-brisket 70, potato 70, carrot 40, onion 30, curry-roux 22
tomato-brisket-rice | 番茄牛腩饭 | 西红柿牛腩饭 / 番茄牛肉饭 | 1 份 480 | LD | cooked-rice 230, beef-brisket 80, tomato 120, onion 20, ketchup 8, salt 2
beef-topped-rice | 牛肉盖浇饭 | 青椒牛肉盖饭 / 盖浇饭 盖饭 盒饭 便当 | 1 份 480 | LD | cooked-rice 250, lean-beef 90, green-pepper 60, onion 40, oil 14, soy-sauce 12, starch 4
shredded-pork-topped-rice | 鱼香肉丝盖饭 | 鱼香肉丝饭 肉丝盖饭 | 1 份 480 | LD | cooked-rice 250, lean-pork 80, wood-ear 40, carrot 40, green-pepper 20, oil 16, chili-bean-paste 8, soy-sauce 6, sugar 6, starch 4
tomato-egg-topped-rice | 番茄炒蛋盖饭 | 西红柿鸡蛋盖饭 番茄鸡蛋饭 | 1 份 480 | LD | cooked-rice 250, tomato 130, egg 90, oil 13, salt 2, sugar 3
gyudon | 肥牛饭 | 日式牛丼 牛丼 / 牛肉饭 | 1 碗 420 | LD | cooked-rice 240, beef-brisket 80, onion 60, soy-sauce 15, sugar 6
teriyaki-chicken-rice | 照烧鸡腿饭 | 照烧鸡排饭 鸡腿饭 / 鳗鱼饭 猪排饭 炸猪排饭 | 1 份 450 | LD | cooked-rice 240, chicken-leg 130, broccoli 50, carrot 20, soy-sauce 15, honey 8, oil 4
bibimbap | 石锅拌饭 | 韩式拌饭 拌饭 | 1 份 480 | LD | cooked-rice 240, lean-beef 40, egg 50, soy-sprouts 40, spinach 40, carrot 30, shiitake 20, chili-bean-paste 12, sesame-oil 6, sugar 4
claypot-rice | 腊味煲仔饭 | 煲仔饭 广式煲仔饭 | 1 份 420 | LD | rice 100, cured-sausage 35, cured-pork 20, choy-sum 50, egg 40, soy-sauce 12, oil 6
hainan-chicken-rice | 海南鸡饭 | 白切鸡饭 | 1 份 430 | LD | cooked-rice 250, chicken 130, cucumber 40, ginger 5, oil 8, salt 2
pilaf | 新疆手抓饭 | 手抓饭 羊肉抓饭 | 1 份 420 | LD | rice 100, lamb 80, carrot 80, onion 30, raisins 8, oil 12, salt 2
grilled-meat-rice | 烤肉拌饭 | 烤肉饭 韩式烤肉饭 | 1 份 450 | LD | cooked-rice 240, lean-pork 60, pork-belly 30, lettuce 40, corn 30, carrot 20, oil 6, soy-sauce 12, mayonnaise 8
sushi | 寿司 | 寿司拼盘 三文鱼寿司 | 8 个 240 | LD | cooked-rice 160, salmon 50, cucumber 15, crab-stick 15, dried-seaweed 2, vinegar 5, sugar 3
gimbap | 紫菜包饭 | 韩式紫菜包饭 / 海苔卷 | 1 份 260 | LDS | cooked-rice 170, egg 25, ham-sausage 20, carrot 20, cucumber 20, dried-seaweed 3, sesame-oil 3
rice-ball | 三角饭团 | 饭团 金枪鱼饭团 | 1 个 110 | BS | cooked-rice 90, canned-tuna 14, mayonnaise 5, dried-seaweed 1
ci-fan | 粢饭团 | 糯米饭团 油条饭团 | 1 个 220 | B | glutinous-rice 75, flour 20, pork-floss 12, pickled-mustard 12, oil 6
mixed-grain-rice | 杂粮饭 | / 糙米饭 五谷饭 粗粮饭 红豆饭 | 1 碗 150 | LD | brown-rice 25, rice 20, black-rice 8, red-bean 5`,
  },
  {
    group: 'staple',
    course: 'bowl',
    usualShare: { percent: 80, reason: '汤底一般不会喝完' },
    rows: `
lanzhou-noodles | 兰州牛肉面 | 兰州拉面 拉面 牛肉拉面 | 1 碗 650 | BLD | fresh-noodles 150, lean-beef 40, radish 50, cilantro 5, garlic 5, oil 10, dried-chili 2, salt 4
beef-noodle-soup | 红烧牛肉面 | 牛肉面 川味牛肉面 | 1 碗 650 | BLD | fresh-noodles 145, lean-beef 70, rape-greens 50, oil 12, chili-bean-paste 8, soy-sauce 12, salt 1
tomato-egg-noodles | 番茄鸡蛋面 | 西红柿鸡蛋面 鸡蛋面 | 1 碗 600 | BLD | fresh-noodles 135, tomato 130, egg 55, rape-greens 40, oil 10, salt 3
plain-noodle-soup | 阳春面 | 面条 / 清汤面 汤面 光面 面 | 1 碗 500 | BLD | dried-noodles 100, scallion 8, lard 8, soy-sauce 12, salt 1
chicken-noodle-soup | 鸡汤面 | 鸡丝面 鸡丝汤面 | 1 碗 600 | BLD | fresh-noodles 140, chicken 80, rape-greens 50, salt 3
pork-noodle-soup | 雪菜肉丝面 | 肉丝面 / 榨菜肉丝面 | 1 碗 600 | BLD | fresh-noodles 140, lean-pork 50, pickled-greens 40, oil 10, salt 2
wonton-noodles | 云吞面 | 馄饨面 鲜虾云吞面 | 1 碗 550 | BLD | fresh-noodles 90, flour 30, shrimp 40, minced-pork 30, choy-sum 30, sesame-oil 3, salt 3
knife-cut-noodles | 刀削面 | 山西刀削面 / 臊子面 | 1 碗 600 | LD | flour 130, minced-pork 50, rape-greens 40, soy-sauce 12, vinegar 8, oil 6, salt 1
hot-sour-noodles | 酸辣粉 | 重庆酸辣粉 / 红薯粉 | 1 碗 550 | LD | glass-noodles 90, peanut 12, soybean 8, lettuce 30, oil 15, vinegar 20, soy-sauce 12, dried-chili 3, salt 2
luosifen | 螺蛳粉 | 柳州螺蛳粉 螺丝粉 | 1 碗 600 | LD | rice-noodles 100, tofu-skin 15, peanut 12, bamboo-shoot 40, lettuce 40, wood-ear 15, oil 20, chili 5, salt 4
crossing-bridge-noodles | 过桥米线 | 米线 云南米线 鸡汤米线 | 1 碗 650 | LD | rice-noodles 100, chicken 50, ham-sausage 15, quail-egg 20, tofu-sheet 15, mung-sprouts 40, oil 10, salt 4
beef-rice-noodles | 牛肉粉 | 牛肉米粉 湖南牛肉粉 / 米粉 粉 越南粉 | 1 碗 600 | BLD | rice-noodles 95, lean-beef 60, cilantro 5, oil 12, chili-bean-paste 5, soy-sauce 10, salt 2
duck-blood-noodles | 鸭血粉丝汤 | 鸭血粉丝 老鸭粉丝汤 | 1 碗 600 | BLD | glass-noodles 60, pork-blood 80, duck 30, chicken-gizzard 20, fried-tofu 20, cilantro 5, salt 4
lamb-pita-soup | 羊肉泡馍 | 泡馍 羊肉泡馍汤 | 1 碗 650 | BLD | flour 110, lamb 70, glass-noodles 15, wood-ear 20, scallion 8, salt 4
instant-noodle-soup | 泡面 | 方便面 煮方便面 红烧牛肉泡面 | 1 碗 500 | LDS | instant-noodles 85, egg 50, lettuce 30, salt 1
udon | 日式乌冬面 | 乌冬面 / 豚骨拉面 日式拉面 | 1 碗 600 | LD | fresh-noodles 145, pork-belly 35, egg 30, wood-ear 15, dried-seaweed 1, scallion 8, soy-sauce 15, salt 2
spicy-hotpot-bowl | 麻辣烫 | 骨汤麻辣烫 | 1 碗 700 | LDS | glass-noodles 40, napa-cabbage 80, spinach 50, fish-ball 50, lean-beef 40, fried-tofu 30, potato 40, quail-egg 20, sesame-paste 12, hotpot-base 12, salt 2
clam-noodles | 花甲粉 | 花甲粉丝 锡纸花甲粉 | 1 碗 500 | LDE | glass-noodles 65, clam 70, enoki 40, tofu-skin 8, oil 12, chili 8, garlic 6, soy-sauce 8, salt 2`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
hot-dry-noodles | 热干面 | 武汉热干面 芝麻酱拌面 | 1 碗 350 | BL | fresh-noodles 155, sesame-paste 25, sesame-oil 6, pickled-mustard 12, radish 15, soy-sauce 10, scallion 5
zhajiang-noodles | 炸酱面 | 老北京炸酱面 杂酱面 | 1 碗 450 | LD | fresh-noodles 150, minced-pork 45, sweet-bean-paste 25, cucumber 50, mung-sprouts 30, radish 20, oil 8
scallion-oil-noodles | 葱油拌面 | 拌面 葱油面 | 1 碗 320 | BLD | fresh-noodles 150, scallion 25, oil 16, soy-sauce 16, sugar 5
biangbiang-noodles | 油泼面 | 油泼扯面 裤带面 | 1 碗 450 | LD | flour 140, rape-greens 50, mung-sprouts 30, oil 18, dried-chili 4, soy-sauce 10, vinegar 8, salt 1
chongqing-noodles | 重庆小面 | 小面 麻辣小面 / 豌杂面 | 1 碗 480 | BLD | fresh-noodles 145, rape-greens 50, peanut 8, minced-pork 15, oil 15, dried-chili 3, soy-sauce 15, pickled-mustard 8
dandan-noodles | 担担面 | 四川担担面 | 1 碗 350 | BLD | fresh-noodles 140, minced-pork 35, sesame-paste 8, peanut 6, rape-greens 30, oil 12, soy-sauce 12, dried-chili 3
cold-noodles | 鸡丝凉面 | 凉面 麻酱凉面 | 1 份 380 | LD | fresh-noodles 150, chicken-breast 40, cucumber 60, sesame-paste 15, soy-sauce 12, vinegar 10, oil 6, sugar 4
buckwheat-noodles | 荞麦冷面 | 荞麦面 冷面 朝鲜冷面 | 1 份 450 | LD | buckwheat 95, lean-beef 30, egg 25, cucumber 50, kimchi 30, pear 20, vinegar 12, soy-sauce 8, sugar 6
liangpi | 凉皮 | 陕西凉皮 / 米皮 擀面皮 | 1 份 350 | LD | flour 75, starch 10, cucumber 50, mung-sprouts 40, oil 12, vinegar 15, soy-sauce 8, dried-chili 3, garlic 4, salt 1
fried-noodles | 肉丝炒面 | 炒面 鸡蛋炒面 | 1 份 400 | LD | fresh-noodles 155, lean-pork 40, cabbage 70, carrot 20, egg 25, oil 16, soy-sauce 12, salt 1
beef-chow-fun | 干炒牛河 | 炒河粉 牛河 / 河粉 | 1 份 400 | LD | rice-noodles 95, lean-beef 70, mung-sprouts 60, garlic-chives 20, oil 20, soy-sauce 15
fried-rice-noodles | 炒米粉 | 星洲炒米粉 炒粉 / 炒米线 | 1 份 380 | LD | rice-noodles 90, egg 45, cabbage 60, carrot 20, mung-sprouts 30, oil 16, soy-sauce 10, salt 1
spaghetti-bolognese | 番茄肉酱意面 | 意面 肉酱面 意大利面 番茄意面 | 1 份 380 | LD | pasta 90, lean-beef 50, tomato 100, onion 30, ketchup 15, cheese 6, olive-oil 10, salt 2
guilin-noodles | 桂林米粉 | / 卤菜粉 干捞米粉 | 1 碗 450 | BLD | rice-noodles 95, lean-beef 40, peanut 12, long-beans 30, oil 10, soy-sauce 15, scallion 5`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
cabbage-dumplings | 猪肉白菜水饺 | 水饺 饺子 白菜猪肉饺子 猪肉水饺 / 蒸饺 | 15 个 330 | LD | flour 110, minced-pork 90, napa-cabbage 100, scallion 10, soy-sauce 8, sesame-oil 4, salt 2
chive-egg-dumplings | 韭菜鸡蛋水饺 | 韭菜鸡蛋饺子 / 韭菜饺子 素饺子 | 15 个 330 | LD | flour 110, garlic-chives 90, egg 80, glass-noodles 10, oil 10, salt 3
shrimp-dumplings-boiled | 三鲜虾仁水饺 | 虾仁水饺 虾仁饺子 / 三鲜水饺 | 15 个 330 | LD | flour 110, shrimp 70, minced-pork 40, garlic-chives 40, egg 25, sesame-oil 5, salt 3
potstickers | 煎饺 | 锅贴 生煎饺子 | 8 个 200 | BLD | flour 75, minced-pork 65, cabbage 50, oil 14, soy-sauce 6, salt 1
wonton-soup | 鲜肉馄饨 | 馄饨 云吞 抄手 小馄饨 扁肉 | 12 个 450 | BLD | flour 65, minced-pork 60, dried-seaweed 1, dried-shrimp 2, scallion 5, sesame-oil 3, salt 3
red-oil-wonton | 红油抄手 | 麻辣抄手 | 10 个 280 | BLD | flour 60, minced-pork 60, oil 14, dried-chili 3, soy-sauce 12, sugar 3`,
  },
  {
    group: 'staple',
    course: 'bite',
    rows: `
soup-dumplings | 小笼包 | 小笼汤包 灌汤包 / 蟹黄汤包 | 8 个 200 | BL | flour 70, minced-pork 85, soy-sauce 6, sugar 3, ginger 3, salt 1
pan-fried-buns | 生煎包 | 生煎 / 水煎包 | 4 个 200 | BL | flour 75, minced-pork 70, scallion 6, black-sesame 2, oil 12, soy-sauce 6, sugar 2
pork-bun | 鲜肉包子 | 肉包 肉包子 包子 猪肉大葱包子 | 1 个 100 | BL | flour 42, minced-pork 32, scallion 8, soy-sauce 4, oil 1
vegetable-bun | 香菇青菜包 | 菜包 菜包子 青菜包 / 素包子 | 1 个 100 | BL | flour 42, rape-greens 45, shiitake 10, oil 4, salt 1
bean-paste-bun | 豆沙包 | 红豆包 | 1 个 80 | BS | flour 35, red-bean-paste 28, sugar 2
custard-bun | 奶黄包 | / 流沙包 | 2 个 90 | BS | flour 35, milk-powder 5, egg 12, butter 5, sugar 10, condensed-milk 5
char-siu-bun | 叉烧包 | 蜜汁叉烧包 | 2 个 120 | BL | flour 48, lean-pork 28, pork-belly 8, sugar 7, oyster-sauce 5, oil 2
shaomai | 糯米烧麦 | 烧麦 烧卖 鲜肉烧卖 | 3 个 150 | B | flour 28, glutinous-rice 32, minced-pork 22, shiitake 10, soy-sauce 6, oil 3
har-gow | 水晶虾饺 | 虾饺 虾饺皇 | 4 个 120 | BL | starch 32, shrimp 60, bamboo-shoot 8, lard 4, salt 1
rice-rolls | 鲜虾肠粉 | 肠粉 广东肠粉 / 鸡蛋肠粉 | 1 份 250 | B | rice 45, starch 8, shrimp 35, egg 30, lettuce 20, oil 5, soy-sauce 12, sugar 2
flower-roll | 葱花卷 | 花卷 | 1 个 90 | BLD | flour 52, scallion 3, oil 3, salt 1
corn-bun | 玉米窝头 | 窝窝头 窝头 玉米面馒头 | 1 个 80 | BLD | corn-flour 28, flour 14, sugar 2
sponge-cake-steamed | 发糕 | 红糖发糕 / 红枣发糕 米糕 | 1 块 100 | BS | flour 45, jujube 8, brown-sugar 8
zongzi | 鲜肉粽子 | 粽子 肉粽 嘉兴粽子 | 1 个 160 | BS | glutinous-rice 68, pork-belly 30, soy-sauce 6, sugar 2
sweet-zongzi | 蜜枣粽 | 甜粽子 / 豆沙粽 碱水粽 | 1 个 130 | BS | glutinous-rice 58, jujube 12, sugar 5`,
  },
  {
    group: 'staple',
    course: 'bite',
    rows: `
youtiao | 油条 | 炸油条 大油条 | 1 根 60 | B | flour 37, oil 10, salt 0.8
jianbing | 煎饼果子 | 山东煎饼 杂粮煎饼 煎饼 | 1 份 220 | B | flour 40, mung-bean 20, egg 50, lettuce 15, sweet-bean-paste 12, oil 10, scallion 5
shouzhuabing | 手抓饼 | 鸡蛋手抓饼 台湾手抓饼 | 1 个 180 | B | flour 60, egg 45, ham-sausage 20, lettuce 15, oil 18, salt 1
egg-pancake | 鸡蛋灌饼 | 鸡蛋饼 鸡蛋煎饼 | 1 个 180 | B | flour 65, egg 60, lettuce 20, oil 14, sweet-bean-paste 8, salt 1
scallion-pancake | 葱油饼 | 葱花饼 / 千层饼 烙饼 酱香饼 饼 | 1 块 100 | BL | flour 55, scallion 8, oil 11, salt 1
roujiamo | 肉夹馍 | 腊汁肉夹馍 白吉馍 | 1 个 190 | BL | flour 70, pork-belly 35, lean-pork 35, green-pepper 12, cilantro 4, soy-sauce 6
chive-pockets | 韭菜盒子 | 韭菜鸡蛋盒子 菜盒子 | 1 个 150 | BL | flour 52, garlic-chives 45, egg 32, glass-noodles 4, oil 9, salt 1
sesame-ball | 麻团 | 芝麻球 麻球 煎堆 | 2 个 100 | BS | glutinous-rice 42, red-bean-paste 22, black-sesame 5, sugar 6, oil 10
pumpkin-cake | 南瓜饼 | 糯米南瓜饼 | 3 个 120 | BS | pumpkin 50, glutinous-rice 45, sugar 8, oil 9
sesame-flatbread | 芝麻烧饼 | 烧饼 黄桥烧饼 / 火烧 | 1 个 90 | B | flour 55, black-sesame 4, sesame-paste 4, oil 5, salt 1
guokui | 肉末锅盔 | 锅盔 / 梅干菜锅盔 | 1 个 140 | BL | flour 68, minced-pork 25, pickled-greens 12, oil 9
naan | 新疆烤馕 | 馕 烤馕 馕饼 | 半个 120 | BLD | flour 88, onion 5, black-sesame 1, oil 3, salt 1
sandwich | 火腿鸡蛋三明治 | 三明治 火腿三明治 鸡蛋三明治 | 1 个 180 | BL | toast 75, egg 40, ham-sausage 25, lettuce 15, tomato 20, mayonnaise 10
whole-wheat-sandwich | 全麦鸡胸三明治 | 鸡胸肉三明治 全麦三明治 | 1 个 200 | BL | whole-wheat-bread 80, chicken-breast 60, lettuce 20, tomato 30, cheese 10, mayonnaise 4`,
  },
  {
    group: 'staple',
    course: 'porridge',
    rows: `
rice-congee | 白米粥 | 白粥 大米粥 稀饭 粥 | 1 碗 300 | BD | rice 30
millet-congee | 小米粥 | 小米稀饭 / 黄米粥 | 1 碗 300 | BD | millet 30
century-egg-congee | 皮蛋瘦肉粥 | 瘦肉粥 皮蛋粥 | 1 碗 350 | BD | rice 35, century-egg 25, lean-pork 30, scallion 3, salt 2
eight-treasure-congee | 八宝粥 | 腊八粥 / 杂粮粥 五谷粥 | 1 碗 300 | BDS | glutinous-rice 15, black-rice 8, red-bean 8, mung-bean 5, lotus-seed 4, jujube 6, peanut 5, sugar 8
pumpkin-congee | 南瓜小米粥 | 南瓜粥 | 1 碗 300 | BD | millet 25, pumpkin 80
greens-congee | 青菜粥 | 蔬菜粥 菜粥 / 青菜瘦肉粥 | 1 碗 300 | BD | rice 30, rape-greens 40, lean-pork 12, oil 2, salt 1.5
seafood-congee | 潮汕海鲜粥 | 海鲜粥 / 虾粥 砂锅粥 | 1 碗 400 | BD | rice 45, shrimp 60, scallop 15, ginger 4, celery 10, oil 3, salt 2.5
sweet-potato-congee | 红薯粥 | 地瓜粥 番薯粥 | 1 碗 300 | BD | rice 25, sweet-potato 60
oatmeal | 牛奶燕麦粥 | 燕麦粥 牛奶麦片 / 燕麦牛奶 | 1 碗 300 | B | oats 40, milk 220
purple-rice-congee | 黑米粥 | 紫米粥 黑米红枣粥 | 1 碗 300 | BD | black-rice 25, glutinous-rice 10, jujube 6, sugar 5
tofu-pudding | 咸豆腐脑 | 豆腐脑 老豆腐脑 / 豆花 | 1 碗 350 | B | silken-tofu 250, wood-ear 10, egg 10, pickled-mustard 8, starch 6, soy-sauce 10, oil 3
hulatang | 胡辣汤 | 逍遥镇胡辣汤 糊辣汤 | 1 碗 350 | B | flour 22, lean-beef 25, glass-noodles 12, wood-ear 15, starch 8, oil 4, vinegar 5, salt 3`,
  },
  {
    group: 'protein',
    course: 'egg',
    rows: `
tea-egg | 茶叶蛋 | 五香茶叶蛋 / 卤蛋 | 1 个 50 | BS | egg 50, soy-sauce 3
fried-egg | 煎蛋 | 煎鸡蛋 荷包蛋 煎荷包蛋 太阳蛋 炸蛋 | 1 个 50 | B | egg 52, oil 5, salt 0.3
steamed-egg | 蒸蛋羹 | 鸡蛋羹 蒸蛋 水蒸蛋 / 肉末蒸蛋 | 1 碗 200 | BLD | egg 90, sesame-oil 2, soy-sauce 4, salt 1
scrambled-eggs | 滑嫩炒蛋 | 炒鸡蛋 炒蛋 / 美式炒蛋 | 1 份 120 | B | egg 105, milk 15, butter 6, salt 1`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
twice-cooked-pork | 回锅肉 | 蒜苗回锅肉 川味回锅肉 | 1 份 220 | LD | pork-belly 110, green-pepper 60, onion 30, oil 6, chili-bean-paste 12, sugar 3
braised-pork-belly | 红烧肉 | / 东坡肉 毛氏红烧肉 | 1 份 160 | LD | pork-belly 150, soy-sauce 14, sugar 10, ginger 3
shredded-pork-garlic | 鱼香肉丝 | 鱼香里脊丝 | 1 份 250 | LD | lean-pork 100, wood-ear 50, carrot 40, bamboo-shoot 30, oil 18, chili-bean-paste 10, soy-sauce 6, vinegar 6, sugar 8, starch 5
pepper-pork-strips | 青椒炒肉丝 | 青椒肉丝 尖椒肉丝 / 芹菜炒肉 | 1 份 220 | LD | lean-pork 100, green-pepper 110, oil 13, soy-sauce 8, starch 3, salt 1
hunan-pork | 农家小炒肉 | 小炒肉 辣椒炒肉 湖南小炒肉 | 1 份 230 | LD | pork-belly 50, lean-pork 60, green-pepper 100, chili 15, oil 10, soy-sauce 10, salt 1
garlic-scape-pork | 蒜苔炒肉 | 蒜薹炒肉 / 蒜苗炒肉 | 1 份 230 | LD | lean-pork 80, garlic-chives 130, oil 13, soy-sauce 8, salt 1
moo-shu-pork | 木须肉 | 木樨肉 / 木耳炒肉 | 1 份 250 | LD | lean-pork 70, egg 55, wood-ear 50, cucumber 60, oil 15, soy-sauce 8, salt 1
sweet-sour-pork | 糖醋里脊 | / 咕咾肉 咕噜肉 菠萝咕噜肉 | 1 份 220 | LD | lean-pork 120, starch 25, egg 10, oil 20, ketchup 25, sugar 15, vinegar 10, salt 1
guo-bao-rou | 锅包肉 | 东北锅包肉 / 小酥肉 溜肉段 | 1 份 220 | LD | lean-pork 120, starch 40, oil 22, sugar 20, vinegar 15, carrot 10, soy-sauce 3
sweet-sour-ribs | 糖醋排骨 | 糖醋小排 / 无锡排骨 | 1 份 180 | LD | pork-ribs 150, sugar 15, vinegar 12, soy-sauce 10, oil 6 | 72 去骨
braised-ribs | 红烧排骨 | / 土豆炖排骨 | 1 份 230 | LD | pork-ribs 140, potato 60, soy-sauce 12, sugar 5, oil 5 | 76 去骨
steamed-ribs | 豉汁蒸排骨 | 蒸排骨 豆豉排骨 | 1 份 160 | BLD | pork-ribs 130, starch 6, soy-sauce 8, garlic 5, oil 3 | 74 去骨
rice-flour-pork | 粉蒸肉 | 荷叶粉蒸肉 | 1 份 200 | LD | pork-belly 100, rice 25, sweet-potato 50, soy-sauce 10, fermented-tofu 4
mei-cai-pork | 梅菜扣肉 | 梅干菜扣肉 扣肉 | 1 份 190 | LD | pork-belly 130, pickled-greens 45, soy-sauce 8, sugar 5
lion-head | 红烧狮子头 | 狮子头 / 四喜丸子 肉丸子 | 1 个 150 | LD | minced-pork 105, yam 15, egg 10, starch 6, soy-sauce 8, sugar 3, oil 4
jing-jiang-pork | 京酱肉丝 | / 酱爆肉丝 | 1 份 200 | LD | lean-pork 120, sweet-bean-paste 22, scallion 35, tofu-sheet 20, oil 12, sugar 4
braised-trotter | 红烧猪蹄 | / 卤猪蹄 酱猪蹄 黄豆猪蹄 | 1 份 180 | LD | pork-trotter 150, soybean 8, soy-sauce 14, sugar 6 | 62 去骨
stir-fried-liver | 爆炒猪肝 | 炒猪肝 / 熘肝尖 | 1 份 200 | LD | pork-liver 120, green-pepper 50, onion 20, oil 14, soy-sauce 8, starch 4
braised-intestine | 溜肥肠 | / 红烧肥肠 干锅肥肠 九转大肠 | 1 份 200 | LD | pork-intestine 130, green-pepper 60, oil 8, soy-sauce 10, chili 5, sugar 3
cured-pork-bamboo | 腊肉炒笋 | 冬笋炒腊肉 / 腊肉炒蒜苗 | 1 份 200 | LD | cured-pork 55, bamboo-shoot 120, garlic 10, oil 6, chili 5
char-siu | 蜜汁叉烧 | 叉烧肉 叉烧 | 1 份 120 | LD | lean-pork 110, pork-belly 25, honey 10, soy-sauce 10, oil 2
maoxuewang | 毛血旺 | 重庆毛血旺 | 1 份 400 | LD | pork-blood 120, beef-tripe 60, luncheon-meat 40, soy-sprouts 80, celtuce 50, hotpot-base 20, oil 12, chili 5
mala-xiangguo | 麻辣香锅 | 干锅 香辣锅 | 1 份 400 | LD | lean-beef 50, luncheon-meat 40, shrimp 40, potato 80, lotus-root 60, celtuce 50, wood-ear 30, hotpot-base 20, oil 18, dried-chili 3
maocai | 冒菜 | 冒牛肉 | 1 份 450 | LD | beef-tripe 50, lean-beef 50, luncheon-meat 30, napa-cabbage 80, potato 60, lotus-root 50, glass-noodles 20, hotpot-base 22, salt 1`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
beef-stir-fry | 小炒黄牛肉 | / 小炒牛肉 尖椒牛肉 青椒牛肉 | 1 份 220 | LD | lean-beef 120, celery 50, chili 25, cilantro 10, oil 17, soy-sauce 10, starch 3
beef-potato-stew | 土豆炖牛肉 | 土豆烧牛肉 土豆牛腩 / 萝卜牛腩 红烧牛肉 | 1 份 280 | LD | beef-brisket 50, lean-beef 70, potato 120, carrot 30, soy-sauce 14, oil 6, sugar 4
tomato-brisket | 番茄炖牛腩 | 番茄牛腩 西红柿牛腩 | 1 份 300 | LD | beef-brisket 70, lean-beef 40, tomato 160, onion 20, ketchup 8, salt 2
boiled-beef | 水煮牛肉 | 水煮肉片 麻辣水煮牛肉 | 1 份 350 | LD | lean-beef 130, soy-sprouts 90, lettuce 60, oil 28, dried-chili 5, chili-bean-paste 12, starch 6, salt 1
black-pepper-beef | 黑椒牛柳 | / 黑椒牛肉粒 杭椒牛柳 | 1 份 220 | LD | lean-beef 130, onion 50, bell-pepper 40, oil 15, oyster-sauce 10, soy-sauce 6, starch 4
beef-and-eggs | 滑蛋牛肉 | 鸡蛋炒牛肉 | 1 份 220 | LD | lean-beef 90, egg 110, oil 16, soy-sauce 5, starch 3, salt 1
soy-beef | 酱牛肉 | 卤牛肉 五香牛肉 卤牛腱 | 1 份 100 | LDS | lean-beef 150, soy-sauce 12, sugar 2
beef-offal-slices | 夫妻肺片 | 麻辣牛肉片 / 凉拌牛肉 | 1 份 180 | LD | lean-beef 70, beef-tripe 70, celery 30, oil 14, peanut 6, soy-sauce 8, dried-chili 3, cilantro 4
steak | 黑椒牛排 | 牛排 煎牛排 西冷牛排 | 1 块 180 | LD | lean-beef 170, beef-brisket 40, butter 6, salt 2
enoki-beef | 酸汤肥牛 | 金针菇肥牛 肥牛卷 | 1 份 350 | LD | beef-brisket 90, enoki 120, chili 5, oil 6, vinegar 5, salt 2.5
cumin-lamb | 孜然羊肉 | 孜然炒羊肉 | 1 份 180 | LD | lamb 140, onion 40, cilantro 10, oil 10, dried-chili 2, salt 2
scallion-lamb | 葱爆羊肉 | 大葱羊肉 | 1 份 200 | LD | lamb 130, scallion 70, oil 12, soy-sauce 10
lamb-stew | 红烧羊肉 | / 羊蝎子 清炖羊肉 羊肉煲 | 1 份 280 | LD | lamb 140, carrot 60, radish 60, soy-sauce 12, oil 5, sugar 3 | 80 去骨`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
kung-pao-chicken | 宫保鸡丁 | 宫爆鸡丁 | 1 份 230 | LD | chicken-breast 120, peanut 20, cucumber 40, scallion 15, oil 15, soy-sauce 8, sugar 8, vinegar 6, dried-chili 2, starch 4
spicy-fried-chicken | 辣子鸡 | 重庆辣子鸡 歌乐山辣子鸡 | 1 份 200 | LD | chicken 150, dried-chili 8, oil 22, black-sesame 2, garlic 6, soy-sauce 6, salt 1 | 72 去骨
cola-wings | 可乐鸡翅 | / 红烧鸡翅 卤鸡翅 | 4 个 160 | LD | chicken-wing 140, cola 60, soy-sauce 10, oil 5 | 70 去骨
white-cut-chicken | 白切鸡 | 白斩鸡 / 盐焗鸡 | 1 份 150 | LD | chicken 150, ginger 4, scallion 5, oil 6, salt 1.5 | 68 去骨
mouthwatering-chicken | 口水鸡 | / 棒棒鸡 凉拌鸡 手撕鸡 | 1 份 180 | LD | chicken 140, cucumber 30, oil 12, peanut 6, soy-sauce 10, dried-chili 3, sugar 3
three-cup-chicken | 三杯鸡 | 台式三杯鸡 | 1 份 200 | LD | chicken-leg 150, sesame-oil 8, soy-sauce 14, sugar 6, garlic 8, ginger 6 | 74 去骨
big-plate-chicken | 新疆大盘鸡 | 大盘鸡 / 土豆烧鸡 土豆鸡块 鸡公煲 | 1 份 400 | LD | chicken 130, potato 130, green-pepper 40, fresh-noodles 50, oil 15, chili-bean-paste 8, soy-sauce 8, dried-chili 2 | 82 去骨
mushroom-chicken | 香菇滑鸡 | 香菇蒸鸡 / 小鸡炖蘑菇 | 1 份 220 | LD | chicken-leg 140, shiitake 60, oil 4, oyster-sauce 8, starch 4, salt 1 | 76 去骨
pan-fried-chicken-breast | 香煎鸡胸肉 | 煎鸡胸肉 鸡胸肉煎 黑椒鸡胸 | 1 块 130 | LD | chicken-breast 160, olive-oil 5, salt 1.5
orleans-chicken-leg | 奥尔良烤鸡腿 | 烤鸡腿 / 卤鸡腿 烤鸡 | 1 只 120 | LD | chicken-leg 140, honey 5, salt 1.5, dried-chili 1 | 74 去骨
braised-chicken-feet | 卤鸡爪 | / 柠檬鸡爪 泡椒凤爪 虎皮凤爪 | 5 只 130 | LDS | chicken-feet 115, soy-sauce 10, chili 5, sugar 2 | 62 去骨
chicken-gizzards-fried | 爆炒鸡胗 | / 泡椒鸡胗 炒鸡杂 | 1 份 180 | LD | chicken-gizzard 120, celery 40, chili 15, oil 13, soy-sauce 8, salt 1
beer-duck | 啤酒鸭 | / 姜母鸭 红烧鸭 | 1 份 220 | LD | duck 150, potato 40, green-pepper 20, soy-sauce 12, sugar 4, ginger 6 | 74 去骨
peking-duck | 北京烤鸭 | 烤鸭 片皮鸭 / 烤鸭卷饼 | 1 份 200, 1 只 800 | LD | roast-duck-meat 100, flour 35, cucumber 25, scallion 12, sweet-bean-paste 12
salted-duck | 南京盐水鸭 | 盐水鸭 / 板鸭 酱鸭 | 1 份 130 | LD | duck 140, salt 3 | 70 去骨
duck-neck | 卤鸭脖 | 鸭脖 麻辣鸭脖 | 1 份 100 | S | duck-wing 110, soy-sauce 8, sugar 4, dried-chili 2, oil 2 | 55 去骨`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
steamed-bass | 清蒸鲈鱼 | 清蒸鱼 蒸鱼 / 葱油鲈鱼 | 1 份 180 | LD | sea-bass 180, scallion 10, ginger 5, oil 8, soy-sauce 12 | 60 去骨
braised-fish | 红烧鱼 | 红烧草鱼 / 糖醋鱼 松鼠桂鱼 干烧鱼 鱼 | 1 份 200 | LD | grass-carp 170, oil 15, soy-sauce 12, sugar 6, vinegar 5, ginger 4 | 62 去骨
pickled-fish | 酸菜鱼 | 老坛酸菜鱼 金汤酸菜鱼 | 1 份 400 | LD | grass-carp 180, pickled-greens 90, oil 20, chili 8, starch 6, garlic 5, salt 1 | 88 去骨
boiled-fish | 水煮鱼 | 沸腾鱼 麻辣水煮鱼 | 1 份 400 | LD | grass-carp 180, soy-sprouts 110, oil 32, dried-chili 6, chili-bean-paste 12, starch 6, salt 1 | 88 去骨
grilled-fish | 重庆烤鱼 | 烤鱼 万州烤鱼 香辣烤鱼 | 1 份 350 | LDE | grass-carp 180, potato 50, celery 40, soy-sprouts 40, oil 26, chili-bean-paste 12, dried-chili 4, peanut 6, salt 1 | 80 去骨
chili-fish-head | 剁椒鱼头 | 剁椒蒸鱼 | 1 份 250 | LD | grass-carp 190, chili 35, oil 12, garlic 6, soy-sauce 6, salt 2 | 55 去骨
fried-hairtail | 香煎带鱼 | / 红烧带鱼 炸带鱼 糖醋带鱼 | 1 份 150 | LD | hairtail 150, flour 8, oil 13, soy-sauce 6, salt 1 | 78 去骨
pan-fried-salmon | 香煎三文鱼 | 煎三文鱼 烤三文鱼 | 1 块 130 | LD | salmon 150, olive-oil 4, lemon 5, salt 1.5
boiled-shrimp | 白灼虾 | 盐水虾 水煮虾 清蒸虾 | 10 只 100 | LD | shrimp 115, soy-sauce 8, ginger 3 | 60 去壳
braised-prawns | 油焖大虾 | / 红烧大虾 椒盐虾 蒜蓉虾 | 8 只 130 | LD | shrimp 125, oil 13, soy-sauce 10, sugar 7, ginger 4 | 64 去壳
shrimp-broccoli | 西兰花炒虾仁 | 虾仁西兰花 虾仁炒蔬菜 | 1 份 250 | LD | shrimp 100, broccoli 140, carrot 15, oil 11, starch 3, salt 2
shrimp-eggs | 虾仁滑蛋 | 虾仁炒蛋 虾仁炒鸡蛋 | 1 份 200 | LD | shrimp 70, egg 120, oil 13, starch 2, salt 1.5
garlic-scallops | 蒜蓉粉丝蒸扇贝 | 蒜蓉扇贝 粉丝扇贝 | 6 个 180 | LD | scallop 110, glass-noodles 22, garlic 20, oil 10, soy-sauce 6 | 50 去壳
grilled-oysters | 蒜蓉烤生蚝 | 烤生蚝 生蚝烧烤 蒜蓉生蚝 | 5 只 130 | DE | oyster 100, garlic 20, oil 10, soy-sauce 5 | 22 去壳
spicy-crayfish | 麻辣小龙虾 | 蒜蓉小龙虾 十三香小龙虾 | 1 份 150 | DE | crayfish 150, oil 18, dried-chili 4, garlic 10, soy-sauce 8, salt 1.5 | 28 去壳
steamed-crab | 清蒸大闸蟹 | 清蒸螃蟹 蒸螃蟹 / 香辣蟹 | 1 只 85 | D | crab 88, ginger 3, vinegar 5 | 42 去壳
spicy-clams | 爆炒花蛤 | 辣炒花甲 炒蛤蜊 | 1 份 150 | DE | clam 130, chili 8, garlic 6, oil 10, soy-sauce 5 | 40 去壳
stir-fried-squid | 爆炒鱿鱼 | 炒鱿鱼须 / 铁板鱿鱼 | 1 份 200 | LDE | squid 150, onion 40, green-pepper 20, oil 12, soy-sauce 8, chili-bean-paste 5`,
  },
  {
    group: 'meal',
    course: 'main',
    rows: `
tomato-eggs | 番茄炒蛋 | 西红柿炒鸡蛋 番茄炒鸡蛋 西红柿炒蛋 番茄鸡蛋 | 1 份 260 | LD | tomato 170, egg 110, oil 14, salt 2, sugar 4
chive-eggs | 韭菜炒鸡蛋 | 韭菜炒蛋 / 韭黄炒蛋 香椿炒蛋 | 1 份 200 | LD | garlic-chives 100, egg 110, oil 13, salt 2
bitter-melon-eggs | 苦瓜炒蛋 | 苦瓜炒鸡蛋 / 丝瓜炒蛋 | 1 份 220 | LD | bitter-melon 130, egg 100, oil 13, salt 2
cucumber-eggs | 黄瓜炒鸡蛋 | / 木耳炒鸡蛋 洋葱炒蛋 | 1 份 240 | LD | cucumber 130, egg 100, wood-ear 20, oil 13, salt 2
mapo-tofu | 麻婆豆腐 | 麻辣豆腐 / 肉末豆腐 | 1 份 280 | LD | tofu 200, minced-pork 30, oil 14, chili-bean-paste 12, soy-sauce 4, starch 4, scallion 4
home-style-tofu | 家常豆腐 | / 红烧豆腐 煎豆腐 铁板豆腐 | 1 份 260 | LD | tofu 190, wood-ear 30, green-pepper 30, oil 17, soy-sauce 10, starch 3
century-egg-tofu | 皮蛋豆腐 | / 凉拌豆腐 小葱拌豆腐 | 1 份 250 | LD | silken-tofu 200, century-egg 45, soy-sauce 8, sesame-oil 4, scallion 4
braised-tofu-skin | 凉拌腐竹 | 拌腐竹 / 红烧腐竹 | 1 份 160 | LD | tofu-skin 40, cucumber 40, carrot 20, oil 6, soy-sauce 6, vinegar 4, salt 1
pepper-dried-tofu | 香干炒肉 | 芹菜炒香干 香干炒芹菜 青椒炒豆干 | 1 份 220 | LD | dried-tofu 90, lean-pork 40, celery 80, oil 12, soy-sauce 6, salt 1`,
  },
  {
    group: 'vegetable',
    course: 'side',
    rows: `
stir-fried-greens | 清炒上海青 | 炒青菜 炒油菜 / 清炒时蔬 清炒小白菜 炒时蔬 菜 | 1 份 200 | LD | rape-greens 220, oil 10, garlic 4, salt 2
mushroom-greens | 香菇青菜 | 香菇油菜 蘑菇青菜 | 1 份 220 | LD | rape-greens 160, shiitake 60, oil 11, oyster-sauce 6, salt 1.5
garlic-broccoli | 蒜蓉西兰花 | 清炒西兰花 炒西兰花 | 1 份 200 | LD | broccoli 200, garlic 6, oil 9, salt 2
oyster-lettuce | 蚝油生菜 | 蒜蓉生菜 白灼生菜 | 1 份 200 | LD | lettuce 210, oyster-sauce 12, garlic 5, oil 8, salt 0.5
garlic-water-spinach | 蒜蓉空心菜 | 炒空心菜 / 腐乳空心菜 | 1 份 200 | LD | water-spinach 220, garlic 6, oil 11, salt 2
stir-fried-spinach | 清炒菠菜 | 炒菠菜 / 凉拌菠菜 果仁菠菜 | 1 份 180 | LD | spinach 210, garlic 4, oil 9, salt 2
garlic-leaf-lettuce | 清炒油麦菜 | 蒜蓉油麦菜 / 豆豉鲮鱼油麦菜 | 1 份 200 | LD | leaf-lettuce 220, garlic 6, oil 10, salt 2
blanched-choy-sum | 白灼菜心 | 广东菜心 炒菜心 / 白灼时蔬 | 1 份 200 | LD | choy-sum 210, oil 5, soy-sauce 10, sugar 1
vinegar-cabbage | 醋溜白菜 | 炒白菜 / 酸辣白菜 | 1 份 220 | LD | napa-cabbage 240, vinegar 10, oil 10, sugar 3, salt 2
hand-torn-cabbage | 手撕包菜 | 炝炒圆白菜 干锅包菜 炒包菜 | 1 份 200 | LD | cabbage 210, pork-belly 10, oil 10, soy-sauce 6, dried-chili 1, salt 1
dry-fried-beans | 干煸四季豆 | / 干煸豆角 炒豆角 四季豆炒肉 | 1 份 200 | LD | green-beans 200, minced-pork 20, oil 18, pickled-mustard 6, dried-chili 2, salt 1
shredded-potato | 酸辣土豆丝 | 土豆丝 炒土豆丝 青椒土豆丝 醋溜土豆丝 | 1 份 200 | LD | potato 190, green-pepper 20, oil 12, vinegar 8, dried-chili 1, salt 2
di-san-xian | 地三鲜 | 东北地三鲜 | 1 份 250 | LD | eggplant 110, potato 90, green-pepper 50, oil 26, soy-sauce 10, sugar 4, garlic 5, starch 3
braised-eggplant | 红烧茄子 | 烧茄子 / 肉末茄子 | 1 份 230 | LD | eggplant 210, minced-pork 15, oil 22, soy-sauce 10, sugar 5, garlic 6
fish-fragrant-eggplant | 鱼香茄子 | 鱼香茄子煲 茄子煲 | 1 份 240 | LD | eggplant 210, minced-pork 20, oil 20, chili-bean-paste 10, sugar 6, vinegar 5, starch 3
smashed-cucumber | 拍黄瓜 | 凉拌黄瓜 蒜泥黄瓜 刀拍黄瓜 | 1 份 180 | LD | cucumber 180, garlic 6, sesame-oil 4, vinegar 8, soy-sauce 5, salt 1
wood-ear-salad | 凉拌木耳 | / 凉拌黑木耳 洋葱拌木耳 | 1 份 150 | LD | wood-ear 130, onion 15, chili 4, sesame-oil 4, vinegar 8, soy-sauce 6, salt 0.5
kelp-salad | 凉拌海带丝 | 海带丝凉拌 拌海带 | 1 份 150 | LD | kelp 140, garlic 5, sesame-oil 4, vinegar 6, soy-sauce 5, sugar 1
tiger-skin-peppers | 虎皮青椒 | 虎皮尖椒 炒青椒 | 1 份 180 | LD | green-pepper 200, oil 14, soy-sauce 8, vinegar 6, sugar 3
dry-pot-cauliflower | 干锅花菜 | 炒花菜 有机花菜 / 番茄炒花菜 | 1 份 220 | LD | cauliflower 200, pork-belly 20, oil 11, soy-sauce 8, chili 5, salt 1
stir-fried-sprouts | 清炒豆芽 | 炒豆芽 醋溜豆芽 炒绿豆芽 | 1 份 180 | LD | mung-sprouts 200, scallion 5, oil 9, vinegar 4, salt 2
lotus-pond-stir-fry | 荷塘小炒 | / 山药炒木耳 木耳山药 | 1 份 220 | LD | lotus-root 70, yam 40, wood-ear 30, carrot 20, peas 40, oil 10, salt 2
stir-fried-lotus-root | 清炒藕片 | 炒藕片 / 糖醋藕片 桂花糯米藕 | 1 份 200 | LD | lotus-root 190, oil 10, vinegar 4, salt 2
napa-in-broth | 上汤娃娃菜 | / 蒜蓉娃娃菜 蒸娃娃菜 | 1 份 280 | LD | napa-cabbage 230, century-egg 15, ham-sausage 10, garlic 5, oil 6, salt 2
stir-fried-pumpkin | 清炒南瓜 | 南瓜丝 / 咸蛋黄焗南瓜 | 1 份 200 | LD | pumpkin 210, salted-duck-egg 12, oil 9, salt 1
king-mushroom-fried | 黑椒杏鲍菇 | 炒杏鲍菇 / 手撕杏鲍菇 炒蘑菇 | 1 份 180 | LD | king-mushroom 190, oil 11, soy-sauce 8, oyster-sauce 4
loofah-edamame | 毛豆炒丝瓜 | / 清炒丝瓜 炒西葫芦 | 1 份 220 | LD | loofah 180, edamame 40, oil 9, salt 2
asparagus-fried | 清炒芦笋 | 炒芦笋 / 芦笋虾仁 | 1 份 180 | LD | asparagus 190, shrimp 15, oil 8, salt 1.5
okra-blanched | 白灼秋葵 | 凉拌秋葵 | 1 份 150 | LD | okra 150, soy-sauce 8, sesame-oil 3, garlic 3`,
  },
  {
    group: 'soup',
    course: 'soup',
    rows: `
tomato-egg-soup | 番茄鸡蛋汤 | 西红柿鸡蛋汤 番茄蛋花汤 番茄蛋汤 | 1 碗 300 | LD | tomato 70, egg 25, oil 3, starch 2, salt 1.8
seaweed-egg-soup | 紫菜蛋花汤 | 紫菜汤 蛋花汤 / 汤 | 1 碗 300 | LD | dried-seaweed 3, egg 25, dried-shrimp 1, sesame-oil 2, salt 1.6
winter-melon-rib-soup | 冬瓜排骨汤 | / 冬瓜汤 排骨汤 冬瓜丸子汤 | 1 碗 350 | LD | winter-melon 110, pork-ribs 50, ginger 2, salt 2
corn-rib-soup | 玉米排骨汤 | 玉米胡萝卜排骨汤 玉米汤 | 1 碗 350 | LD | corn 50, carrot 25, pork-ribs 50, ginger 2, salt 2
lotus-root-rib-soup | 莲藕排骨汤 | 藕汤 排骨藕汤 | 1 碗 350 | LD | lotus-root 80, pork-ribs 55, ginger 2, salt 2
crucian-tofu-soup | 鲫鱼豆腐汤 | 鱼汤 / 鱼头豆腐汤 | 1 碗 350 | LD | crucian-carp 60, tofu 60, oil 5, ginger 3, scallion 3, salt 2
chicken-soup | 老母鸡汤 | 鸡汤 土鸡汤 炖鸡汤 / 乌鸡汤 椰子鸡 猪肚鸡 | 1 碗 350 | LD | chicken 70, shiitake 15, goji 3, ginger 3, salt 2
hot-sour-soup | 酸辣汤 | / 酸辣肚丝汤 冬阴功汤 冬阴功 | 1 碗 300 | LD | tofu 40, egg 20, wood-ear 15, bamboo-shoot 15, starch 8, vinegar 12, soy-sauce 6, oil 3, salt 1
borscht | 罗宋汤 | / 番茄牛肉汤 蔬菜汤 | 1 碗 350 | LD | tomato 70, potato 40, cabbage 40, carrot 20, lean-beef 30, ketchup 8, butter 4, salt 2
mushroom-soup | 菌菇汤 | 蘑菇汤 鲜菌汤 / 奶油蘑菇汤 | 1 碗 300 | LD | mushroom 40, enoki 30, shiitake 20, tofu 30, oil 3, salt 2
lamb-soup | 羊肉汤 | 单县羊汤 / 羊汤 羊杂汤 | 1 碗 400 | BLD | lamb 70, radish 50, cilantro 5, salt 2.5
white-fungus-soup | 银耳莲子羹 | 银耳汤 银耳羹 / 冰糖雪梨 雪梨银耳汤 | 1 碗 250 | S | white-fungus 5, lotus-seed 5, jujube 6, goji 2, sugar 14
mung-bean-soup | 绿豆汤 | 绿豆沙 冰镇绿豆汤 | 1 碗 250 | S | mung-bean 20, sugar 10
red-bean-soup | 红豆汤 | / 红豆薏米水 | 1 碗 250 | S | red-bean 22, coix 6, sugar 10
kelp-tofu-soup | 海带豆腐汤 | / 味噌汤 海带汤 大酱汤 味增汤 | 1 碗 300 | LD | kelp 50, tofu 50, sweet-bean-paste 8, oil 2, salt 0.8
tangyuan | 黑芝麻汤圆 | 汤圆 元宵 芝麻汤圆 | 6 个 250 | BS | glutinous-rice 55, black-sesame 14, lard 8, sugar 14
jiuniang-balls | 酒酿圆子 | 酒酿小圆子 / 醪糟圆子 酒酿蛋花 | 1 碗 300 | BS | glutinous-rice 45, rice-wine 15, egg 15, sugar 12`,
  },
  {
    group: 'meal',
    course: 'bowl',
    rows: `
mutton-hotpot | 老北京涮羊肉 | 涮羊肉 铜锅涮肉 | 1 份 500 | DE | lamb 180, napa-cabbage 120, tofu 60, glass-noodles 20, sesame-paste 25, fermented-tofu 5, soy-sauce 5
spicy-hotpot | 麻辣火锅 | 火锅 重庆火锅 牛油火锅 / 串串香 | 1 份 550 | DE | beef-brisket 70, beef-tripe 70, luncheon-meat 30, lettuce 80, potato 60, enoki 50, dried-tofu 40, hotpot-base 30, sesame-oil 15, garlic 8`,
  },
  {
    group: 'snack',
    course: 'treat',
    rows: `
oden | 关东煮 | 便利店关东煮 | 1 份 300 | LDS | radish 90, fish-ball 60, egg 50, konjac 50, tofu 40, kelp 20, soy-sauce 8
lamb-skewers | 羊肉串 | 烤羊肉串 / 烧烤 烤串 炸串 | 5 串 120 | DE | lamb 150, oil 5, dried-chili 2, salt 2
grilled-wings | 烤鸡翅 | 奥尔良烤翅 蜜汁烤翅 | 2 个 90 | DE | chicken-wing 95, honey 6, oil 3, salt 1 | 70 去骨
grilled-eggplant | 蒜蓉烤茄子 | 烤茄子 | 1 份 220 | DE | eggplant 240, garlic 20, oil 18, soy-sauce 8, chili 4
grilled-cold-noodles | 烤冷面 | 东北烤冷面 | 1 份 250 | SE | buckwheat 40, flour 25, egg 50, ham-sausage 25, onion 15, ketchup 10, oil 12, vinegar 4
stinky-tofu | 长沙臭豆腐 | 臭豆腐 炸臭豆腐 | 1 份 150 | SE | tofu 140, oil 16, soy-sauce 8, chili 5, garlic 4
takoyaki | 章鱼小丸子 | 章鱼烧 | 6 个 150 | SE | flour 40, squid 30, egg 25, cabbage 20, mayonnaise 10, oil 8, soy-sauce 5
chicken-cutlet | 炸鸡排 | 鸡排 台式大鸡排 / 盐酥鸡 | 1 份 200 | LSE | chicken-breast 150, flour 30, egg 10, oil 22, salt 2
candied-hawthorn | 冰糖葫芦 | 糖葫芦 / 草莓糖葫芦 | 1 串 120 | S | hawthorn 90, sugar 32
tteokbokki | 韩式炒年糕 | 炒年糕 / 辣炒年糕 | 1 份 300 | LDS | rice-cake 200, fish-ball 40, cabbage 30, egg 25, chili-bean-paste 12, sugar 12, oil 5
spicy-potatoes | 狼牙土豆 | / 烤土豆 炸洋芋 孜然土豆 | 1 份 200 | SE | potato 200, oil 15, chili 4, cilantro 4, vinegar 5, salt 2
cold-jelly | 川北凉粉 | 凉粉 / 伤心凉粉 | 1 份 250 | LS | starch 35, oil 10, dried-chili 3, soy-sauce 12, vinegar 10, garlic 4, peanut 5
ice-jelly | 红糖冰粉 | 冰粉 | 1 碗 300 | S | starch 5, brown-sugar 20, raisins 6, peanut 5, watermelon 30`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
beef-burger | 牛肉汉堡 | 汉堡 汉堡包 芝士汉堡 | 1 个 210 | LD | toast 70, lean-beef 60, beef-brisket 25, cheese 14, lettuce 15, tomato 20, mayonnaise 8, ketchup 8
chicken-burger | 香辣鸡腿堡 | 鸡腿堡 鸡肉汉堡 鸡腿汉堡 | 1 个 210 | LD | toast 75, chicken-leg 85, flour 15, oil 8, lettuce 15, mayonnaise 13, salt 1
pizza | 芝士披萨 | 披萨 pizza 比萨 意式披萨 培根披萨 | 2 块 220 | LD | flour 85, mozzarella 50, tomato 30, bacon 20, ketchup 12, green-pepper 12, olive-oil 7, salt 1
chicken-wrap | 墨西哥鸡肉卷 | 鸡肉卷 / 卷饼 | 1 个 200 | LD | flour 48, chicken-breast 60, lettuce 25, cucumber 20, sweet-bean-paste 10, oil 14, mayonnaise 8
hot-dog | 热狗 | 热狗面包 香肠面包 | 1 个 130 | BLS | toast 60, ham-sausage 55, ketchup 8, mayonnaise 5`,
  },
  {
    group: 'snack',
    course: 'treat',
    rows: `
candied-sweet-potato | 拔丝地瓜 | 拔丝红薯 / 拔丝山药 | 1 份 200 | LDS | sweet-potato 170, sugar 35, oil 14
french-fries | 薯条 | 炸薯条 | 1 份 110 | LS | potato 180, oil 17, salt 0.8
fried-chicken | 炸鸡腿 | 炸鸡 原味鸡 | 1 只 120 | LD | chicken-leg 100, flour 18, oil 11, salt 1.5 | 78 去骨
chicken-nuggets | 鸡米花 | 鸡块 | 1 份 110 | LS | chicken-breast 70, flour 20, oil 17, salt 1.2`,
  },
  {
    group: 'meal',
    course: 'bowl',
    rows: `
chicken-salad | 鸡胸肉沙拉 | 鸡肉沙拉 减脂沙拉 轻食沙拉 / 轻食 | 1 份 320 | LD | chicken-breast 110, lettuce 90, tomato 50, cucumber 40, corn 30, egg 25, olive-oil 7, vinegar 6, salt 1
vegetable-salad | 蔬菜沙拉 | 田园沙拉 / 沙拉 凯撒沙拉 大拌菜 | 1 份 250 | LD | lettuce 110, tomato 50, cucumber 50, bell-pepper 25, olive-oil 9, vinegar 8, salt 1
tuna-salad | 金枪鱼沙拉 | 吞拿鱼沙拉 / 尼斯沙拉 | 1 份 300 | LD | canned-tuna 80, lettuce 90, egg 50, tomato 40, potato 30, olive-oil 8, salt 1
poke-bowl | 三文鱼波奇饭 | 波奇饭 / 三文鱼饭 轻食碗 | 1 份 400 | LD | cooked-rice 150, salmon 80, avocado 50, edamame 30, cucumber 50, corn 30, soy-sauce 8, sesame-oil 4
quinoa-salad | 藜麦牛油果沙拉 | 藜麦沙拉 牛油果沙拉 | 1 份 300 | LD | quinoa 35, avocado 60, lettuce 60, tomato 50, shrimp 40, olive-oil 6, salt 1
shrimp-grain-bowl | 减脂虾仁饭 | 虾仁糙米饭 / 减脂餐 健身餐 | 1 份 400 | LD | brown-rice 45, shrimp 90, broccoli 90, carrot 30, corn 30, egg 25, olive-oil 5, salt 1.5`,
  },
  {
    group: 'fruit',
    course: 'fruit',
    rows: `
fruit-cup | 水果杯 | 水果拼盘 水果捞 鲜果杯 / 水果 | 1 杯 250 | S | watermelon 70, melon 50, dragon-fruit 40, grapes 40, mango 50
fruit-salad | 酸奶水果沙拉 | 水果沙拉 酸奶水果捞 | 1 份 280 | BS | yogurt 100, apple 50, banana 40, strawberry 40, kiwi 40
yogurt-bowl | 酸奶燕麦碗 | 酸奶碗 酸奶麦片 隔夜燕麦 | 1 碗 280 | BS | greek-yogurt 160, oats 30, blueberry 30, banana 40, almond 8, honey 6`,
  },
  {
    group: 'beverage',
    course: 'drink',
    rows: `
sweet-soy-milk | 甜豆浆 | 现磨豆浆 / 红枣豆浆 豆奶 燕麦奶 核桃露 杏仁露 | 1 杯 300 | B | soy-milk 290, sugar 10
milk-tea | 珍珠奶茶 | 奶茶 波霸奶茶 黑糖珍珠奶茶 | 1 杯 500 | S | milk 150, tea 240, tapioca-pearls 25, brown-sugar 30, cream 5
latte | 拿铁咖啡 | 拿铁 热拿铁 冰拿铁 / 燕麦拿铁 | 1 杯 350 | BS | milk 250, coffee 100
cappuccino | 卡布奇诺 | / 摩卡 焦糖玛奇朵 澳白 | 1 杯 300 | BS | milk 180, coffee 110, sugar 5
coconut-latte | 生椰拿铁 | / 椰奶拿铁 椰云拿铁 | 1 杯 400 | BS | coconut-milk 50, coffee 100, coconut-water 100, sugar 8
lemon-tea | 港式柠檬茶 | 柠檬茶 冻柠茶 / 柠檬水 冰红茶 冰绿茶 凉茶 绿茶饮料 | 1 杯 450 | S | tea 400, lemon 20, sugar 30
fruit-tea | 满杯水果茶 | 水果茶 / 果茶 百香果茶 | 1 杯 500 | S | tea 300, orange 50, strawberry 30, lemon 10, watermelon 40, sugar 32
plum-drink | 酸梅汤 | 乌梅汤 | 1 杯 300 | S | hawthorn 8, sugar 27
watermelon-juice | 鲜榨西瓜汁 | 西瓜汁 | 1 杯 350 | S | watermelon 350
mango-pomelo-sago | 杨枝甘露 | / 芒果西米露 芒果冰沙 西米露 | 1 杯 400 | S | mango 120, pomelo 30, coconut-milk 40, milk 80, tapioca-pearls 12, sugar 12
milkshake | 香蕉奶昔 | 奶昔 / 草莓奶昔 | 1 杯 350 | BS | milk 220, banana 80, ice-cream 45, sugar 5
hot-cocoa | 热巧克力 | 可可牛奶 热可可 | 1 杯 300 | BS | milk 260, chocolate 20, sugar 8
honey-pomelo-tea | 蜂蜜柚子茶 | 柚子茶 | 1 杯 350 | S | honey 25, pomelo 20
brown-sugar-ginger-tea | 红糖姜茶 | 姜茶 / 红糖水 姜汤 | 1 杯 250 | S | brown-sugar 20, ginger 6
salted-lemon-soda | 柠檬气泡水 | 气泡水 / 苏打水 | 1 杯 330 | S | lemon 15, sugar 4
vegetable-juice | 羽衣甘蓝果蔬汁 | 果蔬汁 蔬菜汁 / 芹菜汁 胡萝卜汁 | 1 杯 300 | BS | spinach 40, cucumber 80, apple 120`,
  },
  {
    group: 'snack',
    course: 'treat',
    rows: `
egg-tart | 葡式蛋挞 | 蛋挞 蛋塔 | 2 个 110 | S | flour 30, egg 20, cream 25, milk 20, butter 15, sugar 12
cream-cake | 奶油水果蛋糕 | 蛋糕 奶油蛋糕 / 生日蛋糕 | 1 块 120 | S | flour 20, egg 28, cream 32, sugar 18, strawberry 15, oil 5, milk 10
chiffon-cake | 戚风蛋糕 | 鸡蛋糕 / 海绵蛋糕 纸杯蛋糕 | 1 块 70 | BS | flour 20, egg 36, sugar 14, oil 6, milk 8
cheesecake | 芝士蛋糕 | / 巴斯克蛋糕 提拉米苏 | 1 块 100 | S | cheese 30, cream 22, egg 18, sugar 18, biscuit 10, butter 4
croissant | 可颂 | 牛角包 羊角包 | 1 个 65 | BS | flour 34, butter 15, milk 12, sugar 4, salt 0.5
pineapple-bun | 菠萝包 | / 菠萝油 墨西哥包 | 1 个 90 | BS | flour 48, butter 10, egg 9, sugar 13, milk 14
floss-bread | 肉松面包 | 肉松小贝 肉松卷 | 1 个 90 | BS | flour 38, pork-floss 12, mayonnaise 9, egg 10, sugar 6, milk 10, butter 3
doughnut | 甜甜圈 | 糖霜甜甜圈 | 1 个 65 | S | flour 30, oil 11, sugar 12, egg 6, milk 8
waffle | 华夫饼 | 松饼 / 鸡蛋仔 舒芙蕾 铜锣烧 | 1 份 110 | BS | flour 40, egg 25, milk 30, butter 9, sugar 10, honey 5
cookies | 黄油曲奇 | 曲奇 曲奇饼干 / 桃酥 威化饼干 威化饼 | 3 块 36 | S | flour 17, butter 11, sugar 8, egg 2
brownie | 布朗尼 | 巧克力蛋糕 巧克力布朗尼 | 1 块 70 | S | chocolate 25, butter 12, sugar 14, egg 16, flour 12
mooncake | 莲蓉月饼 | 月饼 / 五仁月饼 蛋黄月饼 蛋黄酥 | 1 个 100 | S | flour 18, lotus-seed 22, sugar 26, oil 16, salted-duck-egg 18, honey 6
mung-bean-cake | 绿豆糕 | / 桂花糕 绿豆饼 | 2 块 60 | S | mung-bean 26, sugar 13, butter 7
mochi | 豆沙糯米糍 | 糯米糍 / 麻薯 驴打滚 青团 大福 糍粑 雪媚娘 | 2 个 100 | S | glutinous-rice 36, red-bean-paste 28, sugar 6, milk 10, soybean 3
pudding | 焦糖布丁 | 布丁 / 双皮奶 姜撞奶 | 1 碗 150 | S | milk 115, egg 25, sugar 14
tofu-dessert | 红豆豆花 | 甜豆花 甜豆腐脑 | 1 碗 300 | BS | silken-tofu 220, red-bean-paste 25, brown-sugar 12
sachima | 沙琪玛 | / 萨其马 米花糖 麻花 | 1 块 35 | S | flour 13, egg 5, oil 7, sugar 9, honey 3`,
  },
];
