/**
 * Recognises the kind of exercise in a Chinese text and supplies the figures that go with it.
 * activityIn tests a text against ACTIVITIES from top to bottom and stops at the first pattern
 * that fits, so the order of the entries decides between patterns that overlap: 慢跑 stands above
 * 跑步, whose bare 跑 would also take it, and 动感单车 above 骑车, which accepts any 单车. Lookaheads pass
 * other texts on to a later entry. UNNAMED holds vaguer hints such as 公里 or 锻炼 and is a list of
 * its own that activityIn doesn't consult. An entry put in the wrong place silently changes the
 * met of texts that already matched.
 */
export interface Activity {
  /**
   * Not unique across both lists: 跑步 and 健身操 occur in UNNAMED again, with the same met and speed
   * as in ACTIVITIES.
   */
  name: string;
  /**
   * Must stay without the g flag: test() would then remember where it stopped, and the same text
   * could match once and fail the next time.
   */
  words: RegExp;
  /** Energy as a multiple of rest, after the compendium of physical activities. */
  met: number;
  /**
   * Missing for entries such as 动感单车 and 椭圆机, so whoever reads it has to expect undefined.
   */
  kmPerHour?: number;
  /** How many one does in a minute, rests included. */
  perMinute?: number;
  /** How long it takes from its first to its last move. */
  minutesEach?: number;
}

/** The surer word comes first: who walks on a treadmill doesn't run. */
const ACTIVITIES: Activity[] = [
  { name: '爬坡', words: /爬坡|坡走|坡度/, met: 8, kmPerHour: 5 },
  { name: '送货', words: /[送跑](?:外卖|快递|货|单|腿)|(?:快递|外卖).*送/, met: 4, kmPerHour: 5 },
  { name: '快走', words: /快走|健走|暴走/, met: 4.3, kmPerHour: 6 },
  { name: '慢跑', words: /慢跑/, met: 7, kmPerHour: 8 },
  { name: '跑步', words: /马拉松|[半全]马|冲刺|跑(?!车|腿|单|步机.{0,6}走)/, met: 9, kmPerHour: 9.5 },
  { name: '逛街', words: /逛.{0,8}(?:街|商场|超市|公园|园)/, met: 2.3, kmPerHour: 3 },
  {
    name: '散步',
    words: /散.{0,3}步|[遛溜].{0,2}[狗弯圈]|溜达|遛娃|转.{0,3}圈|推.{0,3}(?:婴儿车|童车|轮椅)|公园转|转悠/,
    met: 3,
    kmPerHour: 4,
  },
  { name: '徒步', words: /徒步/, met: 5.3, kmPerHour: 4 },
  { name: '步行', words: /走|步行|[\d万千百]多?步|步数|踏步/, met: 3.5, kmPerHour: 5 },
  { name: '游泳', words: /游泳|泳[池道]|[蛙蝶仰冬]泳|自由泳|游了|游.{0,6}泳/, met: 5.8, kmPerHour: 2.2 },
  { name: '动感单车', words: /动感单车/, met: 8.5 },
  {
    name: '通勤骑车',
    words: /共享单车|骑(?!.{0,3}电).{0,4}[上下]班|[上下]班.{0,4}骑(?!.{0,3}电)/,
    met: 4,
    kmPerHour: 14,
  },
  { name: '骑车', words: /骑(?!马|.{0,3}电)|单车|蹬三轮/, met: 6.8, kmPerHour: 18 },
  { name: '跳绳', words: /跳.{0,6}绳|[单双]摇/, met: 11, perMinute: 110 },
  { name: 'HIIT', words: /hiit|tabata|(?<![中组])间歇|燃脂|波比|开合跳/i, met: 8, perMinute: 20 },
  { name: '爬楼', words: /爬.{0,5}楼|登楼|楼梯|爬梯|^爬了(?!个)|上了?.{1,3}层楼/, met: 8, perMinute: 3 },
  { name: '爬山', words: /爬[^楼坡]{0,3}(?:山|长城)|登山|[上下]山/, met: 6.5, kmPerHour: 3 },
  { name: '椭圆机', words: /椭圆[机仪]/, met: 5 },
  { name: '划船', words: /划船(?!\d*组|\d+[x×*])|漂流|皮划艇|桨板|划水|龙舟/, met: 4.8 },
  { name: '瑜伽', words: /瑜伽(?!垫)|冥想|站桩|气功/, met: 2.8 },
  { name: '拉伸', words: /拉伸|放松|拉筋|压腿|泡沫轴/, met: 2.5 },
  { name: '热身', words: /[热冷]身/, met: 3 },
  { name: '普拉提', words: /普拉提/, met: 3 },
  { name: '八段锦', words: /八段锦|五禽戏/, met: 3, minutesEach: 12 },
  { name: '太极', words: /太极/, met: 3, minutesEach: 6 },
  { name: '广播操', words: /广播体?操|课间操/, met: 4, minutesEach: 5 },
  { name: '广场舞', words: /广场舞/, met: 4.5 },
  { name: '尊巴', words: /尊巴/, met: 6.5 },
  { name: '健身操', words: /操(?![场心作])|有氧|团课|帕梅拉|健身环|蹦[床跶]/, met: 6 },
  { name: '跳舞', words: /舞|拉丁|芭蕾|蹦迪/, met: 5.5 },
  { name: '羽毛球', words: /羽毛球|羽球/, met: 5.5 },
  { name: '乒乓球', words: /乒乓/, met: 4 },
  { name: '投篮', words: /投篮/, met: 4.5 },
  { name: '篮球', words: /篮球|打球|橄榄球|匹克球|壁球/, met: 6.8 },
  { name: '足球', words: /足球|踢.{0,4}球/, met: 7.5 },
  { name: '网球', words: /网球/, met: 7 },
  { name: '台球', words: /台球|保龄球/, met: 2.5 },
  { name: '排球', words: /排球|棒球|门球|毽子/, met: 4 },
  { name: '高尔夫', words: /高尔夫/, met: 4.8 },
  { name: '飞盘', words: /飞盘/, met: 6 },
  { name: '攀岩', words: /攀岩|抱石/, met: 6.5 },
  { name: '骑马', words: /骑马/, met: 5.5 },
  { name: '拳击', words: /拳|搏击|散打|跆拳道|柔道|空手道|武术/, met: 7.5 },
  { name: '滑行运动', words: /滑雪|[滑溜旱]冰|轮滑|滑板|单板|冲浪/, met: 6 },
  { name: '核心训练', words: /平板|卷腹|核心|仰卧起坐|臀桥|静蹲|蹲墙|马步|倒立/, met: 3, perMinute: 12 },
  {
    name: '力量训练',
    words:
      /健身|力量|弹力带|悬垂|举腿|挺身|体能|私教|军训|crossfit|战绳|硬拉|高抬腿|[举撸]铁|深蹲|蹲起|卧推|俯卧撑|引体|[单双]杠|壶铃|哑铃|飞鸟|弯举|推举|腿举|腿屈伸|平举|划船|下[拉压]|夹胸|臂屈伸|[箭弓]步|分腿|提踵|器械|练了?[背胸肩腿臀腹]/i,
    met: 3.5,
    perMinute: 12,
  },
  { name: '搬东西', words: /搬|扛|抬(?![腿头不得])|卸货|装车|挑水|背水泥/, met: 5 },
  {
    name: '农活',
    words:
      /农活|种[地菜]|翻.{0,2}地|[锄挖犁]地|插秧|割[麦稻草]|[收掰][麦稻苞玉棒]|下地|地里|干活|挖|[拔除割]草|浇[水花]|劈柴|砍柴|摘[果茶棉]/,
    met: 4.5,
  },
  {
    name: '家务',
    words: /家务|[推除]雪|扫(?!码|描|兴|墓)|铲|收拾|[擦拖]地|擦.{0,2}[窗玻桌]|洗[车窗衣]|卫生/,
    met: 3.3,
  },
  { name: '做饭', words: /做饭|烧菜|炒菜/, met: 2.5 },
  { name: '带娃', words: /带[娃孩]|抱娃|陪.{0,3}玩/, met: 3 },
  { name: '钓鱼', words: /钓鱼|垂钓/, met: 2.5 },
  { name: '拔河', words: /拔河/, met: 8 },
  { name: '呼啦圈', words: /呼啦圈/, met: 4 },
  { name: '户外玩耍', words: /雪仗|雪人|风筝|皮筋|沙包|赶海|秋千|陀螺|空竹/, met: 4 },
  { name: '田径', words: /铅球|跳远|跳高|标枪|跨栏/, met: 5 },
];

/** For those who name none: "5公里，配速六分半", "锻炼了40分钟". */
export const UNNAMED: Activity[] = [
  { name: '跑步', words: /配速|公里|km|操场|跑道|\d{3}米/i, met: 9, kmPerHour: 9.5 },
  { name: '球类', words: /球/, met: 6 },
  { name: '健身操', words: /视频|直播/, met: 6 },
  { name: '运动', words: /运动|锻炼|训练|体育|循环|跟练|的课|教练|练了/, met: 4.5 },
];

/**
 * The place in the table counts, not the place in the text: "游泳后跑步" gives 跑步, which stands higher.
 * "跑步机上走" is refused by the lookahead of 跑步 and ends at 步行, with 3.5 instead of 9. Gives undefined
 * when nothing fits, as for "锻炼了40分钟" or an empty text.
 */
export const activityIn = (words: string) => ACTIVITIES.find((activity) => activity.words.test(words));
