const CHILD =
  /(?:宝宝|宝贝|娃儿?|崽崽?|小孩|小朋友|孩子?|儿子|女儿|闺女|囡囡|外?孙[子女]?|老[大二三](?=[\d一二两三四五六七八九十])|侄[子女]|外甥女?)(?![^，。？！\s]{0,4}?(?:说|讲|问|让|叫|喊|催|劝|非|要我|给|送|寄|买|带|做[的了]|剩|的))/;

/** "儿子35岁", "闺女坐月子" */
const GROWN_UP =
  /怀|孕|月子|生[完了]|产后|哺乳|喂奶|结婚|上班|加班|工作|离婚|研究生|大学|对象|媳妇|[2-5]\d岁|[二三四五]十[几来一二三四五六七八九]?岁/;

/** "我能吃吗", "我也想喝" */
const THEMSELVES =
  /(?:我|俺|咱|自己)(?!家|们|[爸妈爹娘爷奶姥外公婆岳老媳对男女室同朋闺哥姐弟妹叔姨舅姑孩娃宝儿囡崽孙侄仔该给怕让想给担问把带])/;

/** Whether a question is about a child, who eats otherwise than the one who asks: "娃一岁两个月能吃饺子吗". */
export const isAboutChild = (text: string) =>
  CHILD.test(text) && !GROWN_UP.test(text) && !THEMSELVES.test(text);
