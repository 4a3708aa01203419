/*
 * Rewrites what a person typed so that foods stand in it under their known names. The text is
 * first brought into one spelling, then pictures become words or blanks, and at last it is walked
 * from left to right, where people become "P" and misspelt foods are replaced by the name that
 * sounds the same. Sounds are compared as lists of syllable numbers, found by a binary search in
 * the order of a Chinese collator. The numbers and the index of names by sound are kept between
 * calls, and the index has to be filled before slips are looked up.
 */
import { foodNamed, foodNames, nameAt } from './foodNames';
import { wordsIn } from './phrases';
import { PEOPLE } from './roles';
import { inOneSpelling } from './spellings';

/** The first character of each syllable, in the order of Chinese dictionaries. */
const SYLLABLES = [
  '阿哎安肮凹八挀扳邦勹卑奔伻屄边灬憋汃冫癶峬嚓偲参仓撡冊嵾曽叉芆辿伥抄车抻阷吃充抽出揣巛刅吹旾逴呲匆凑粗汆崔邨搓咑呆丹当刀嘚扥灯氐甸刁爹丁丟东吺厾耑垖吨多妸诶奀鞥儿发帆匚飞分丰覅仏',
  '紑夫旮侅甘冈皋戈给根刯工勾估瓜乖关光归丨呙哈咍佄夯茠诃黒拫亨噷叿齁乎花怀欢巟灰昏吙丌加戋江艽阶巾坕冂丩凥姢噘军咔开刊忼尻匼肎劥空抠扝夸蒯宽匡亏坤扩垃来兰啷捞仂勒崚哩俩奁良撩毟拎伶溜',
  '囖龙瞜噜驴娈掠抡罗呣妈埋嫚牤猫么呅门甿咪宀喵乜民名谬摸哞毪拏腉囡囔孬疒娞恁能妮拈娘鸟捏囜宁妞农羺奴女奻疟黁挪喔讴妑拍眅乓抛呸喷匉丕囨剽氕姘乒钋剖仆七掐千呛锹癿亲靑卭丘区峑缺夋呥穣',
  '娆惹人扔日茸厹邚挼堧婑瞤捼仨毢三桒掻閪森僧杀筛山伤弰奢申升尸収书刷衰闩双脽吮说厶忪捜苏狻夊孙唆他囼坍汤夲忑熥剔天旫帖厅囲偷凸湍推吞乇穵歪弯尣危昷翁挝乌夕虲仙乡灱些心星凶休吁吅削坃丫',
  '恹央幺倻一囙应哟佣优扜囦曰晕帀災兂匨傮则贼怎増扎捚沾张佋蜇贞争之中州朱抓拽专妆隹宒卓乲宗邹租钻厜尊昨兙',
].join('');

/**
 * This collator sorts Chinese characters by their pinyin. SYLLABLES has to be in exactly this
 * order, since the search below relies on it; with another locale the numbers would mean nothing.
 */
const { compare } = new Intl.Collator('zh-Hans-CN');
/**
 * Remembers the number of each character met so far, which saves the repeated comparisons of the
 * search.
 */
const syllables = new Map<string, number>();

/** Characters that sound alike, whatever their tone, have the same number. */
function syllableOf(character: string) {
  // Binary search for the last entry that doesn't sort after the character. The entry at `from` is
  // never after it, except at 0, which is also the answer for whatever sorts before the first
  // entry.
  let from = 0;
  // Ends when `from` and `to` are neighbours. With four entries and a character that belongs to
  // the third, the middle 2 moves `from` to 2, the middle 3 moves `to` to 3, and 2 is the result.
  for (let to = SYLLABLES.length; to - from > 1;) {
    const middle = (from + to) >> 1;
    // A character equal to the entry goes to the upper half, so the first character of a syllable
    // gets the number of its own syllable and not of the one before.
    if (compare(character, SYLLABLES[middle]!) < 0) to = middle;
    else from = middle;
  }
  return from;
}

/**
 * Turns a text into the numbers of its syllables, one for each character. Two texts have the same
 * result only if they have equally many characters and these sound alike one by one, which is what
 * makes it fit as a key of `bySound`.
 */
function soundOf(text: string) {
  // Spreading cuts by code points, so a rare character outside the basic plane stays in one piece.
  return [...text]
    .map((character) => {
      const known = syllables.get(character) ?? syllableOf(character);
      syllables.set(character, known);
      // The blank between the numbers is needed: without it 1 and 23 would look the same as 12 and
      // 3.
      return known;
    })
    .join(' ');
}

/**
 * From the sound of a name to the name. It is filled by the first call of asMeant and then stays,
 * so names that foodNames gets afterwards aren't found by their sound.
 */
let bySound: Map<string, string> | undefined;

/** Words that nobody types by mistake for a part of a food's name. */
const COMMON = new Set(
  '顿湘扎煲节先淡高过挑烫剩生满早晚中老真好太很把给被让跟有没吃喝了个是的不就在和又还也都这那要加点少多大小来去我你他她碗份块片杯盘瓶盒包袋罐桶根条颗粒串把勺口煮蒸炒炖烤煎炸卤拌半两一二三四五六七八九十几只',
);

/**
 * The sticky flag makes the pattern match exactly at `lastIndex` and not somewhere further on.
 * Only the source of PEOPLE is taken over, not its flags.
 */
const PERSON = new RegExp(PEOPLE.source, 'y');

/**
 * Gives the word for a person that starts exactly at this place, or an empty text, so that callers
 * can compare lengths without asking whether there is one.
 */
function personAt(text: string, at: number) {
  // PERSON is shared and its `lastIndex` is moved by each search, so it has to be set anew every
  // time.
  PERSON.lastIndex = at;
  return PERSON.exec(text)?.[0] ?? '';
}

/** Little pictures, and slips of the pen that sound like a food: "香焦". */
export function asMeant(given: string) {
  // The spelling comes first, because pictures are compared with the foods that the words name.
  // From here on all indexes refer to this text, not to what was given.
  const text = withoutPictures(inOneSpelling(given));
  // Names of one character are left out: far too many characters share a sound. Where several
  // names sound alike, the last one wins.
  bySound ??= new Map(
    [...foodNames().keys()].filter((name) => name.length > 1).map((name) => [soundOf(name), name]),
  );
  // Places of characters that the division into words leaves standing alone. A mistyped character
  // usually fits no word, so only these may be taken for slips.
  const apart = new Set(wordsIn(text).flatMap(({ segment, index }) => (segment.length === 1 ? [index] : [])));
  let meant = '';
  for (let at = 0; at < text.length;) {
    // The longest claims aren't settled yet here: the name may still lose to a person or to a
    // longer slip.
    const known = nameAt(text, at);
    // "奶奶包的粽子" has no 奶, but "老婆饼" is a food.
    const person = personAt(text, at);
    // Looks back in the text before this place: after 给, 喂, 给了 or 喂了 somebody who is fed is
    // expected rather than a food.
    const isFed = /[喂给]了?$/.test(text.slice(0, at));
    // A person normally has to be longer than the food that starts here. After feeding words any
    // person wins, even over a longer food: where 老婆 is matched as a person, "给老婆饼" begins with
    // the person.
    if (person.length > known.length || (isFed && person)) {
      // The text is in lower case by now, so a capital P can't be something that was typed.
      meant += 'P';
      at += person.length;
      continue;
    }
    // Asked even when a name is known here, because a longer name with a slip in it beats a
    // shorter one without.
    const slip = slipAt(text, at, apart, known);
    // First choice is the corrected name, then the name as it was found, then the bare character.
    meant += slip ?? (known || text[at]!);
    // A slip is as long as what it replaces, so its length also tells how far to go on in `text`:
    // "香焦" becomes 香蕉 and both are two characters. Where nothing was found the length is 0, and
    // the step of 1 keeps the loop from standing still.
    at += (slip ?? known).length || 1;
  }
  return meant;
}

/** "🍞两片" tells a food, "拿铁☕" only shows it. */
function withoutPictures(given: string) {
  // "🥟🥟🥟" are three.
  const text = given.replace(/(\p{Extended_Pictographic})\uFE0F?(?:\1\uFE0F?)+/gu, (all, picture: string) =>
    PICTURES.has(picture) ? `${all.replaceAll('\uFE0F', '').length / picture.length}个${picture}` : picture,
  );
  // The words alone, with a blank for each picture, so that characters on both sides of a picture
  // don't grow together into a name.
  const words = text.replace(/\p{Extended_Pictographic}|\uFE0F/gu, ' ');
  // Looks at every place, also inside a name already found, so overlapping names all count. Where
  // no longer name starts, the single character is tried; places without a food add nothing.
  const named = [...words].flatMap((character, at) => foodNamed(nameAt(words, at) || character) ?? []);
  // The optional variation selector is matched outside the group. It disappears with the picture,
  // while the key for PICTURES stays without it.
  return text.replace(/(\p{Extended_Pictographic})\uFE0F?/gu, (_, picture: string) => {
    const name = PICTURES.get(picture) ?? '';
    const food = foodNamed(name);
    // A picture is dropped if the words name the same food, or if both are drinks: the cup beside
    // 拿铁 would otherwise add a 咖啡 to it. An unknown picture has no food and can't match, as
    // `named` holds only foods.
    const isNamed = named.some(
      (other) => other === food || (food?.course === 'drink' && other.course === 'drink'),
    );
    // A blank rather than nothing keeps the neighbours apart. Pictures that aren't in the table
    // end as blanks, too.
    return isNamed ? ' ' : name || ' ';
  });
}

/** "鸡蛋更" is rather a 鸡蛋羹 than an egg. */
function slipAt(text: string, at: number, apart: Set<number>, known: string) {
  // Longest first, at most five characters, and always longer than the name already known and than
  // one character. For "鸡蛋更" with 鸡蛋 known, only lengths from 5 down to 3 are tried.
  for (let length = 5; length > Math.max(1, known.length); length--) {
    // Near the end of the text the slice comes out shorter than asked for. It is skipped then, as
    // it would only repeat a smaller length; so is anything with a blank, a digit or a letter in
    // it.
    const written = text.slice(at, at + length);
    if (written.length < length || !/^\p{Script=Han}+$/u.test(written)) continue;
    // asMeant has filled the index before it calls this.
    const name = bySound!.get(soundOf(written));
    // Places in `text`, not in the slice, where the typed character differs from the name. It is
    // undefined if no name sounds like this, and empty if the name was typed correctly, which
    // passes all checks below and gives the same text back.
    const wrong =
      name && [...written].flatMap((character, index) => (character === name[index] ? [] : [at + index]));
    // At most half of the characters may be wrong: one of two or three, two of four or five. The
    // name must also begin with the food already known, so a slip can only extend it. Each wrong
    // character has to stand alone, be no common word and start no food: 卤猪 sounds like 卤煮, but 猪
    // begins 猪肝.
    if (
      wrong &&
      wrong.length * 2 <= length &&
      name.startsWith(known) &&
      // "卤猪肝" is no 卤煮.
      wrong.every((index) => apart.has(index) && !COMMON.has(text[index]!) && !startsFood(text, index))
    )
      return name;
  }
  return undefined;
}

/**
 * Asks for a longer name that starts here and for the character as a food by itself.
 */
const startsFood = (text: string, at: number) => Boolean(nameAt(text, at) || foodNamed(text[at]!));

/**
 * From a picture to the name of its food. The name should be one that foodNamed knows, or the
 * picture can't be recognised as a repetition of the words beside it. Pairs are separated by any
 * white space, line breaks included.
 */
const PICTURES = new Map(
  `🍎苹果 🍏苹果 🍐梨 🍊橘子 🍋柠檬 🍌香蕉 🍉西瓜 🍇葡萄 🍓草莓 🫐蓝莓 🍈哈密瓜 🍒樱桃 🍑桃子 🥭芒果 🍍菠萝 🥥椰子 🥝猕猴桃 🍅番茄 🍆茄子 🥑牛油果
🥦西兰花 🥬青菜 🥒黄瓜 🌶辣椒 🫑青椒 🌽玉米 🥕胡萝卜 🧄大蒜 🧅洋葱 🥔土豆 🍠红薯 🥐可颂 🍞面包 🥖面包 🥨面包 🥯贝果 🥞松饼 🧇华夫饼 🧀奶酪 🍖排骨 🍗鸡腿 🥩牛排 🥓培根
🍔汉堡 🍟薯条 🍕披萨 🌭热狗 🥪三明治 🌮卷饼 🌯卷饼 🥚鸡蛋 🍳煎蛋 🥘炖菜 🍲火锅 🥗沙拉 🍿爆米花 🍱便当 🍘米饼 🍙饭团 🍚米饭 🍛咖喱饭 🍜面条 🍝意面 🍢关东煮 🍣寿司 🍤炸虾
🥮月饼 🍡糯米糍 🥟饺子 🥠饼干 🦀螃蟹 🦞小龙虾 🦐虾 🦑鱿鱼 🦪生蚝 🍦冰淇淋 🍧冰沙 🍨冰淇淋 🍩甜甜圈 🍪饼干 🎂蛋糕 🍰蛋糕 🧁蛋糕 🥧派 🍫巧克力 🍬糖果 🍭糖果 🍮布丁 🍯蜂蜜
🥛牛奶 ☕咖啡 🍵绿茶 🫖红茶 🍷红酒 🍺啤酒 🍻啤酒 🧋奶茶 🧃果汁 🥤可乐`
    .split(/\s+/)
    .map((pair) => {
      // Taking the pair apart goes by code points, so a picture made of two code units stays
      // whole: "🍎苹果" gives 🍎 and 苹果. A picture must be a single code point here; a variation
      // selector after it would end up in the name.
      const [picture = '', ...name] = pair;
      return [picture, name.join('')];
    }),
);
