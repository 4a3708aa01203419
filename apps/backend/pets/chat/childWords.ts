/** What people call a child, and what they say of none but children. */
const WORDS =
  '孩 宝宝 宝贝 大宝 二宝 小宝 男宝 女宝 娃 崽 囡 孙 我儿 阿仔 我仔 个仔 儿子 女儿 闺女 丫头 小子 外甥 侄 小朋友 小家伙 辅食 月龄 个月大';

/** To build patterns with; 娃娃菜 and 娃哈哈 are no children. */
export const CHILD = WORDS.replace('娃', '娃(?!娃菜|哈哈)').replaceAll(' ', '|');

export const OF_CHILD = new RegExp(CHILD);
