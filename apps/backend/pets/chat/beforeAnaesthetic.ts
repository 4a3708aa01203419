/*
 * Picks what to tell somebody who asks about eating or drinking shortly before a procedure under
 * anaesthetic, and gives undefined otherwise.
 */
import { EVENING_BEFORE, FASTING } from './facts/remedies';

const ANAESTHETIC = /无痛|全麻|麻醉|胃镜|肠镜(?!前两三天)|手术|开刀|开台|剖[腹宫]产/;
const SOON =
  /今[天早晚儿]|明[天早儿]|一早|早上|上午|中午|下午|待会|等会|一会|马上|出门前|术前|[几\d一二三四五六七八九十]点/;
const NOT_SOON =
  /做[完了过]|刚做|切[了完除]|昨|前天|后天|大后|[上下][周个]|术后|手术后|之后|回来|出院|第.{1,3}[天周]|恢复|做过|前两天|个?月|年|打算|准备|切口/;

/** "下午全麻手术，中午能喝粥吗": nothing when no operation is near. */
export function beforeAnaesthetic(person: string, asked: string) {
  // A single space-separated piece must name both the procedure and a near time; split over two,
  // they don't count.
  const [operation] = person
    .split(' ')
    .filter((told) => ANAESTHETIC.test(told) && SOON.test(told) && !NOT_SOON.test(told));
  if (!operation || !/[吃喝垫]|来[碗杯]/.test(asked) || /(?<!麻)药/.test(asked)) return undefined;
  const isTomorrow = /明[天早儿]/.test(operation) && /今[晚天儿]|晚饭|现在/.test(asked);
  // A 肠镜 tomorrow gets FASTING even when asked about this evening.
  return isTomorrow && !operation.includes('肠镜') ? EVENING_BEFORE : FASTING;
}
