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
  engine: {
    title: '营养计算方式',
    text: 'AI估算速度最快；标准库校准和数据库候选需要额外查询与复核，命中兼容数据时营养结果更稳定，微量元素通常也更准确。',
  },
  webSearch: {
    title: '联网校准',
    text: '联网校准会参考品牌、包装规格或常见菜品信息，适合外卖、预包装食品和校园餐。',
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
