/*
 * Holds the words of the demo community as plain data. Dated posts bring their own conversation,
 * later posts have neither a date nor talk, and the remarks and answers are stock lines tied to no
 * particular post. Pictures and speakers are packed into strings, so the compiler does not check
 * the names inside them. photographedMeals splits the pictures of the dated posts at spaces and
 * looks each piece up with mealCalled, which has to know the name.
 */
import type { CirclePostNutrition } from '@velmora/client';
import type { PersonKey } from './people';

/**
 * Two fields have a small notation of their own. A space in pictures parts one picture from the
 * next: 'egg steak' is two pictures with one dish each, 'yogurt_almond_apple' is one picture with
 * three. In talk the first word is the speaker and the rest is what they say. The order of the
 * lines matters there, because an answer names only who gives it and finds its question by
 * standing right after it.
 */
export interface DemoPost {
  /**
   * The owner of the demo account is 'me' and has no key among the other people. Later posts admit
   * only those keys, so none of them can be in the owner's name.
   */
  author: PersonKey | 'me';
  /**
   * A distance from today instead of a date, so the texts have to fit whatever day the demo is
   * filled on. With 0 the time may still lie ahead: at 08:00 the post of 07:10 is past, the one of
   * 08:40 is not. The list goes from recent days to older ones, but times within a day are not
   * sorted.
   */
  daysAgo: number;
  /**
   * Hours and minutes on a 24-hour clock with a leading zero, as in '08:40'. The type is a bare
   * string, so the compiler accepts other forms too.
   */
  time: string;
  title: string;
  body: string;
  /** Foods of the table, whose pictures it shows; with '_' between them they stand on one. */
  pictures?: string;
  /**
   * Written by hand and not worked out from the pictures, so a change of dishes calls for a change
   * here. The numbers should roughly agree with each other: 36 protein and 48 carbs at 4 kcal per
   * gram and 24 fat at 9 make 552, close to the 560 given.
   */
  nutrition?: CirclePostNutrition;
  /** 'shoe 看着真香'; what begins with '>' answers the line before: '>bento 谢谢'. */
  talk?: string[];
}

/** What people have written during the last two weeks. */
export const posts: DemoPost[] = [
  {
    author: 'moon',
    daysAgo: 0,
    time: '08:40',
    title: '下夜班的第一碗热粥',
    body: '七点半交完班，楼下阿姨看见我就盛粥了。喝完睡觉，下午再算今天吃了什么。',
    pictures: 'millet-congee_tea-egg',
    talk: ['sunflower 孩子辛苦了，多睡会儿', '>moon 谢谢阿姨，睡醒啦', 'bento 有人记得你爱喝什么，真好'],
  },
  {
    author: 'bento',
    daysAgo: 0,
    time: '07:10',
    title: '今天的便当：三文鱼配芦笋',
    body: '芦笋昨晚焯好，早上只煎鱼，二十分钟装好两份。鱼先挤点柠檬再冷藏，第二天一点不腥。',
    pictures: 'cooked-rice_pan-fried-salmon_asparagus-fried',
    nutrition: { total_calories: 560, total_protein: 36, total_carbs: 48, total_fat: 24 },
    talk: ['shoe 请问先生还缺同事吗', '>bento 缺一个洗碗的', 'me 柠檬这招学会了'],
  },
  {
    author: 'shoe',
    daysAgo: 1,
    time: '21:00',
    title: '长距离前一晚吃什么',
    body: '明早二十五公里。今晚多一碗米饭，少一点油，不碰没吃过的东西，十点关灯。',
    pictures: 'spaghetti-bolognese',
    nutrition: { total_calories: 780, total_carbs: 118, total_protein: 31, total_fat: 19 },
    talk: ['muscle 碳水自由，羡慕', 'penguin 我走五十分钟，你跑二十五公里，都算数', '>shoe 都算数，明天见'],
  },
  {
    author: 'herb',
    daysAgo: 1,
    time: '12:20',
    title: '豆腐的第一百零一种做法',
    body: '老豆腐压掉水，切厚片，两面煎黄，最后淋一勺生抽和一点点糖。外脆里嫩，不用炸。',
    pictures: 'home-style-tofu',
    talk: ['rabbit 压多久呀', '>herb 半小时，上面放个装水的锅就行'],
  },
  {
    author: 'books',
    daysAgo: 1,
    time: '18:10',
    title: '食堂二楼新窗口测评',
    body: '藕汤是真材实料，排骨三块；青菜偏咸，可以跟师傅说少盐，他真的会听。十四块，推荐。',
    pictures: 'cooked-rice_lotus-root-rib-soup_stir-fried-greens',
    talk: ['basketball 我们学校的师傅只会说“下一个”'],
  },
  {
    author: 'me',
    daysAgo: 2,
    time: '13:10',
    title: '减脂第六十天',
    body: '没有饿过肚子。最大的变化是下午不困了，晚上也不再想着零食。',
    pictures: 'shrimp-grain-bowl',
    talk: [
      'moon 杂粮饭的颜色好好看，是加了紫米吗',
      '>me 加了一小把，煮之前泡一晚',
      'mountain 不饿肚子才走得远，向你学习',
    ],
  },
  {
    author: 'pepper',
    daysAgo: 2,
    time: '12:50',
    title: '麻辣烫也能点得清淡',
    body: '清汤锅底，麻酱减半，丸子换成豆腐和菌菇，最后自己加半勺辣油。胃满意，血脂也没意见。',
    pictures: 'spicy-hotpot-bowl',
    talk: ['shoe 半勺是多大的勺', '>pepper 这个问题我选择不回答'],
  },
  {
    author: 'rabbit',
    daysAgo: 2,
    time: '21:30',
    title: '宝宝剩下的南瓜去哪儿了',
    body: '蒸多的南瓜压成泥，加燕麦和一个鸡蛋，平底锅烙成小饼。大的小的都爱吃。',
    pictures: 'stir-fried-pumpkin',
    talk: ['sunflower 我家菜园的老南瓜给你留一个', '>rabbit 那我用小饼来换'],
  },
  {
    author: 'basketball',
    daysAgo: 3,
    time: '22:20',
    title: '打完球能不能喝可乐',
    body: '在线等，挺急的，已经拿在手里了。',
    talk: ['muscle 先喝水，可乐喝半罐', 'shoe 先喝水', 'herb 先喝水', '>basketball 好的各位家长'],
  },
  {
    author: 'bento',
    daysAgo: 3,
    time: '20:40',
    title: '便当不出水的小办法',
    body: '叶菜最后装，饭放凉再盖盖子，番茄用整颗的小番茄。中午打开还是脆的。',
    pictures: 'cooked-rice_garlic-broccoli_tomato',
  },
  {
    author: 'muscle',
    daysAgo: 4,
    time: '10:30',
    title: '增肌第四个月的账',
    body: '体重加了两公斤六，卧推加了十公斤，鸡蛋吃了三百多个。小区超市老板问我是不是开了早餐店。',
    pictures: 'egg steak',
    talk: ['bento 老板以后会给你批发价', 'books 鸡蛋怎么吃不腻'],
  },
  {
    author: 'mountain',
    daysAgo: 4,
    time: '17:30',
    title: '后山走了一圈',
    body: '三个小时，九公里，带了两根玉米和一壶水。下山测血糖，比上个月稳多了。',
    pictures: 'corn',
    talk: ['penguin 老陈带带我', '>mountain 周六八点，山脚见'],
  },
  {
    author: 'penguin',
    daysAgo: 5,
    time: '20:30',
    title: '从 98 公斤到 90 公斤以内',
    body: '今天第一次看到 8 开头。没有办法，只有每天晚饭后的五十分钟。谢谢一直点赞的各位。',
    talk: ['me 太厉害了，每天都看见你打卡', 'shoe 稳', 'sunflower 慢慢来，身体记得住', '>penguin 记住了'],
  },
  {
    author: 'moon',
    daysAgo: 6,
    time: '17:00',
    title: '值班包里常备什么',
    body: '一盒酸奶、一小袋坚果、一个苹果。凌晨三点的自动售货机就没那么诱人了。',
    pictures: 'yogurt_almond_apple',
    talk: ['rabbit 妈妈包里也是这三样，外加湿巾'],
  },
  {
    author: 'me',
    daysAgo: 6,
    time: '19:50',
    title: '周末的番茄牛腩，炖足两小时',
    body: '番茄分两次放：一半炖化，一半出锅前十分钟再加。汤拌饭要提前说好只许一碗。',
    pictures: 'tomato-brisket',
    talk: ['pepper 一碗是多大的碗', 'bento 分两次放番茄，记下了'],
  },
  {
    author: 'herb',
    daysAgo: 7,
    time: '08:15',
    title: '吃素会不会缺铁',
    body: '每年体检都查。黑木耳、豆腐、深色叶菜轮着吃，饭后一个橙子，七年来都在正常范围里。',
    pictures: 'wood-ear-salad orange',
    talk: ['moon 护士认证：维生素 C 确实帮忙', '>herb 有专业人士撑腰了'],
  },
  {
    author: 'bento',
    daysAgo: 8,
    time: '20:00',
    title: '便当一百天',
    body: '一百天前只会番茄炒蛋。现在会的也不多，但冰箱里的菜再也没有放坏过。',
    pictures: 'tomato-eggs_cola-wings_garlic-broccoli',
    talk: ['me 一百天快乐', 'books 想当你的同事', 'rabbit 一百天快乐！'],
  },
  {
    author: 'sunflower',
    daysAgo: 9,
    time: '09:00',
    title: '菜园里的第一茬丝瓜',
    body: '早上摘的，中午和毛豆一起炒。自己种的菜不用多放盐，本来就甜。',
    pictures: 'loofah-edamame',
    talk: ['herb 看得我想搬去绍兴', '>sunflower 来，管饭'],
  },
  {
    author: 'pepper',
    daysAgo: 10,
    time: '11:20',
    title: '血脂复查，降了一点点',
    body: '医生说继续。火锅从一周三次改成两周一次，鸳鸯锅，清汤那边归我。',
    talk: ['mountain 一点点就是方向', '>pepper 火锅店老板不这么想'],
  },
  {
    author: 'shoe',
    daysAgo: 12,
    time: '08:30',
    title: '备战第八周',
    body: '本周六十二公里。跑得越多越明白，最难的不是早起，是前一晚早睡。',
    talk: ['penguin 早睡这条我先练起来'],
  },
];

/** What they write later, one after the other. */
export const laterPosts: (Pick<DemoPost, 'title' | 'body' | 'pictures'> & { author: PersonKey })[] = [
  { author: 'sunflower', title: '番茄红了一半', body: '等红透了再摘，急不得。', pictures: 'tomato' },
  {
    author: 'books',
    title: '图书馆闭馆前的一盒酸奶',
    body: '论文没写完，但饭按时吃了。',
    pictures: 'yogurt',
  },
  { author: 'muscle', title: '今天练腿', body: '上楼梯的时候想起了每一个深蹲。晚饭加一份牛肉。' },
  {
    author: 'rabbit',
    title: '难得一个人吃午饭',
    body: '没有人抢我的虾。安静得有点不习惯。',
    pictures: 'shrimp-grain-bowl',
  },
  { author: 'mountain', title: '把白米饭换成一半杂粮', body: '三个月了，家里人已经吃不出区别。' },
  { author: 'penguin', title: '下雨，在楼道里走完了', body: '十八层，上下四趟。邻居以为我忘带钥匙。' },
  {
    author: 'herb',
    title: '一锅菌菇汤',
    body: '三种菌菇，不放味精，最后几滴香油。',
    pictures: 'mushroom-soup',
  },
  { author: 'basketball', title: '今天没喝可乐', body: '请各位家长放心。' },
];

/** What fits under anything of its kind. */
export const REMARKS = {
  food_record: ['看着真香', '这个搭配不错，明天照着吃', '颜色真好看', '求做法', '晚饭有灵感了', '分量刚刚好'],
  snack: ['我也爱吃这个', '下午就该来一点', '颜色真好看', '嘴馋的时候正合适'],
  exercise_log: ['稳', '今天也动了，厉害', '明天一起', '坚持就是这样一天一天来的', '跟上'],
  circle_post: ['说得对', '学到了', '收藏了', '下次我也试试'],
  campus_food: ['这个窗口排队吗', '吃过，分量足'],
};

/**
 * One flat list, unlike the remarks, because none of these lines refers to what was said before:
 * '谢谢' fits under praise for a meal as well as for a run. A new line has to be just as general.
 */
export const ANSWERS = ['谢谢', '哈哈，一起加油', '简单，下次写出来', '明天见', '你也可以的'];
