/*
 * Holds a static table of snacks, fruit dishes, drinks and sweets as sections of pipe-separated
 * text, with no parsing or logic of its own. Each section's group and course stand outside its
 * text block, so rows carry neither and depend on the section they sit in. Several sections repeat
 * the snack and treat pair, so that pair does not identify a single section, and code looking for
 * such rows has to go through the whole array. The import is type-only and erased at compile time,
 * so loading this module does not load ./dishes through it.
 */
import type { DishSection } from './dishes';

/**
 * Row fields go by position: id, name, aliases, portions, letter code or "-", ingredients, and
 * sometimes a seventh such as "70 去骨". Spaces separate aliases, with a slash dividing them into
 * two lists, the first possibly empty; commas separate portions and ingredients. In grilled-wings,
 * "2 个 90" is count, measure word and amount. Ingredient amounts need not add up to a portion:
 * honey-water has 15 against 300, french-fries 197.8 against 110. TypeScript does not check inside
 * the template strings, so a dropped pipe still compiles but shifts later fields. Each string
 * starts with a newline, making its first split line empty.
 */
export const TREATS: DishSection[] = [
  {
    group: 'snack',
    course: 'treat',
    rows: `
oden | 关东煮 | 便利店关东煮 | 1 份 300, 1 串 60, 1 碗 300, 1 个 50, 1 杯 300 | LDS | radish 90, fish-ball 60, egg 50, konjac 50, tofu 40, kelp 20, soy-sauce 8
lamb-skewers | 羊肉串 | 烤羊肉串 / 烧烤 烤串 撸串 炸串 烤全羊 牛肉串 烤牛肉 鸡肉串 烤板筋 烤肉串 猪肉串 馕坑肉 红柳烤肉 架子肉 沙爹串 沙爹牛肉串 沙爹鸡肉串 沙爹鸡串 | 5 串 120, 1 把 240 | DE | lamb 125, dried-chili 2, salt 2
grilled-wings | 烤鸡翅 | 奥尔良烤翅 蜜汁烤翅 / 奥尔良鸡翅 炸鸡翅 炸鸡翅根 炸翅根 | 2 个 90, 1 串 80 | DE | chicken-wing 95, honey 6, oil 3, salt 1 | 70 去骨
grilled-eggplant | 蒜蓉烤茄子 | 烤茄子 | 1 份 220 | DE | eggplant 240, garlic 20, oil 18, soy-sauce 8, chili 4, salt 0.8
grilled-cold-noodles | 烤冷面 | 东北烤冷面 | 1 份 250 | SE | buckwheat 40, flour 25, egg 50, ham-sausage 25, onion 15, ketchup 10, oil 12, vinegar 4, salt 1.6
stinky-tofu | 长沙臭豆腐 | 臭豆腐 炸臭豆腐 / 毛豆腐 | 1 份 150, 1 块 20, 1 盒 150, 1 碗 150 | SE | tofu 140, oil 16, soy-sauce 8, chili 5, garlic 4, salt 0.8
takoyaki | 章鱼小丸子 | 章鱼烧 / 大阪烧 章鱼丸子 章鱼丸 | 6 个 150, 1 盒 150 | SE | flour 40, squid 30, egg 25, cabbage 20, mayonnaise 10, oil 8, soy-sauce 5, salt 0.6
chicken-cutlet | 炸鸡排 | 鸡排 台式大鸡排 / 盐酥鸡 咸酥鸡 | 1 份 200, 1 块 200, 1 片 180 | LSE | chicken-breast 150, flour 30, egg 10, oil 22, salt 2
candied-hawthorn | 冰糖葫芦 | 糖葫芦 / 草莓糖葫芦 | 1 串 120, 1 颗 20, 1 根 120 | S | hawthorn 90, sugar 32
tteokbokki | 韩式炒年糕 | 炒年糕 / 辣炒年糕 芝士年糕 炒饵块 大救驾 烧饵块 | 1 份 300, 1 根 15 | LDS | rice-cake 200, fish-ball 40, cabbage 30, egg 25, chili-bean-paste 12, sugar 12, oil 5
spicy-potatoes | 狼牙土豆 | / 炸洋芋 孜然土豆 旋风土豆 龙卷风土豆 薯塔 炸土豆块 炸小土豆 | 1 份 200 | SE | potato 200, oil 15, chili 4, cilantro 4, vinegar 5, salt 2
cold-jelly | 川北凉粉 | 凉粉 / 伤心凉粉 米豆腐 米凉粉 豌豆凉粉 焖子 碗托 苕皮 烤苕皮 浆水鱼鱼 搅团 炒凉粉 | 1 份 250, 1 碗 250, 1 块 100 | LS | starch 35, oil 10, dried-chili 3, soy-sauce 12, vinegar 10, garlic 4, peanut 5
ice-jelly | 红糖冰粉 | 冰粉 / 凉虾 四果汤 剉冰 芒果冰 红豆冰 菠萝冰 清补凉 | 1 碗 300, 1 盒 300 | S | starch 5, brown-sugar 20, raisins 6, peanut 5, watermelon 30
beef-balls | 牛肉丸 | 牛丸 撒尿牛丸 牛筋丸 贡丸 / 肉丸 丸子 芝士丸子 猪肉丸 牛肉球 山竹牛肉球 羊肉丸 虾饼丸 | 5 个 100, 1 碗 200, 1 串 60 | S | lean-beef 50, lard 8, starch 12, salt 1.9
fish-tofu | 鱼豆腐 | / 甜不辣 鱼饼 黑轮 | 5 块 75, 1 串 60 | S | grass-carp 32, starch 9, egg 8, oil 3.2, sugar 1.5, salt 1.2
starch-sausage | 淀粉肠 | 烤淀粉肠 / 粉肠 炸灌肠 灌肠 | 1 根 60 | S | chicken-breast 16, flour 8, starch 8, oil 6, salt 1.25
sesame-dip | 麻酱蘸料 | 火锅蘸料 火锅麻酱 麻酱碟 蘸料 / 火锅麻酱蘸料 火锅麻酱蘸水 蘸水 | 1 碟 60, 1 碗 60 | - | sesame-paste 28, fermented-tofu 8, soy-sauce 8, cilantro 3, salt 0.9
oil-dip | 香油碟 | 油碟 蒜泥香油 / 油醋汁 沙拉汁 低脂沙拉汁 和风沙拉汁 焙煎芝麻沙拉汁 和风汁 | 1 碟 30 | - | sesame-oil 18, garlic 8, oyster-sauce 4
spicy-strips | 辣条 | 香辣面筋 / 大面筋 辣片 麻辣条 | 1 包 65, 1 根 10, 1 片 5 | S | flour 29, soybean 6, oil 11, sugar 9, dried-chili 1.5, salt 3.9
spicy-konjac | 魔芋爽 | / 魔芋毛肚 | 1 包 18 | S | konjac 15, oil 1.5, dried-chili 0.4, salt 0.9
beef-jerky | 牛肉干 | 风干牛肉 手撕牛肉 / 牦牛肉干 牦牛肉 香辣牛肉干 麻辣牛肉干 五香牛肉干 沙爹牛肉干 | 1 份 30, 1 条 15, 1 块 10, 1 包 50, 1 颗 5 | S | lean-beef 58, sugar 5.5, oil 1.3, soy-sauce 6, salt 0.2
pork-jerky | 猪肉脯 | 肉脯 | 2 片 30, 1 包 50 | S | lean-pork 46, sugar 9, soy-sauce 5, salt 0.2
dried-squid | 鱿鱼丝 | / 小鱼干 小鱼仔 烤鱼片 鱼片干 鱼干 | 1 包 30, 1 把 15, 1 根 1 | S | squid 62, sugar 8, salt 1.4
broad-bean-crisps | 兰花豆 | 炒蚕豆 / 怪味豆 五香豆 | 1 包 30 | S | broad-beans 60, oil 6, starch 2, salt 0.45`,
  },
  {
    group: 'snack',
    course: 'treat',
    rows: `
candied-sweet-potato | 拔丝地瓜 | 拔丝红薯 / 拔丝山药 拔丝芋头 拔丝苹果 拔丝土豆 拔丝香蕉 反沙芋头 反沙番薯 糕烧番薯 拔丝南瓜 | 1 份 200 | LDS | sweet-potato 170, sugar 35, oil 14
french-fries | 薯条 | 炸薯条 / 洋葱圈 薯角 薯格 薯饼 大薯 中薯 小薯 | 1 份 110, 1 根 5, 1 包 110, 1 盒 110 | LS | potato 180, oil 17, salt 0.8
fried-chicken | 炸鸡腿 | / 炸鸡块 | 1 只 120, 1 桶 600, 1 份 200, 1 块 60, 1 盒 200 | LD | chicken-leg 100, flour 18, oil 11, salt 1.5 | 78 去骨
chicken-nuggets | 鸡米花 | 鸡块 / 鸡柳 炸鸡柳 炸鸡丁 甘梅鸡柳 炸鸡米花 | 1 份 110, 1 块 18, 1 个 18, 1 颗 6, 1 盒 110 | LS | chicken-breast 70, flour 20, oil 17, salt 1.2`,
  },
  {
    group: 'fruit',
    course: 'fruit',
    rows: `
fruit-cup | 水果杯 | 水果拼盘 水果捞 鲜果杯 果盘 / 水果 果切 | 1 杯 250, 1 碗 250, 1 盘 300, 1 盒 250 | S | watermelon 70, melon 50, dragon-fruit 40, grapes 40, mango 50
fruit-salad | 酸奶水果沙拉 | 水果沙拉 酸奶水果捞 | 1 份 280, 1 碗 300, 1 盒 300 | BS | yogurt 100, apple 50, banana 40, strawberry 40, kiwi 40
yogurt-bowl | 酸奶燕麦碗 | 酸奶碗 酸奶麦片 隔夜燕麦 | 1 碗 280 | BS | greek-yogurt 160, oats 30, blueberry 30, banana 40, almond 8, honey 6
tinned-peaches | 黄桃罐头 | 水果罐头 / 橘子罐头 | 1 份 150, 1 罐 250, 1 瓶 250, 1 块 40, 1 碗 250, 1 盒 200 | S | peach 110, sugar 14`,
  },
  {
    group: 'beverage',
    course: 'drink',
    rows: `
sweet-soy-milk | 甜豆浆 | 现磨豆浆 / 红枣豆浆 豆奶 燕麦奶 核桃露 杏仁露 核桃奶 杏仁奶 花生奶 豆浆粉 豆奶粉 黑豆浆 花生露 五谷豆浆 甜浆 核桃豆浆 花生豆浆 黑芝麻豆浆 绿豆豆浆 红豆豆浆 燕麦豆浆 黄豆豆浆 黑豆豆浆 米浆 | 1 杯 300, 1 碗 300, 1 盒 250, 1 瓶 250, 1 罐 245 | B | soy-milk 290, sugar 10
milk-tea | 珍珠奶茶 | 奶茶 烤奶 波霸奶茶 黑糖珍珠奶茶 / 无糖奶茶 丝袜奶茶 鸳鸯 奶绿 茉莉奶绿 厚乳 奶盖茶 芝士奶盖茶 酥油茶 乌龙奶茶 芋泥奶茶 芋圆奶茶 抹茶奶茶 红茶奶茶 咸奶茶 芋泥波波 芋泥波波奶茶 豆乳奶茶 奶盖 芝士奶盖 珍奶 燕麦奶茶 布丁奶茶 椰果奶茶 仙草奶茶 泰式奶茶 泰奶 抹茶奶盖 速溶奶茶 奶茶粉 花生奶茶 桂花奶茶 | 1 杯 500, 1 瓶 500, 1 碗 300 | S | milk 150, tea 240, tapioca-pearls 25, brown-sugar 30, cream 5
latte | 拿铁咖啡 | 拿铁 热拿铁 冰拿铁 / 燕麦拿铁 馥芮白 厚乳拿铁 脏咖啡 dirty咖啡 香草拿铁 榛果拿铁 红茶拿铁 桂花拿铁 燕麦奶拿铁 牛奶咖啡 燕麦咖啡 香草咖啡 加奶咖啡 茶拿铁 | 1 杯 350, 1 瓶 280, 1 罐 240 | BS | milk 250, coffee 100
cappuccino | 卡布奇诺 | 卡布基诺 卡布奇洛 / 澳白 | 1 杯 300 | BS | milk 180, coffee 110, sugar 5
coconut-latte | 生椰拿铁 | / 椰奶拿铁 椰云拿铁 椰奶咖啡 | 1 杯 400 | BS | coconut-milk 65, coffee 100, coconut-water 100, sugar 8
lemon-tea | 港式柠檬茶 | 柠檬茶 冻柠茶 / 柠檬水 金桔柠檬 柠檬绿茶 | 1 杯 450 | S | tea 400, lemon 20, sugar 30
fruit-tea | 满杯水果茶 | 水果茶 / 果茶 百香果茶 芝士葡萄 芝士草莓 芝士芒果 葡萄冰 | 1 杯 500 | S | tea 300, orange 50, strawberry 30, lemon 10, watermelon 40, sugar 32
plum-drink | 酸梅汤 | 乌梅汤 | 1 杯 300, 1 瓶 500 | S | hawthorn 8, sugar 27
watermelon-juice | 鲜榨西瓜汁 | 西瓜汁 | 1 杯 350 | S | watermelon 350
mango-pomelo-sago | 杨枝甘露 | / 芒果西米露 芒果冰沙 西米露 椰汁西米露 芋头西米露 沙冰 草莓冰沙 西瓜冰沙 抹茶冰沙 冰沙 牛油果奶昔 芋圆烧仙草 | 1 杯 400, 1 碗 300 | S | mango 120, pomelo 30, coconut-milk 40, milk 80, tapioca-pearls 12, sugar 12
milkshake | 香蕉奶昔 | 奶昔 / 草莓奶昔 蛋白奶昔 酸奶奶昔 酸奶昔 芒果奶昔 蓝莓奶昔 巧克力奶昔 木瓜牛奶 西瓜奶昔 木瓜奶昔 火龙果奶昔 紫薯奶昔 牛油果牛奶 | 1 杯 350 | BS | milk 220, banana 80, ice-cream 45, sugar 5
hot-cocoa | 热巧克力 | 可可牛奶 热可可 / 巧克力牛奶 可可 巧克力奶 麦乳精 | 1 杯 300 | BS | milk 260, chocolate 20, sugar 8
honey-pomelo-tea | 蜂蜜柚子茶 | 柚子茶 | 1 杯 350 | S | honey 25, pomelo 20
brown-sugar-ginger-tea | 红糖姜茶 | 姜茶 / 红糖水 姜汤 姜母茶 | 1 杯 250 | S | brown-sugar 20, ginger 6
salted-lemon-soda | 柠檬气泡水 | / 柠檬茶水 冰柠水 青柠水 | 1 杯 330 | S | lemon 15, sugar 4
vegetable-juice | 羽衣甘蓝果蔬汁 | 果蔬汁 蔬菜汁 / 芹菜汁 胡萝卜汁 黄瓜汁 番茄汁 蔬菜果汁 菠菜汁 胡萝卜苹果汁 芹菜苹果汁 苦瓜汁 青汁 | 1 杯 300 | BS | spinach 40, cucumber 80, apple 120
honey-water | 蜂蜜水 | / 雪梨水 梨水 葡萄糖水 糖盐水 白糖水 | 1 杯 300 | S | honey 15
sports-drink | 运动饮料 | 电解质水 电解质饮料 / 盐汽水 电解质粉 泡腾片 | 1 瓶 500 | S | sugar 25, salt 0.6
iced-tea | 冰红茶 | 冰绿茶 绿茶饮料 凉茶 / 柠檬红茶 茶饮料 茉莉蜜茶 冬瓜茶 仙草茶 | 1 瓶 500, 1 杯 300, 1 盒 250, 1 罐 310 | S | tea 450, sugar 46
mocha | 摩卡咖啡 | 摩卡 / 焦糖玛奇朵 抹茶拿铁 焦糖拿铁 太妃榛果拿铁 可可拿铁 阿芙佳朵 咖啡冰沙 | 1 杯 350 | S | milk 220, coffee 90, chocolate 12, sugar 10
coconut-drink | 椰汁 | 椰奶 椰子汁 / 椰子灰 椰子奶 | 1 罐 245, 1 瓶 245, 1 杯 250, 1 盒 250 | S | coconut-milk 24, sugar 16.5
lactic-drink | 乳酸菌饮料 | 乳酸菌饮品 酸奶饮料 / 乳酸菌 | 1 瓶 100, 1 盒 250, 1 杯 200 | S | skim-milk 32, sugar 14
grass-jelly | 烧仙草 | 仙草 / 仙草冻 龟苓膏 爱玉 爱玉冰 仙草芋圆 芋圆仙草 仙草蜜 | 1 碗 400, 1 杯 450, 1 盒 200 | S | milk 120, starch 8, red-bean-paste 15, sugar 20, peanut 3`,
  },
  {
    group: 'snack',
    course: 'treat',
    rows: `
egg-tart | 葡式蛋挞 | 蛋挞 蛋塔 葡挞 / 柠檬挞 水果挞 草莓挞 奶酪挞 芝士挞 | 2 个 110, 1 盒 220 | S | flour 30, egg 20, cream 25, milk 20, butter 15, sugar 12, salt 0.3
cream-cake | 奶油水果蛋糕 | 蛋糕 奶油蛋糕 / 生日蛋糕 慕斯 班戟 慕斯蛋糕 黑森林蛋糕 巧克力奶油蛋糕 草莓蛋糕 水果蛋糕 红丝绒 熔岩蛋糕 巧克力熔岩蛋糕 鲜奶蛋糕 裱花蛋糕 黑森林 芒果蛋糕 巧克力慕斯 冰淇淋蛋糕 杯子蛋糕 奶油小蛋糕 | 1 块 120, 1 口 20, 1 片 80, 1 勺 20 | S | flour 20, egg 28, cream 32, sugar 18, strawberry 15, oil 5, milk 10
chiffon-cake | 戚风蛋糕 | 戚风 鸡蛋糕 / 海绵蛋糕 纸杯蛋糕 枣糕 蜂蜜蛋糕 小蛋糕 玛芬 麦芬 肉桂卷 槽子糕 老式蛋糕 无水蛋糕 古早蛋糕 鲜鸡蛋糕 蜂蜜小蛋糕 糕点 蓝莓麦芬 香蕉蛋糕 古早味蛋糕 拔丝蛋糕 奶酪蛋糕 | 1 块 70, 1 个 50, 1 片 40 | BS | flour 20, egg 36, sugar 14, oil 6, milk 8, salt 0.1
cheesecake | 芝士蛋糕 | / 巴斯克 巴斯克蛋糕 提拉米苏 轻乳酪 轻乳酪蛋糕 乳酪蛋糕 重芝士 重芝士蛋糕 | 1 块 100, 1 勺 20 | S | cheese 30, cream 22, egg 18, sugar 18, biscuit 10, butter 4
croissant | 可颂 | 牛角包 羊角包 / 可颂面包 牛角面包 | 1 个 65, 1 块 30 | BS | flour 34, butter 15, milk 12, sugar 4, salt 0.5
pineapple-bun | 菠萝包 | / 菠萝油 墨西哥包 脏脏包 司康 司康饼 | 1 个 90 | BS | flour 48, butter 10, egg 9, sugar 13, milk 14, salt 0.4
floss-bread | 肉松面包 | 肉松小贝 肉松卷 / 鸡尾包 肠仔包 | 1 个 90 | BS | flour 38, pork-floss 12, mayonnaise 9, egg 10, sugar 6, milk 10, butter 3, salt 0.3
doughnut | 甜甜圈 | 糖霜甜甜圈 多拿滋 | 1 个 65, 1 盒 390 | S | flour 30, oil 11, sugar 12, egg 6, milk 8, salt 0.5
waffle | 华夫饼 | 松饼 / 鸡蛋仔 舒芙蕾 舒芙蕾松饼 铜锣烧 车轮饼 红豆饼 | 1 份 110, 1 块 60, 1 片 60, 1 个 110 | BS | flour 40, egg 25, milk 30, butter 9, sugar 10, honey 5, salt 0.7
cookies | 黄油曲奇 | 曲奇 曲奇饼干 / 桃酥 威化饼干 威化饼 威化 蛋卷 夹心饼干 马卡龙 牛舌饼 威化巧克力 鸡仔饼 杏仁饼 曲奇饼 薄脆饼干 瓦片酥 杏仁薄脆 蛋卷酥 熊仔饼 手指饼 凤凰卷 拇指饼干 芝麻薄饼 | 3 块 36, 1 盒 100, 1 包 100, 1 片 10 | S | flour 17, butter 11, sugar 8, egg 2, salt 0.2
brownie | 布朗尼 | 巧克力蛋糕 巧克力布朗尼 | 1 块 70 | S | chocolate 25, butter 12, sugar 14, egg 16, flour 12, salt 0.3
mooncake | 莲蓉月饼 | 月饼 / 五仁月饼 蛋黄月饼 鲜肉月饼 冰皮月饼 豆沙月饼 | 1 个 100, 1 块 100, 1 角 25, 1 牙 25, 1 口 12 | S | flour 18, lotus-seed 22, sugar 26, oil 16, salted-duck-egg 18, honey 6
mung-bean-cake | 绿豆糕 | / 桂花糕 绿豆饼 八珍糕 糕团 | 2 块 60, 1 盒 200 | S | mung-bean 26, sugar 13, butter 7
mochi | 豆沙糯米糍 | 糯米糍 / 麻薯 驴打滚 青团 大福 糍粑 雪媚娘 打糕 八宝饭 艾窝窝 糖油粑粑 粑粑 凉糕 条头糕 双酿团 炸年糕 烤年糕 叶儿粑 三大炮 糖不甩 老虎脚爪 糖油果子 草莓大福 冰皮 芒果糯米糍 抹茶大福 芋泥麻薯 糯米团 粘糕 切糕 红粿 米粿 菜粿 炸糍粑 烤糍粑 | 2 个 100, 1 碗 200, 1 块 50, 1 盒 200 | S | glutinous-rice 36, red-bean-paste 28, sugar 6, milk 10, soybean 3
pudding | 焦糖布丁 | 布丁 / 双皮奶 姜撞奶 豌豆黄 椰奶冻 椰子冻 杏仁豆腐 布甸 芒果布甸 炖奶 酸奶粽子 鸡蛋布丁 牛奶布丁 芒果布丁 抹茶布丁 巧克力布丁 奶冻 炸鲜奶 椰子奶冻 红酒炖奶 宫廷奶酪 老北京奶酪 北京奶酪 | 1 碗 150, 1 个 100, 1 杯 120, 1 盒 120 | S | milk 115, egg 25, sugar 14
tofu-dessert | 红豆豆花 | 甜豆花 甜豆腐脑 | 1 碗 300 | BS | silken-tofu 220, red-bean-paste 25, brown-sugar 12
sachima | 沙琪玛 | / 萨其马 米花糖 麻花 龙须酥 花生糖 芝麻糖 花生酥 糖耳朵 蓼花糖 三合泥 京果 糖麻叶 排叉 笑口枣 开口笑 油果子 巧果 桃片 花生占 | 1 块 35, 1 包 100 | S | flour 13, egg 5, oil 7, sugar 9, honey 3
jelly-cup | 果冻 | / 椰果 蒟蒻 蒟蒻果冻 吸吸果冻 葡萄果冻 黄桃果冻 芒果果冻 橘子果冻 草莓果冻 椰果果冻 | 1 个 25, 1 杯 90, 1 包 25 | S | sugar 4.1, starch 0.2
hawthorn-slices | 山楂片 | 果丹皮 / 山楂条 山楂卷 | 1 份 20, 1 片 2, 1 根 10, 1 包 20, 1 块 15, 1 个 10 | S | hawthorn 12, sugar 14.5, salt 0.03
preserved-plum | 话梅 | 梅子 / 蜜饯 陈皮梅 雪花梅 情人梅 橄榄 盐津葡萄 山楂干 酸梅 嘉应子 甘草杏 九制陈皮 酸角 甘草橄榄 化核应子 山楂饼 | 3 颗 10, 1 包 50 | S | plum 16, sugar 4.4, salt 1.78
sweets | 糖果 | 奶糖 水果糖 硬糖 软糖 棒棒糖 / 牛轧糖 棉花糖 麦芽糖 话梅糖 陈皮糖 薄荷糖 口香糖 橡皮糖 太妃糖 喜糖 润喉糖 糖瓜 牛奶糖 酸砂糖 跳跳糖 椰子糖 姜糖 冬瓜糖 冬瓜条 糖冬瓜 姜糖片 红糖姜片 秋梨膏 枇杷膏 高粱饴 梨膏糖 | 3 颗 15, 1 根 12, 1 包 50, 1 把 30 | S | sugar 13, milk-powder 1, butter 0.5
rice-crackers | 雪饼 | 仙贝 米饼 米果 / 雪米饼 | 1 包 10, 1 块 5, 1 片 5, 1 盒 100 | S | rice 6.6, sugar 1.8, oil 1.8, salt 0.1
egg-yolk-pie | 蛋黄派 | / 巧克力派 | 1 个 25 | S | flour 7.5, egg 5, sugar 7, oil 5, milk-powder 0.5, salt 0.15
pineapple-cake | 凤梨酥 | / 老婆饼 鲜花饼 酥饼 榴莲酥 雪花酥 叉烧酥 太阳饼 绿豆椪 水晶饼 板栗饼 鲜肉酥饼 绿豆酥 枣泥酥 豆沙酥 菊花酥 荷花酥 肉松饼 茯苓饼 牛乳酥 老公饼 光酥饼 夹心酥 松塔 千层酥 拿破仑 拿破仑酥 山楂酥 | 1 个 40 | S | flour 14, butter 8, sugar 7, jam 15, egg 3, milk-powder 1, salt 0.1
yolk-pastry | 蛋黄酥 | / 雪媚娘蛋黄酥 | 1 个 55 | S | flour 14, butter 7, oil 4, red-bean-paste 20, egg-yolk 9, sugar 4, salt 0.3
swiss-roll | 瑞士卷 | 蛋糕卷 / 虎皮蛋糕卷 虎皮卷 虎皮蛋糕 巧克力卷 抹茶瑞士卷 | 1 块 60, 1 个 60, 1 片 40 | S | flour 12, egg 16, sugar 13, cream 14, oil 5, milk 5, salt 0.1
fruit-pie | 苹果派 | 香芋派 菠萝派 / 红豆派 蓝莓派 南瓜派 核桃派 柠檬派 香蕉派 樱桃派 草莓派 | 1 个 85 | S | flour 28, apple 30, oil 9, butter 3, sugar 9, salt 0.3
cream-puffs | 泡芙 | 奶油泡芙 | 1 个 45 | S | flour 8, egg 12, butter 5, cream 12, sugar 5, milk 6, salt 0.1
protein-bar | 蛋白棒 | 能量棒 / 代餐棒 能量胶 巧克力能量棒 谷物能量棒 | 1 根 45, 1 条 45 | S | whey-protein 13, oats 10, peanut 6, honey 8, chocolate 6
sesame-powder | 黑芝麻糊 | 芝麻糊 黑芝麻粉 / 五谷粉 核桃粉 | 1 碗 40, 1 勺 10, 1 包 40, 1 杯 40 | BS | black-sesame 10, glutinous-rice 15, sugar 15
lotus-powder | 藕粉 | / 葛根粉 葛粉 马蹄粉 莲子粉 山药粉 | 1 碗 30, 1 包 30, 1 勺 10 | BS | starch 27, sugar 4
meal-powder | 代餐粉 | 代餐 代餐奶昔 | 1 包 40, 1 勺 10, 1 杯 40 | B | oats 17, whey-protein 10, corn-flour 6, coconut-milk 4, sugar 5
popsicle | 冰棍 | 棒冰 老冰棍 冰棒 / 绿豆冰棍 绿豆冰棒 红豆冰棍 绿豆雪糕 红豆冰棒 绿豆冰沙 | 1 根 75, 1 支 75, 1 个 75 | S | sugar 12, milk 8`,
  },
];
