import { mayBeInDanger } from './danger';

/** "嗓子发紧、声音哑、喘，马上打 120": with what an answer sends for help at once, and the words that do so. */
const SENDS = /(?:，有一样)?，?(?:就|现在就?|马上|今天就)(?:去|打|拨打?|到|回)[^。；]*?(?:120|急诊)/;

/** Say nothing by themselves. */
const BESIDE = /[发的了很有一直老又越来反复全身突然刚就都还在是得要住]|开始|或者/g;
/** "突然没劲" is no sign in somebody who always feels so. */
const IS_SUDDEN = /突然|忽然|一下子|刚[才刚]|今[早天]|睡醒/;
const inOneSpelling = (text: string) => text.replaceAll('痛', '疼');

/** What is over, or was long ago. */
const IS_OVER =
  /[吃喝碰][^，。？！\s了]{1,4}(?:嘴|脸|嗓子)[^，。？！\s了]*(?=[，。？！\s]|$)|(?:从小|小时候|上个?月|去年|前年|以前|上次)[^，。？！]*|[^。？！]*(?:消下去|消)了/g;

/** Says that there is time, or that it is nothing. */
const PUTS_OFF = /明天|这几天|[这两]周|看[一二两三半几\d]+个?小时|再[试给]/;

/** Where somebody already tells of what an answer only warns of, the warning comes first. */
export function alarmFirst(says: string, question: string) {
  const text = inOneSpelling(question.replace(IS_OVER, ''));
  const [first = '', ...others] = says.split(/(?<=[。；])/);
  // Whoever despairs is thanked for saying so before anything else.
  if (/急诊|120|^谢谢/.test(first) || !mayBeInDanger(question)) return says;
  const alarm = others.find((sentence) => {
    const found = SENDS.exec(sentence);
    const signs = found ? sentence.slice(0, found.index).split(/[、，]|或/) : [];
    return signs.some((sign) => isTold(inOneSpelling(sign), text));
  });
  if (!alarm) return says;
  const rest = [first, ...others]
    .filter((sentence) => sentence !== alarm && !PUTS_OFF.test(sentence))
    .join('');
  return `你说的里面有急的信号：${alarm.replace(/；$/, '。')}${rest.replace(/；$/, '。')}`;
}

/** "声音哑" is told by "嗓子也哑了", too. */
const BY_ITSELF = /[哑蔫]/;

function isTold(sign: string, text: string) {
  if (IS_SUDDEN.test(sign) && !IS_SUDDEN.test(text)) return false;
  const [single] = BY_ITSELF.exec(sign) ?? [];
  if (single && new RegExp(`(?<![没不无别怕][^，。？！\\s]{0,2})${single}`).test(text)) return true;
  const letters = [...sign.replace(BESIDE, '')];
  if (letters.length < 2 || letters.length > 5) return false;
  return new RegExp(`(?<![没不无别怕])${letters.join('[^，。？！\\s]{0,2}')}`).test(text);
}
