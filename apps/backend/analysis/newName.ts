import type { Mention } from '../food/countedFoods';
import { nameOfKind } from '../food/foodNames';
import { COFFEE } from './foodsMeant';

const MEAT = /^[猪牛羊鸡鸭鹅驴](?:肉|腩|排|腱|杂)$/;
const MEAT_IN_DISH = /.[炒烧炖焖煮]([猪牛羊鸡鸭鹅驴]?肉)$/;

/** "是羊肉的不是牛肉的" makes 羊肉面 of 牛肉面. */
export function newName(before: string, { name, role, said }: Mention, mentions: Mention[]) {
  const wrong = mentions.find(({ role, name }) => role === 'not' && name !== before && before.includes(name));
  // "虾仁炒蛋里没虾仁，就是炒蛋"
  if (wrong && before.endsWith(name)) return name;
  // "水煮鱼啦，不是肉片"
  if (wrong && name.startsWith(before.slice(0, before.indexOf(wrong.name)) || '-')) return name;
  if (wrong && !name.endsWith(before.at(-1)!)) return before.replace(wrong.name, name);
  // "拿铁换燕麦奶了"
  if (COFFEE.test(before) && name.endsWith('奶')) return nameOfKind(before, name.replace('奶', '')) ?? before;
  const denied = mentions.find(({ role }) => role === 'not')?.name;
  const meat = MEAT_IN_DISH.exec(before)?.[1];
  // "炖的是羊肉" makes 土豆炖羊肉 of 土豆炖牛肉, "里面不是猪肉，是牛肉" 芹菜炒牛肉 of 芹菜炒肉.
  const isMeant = meat === '肉' ? denied && !before.includes(denied) : !denied;
  if (meat && MEAT.test(name) && isMeant) return before.slice(0, -meat.length) + name;
  const kind = nameOfKind(before, name);
  // "米饭换成糙米的"
  return role === 'kind' ? kind : /的$|米$/.test(said + name) ? (kind ?? name) : name;
}
