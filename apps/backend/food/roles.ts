/** What a sentence says of a food or an amount in it. */
export type Role = 'had' | 'not' | 'instead' | 'more' | 'beside';

/**
 * Words that tell what became of a food. F is a food, L one that is on the list already, # an amount, P another
 * person, T what the clause before spoke of; … are a few words, ^ and $ the ends of a clause. The mark behind
 * one of them says: - not had, = the right name of something else, + on top of what was had, ! no amount of the
 * food or no food, . had after all. These go first, as a missing change is seen, but not a food that has vanished; then the
 * longest that fits.
 */
const CUES = `
F-…没吃 F-…没动 F-…没碰 F-…没要 F-没点 F-没买 F-没放$ F-没加$ F-没有 F-没$ F-没去 F-…没成 F-没胃口 F-…没拿 F-…没沾 F-…没尝 F-…没夹 F-…没舀 F-不爱吃 F-不喜欢 F-…拨一边 F-…拨到 F-没熟 F-…没买 F-…没拆 F-…没开封 F-…没打开 F-没轮 F-没抢 F-没赶 F-…没来得及 F-没顾 F-…没敢 F-没P F-没人 F-…没约 F-…忘了吃 F-…没开$ F-戒 F-…送人 F-…送P F-P…包了 F-…送去 P抢走…F- P把F- P把…F- P拿走…F-
F.…没吃完 F.…没吃够 F.…没吃几 F.…没吃多 F.…没吃那么 F.…没吃饱 F.…没吃过瘾 F.…没动几 F.没吃出 F.…没要F F.…没碰F F.…没吃F$ F.…没吃# F.…没动# F.…剩 F.皮 F.肥 F.汤 F.骨 F.汁 F.壳 F.馅没 F.里 F.去掉F F.我吃 F.我…吃了 F.我抢 F.我也 F.…我…吃了# F.没点F F.没买F F.没有那么 F.没有这么 F.没有F F.没有# F.没有加 F.没有放 F.没有想 F.没有什么 F.…没吃成F
F-…不吃$ F-…不要$ F-…不算 F-…不用算 F-…不用记 F-别算 F-不存在 F-多余 F-…多出来 F-…去掉$ F-…删 F-…摆拍 F-…背景 F-…装饰 F-…误识别 F-…不是我的 F-…不是我吃 F-旁边桌 F-别的桌 F.…#…不吃 F.…#不要
F-…是P的 F-…是P吃 F-…是P点 F-是给P F-…给P F-…给了P F-…让P F-…被P F-归P F-P的 F-P吃 F-…留给P F-…喂P F-…都P F.…#…给P F.是P做 F.P做 F.给P吃了# F.P吃了# F.…被P吃了# F.被P吃了一半
F-…明天 F-…留着 F-…留到 F-…晚点 F-…打包 F-…带走 F-…带回 F-放冰箱 F-…倒掉 F-…倒了 F-…扔 F-…掉地 F-…洒 F-…撒了 F-…挑出 F-…挑掉 F-卖 F-…忍住 F-…还没 F.…没忍住 F.吃了#就 F.吃了一口就 F.味道 F.没开封前 F.…#…扔 F.…#…倒 F.…#…忍住 F.…还没吃完 F.…没洒 F.打包# F.打包F
没吃F- 没吃到F- 没点F- 没买F- 没买到F- 没买着F- 没要F- 没加F- 没放F- 没F- 没碰F- 没抢到F- 没敢吃F- 没吃成F- 没来得及吃F- 没顾上吃F- 没顾得上吃F- 没去F- 没吃#F- 哪有F- 哪来的F- 没时间F- 没能F- 没忍住吃F. 没忍住吃了F. 没忍住又吃F. 没什么比F.
不要F- 不加F- 不放F- 不含F- 不包括F- 不吃F- 不想F- 不能吃F- 不让吃F- 不敢吃F- 免F- 无F- 去掉F- 删掉F- 删除F- 把F-去 把F-删 多了L- 多识别了L- 多算了L- 多了#L- 除了F. #.N F.…打包到 F.…打包回 F.…打包…吃 F.…带回…吃 F.…冰箱…吃 本来就…F. 吃了F.没吃F 只吃F.…没吃F 没吃F.吃 只吃了F.…没吃F 好久没吃F. 没吃早F. 没吃晚F. 吃F!的时候 F!前 F!后
忍住没吃F- 忍住没碰F- 忍住没买F- 忍住F- 想吃F- 想点F- 本来…F- 本想…F- 原本…F- 原计划F- 戒F- 戒了F- 馋F- 准备…吃F- 打算…F- 明天…吃F- 晚点吃F- 代替F- 代替了F- 比F! 像F!一样 冰箱里有F- 桌上有F- 家里有F- 家里还有F- 旁边有F- 过敏F- 对F-过敏 F-过敏 F!店 F!馆 F!盒 F!味 F!馅 F!的$ 看F-
P吃F- P吃了F- P吃的F- P点了F- P点的F- P要了F- P要的F- 给P…F- 喂P吃F- 喂P…F- 看P…F- 看着P…F- 跟P…F. 和P…F. 陪P…F. 带P…F. 与P…F. P一起…F. P请…F. P没吃完的F. P不吃的F. P吃剩…F. P剩…F. P给我…F. 吃了P…F. 吃P…F. 抢…P…F. 偷吃…P…F. 帮P…F. 替P…F. 教P…F. 约…P…F.
换成F= 换成了F= 换成#F= 换F= 改成F= 改成#F= 改为F= 改吃F= 是F= 是#F= L…是F= 不是F…是F= F=不是 F=…认成 F=…看成 F=…识别成 认成F- 看成F- 识别成了F- 不是F- F-换F F-换成F F-换成了F F-换成#F F-改成F F-改成#F F-改为F F-改F 是F!的$ 把F-换 把F-改 F.换成了无 F.换成无 F.换成零 F.换成小 剩下的都是F. 其他都是F. 其余是F. 菜是F. 喝的是F. 又是F. 还是F. 就是F. 底下是F. 上面是F. 午饭是F. 汤是F. 饮料是F. 水果是F.
剩#- 剩了#- 剩下#- 剩下了#- 只剩#- 减#- #-没吃 #-…没动 #-…给P #-…给了P #-是P #-…P吃 #-…留 #-…明天 #-…扔 #-…倒 #-…打包 #-…冰箱 给P#- 给了P#- 分给P#- P吃了#- P吃#- P吃掉#- P#- P抢走#- 扔了#- 留了#- 给P留了#- 掉地上#- 和P#. 跟P#. 陪P…#. 跟P…#. 和P…#. P做…#. P买…#. P给…#. P送…#. #.没吃完 #!…没剩 #!…不剩 #!…没浪费 #.没吃够 其中#!$ 其中#-给P 其中#-是P 另#!在 另外#!在
再加#+ 再来#+ 再吃#+ 又加了#+ 又加#+ 又来了#+ 又来#+ 又添了#+ 又吃了#+ 后来又…#+ 多加#+ 多加了#+ 多吃了#+ 多吃#+ 还要加#+ 续了#+ 添了#+ 早…又吃了#. 中午又…#. 晚上又…#.
直径#! 休息#! 休息了#! 歇了#! 歇#! 不是#! #!在休息 #!的盒 #!的碗 #!的杯子 #!的F盒 #!F盒 盒子是#! 碗是#! 照片里…#! 图…#! 拍的是#! 每组休息#! 热身#. 最后#! 等了#! 路上#!
T-没吃 T-没动 T-…没吃$ T-…没动$ T-…没碰$ T-…没敢吃 T-…没拆 T-…没开封 T-…忘了吃 T-不是我的 T-这不是我的 T-^是P的 T-^P吃 T-^P全吃 T-给P T-给了P T-倒掉 T-…打包 T-放冰箱 T-还没吃 T-…挑出来 T-^扔 T.早…没吃 T.晚…没吃 T.中…没吃 T.午…没吃 T.下午…没吃 T.…没敢吃太多 T.别的…没吃 T.其他…没 T.其余… T.剩下… T.什么都没吃 T.…没吃完 T.P吃得 T.…的没 T.没吃饱 T.另外… T.…还没吃完
`;

export const PEOPLE =
  /[我他她]?们?家?的?(?:老[公婆伴板师]|媳妇|[男女](?:朋?友|票)|对象|爸爸?|妈妈?|爹|娘|爷爷|奶奶|外[公婆]|姥[姥爷]|[公婆]婆|儿子|女儿|闺女|孩子|小孩|小朋友|宝宝|娃|弟弟?|妹妹?|哥哥?|姐姐?|同[事学桌]|[室舍]友|闺蜜|朋友|别人|人家|客人|邻居|领导|阿姨|亲戚|狗狗?|猫)|[他她]们?|大家/g;

/** Many words for one thing say no more than one. */
const plain = (text: string) =>
  text
    .replace(PEOPLE, 'P')
    .replace(/沒/g, '没')
    .replace(/没有?去?(?=[吃喝动碰点要买放加FL])/g, '没')
    .replace(/[喝啃嗦炫嚼尝]/g, '吃')
    .replace(/(?<=[吃点买要])[了过]?(?=[个只片杯瓶碗份块根点][FL])./g, '')
    .replace(/[\s啊呀哦哈啦呢嘛哟~]/g, '');

const MARKS: Record<string, Role> = { '-': 'not', '=': 'instead', '+': 'more', '!': 'beside', '.': 'had' };

interface Cue {
  slot: string;
  before: RegExp;
  after: RegExp;
  length: number;
  role: Role;
}

const pattern = (words: string) =>
  words.replaceAll('F', '[FL]').replaceAll('N', 'F').replaceAll('…', '[^FL早中晚]{0,9}?');

const isCalm = ({ role }: Cue) => role === 'had' || role === 'beside';

let cues: Cue[] | undefined;

function readCues() {
  return CUES.trim()
    .split(/\s+/)
    .map((cue): Cue => {
      const [, before = '', slot = '', mark = '', after = ''] = /^(.*?)([FL#T])([-=+!.])(.*)$/.exec(cue)!;
      return {
        slot: slot === 'F' ? 'FL' : slot,
        before: new RegExp(`${pattern(before)}$`),
        after: new RegExp(`^${pattern(after)}`),
        length: cue.replace(/[…^$]/g, '').length,
        role: MARKS[mark]!,
      };
    })
    .sort((a, b) => Number(isCalm(b)) - Number(isCalm(a)) || b.length - a.length);
}

/** Of each slot in a clause, in their order; of what came before where there is none. */
export function rolesIn(clause: string): Role[] {
  cues ??= readCues();
  const said = plain(clause);
  const roleAt = (at: number) => {
    const before = said.slice(0, Math.max(at, 0));
    const after = said.slice(at + 1);
    const slot = said[at] ?? 'T';
    return (
      cues!.find((cue) => cue.slot.includes(slot) && cue.before.test(before) && cue.after.test(after))
        ?.role ?? 'had'
    );
  };
  const slots = [...said].flatMap((character, at) => (/[FL#]/.test(character) ? [at] : []));
  if (!slots.length) return [roleAt(-1)];
  const roles = slots.map(roleAt);
  // "F和F都没吃"
  for (let index = slots.length - 1; index > 0; index--) {
    const between = said.slice(slots[index - 1]! + 1, slots[index]);
    if (/^[和跟与]$/.test(between) && roles[index] === 'not') roles[index - 1] = 'not';
  }
  return roles;
}
