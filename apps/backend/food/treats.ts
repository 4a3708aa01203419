import type { DishSection } from './dishes';

export const TREATS: DishSection[] = [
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
    group: 'snack',
    course: 'treat',
    rows: `
candied-sweet-potato | 拔丝地瓜 | 拔丝红薯 / 拔丝山药 | 1 份 200 | LDS | sweet-potato 170, sugar 35, oil 14
french-fries | 薯条 | 炸薯条 | 1 份 110 | LS | potato 180, oil 17, salt 0.8
fried-chicken | 炸鸡腿 | 炸鸡 原味鸡 | 1 只 120 | LD | chicken-leg 100, flour 18, oil 11, salt 1.5 | 78 去骨
chicken-nuggets | 鸡米花 | 鸡块 | 1 份 110 | LS | chicken-breast 70, flour 20, oil 17, salt 1.2`,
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
