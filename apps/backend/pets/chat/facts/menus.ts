interface Menu {
  names: RegExp;
  /** What there is, plain things first. */
  items: string[];
  /** All of it lies in that: "鱼汤". */
  soakedIn?: string;
  /** What to have where that rules all of it out. */
  instead: string;
}

/** Where one chooses from what is there: names | what there is | what all of it lies in or shares | what else is near. */
export const MENUS: Menu[] = `
关东煮 | 萝卜 魔芋丝 海带 玉米 豆腐 鸡蛋 鱼丸 牛肉丸 香肠 | 鱼汤 | {煮玉米 烤红薯 茶叶蛋 热豆浆}
烧烤 烤串 撸串 | 烤玉米 烤茄子 烤韭菜 烤豆干 烤馒头片 烤鸡翅 羊肉串 烤虾 烤肠 | | {米饭 拌黄瓜}
火锅 串串 | 青菜 菌菇 豆腐 土豆 藕片 粉丝 牛肉片 羊肉片 虾滑 鱼片 鱼丸 | | {米饭 拌黄瓜}
麻辣烫 冒菜 | 青菜 菌菇 豆腐 土豆 藕片 粉丝 鹌鹑蛋 牛肉片 虾 鱼丸 | 骨头汤 | {番茄鸡蛋面 素炒粉 米饭和炒青菜}
面包店 面包房 烘焙店 | 法棍 碱水面包 贝果 牛奶吐司 可颂 蛋糕 蛋挞 泡芙 | | {煮玉米 烤红薯 米饼 香蕉}
奶茶店 茶饮店 | 绿茶 柠檬茶 水果茶 美式咖啡 豆浆 奶茶 拿铁 奶盖茶 | | {白水 淡茶}
咖啡店 咖啡馆 | 美式咖啡 绿茶 燕麦拿铁 拿铁 卡布奇诺 蛋糕 三明治 | | {白水 淡茶}
饮料机 贩卖机 | 矿泉水 绿茶 黑咖啡 豆奶 牛奶 奶茶 果汁 可乐 | | {白水 淡茶}
便利店 小卖部 | 煮玉米 烤红薯 香蕉 茶叶蛋 豆浆 饭团 酸奶 三明治 肉包 | | {煮玉米 烤红薯 香蕉}
早餐摊 早点摊 早餐店 早点铺 | 豆浆 煮玉米 小米粥 馒头 茶叶蛋 豆腐脑 油条 煎饼果子 肉包 | | {煮玉米 香蕉}
食堂 自助餐 盒饭 | 米饭 炒青菜 土豆丝 家常豆腐 番茄炒蛋 蒸蛋 鸡腿 红烧肉 清蒸鱼 白灼虾 | | {米饭 炒青菜}
日料 寿司店 | 米饭 毛豆 黄瓜卷 玉子烧 照烧鸡腿 乌冬面 鳗鱼饭 天妇罗 刺身 | | {米饭 毛豆}
`
  .trim()
  .split('\n')
  .map((line) => {
    const [names = '', items = '', soakedIn = '', instead = ''] = line.split('|').map((part) => part.trim());
    return {
      names: new RegExp(names.replaceAll(' ', '|')),
      items: items.split(' '),
      soakedIn: soakedIn || undefined,
      instead,
    };
  });
