import type { DishSection } from './dishes';

export const STAPLE_DISHES: DishSection[] = [
  {
    group: 'staple',
    course: 'bowl',
    rows: `
egg-fried-rice | 蛋炒饭 | 鸡蛋炒饭 黄金炒饭 / 蛋包饭 | 1 份 350 | LD | cooked-rice 270, egg 70, scallion 8, oil 14, salt 2
yangzhou-fried-rice | 扬州炒饭 | / 什锦炒饭 炒饭 腊肠炒饭 腊肉炒饭 虾仁炒饭 火腿炒饭 咖喱炒饭 泡菜炒饭 | 1 份 400 | LD | cooked-rice 260, egg 50, shrimp 25, ham-sausage 25, peas 20, carrot 20, oil 15, salt 2
soy-fried-rice | 酱油炒饭 | 肉丝炒饭 / 猪油拌饭 | 1 份 360 | LD | cooked-rice 270, lean-pork 40, egg 30, scallion 8, oil 14, soy-sauce 10, salt 0.8
beef-fried-rice | 牛肉炒饭 | 生炒牛肉饭 | 1 份 380 | LD | cooked-rice 260, lean-beef 60, lettuce 30, egg 30, oil 15, soy-sauce 8, salt 1
pineapple-fried-rice | 菠萝炒饭 | 菠萝饭 / 泰式炒饭 海鲜炒饭 | 1 份 380 | LD | cooked-rice 230, pineapple 60, shrimp 40, egg 30, cashew 10, oil 13, salt 2
braised-pork-rice | 卤肉饭 | 台式卤肉饭 肉燥饭 / 排骨饭 红烧肉饭 把子肉饭 鲁肉饭 焢肉饭 控肉饭 爌肉饭 烧肉饭 | 1 碗 400 | LD | cooked-rice 230, pork-belly 70, egg 50, rape-greens 40, soy-sauce 12, sugar 4, salt 0.7
char-siu-rice | 叉烧饭 | 蜜汁叉烧饭 / 烧腊饭 | 1 份 420 | LD | cooked-rice 250, lean-pork 90, pork-belly 20, choy-sum 50, honey 8, soy-sauce 12, oil 4, salt 1
roast-duck-rice | 烧鸭饭 | / 烤鸭饭 烧鹅饭 | 1 份 420 | LD | cooked-rice 250, roast-duck-meat 90, choy-sum 60, soy-sauce 8, salt 0.8
pork-trotter-rice | 猪脚饭 | 隆江猪脚饭 猪手饭 | 1 份 450 | LD | cooked-rice 250, pork-trotter 120, pickled-greens 30, egg 25, soy-sauce 12, sugar 3
braised-chicken-rice | 黄焖鸡米饭 | 黄焖鸡饭 黄焖鸡 | 1 份 550 | LD | cooked-rice 220, chicken-leg 160, potato 70, shiitake 30, green-pepper 25, oil 8, soy-sauce 15, sugar 3, salt 1.1
curry-chicken-rice | 咖喱鸡肉饭 | 咖喱饭 咖喱鸡饭 咖喱鸡块饭 | 1 份 480 | LD | cooked-rice 230, chicken-breast 90, potato 70, carrot 40, onion 30, curry-roux 22, oil 5, salt 0.6
curry-beef-rice | 咖喱牛肉饭 | 咖喱牛腩饭 | 1 份 480 | LD | cooked-rice 230, beef-brisket 70, potato 70, carrot 40, onion 30, curry-roux 22, salt 0.6
tomato-brisket-rice | 番茄牛腩饭 | 西红柿牛腩饭 / 番茄牛肉饭 牛腩饭 | 1 份 480 | LD | cooked-rice 230, beef-brisket 80, tomato 120, onion 20, ketchup 8, salt 2
beef-topped-rice | 牛肉盖浇饭 | 青椒牛肉盖饭 / 盖浇饭 盖饭 盒饭 便当 自热米饭 土豆牛肉盖饭 土豆牛肉饭 土豆牛肉盖浇饭 木桶饭 石锅饭 牛排饭 | 1 份 480 | LD | cooked-rice 250, lean-beef 90, green-pepper 60, onion 40, oil 14, soy-sauce 12, starch 4, salt 1.1
shredded-pork-topped-rice | 鱼香肉丝盖饭 | 鱼香肉丝饭 肉丝盖饭 | 1 份 480 | LD | cooked-rice 250, lean-pork 80, wood-ear 40, carrot 40, green-pepper 20, oil 16, chili-bean-paste 8, soy-sauce 6, sugar 6, starch 4, salt 0.9
tomato-egg-topped-rice | 番茄炒蛋盖饭 | 西红柿鸡蛋盖饭 番茄鸡蛋饭 / 滑蛋饭 滑蛋虾仁饭 滑蛋牛肉饭 | 1 份 480 | LD | cooked-rice 250, tomato 130, egg 90, oil 13, salt 2, sugar 3
mushroom-tofu-rice | 菌菇豆腐盖饭 | 豆腐盖饭 菌菇饭 / 素盖饭 香菇饭 红烧豆腐盖饭 | 1 份 450 | LD | cooked-rice 210, tofu 100, shiitake 40, king-mushroom 40, rape-greens 50, oil 9, soy-sauce 8, starch 3, salt 0.6
gyudon | 肥牛饭 | 日式牛丼 牛丼 / 牛肉饭 | 1 碗 420 | LD | cooked-rice 240, beef-brisket 80, onion 60, soy-sauce 15, sugar 6, salt 0.6
teriyaki-chicken-rice | 照烧鸡腿饭 | 照烧鸡排饭 鸡腿饭 / 亲子丼 鸡柳饭 鸡块饭 | 1 份 450 | LD | cooked-rice 240, chicken-leg 130, broccoli 50, carrot 20, soy-sauce 15, honey 8, oil 4, salt 0.4
bibimbap | 石锅拌饭 | 韩式拌饭 拌饭 | 1 份 480 | LD | cooked-rice 240, lean-beef 40, egg 50, soy-sprouts 40, spinach 40, carrot 30, shiitake 20, chili-bean-paste 12, sesame-oil 6, sugar 4, salt 0.6
claypot-rice | 腊味煲仔饭 | 煲仔饭 广式煲仔饭 / 腊肠饭 焖饭 腊肉饭 腊肠焖饭 排骨焖饭 土豆焖饭 咸肉菜饭 | 1 份 420 | LD | rice 100, cured-sausage 35, cured-pork 20, choy-sum 50, egg 40, soy-sauce 12, oil 6
hainan-chicken-rice | 海南鸡饭 | 白切鸡饭 / 鸡肉饭 鸡丝饭 | 1 份 430 | LD | cooked-rice 250, chicken 130, cucumber 40, ginger 5, oil 8, salt 2
pilaf | 新疆手抓饭 | 手抓饭 羊肉抓饭 / 抓饭 | 1 份 420 | LD | rice 100, lamb 80, carrot 80, onion 30, raisins 8, oil 12, salt 2
grilled-meat-rice | 烤肉拌饭 | 烤肉饭 韩式烤肉饭 | 1 份 450 | LD | cooked-rice 240, lean-pork 60, pork-belly 30, lettuce 40, corn 30, carrot 20, oil 6, soy-sauce 12, mayonnaise 8, salt 0.8
sushi | 寿司 | 寿司拼盘 三文鱼寿司 | 8 个 240, 8 块 240 | LD | cooked-rice 160, salmon 50, cucumber 15, crab-stick 15, dried-seaweed 2, vinegar 5, sugar 3, salt 1.4
gimbap | 紫菜包饭 | 韩式紫菜包饭 / 海苔卷 | 1 份 260 | LDS | cooked-rice 170, egg 25, ham-sausage 20, carrot 20, cucumber 20, dried-seaweed 3, sesame-oil 3, salt 1.7
rice-ball | 三角饭团 | 饭团 金枪鱼饭团 | 1 个 110 | BS | cooked-rice 90, canned-tuna 14, mayonnaise 5, dried-seaweed 1, salt 0.7
ci-fan | 粢饭团 | 糯米饭团 油条饭团 / 粢饭 | 1 个 220 | B | glutinous-rice 75, flour 20, pork-floss 12, pickled-mustard 12, oil 6
mixed-grain-rice | 杂粮饭 | / 糙米饭 五谷饭 粗粮饭 红豆饭 藜麦饭 荞麦饭 紫米饭 二米饭 燕麦饭 黑米饭 小米饭 玉米饭 | 1 碗 150 | LD | brown-rice 25, rice 20, black-rice 8, red-bean 5
eel-rice | 鳗鱼饭 | 蒲烧鳗鱼饭 | 1 份 430 | LD | cooked-rice 250, eel 110, soy-sauce 16, sugar 8, black-sesame 1
cutlet-rice | 炸猪排饭 | 猪排饭 日式猪排饭 鸡排饭 / 炸鸡排饭 脆皮鸡饭 鱼排饭 虾排饭 | 1 份 450 | LD | cooked-rice 250, lean-pork 110, flour 22, egg 12, oil 18, cabbage 40, ketchup 10, salt 2
baked-rice | 芝士焗饭 | 焗饭 / 海鲜焗饭 | 1 份 420 | LD | cooked-rice 240, mozzarella 35, chicken 50, onion 20, corn 20, ketchup 15, oil 8, salt 1.5`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
lanzhou-noodles | 兰州牛肉面 | 兰州拉面 拉面 牛肉拉面 / 兰拉 毛细 二细 三细 韭叶 牛大 韭叶子 | 1 碗 650 | BLD | fresh-noodles 150, lean-beef 40, radish 50, cilantro 5, garlic 5, oil 10, dried-chili 2, salt 4
beef-noodle-soup | 红烧牛肉面 | 牛肉面 川味牛肉面 / 板面 牛肉板面 牛腩面 车仔面 沙茶面 大肠面 肥肠面 番茄牛肉面 西红柿牛肉面 卤肉面 牛杂面 牛筋面 牛尾面 沙爹牛肉面 沙嗲牛肉面 铁板面 担仔面 | 1 碗 650 | BLD | fresh-noodles 145, lean-beef 70, rape-greens 50, oil 12, chili-bean-paste 8, soy-sauce 12, salt 1
tomato-egg-noodles | 番茄鸡蛋面 | 西红柿鸡蛋面 鸡蛋面 / 西红柿面 番茄面 鸡蛋面条 荷包蛋面 | 1 碗 600 | BLD | fresh-noodles 135, tomato 130, egg 55, rape-greens 40, oil 10, salt 3
plain-noodle-soup | 阳春面 | 面条 / 清汤面 汤面 光面 面 猫耳朵 揪片 拉条子 炝锅面 面线 手擀面 素面 煮面条 青菜面 全麦面 白水面 挂面汤 饸饹 扯面 刀拨面 浆水面 皮带面 宽面 大宽 捞面 砂锅面 宝宝面 蝴蝶面 糊涂面 浆面条 蚵仔面线 大肠面线 肉羹面 旗花面 软面 棍棍面 踅面 黄面 | 1 碗 500 | BLD | dried-noodles 100, scallion 8, lard 8, soy-sauce 12, salt 1
chicken-noodle-soup | 鸡汤面 | 鸡丝面 鸡丝汤面 | 1 碗 600 | BLD | fresh-noodles 140, chicken 80, rape-greens 50, salt 3
pork-noodle-soup | 雪菜肉丝面 | 肉丝面 / 榨菜肉丝面 三鲜面 海鲜面 排骨面 大肉面 虾仁面 羊肉面 肉面 咸菜肉丝面 片儿川 焖肉面 辣肉面 大排面 爆鱼面 鳝丝面 爆鳝面 黄鱼面 三虾面 蟹黄面 皮肚面 奥灶面 锅盖面 肠旺面 小煮面 | 1 碗 600 | BLD | fresh-noodles 140, lean-pork 50, pickled-greens 40, oil 10, salt 2
wonton-noodles | 云吞面 | 馄饨面 鲜虾云吞面 | 1 碗 550 | BLD | fresh-noodles 90, flour 30, shrimp 40, minced-pork 30, choy-sum 30, sesame-oil 3, salt 3
knife-cut-noodles | 刀削面 | 山西刀削面 / 臊子面 饸饹面 莜面 莜面栲栳栳 莜面窝窝 剪刀面 biangbiang面 岐山臊子面 炒刀削面 剔尖 莜面鱼鱼 饸络面 抿尖 栲栳栳 羊肉饸饹 荞面饸饹 饸饹条 | 1 碗 600 | LD | flour 130, minced-pork 50, rape-greens 40, soy-sauce 12, vinegar 8, oil 6, salt 1
hot-sour-noodles | 酸辣粉 | 重庆酸辣粉 | 1 碗 550 | LD | glass-noodles 90, peanut 12, soybean 8, lettuce 30, oil 15, vinegar 20, soy-sauce 12, dried-chili 3, salt 2
luosifen | 螺蛳粉 | 柳州螺蛳粉 螺丝粉 / 螺狮粉 | 1 碗 600 | LD | rice-noodles 100, tofu-skin 15, peanut 12, bamboo-shoot 40, lettuce 40, wood-ear 15, oil 20, chili 5, salt 4
crossing-bridge-noodles | 过桥米线 | 米线 云南米线 鸡汤米线 / 饵丝 砂锅米线 | 1 碗 650 | LD | rice-noodles 100, chicken 50, ham-sausage 15, quail-egg 20, tofu-sheet 15, mung-sprouts 40, oil 10, salt 4
beef-rice-noodles | 牛肉粉 | 牛肉米粉 湖南牛肉粉 / 米粉 粉 越南粉 肥肠粉 常德米粉 鱼粉 老友粉 糊汤粉 羊肉粉 汤粉 河粉汤 叻沙 三鲜粉 牛腩粉 羊肉米粉 排骨粉 粿条 濑粉 牛肉粿条 牛肉粿条汤 粿条汤 粿汁 肉丝粉 砂锅粉 | 1 碗 600 | BLD | rice-noodles 95, lean-beef 60, cilantro 5, oil 12, chili-bean-paste 5, soy-sauce 10, salt 2
duck-blood-noodles | 鸭血粉丝汤 | 鸭血粉丝 老鸭粉丝汤 / 牛肉粉丝汤 粉丝汤 牛肉粉丝 | 1 碗 600 | BLD | glass-noodles 60, pork-blood 80, duck 30, chicken-gizzard 20, fried-tofu 20, cilantro 5, salt 4
lamb-pita-soup | 羊肉泡馍 | 泡馍 羊肉泡馍汤 / 水盆羊肉 葫芦头 卤煮 卤煮火烧 红肉煮馍 | 1 碗 650 | BLD | flour 110, lamb 70, glass-noodles 15, wood-ear 20, scallion 8, salt 4
instant-noodle-soup | 泡面 | 方便面 煮方便面 红烧牛肉泡面 / 炒方便面 拌方便面 火鸡面 干拌方便面 公仔面 餐蛋面 桶面 | 1 碗 500 | LDS | instant-noodles 85, lettuce 20, salt 2.4
udon | 日式乌冬面 | 乌冬面 / 豚骨拉面 日式拉面 叉烧拉面 地狱拉面 味噌拉面 咖喱乌冬 炒乌冬 鸡白汤拉面 叉烧面 | 1 碗 600 | LD | fresh-noodles 145, pork-belly 35, egg 30, wood-ear 15, dried-seaweed 1, scallion 8, soy-sauce 15, salt 2
spicy-hotpot-bowl | 麻辣烫 | 骨汤麻辣烫 | 1 碗 700 | LDS | glass-noodles 40, napa-cabbage 80, spinach 50, fish-ball 50, lean-beef 40, fried-tofu 30, potato 40, quail-egg 20, sesame-paste 12, hotpot-base 12, salt 2
clam-noodles | 花甲粉 | 花甲粉丝 锡纸花甲粉 | 1 碗 500 | LDE | glass-noodles 65, clam 70, enoki 40, tofu-skin 8, oil 12, chili 8, garlic 6, soy-sauce 8, salt 2
rice-cake-soup | 年糕汤 | 青菜年糕汤 白菜年糕汤 / 排骨年糕 | 1 碗 450 | BLD | rice-cake 180, rape-greens 50, lean-pork 25, oil 5, salt 2
lamb-wide-noodles | 羊肉烩面 | 烩面 河南烩面 | 1 碗 650 | BLD | flour 125, lamb 45, glass-noodles 12, kelp 25, tofu-sheet 12, oil 5, cilantro 3, salt 4
potato-noodles | 砂锅土豆粉 | 土豆粉 | 1 碗 550 | LD | glass-noodles 90, quail-egg 20, fish-ball 25, lettuce 40, tofu-skin 8, oil 11, salt 3.5`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
hot-dry-noodles | 热干面 | 武汉热干面 芝麻酱拌面 / 麻酱面 麻酱拌面 | 1 碗 350 | BL | fresh-noodles 155, sesame-paste 25, sesame-oil 6, pickled-mustard 12, radish 15, soy-sauce 10, scallion 5, salt 0.7
zhajiang-noodles | 炸酱面 | 老北京炸酱面 杂酱面 | 1 碗 450 | LD | fresh-noodles 150, minced-pork 45, sweet-bean-paste 25, cucumber 50, mung-sprouts 30, radish 20, oil 8, salt 2.4
scallion-oil-noodles | 葱油拌面 | 拌面 葱油面 / 干拌面 鸡丝拌面 蛋拌面 腌面 | 1 碗 320 | BLD | fresh-noodles 150, scallion 25, oil 16, soy-sauce 16, sugar 5, salt 0.6
biangbiang-noodles | 油泼面 | 油泼扯面 裤带面 | 1 碗 450 | LD | flour 140, rape-greens 50, mung-sprouts 30, oil 18, dried-chili 4, soy-sauce 10, vinegar 8, salt 1
chongqing-noodles | 重庆小面 | 小面 麻辣小面 / 豌杂面 | 1 碗 480 | BLD | fresh-noodles 145, rape-greens 50, peanut 8, minced-pork 15, oil 15, dried-chili 3, soy-sauce 15, pickled-mustard 8, salt 1.2
dandan-noodles | 担担面 | 四川担担面 / 燃面 甜水面 | 1 碗 350 | BLD | fresh-noodles 140, minced-pork 35, sesame-paste 8, peanut 6, rape-greens 30, oil 12, soy-sauce 12, dried-chili 3, salt 1.2
cold-noodles | 鸡丝凉面 | 凉面 麻酱凉面 | 1 份 380 | LD | fresh-noodles 150, chicken-breast 40, cucumber 60, sesame-paste 15, soy-sauce 12, vinegar 10, oil 6, sugar 4, salt 1
buckwheat-noodles | 荞麦冷面 | 荞麦面 冷面 朝鲜冷面 | 1 份 450 | LD | buckwheat 95, lean-beef 30, egg 25, cucumber 50, kimchi 30, pear 20, vinegar 12, soy-sauce 8, sugar 6, salt 1.5
liangpi | 凉皮 | 陕西凉皮 / 米皮 擀面皮 酿皮 | 1 份 350 | LD | flour 75, starch 10, cucumber 50, mung-sprouts 40, oil 12, vinegar 15, soy-sauce 8, dried-chili 3, garlic 4, salt 1
fried-noodles | 肉丝炒面 | 炒面 鸡蛋炒面 / 炮仗面 丁丁炒面 炒面片 | 1 份 400 | LD | fresh-noodles 155, lean-pork 40, cabbage 70, carrot 20, egg 25, oil 16, soy-sauce 12, salt 1
vegetable-noodles | 素炒面 | 蔬菜炒面 青菜炒面 / 素什锦炒面 | 1 份 360 | LD | fresh-noodles 125, cabbage 70, mung-sprouts 40, carrot 25, wood-ear 20, oil 11, soy-sauce 10, salt 0.35
beef-chow-fun | 干炒牛河 | 炒河粉 牛河 / 河粉 湿炒牛河 | 1 份 400 | LD | rice-noodles 95, lean-beef 70, mung-sprouts 60, garlic-chives 20, oil 20, soy-sauce 15, salt 1
fried-rice-noodles | 炒米粉 | 星洲炒米粉 炒粉 / 炒米线 泰式炒河粉 拌粉 拌米线 星洲炒米 | 1 份 380 | LD | rice-noodles 90, egg 45, cabbage 60, carrot 20, mung-sprouts 30, oil 16, soy-sauce 10, salt 1
spaghetti-bolognese | 番茄肉酱意面 | 意面 肉酱面 意大利面 番茄意面 / 千层面 焗意面 空心粉 螺旋面 奶油意面 培根意面 意式肉酱面 奶油蘑菇意面 黑椒意面 海鲜意面 通粉 火腿通粉 | 1 份 380 | LD | pasta 90, lean-beef 50, tomato 100, onion 30, ketchup 15, cheese 6, olive-oil 10, salt 2
guilin-noodles | 桂林米粉 | / 卤菜粉 干捞米粉 | 1 碗 450 | BLD | rice-noodles 95, lean-beef 40, peanut 12, long-beans 30, oil 10, soy-sauce 15, scallion 5, salt 1
gravy-noodles | 打卤面 | 卤面 / 茄丁打卤面 | 1 碗 450 | LD | fresh-noodles 150, egg 25, lean-pork 25, wood-ear 15, shiitake 15, starch 6, oil 7, soy-sauce 14, salt 1.8
braised-noodles | 豆角焖面 | 焖面 扁豆焖面 / 过油肉拌面 蒸面 羊肉焖面 | 1 碗 400 | LD | fresh-noodles 150, pork-belly 20, lean-pork 25, green-beans 100, oil 11, soy-sauce 14, salt 1.4
stir-fried-flatbread | 肉丝炒饼 | 炒饼 素炒饼 / 烩饼 焖饼 炒馍 洋芋擦擦 不烂子 炒不烂子 拨烂子 糊饽 炒糊饽 | 1 份 350 | LD | flour 105, cabbage 100, lean-pork 35, oil 19, soy-sauce 10, salt 1.6`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
cabbage-dumplings | 猪肉白菜水饺 | 水饺 饺子 白菜猪肉饺子 猪肉水饺 / 蒸饺 钟水饺 酸菜饺子 猪肉饺子 牛肉饺子 三鲜饺子 扁食饺 鲅鱼饺子 芹菜饺子 速冻饺子 玉米猪肉水饺 牛肉水饺 羊肉水饺 白菜水饺 芹菜猪肉水饺 香菇猪肉水饺 荠菜水饺 茴香饺子 羊肉饺子 白菜饺子 芹菜水饺 牛肉大葱水饺 鱼皮饺 酸菜馅饺子 | 15 个 330 | LD | flour 110, minced-pork 90, napa-cabbage 100, scallion 10, soy-sauce 8, sesame-oil 4, salt 2
chive-egg-dumplings | 韭菜鸡蛋水饺 | 韭菜鸡蛋饺子 / 韭菜饺子 素饺子 韭菜水饺 西葫芦鸡蛋饺子 素三鲜饺子 全素水饺 素水饺 鸡蛋饺子 素馅饺子 | 15 个 330 | LD | flour 110, garlic-chives 90, egg 80, glass-noodles 10, oil 10, salt 3
shrimp-dumplings-boiled | 三鲜虾仁水饺 | 虾仁水饺 虾仁饺子 / 三鲜水饺 虾仁玉米水饺 鲜虾水饺 虾饺子 | 15 个 330 | LD | flour 110, shrimp 70, minced-pork 40, garlic-chives 40, egg 25, sesame-oil 5, salt 3
potstickers | 煎饺 | 锅贴 生煎饺子 / 锅烙 三鲜锅贴 牛肉锅贴 鲜肉锅贴 褡裢火烧 | 8 个 200 | BLD | flour 75, minced-pork 65, cabbage 50, oil 14, soy-sauce 6, salt 1
wonton-soup | 鲜肉馄饨 | 馄饨 云吞 抄手 小馄饨 扁肉 / 大馄饨 龙抄手 扁食 鸡汤馄饨 虾肉馄饨 菜肉馄饨 荠菜馄饨 虾仁馄饨 牛肉馄饨 三鲜馄饨 炸馄饨 冷馄饨 拌馄饨 肉燕 | 12 个 450 | BLD | flour 65, minced-pork 60, dried-seaweed 1, dried-shrimp 2, scallion 5, sesame-oil 3, salt 3
red-oil-wonton | 红油抄手 | 麻辣抄手 / 麻辣馄饨 | 10 个 280 | BLD | flour 60, minced-pork 60, oil 14, dried-chili 3, soy-sauce 12, sugar 3, salt 0.8`,
  },
  {
    group: 'staple',
    course: 'bite',
    rows: `
soup-dumplings | 小笼包 | 小笼汤包 灌汤包 汤包 / 蟹黄汤包 蟹黄包 小笼 蟹粉小笼 | 8 个 200 | BL | flour 70, minced-pork 85, soy-sauce 6, sugar 3, ginger 3, salt 1
pan-fried-buns | 生煎包 | 生煎 / 水煎包 牛肉煎包 | 4 个 200 | BL | flour 75, minced-pork 70, scallion 6, black-sesame 2, oil 12, soy-sauce 6, sugar 2, salt 0.9
pork-bun | 鲜肉包子 | 肉包 肉包子 包子 猪肉大葱包子 / 薄皮包子 烤包子 肉龙 懒龙 煎包 牛肉包子 大包子 三丁包 破酥包 面窝 酱肉包 牛肉包 羊肉包子 粉条包子 酱肉包子 | 1 个 100, 1 笼 300, 1 屉 300 | BL | flour 42, minced-pork 32, scallion 8, soy-sauce 4, oil 1, salt 0.3
vegetable-bun | 香菇青菜包 | 菜包 菜包子 青菜包 / 素包子 菜团子 素包 素馅包子 韭菜包子 粉丝包 酸菜粉丝包 酸菜包 萝卜丝包 韭菜鸡蛋包子 白菜包子 豆角包子 梅干菜包子 香菇包 豆腐包子 萝卜包子 南瓜包子 | 1 个 100 | BL | flour 42, rape-greens 45, shiitake 10, oil 4, salt 1
bean-paste-bun | 豆沙包 | 红豆包 / 梅花糕 海棠糕 糖三角 豆包 粘豆包 奶香包 糖包 三角糖包 紫薯包 红糖包 芝麻包 核桃包 南瓜包 | 1 个 80 | BS | flour 35, red-bean-paste 28, sugar 2
custard-bun | 奶黄包 | / 流沙包 | 2 个 90 | BS | flour 35, milk-powder 5, egg 12, butter 5, sugar 10, condensed-milk 5, salt 0.2
char-siu-bun | 叉烧包 | 蜜汁叉烧包 | 2 个 120 | BL | flour 48, lean-pork 28, pork-belly 8, sugar 7, oyster-sauce 5, oil 2, salt 0.6
shaomai | 糯米烧麦 | 烧麦 烧卖 鲜肉烧卖 | 3 个 150 | B | flour 28, glutinous-rice 32, minced-pork 22, shiitake 10, soy-sauce 6, oil 3, salt 0.6
har-gow | 水晶虾饺 | 虾饺 虾饺皇 / 粉果 潮州粉果 鱼翅饺 灌汤饺 | 4 个 120 | BL | starch 32, shrimp 60, bamboo-shoot 8, lard 4, salt 1
rice-rolls | 鲜虾肠粉 | 肠粉 广东肠粉 / 鸡蛋肠粉 卷粉 布拉肠 斋肠 | 1 份 250 | B | rice 45, starch 8, shrimp 35, egg 30, lettuce 20, oil 5, soy-sauce 12, sugar 2
flower-roll | 葱花卷 | 花卷 / 油塔子 银丝卷 金线油塔 | 1 个 90 | BLD | flour 52, scallion 3, oil 3, salt 1
corn-bun | 玉米窝头 | 窝窝头 窝头 玉米面馒头 / 玉米饼 贴饼子 面饼子 饼子 玉米饼子 大饼子 苞米面饼子 玉米面饼子 苞米饼子 | 1 个 80 | BLD | corn-flour 28, flour 14, sugar 2
sponge-cake-steamed | 发糕 | 红糖发糕 / 红枣发糕 米糕 马蹄糕 马拉糕 红糖米糕 松糕 定胜糕 蒸糕 甑糕 钵仔糕 碗糕 | 1 块 100 | BS | flour 45, jujube 8, brown-sugar 8
zongzi | 鲜肉粽子 | 粽子 肉粽 嘉兴粽子 / 大肉粽 蛋黄粽 蛋黄肉粽 烧肉粽 | 1 个 160 | BS | glutinous-rice 68, pork-belly 30, soy-sauce 6, sugar 2, salt 0.3
sweet-zongzi | 蜜枣粽 | 甜粽子 / 豆沙粽 碱水粽 | 1 个 130 | BS | glutinous-rice 58, jujube 12, sugar 5
savoury-doupi | 三鲜豆皮 | 武汉豆皮 老通城豆皮 | 1 份 200 | B | glutinous-rice 55, mung-bean 8, egg 30, lean-pork 20, dried-tofu 15, shiitake 10, oil 12, salt 1.5
lo-mai-gai | 糯米鸡 | 荷叶糯米鸡 / 珍珠鸡 糯米饭 米血 米血糕 猪血糕 筒仔米糕 碗粿 五色糯米饭 八宝甜饭 | 1 个 180 | B | glutinous-rice 60, chicken-leg 30, shiitake 8, cured-sausage 6, oil 6, soy-sauce 6, salt 0.6
radish-cake | 萝卜糕 | 煎萝卜糕 / 芋头糕 芋头粿 | 2 块 120 | B | rice 28, radish 60, cured-sausage 8, dried-shrimp 1, oil 4, salt 0.8
fried-mantou | 炸馒头片 | 煎馒头片 煎馒头 炸馒头 / 馒头片 | 3 片 100 | B | mantou 80, egg 20, oil 10, salt 0.5`,
  },
  {
    group: 'staple',
    course: 'bite',
    rows: `
youtiao | 油条 | 炸油条 大油条 / 油炸鬼 薄脆 油糕 油馍头 油馍 炸两 牛脷酥 | 1 根 60 | B | flour 37, oil 10, salt 0.8
jianbing | 煎饼果子 | 山东煎饼 杂粮煎饼 煎饼 | 1 份 220 | B | flour 40, mung-bean 20, egg 50, lettuce 15, sweet-bean-paste 12, oil 10, scallion 5, salt 1.3
shouzhuabing | 手抓饼 | 鸡蛋手抓饼 台湾手抓饼 / 手抓饼加蛋 葱抓饼 | 1 个 180 | B | flour 60, egg 45, ham-sausage 20, lettuce 15, oil 18, salt 1.3
egg-pancake | 鸡蛋灌饼 | 鸡蛋饼 鸡蛋煎饼 / 蛋饼 鸡蛋汉堡 鸡蛋卷饼 鸡蛋软饼 | 1 个 180 | B | flour 65, egg 60, lettuce 20, oil 14, sweet-bean-paste 8, salt 1.3
scallion-pancake | 葱油饼 | 葱花饼 / 千层饼 烙饼 酱香饼 饼 大饼 发面饼 梅干菜饼 韭菜饼 西葫芦饼 胡萝卜饼 蔬菜饼 香蕉饼 燕麦饼 死面饼 白饼 葱油粑粑 筋饼 麦饼 | 1 块 100 | BL | flour 55, scallion 8, oil 11, salt 1
thin-pancakes | 春饼 | 荷叶饼 薄饼 单饼 / 鸭饼 卷饼皮 | 3 张 90 | LD | flour 62, oil 3, salt 0.3
roujiamo | 肉夹馍 | 腊汁肉夹馍 白吉馍 / 烧饼夹肉 驴肉火烧 驴火 割包 刈包 粉蒸肉夹馍 腊牛肉夹馍 | 1 个 190 | BL | flour 70, pork-belly 35, lean-pork 35, green-pepper 12, cilantro 4, soy-sauce 6, salt 1
chive-pockets | 韭菜盒子 | 韭菜鸡蛋盒子 菜盒子 / 菜盒 菜馍 | 1 个 150 | BL | flour 52, garlic-chives 45, egg 32, glass-noodles 4, oil 9, salt 1.3
sesame-ball | 麻团 | 芝麻球 麻球 煎堆 / 红糖糍粑 炸糕 糖糕 油炸糕 欢喜坨 麻圆 | 2 个 100 | BS | glutinous-rice 42, red-bean-paste 22, black-sesame 5, sugar 6, oil 10
pumpkin-cake | 南瓜饼 | 糯米南瓜饼 / 粢饭糕 土豆饼 糊塌子 红薯饼 土豆饼子 洋芋粑 洋芋粑粑 蛋烘糕 地瓜球 咸水角 芋角 蜂巢芋角 糍饭糕 柿子饼 黄桂柿子饼 油墩子 | 3 个 120 | BS | pumpkin 50, glutinous-rice 45, sugar 8, oil 9
sesame-flatbread | 芝麻烧饼 | 烧饼 黄桥烧饼 / 火烧 糖火烧 油酥烧饼 麻酱烧饼 油旋 光饼 石子馍 蟹壳黄 炕馍 炕炕馍 | 1 个 90 | B | flour 55, black-sesame 4, sesame-paste 4, oil 5, salt 1
guokui | 肉末锅盔 | 锅盔 / 梅干菜锅盔 | 1 个 140 | BL | flour 68, minced-pork 25, pickled-greens 12, oil 9, salt 0.9
naan | 新疆烤馕 | 馕 烤馕 馕饼 | 半个 120 | BLD | flour 88, onion 5, black-sesame 1, oil 3, salt 1
sandwich | 火腿鸡蛋三明治 | 三明治 火腿三明治 鸡蛋三明治 / 帕尼尼 潜艇堡 可颂三明治 吐司三明治 金枪鱼三明治 鸡肉三明治 芝士三明治 培根三明治 鸡排三明治 三文治 火腿三文治 公司三文治 棺材板 吐司夹蛋 | 1 个 180 | BL | toast 75, egg 40, ham-sausage 25, lettuce 15, tomato 20, mayonnaise 10, salt 0.3
whole-wheat-sandwich | 全麦鸡胸三明治 | 鸡胸肉三明治 全麦三明治 / 牛油果吐司 | 1 个 200, 1 片 100 | BL | whole-wheat-bread 80, chicken-breast 60, lettuce 20, tomato 30, cheese 10, mayonnaise 4
french-toast | 西多士 | 法式吐司 法式煎吐司 / 多士 奶油多士 | 1 份 130 | BS | toast 70, egg 40, milk 25, butter 9, sugar 6
oil-cake | 油饼 | 炸油饼 糖油饼 | 1 个 100 | B | flour 57, oil 21, salt 1.2
meat-pie | 猪肉馅饼 | 馅饼 肉饼 牛肉饼 牛肉馅饼 / 门钉肉饼 京东肉饼 香河肉饼 | 1 个 120 | BL | flour 42, minced-pork 33, scallion 10, oil 7, soy-sauce 5, salt 0.7
spring-rolls | 炸春卷 | 春卷 / 越南春卷 五香卷 葱包桧 润饼 腐皮卷 | 2 个 80 | BS | flour 26, lean-pork 10, cabbage 20, carrot 5, oil 12, salt 0.8
fried-rings | 焦圈 | 炸焦圈 / 馓子 蛋散 | 2 个 40 | - | flour 24, oil 14, salt 0.6`,
  },
  {
    group: 'staple',
    course: 'porridge',
    rows: `
rice-congee | 白米粥 | 白粥 大米粥 稀饭 粥 / 泡饭 米汤 面汤 糊糊 咸粥 | 1 碗 300 | BD | rice 40
millet-congee | 小米粥 | 小米稀饭 / 黄米粥 | 1 碗 300 | BD | millet 40
century-egg-congee | 皮蛋瘦肉粥 | 瘦肉粥 皮蛋粥 / 及第粥 鱼片粥 排骨粥 牛肉粥 鸡丝粥 生滚粥 鸡肉粥 香菇鸡肉粥 猪肝粥 肉末粥 肉粥 豆汤饭 | 1 碗 350 | BD | rice 35, century-egg 25, lean-pork 30, scallion 3, salt 2
eight-treasure-congee | 八宝粥 | 腊八粥 / 杂粮粥 五谷粥 燕麦片粥 | 1 碗 300 | BDS | glutinous-rice 15, black-rice 8, red-bean 8, mung-bean 5, lotus-seed 4, jujube 6, peanut 5, sugar 8
pumpkin-congee | 南瓜小米粥 | 南瓜粥 / 小米南瓜粥 山药小米粥 红枣小米粥 小米山药粥 小米红枣粥 南瓜羹 | 1 碗 300 | BD | millet 25, pumpkin 80
greens-congee | 青菜粥 | 蔬菜粥 菜粥 / 青菜瘦肉粥 菜泡饭 咸泡饭 | 1 碗 300 | BD | rice 30, rape-greens 40, lean-pork 12, oil 2, salt 1.5
seafood-congee | 潮汕海鲜粥 | 海鲜粥 / 虾粥 砂锅粥 艇仔粥 | 1 碗 400 | BD | rice 45, shrimp 60, scallop 15, ginger 4, celery 10, oil 3, salt 2.5
sweet-potato-congee | 红薯粥 | 地瓜粥 番薯粥 红薯稀饭 地瓜稀饭 / 山药粥 芋头粥 胡萝卜粥 | 1 碗 300 | BD | rice 25, sweet-potato 60
oatmeal | 牛奶燕麦粥 | 燕麦粥 牛奶麦片 / 燕麦牛奶 麦片粥 红枣牛奶 | 1 碗 300 | B | oats 40, milk 220
purple-rice-congee | 黑米粥 | 紫米粥 黑米红枣粥 / 银耳粥 红枣粥 血糯米粥 | 1 碗 300 | BD | black-rice 25, glutinous-rice 10, jujube 6, sugar 5
tofu-pudding | 咸豆腐脑 | 豆腐脑 老豆腐脑 / 豆花 豆腐花 | 1 碗 350 | B | silken-tofu 250, wood-ear 10, egg 10, pickled-mustard 8, starch 6, soy-sauce 10, oil 3
hulatang | 胡辣汤 | 逍遥镇胡辣汤 糊辣汤 / 锅边糊 面线糊 嘎巴菜 锅巴菜 甜沫 不翻汤 鼎边糊 | 1 碗 350 | B | flour 22, lean-beef 25, glass-noodles 12, wood-ear 15, starch 8, oil 4, vinegar 5, salt 3
mung-bean-congee | 绿豆粥 | / 红豆粥 薏米粥 红豆薏米粥 糊粥 豆面糊 | 1 碗 300 | BD | rice 25, mung-bean 15
corn-congee | 玉米粥 | 玉米糊 棒子面粥 棒碴粥 玉米面粥 玉米糁粥 / 玉米碴粥 玉米碴子粥 苞米粥 大碴粥 大馇粥 苞米碴子粥 苞米面粥 大碴子粥 米糊 | 1 碗 300 | BD | corn-flour 33
dough-drop-soup | 番茄疙瘩汤 | 疙瘩汤 西红柿疙瘩汤 面疙瘩 / 面片汤 拌汤 麻食 烩麻食 | 1 碗 350 | BD | flour 35, tomato 50, egg 20, oil 3.5, salt 2
savoury-soy-milk | 咸豆浆 | / 咸浆 | 1 碗 350 | B | soy-milk 290, flour 8, oil 3, dried-shrimp 1, pickled-mustard 6, soy-sauce 6
fermented-mung-drink | 豆汁 | 老北京豆汁 豆汁儿 | 1 碗 300 | - | mung-bean 10
liver-stew | 炒肝 | 北京炒肝 | 1 碗 300 | - | pork-liver 25, pork-intestine 40, starch 12, garlic 5, soy-sauce 10, salt 1
millet-sesame-porridge | 面茶 | / 油茶 油炒面 | 1 碗 300 | - | millet 30, sesame-paste 15, salt 0.8`,
  },
  {
    group: 'staple',
    course: 'bowl',
    rows: `
beef-burger | 牛肉汉堡 | 汉堡 汉堡包 芝士汉堡 | 1 个 210 | LD | toast 70, lean-beef 60, beef-brisket 25, cheese 14, lettuce 15, tomato 20, mayonnaise 8, ketchup 8, salt 0.9
chicken-burger | 香辣鸡腿堡 | 鸡腿堡 鸡肉汉堡 鸡腿汉堡 / 鸡堡 猪扒包 鱼堡 鸡排汉堡 虾堡 鳕鱼堡 | 1 个 210 | LD | toast 75, chicken-leg 85, flour 15, oil 8, lettuce 15, mayonnaise 13, salt 1.4
pizza | 芝士披萨 | 披萨 pizza 披萨饼 比萨 意式披萨 培根披萨 / 榴莲披萨 | 2 块 220, 1 个 600, 1 张 600, 1 片 110 | LD | flour 85, mozzarella 50, tomato 30, bacon 20, ketchup 12, green-pepper 12, olive-oil 7, salt 1
chicken-wrap | 墨西哥鸡肉卷 | 鸡肉卷 / 卷饼 塔可 老北京鸡肉卷 墨西哥卷 京酱肉丝卷饼 土豆丝卷饼 牛肉卷饼 鸡蛋卷馍 可丽饼 | 1 个 200 | LD | flour 48, chicken-breast 60, lettuce 25, cucumber 20, sweet-bean-paste 10, oil 14, mayonnaise 8, salt 1.5
hot-dog | 热狗 | 热狗面包 香肠面包 / 大肠包小肠 | 1 个 130 | BLS | toast 60, ham-sausage 55, ketchup 8, mayonnaise 5`,
  },
];
