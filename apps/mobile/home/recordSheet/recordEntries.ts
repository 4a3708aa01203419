/*
 * Holds the fixed content of the record sheet: four coloured tiles for capturing a meal and two
 * plain rows with hints. The sheet draws both lists in their order here and hands the key of the
 * tapped entry to its own navigation.
 */
import type { IconName } from '../../shared/views/Icon';

/**
 * The sheet compares these keys one by one, so the compiler won't report a key that leads nowhere.
 */
export type RecordEntryKey = 'camera' | 'library' | 'text' | 'manual' | 'recipes' | 'history';

interface RecordEntry {
  key: RecordEntryKey;
  title: string;
  icon: IconName;
}

/** The same in both colour schemes, as is the whole sheet. */
interface EntryTone {
  ink: string;
  fill: string;
  line: string;
  badge: string;
}
const green = { ink: '#38a97b', fill: '#f9fefc', line: '#d9faeb', badge: '#ebfcf4' };
const blue = { ink: '#4295bc', fill: '#f9fdfe', line: '#d9f2fa', badge: '#ebf7fc' };
const gold = { ink: '#9f823a', fill: '#fefcf7', line: '#f7e9ce', badge: '#fbf5e6' };
const purple = { ink: '#6951bd', fill: '#fefcfe', line: '#e6defa', badge: '#f3effc' };

export const captureTiles: (RecordEntry & { tone: EntryTone })[] = [
  { key: 'camera', title: '拍照识别', icon: 'camera', tone: green },
  { key: 'library', title: '相册上传', icon: 'image', tone: blue },
  { key: 'text', title: '文本输入', icon: 'note-pencil', tone: gold },
  { key: 'manual', title: '食物库输入', icon: 'fork-knife', tone: purple },
];

/**
 * The hint is both shown and passed on as the row's spoken text.
 */
export const quickEntries: (RecordEntry & { hint: string })[] = [
  { key: 'recipes', title: '我的收藏', icon: 'star', hint: '快速记录常吃餐食' },
  { key: 'history', title: '识别记录', icon: 'history', hint: '查看以往识别记录' },
];
