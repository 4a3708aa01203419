/** Asked of whoever leaves a reviewed meal with changes that nothing keeps. */
export const leaveQuestion = (recorded: boolean) => ({
  title: '放弃修改？',
  message: recorded ? '这餐已经记录，之后在这里做的修改不会保留。' : '这餐还没有记录，离开后修改不会保留。',
  confirmText: '离开',
  cancelText: '继续编辑',
});
