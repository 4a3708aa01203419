import { ActivityIndicator, StyleSheet } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { IconButton } from '../shared/IconButton';
import { TextField } from '../shared/TextField';
import { spacing } from '../shared/theme';

interface HistorySearchProps {
  text: string;
  loading: boolean;
  onChange: (text: string) => void;
  onSubmit: () => void;
  onClear: () => void;
}

export function HistorySearch({ text, loading, onChange, onSubmit, onClear }: HistorySearchProps) {
  const palette = usePalette();
  return (
    <TextField
      aria-label="搜索识别记录"
      accessibilityHint="输入食物名称筛选历史记录"
      placeholder="搜索食物名称"
      returnKeyType="search"
      value={text}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      before={
        loading ? (
          <ActivityIndicator size={18} color={palette.brand} style={styles.sign} />
        ) : (
          <Icon name="magnifier" size={18} color={palette.hint} style={styles.sign} />
        )
      }
      after={
        text.trim() ? (
          <IconButton
            icon="close-circle-fill"
            label="清除搜索关键词"
            disabled={loading}
            onPress={onClear}
            style={styles.clear}
          />
        ) : null
      }
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: 4 },
  sign: { marginRight: spacing.sm },
  clear: { marginRight: -13 },
});
