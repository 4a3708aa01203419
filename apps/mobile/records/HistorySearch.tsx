/*
 * Gives the shared `SearchField` the wording and spacing of the history. The text lives with the
 * parent: letters go out through `onChange` and return as `text`, while searching and clearing are
 * events of their own.
 */
import { SearchField } from '../shared/forms/SearchField';
import { spacing } from '../shared/views/theme';

interface HistorySearchProps {
  text: string;
  loading: boolean;
  onChange: (text: string) => void;
  onSubmit: () => void;
  onClear: () => void;
}

export function HistorySearch({ text, loading, onChange, onSubmit, onClear }: HistorySearchProps) {
  return (
    <SearchField
      label="搜索识别记录"
      hint="输入食物名称筛选历史记录"
      placeholder="搜索食物名称"
      value={text}
      busy={loading}
      onChange={onChange}
      onSearch={onSubmit}
      onClear={onClear}
      style={{ paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: 4 }}
    />
  );
}
