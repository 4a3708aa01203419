/*
 * Wraps the reference fields in a card whose advice follows the capture way, and connects them to
 * the form held in precision.
 */
import { StyleSheet } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { ReferenceFields } from './ReferenceFields';
import type { Precision } from './usePrecisionCapture';

/**
 * Kept outside the component, so each render passes the same object on.
 */
const note = { label: '摆放说明（可选）', placeholder: '例如：与米饭在同一平面，放在盘子右下角' };

interface ReferenceCardProps {
  precision: Precision;
  /**
   * Adds the line saying that this capture carries on an earlier session; the fields stay the same
   * either way.
   */
  inSession: boolean;
}

export function ReferenceCard({ precision, inSession }: ReferenceCardProps) {
  const isVideo = precision.way === 'video';
  // Each sentence ends with its own full stop, because the hint sets the text about the default
  // size directly behind it.
  const advice = isVideo ? '建议参考物在环绕过程中始终可见。' : '建议两张图使用同一个已知尺寸物体。';
  return (
    <Card style={styles.card}>
      <CardTitle
        title="精准拍摄设置 · 参考物"
        hint={`${advice}默认标准卡片为 85.60 × 53.98 mm；也可以明确选择没有参考物。`}
      />
      {inSession ? (
        <Text size="sm" tone="brandText" style={styles.session}>
          {`当前正在继续上一轮精准估计，本次${isVideo ? '视频' : '双角度照片'}会接到原会话继续判断。`}
        </Text>
      ) : null}
      <ReferenceFields
        drawn
        form={precision.reference}
        onChange={precision.changeReference}
        withoutOne="本次仍可分析，但重量结果不会显示高尺度置信度。"
        note={note}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  session: { marginBottom: spacing.md },
});
