/**
 * Holds the texts behind the help icons and tip bars. The keys of the switches equal the option
 * names in the capture choices, because OptionsCard looks its topics up by option. `satisfies`
 * checks each entry against this type yet keeps the exact keys, so a misspelt topic fails to
 * compile. Numbered tips are joined with line breaks, since HelpSheet draws the text as one block.
 */
export interface HelpTopic {
  title: string;
  text: string;
}

/** What the small "i" beside each choice explains. */
export const helpTopics = {
  photos: {
    title: '摄影技巧',
    text: [
      '1. 尽量让食物完整出现在画面里。',
      '2. 光线偏暗时打开闪光灯或换到明亮位置。',
      '3. 多道菜可以一次拍全，也可以补充多张角度图。',
    ].join('\n'),
  },
  video: {
    title: '视频拍摄建议',
    text: [
      '1. 可以自然横扫或逐个靠近食物。',
      '2. 每种食物尽量清楚停留约半秒。',
      '3. 尽量带到一帧整餐全景和一帧侧面高度。',
      '4. 有参考物时让它随餐入镜。',
      '5. 建议录制 4–8 秒，最长 12 秒。',
    ].join('\n'),
  },
  engine: {
    title: '营养计算方式',
    text: 'AI估算速度最快；标准库校准和数据库候选需要额外查询与复核，命中兼容数据时营养结果更稳定，微量元素通常也更准确。',
  },
  webSearch: {
    title: '联网校准',
    text: '联网校准会参考品牌、包装规格或常见菜品信息，适合外卖、预包装食品和校园餐。',
  },
  separate: {
    title: '分项模式',
    text: '分项模式只在精准模式下可用，会尽量把每一种食物拆开估重。',
  },
  interactive: {
    title: '交互确认',
    text: '精准模式默认开启。只有食物身份、状态口径、参考尺度或关键烹饪信息不清楚时才暂停，每轮最多 3 个问题；也可以按当前信息继续估算。',
  },
  multiView: {
    title: '多视角辅助',
    text: '多视角辅助适合上传 2-5 张同一餐盘的不同角度，帮助判断隐藏食材和体积。',
  },
  suggestRatio: {
    title: 'AI 摄入比例',
    text: 'AI 摄入比例会给出可食用比例建议，适合吃剩、多人分食或只吃部分餐品的场景。',
  },
  note: {
    title: '文字补充',
    text: '补充“学校食堂大份”“额外加辣油”“饭盒约 500ml”这类上下文，AI 会用它修正重量和食材判断。',
  },
  meal: { title: '餐次', text: '餐次会影响当日记录归类，也会作为营养建议的参考。' },
  activityTiming: {
    title: '运动时机',
    text: '运动时机会影响补给建议，例如练后更关注蛋白质与碳水恢复。',
  },
} satisfies Record<string, HelpTopic>;
