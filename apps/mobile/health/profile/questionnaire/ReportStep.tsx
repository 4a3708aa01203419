/*
 * Presents the optional upload of report pictures: a heading, a large area to press, and a list of
 * what the analysis offers. Pressing the area opens the source sheet, whose picked photos go
 * straight to the parent through `onPick`; they come back as `urls` and are then shown in the same
 * area. Only whether the sheet is open is kept here.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { Photo } from '../../../shared/device/picker';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Icon } from '../../../shared/views/Icon';
import { Text } from '../../../shared/views/Text';
import { radius, spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';
import { ReportSourceSheet } from '../reports/ReportSourceSheet';
import { ReportThumbs } from '../reports/ReportThumbs';

/**
 * Each text is also its React key, so no two may be alike.
 */
const benefits = ['识别关键体检指标', '结合健康档案生成建议', '分析在后台完成，可稍后查看'];

interface ReportStepProps {
  title: string;
  subtitle: string;
  urls: string[];
  /**
   * Blocks the area and puts a spinner in place of the pictures, so no second choice can be
   * started from it meanwhile.
   */
  busy: boolean;
  onPick: (photos: Photo[]) => void;
}

/**
 * The spoken label changes with the pictures: three pages are announced with their count and an
 * offer to upload again, none as a plain upload.
 */
export function ReportStep({ title, subtitle, urls, busy, onPick }: ReportStepProps) {
  const palette = usePalette();
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <View style={styles.head}>
        <View style={[styles.disc, { backgroundColor: palette.card, borderColor: palette.line }]}>
          <Icon name="clipboard" size={30} color={palette.brandText} />
        </View>
        <Text size="xl" role="heading">
          {title}
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      <Touchable
        label={urls.length ? `已选择 ${urls.length} 张报告图片，点击重新上传` : '上传体检报告图片'}
        disabled={busy}
        aria-busy={busy}
        onPress={() => setChoosing(true)}
        style={[styles.area, { backgroundColor: palette.card, borderColor: palette.line }]}
      >
        {busy ? <ActivityIndicator size="small" color={palette.brand} /> : <Chosen urls={urls} />}
      </Touchable>
      <View style={styles.benefits}>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <Icon name="check" size={18} color={palette.brand} />
            <Text>{benefit}</Text>
          </View>
        ))}
      </View>
      <ReportSourceSheet visible={choosing} onClose={() => setChoosing(false)} onPick={onPick} />
    </>
  );
}

/**
 * Fills the area when nothing is running: numbered thumbnails with an offer to choose again, or,
 * for an empty list, the invitation to take or pick pictures.
 */
function Chosen({ urls }: { urls: string[] }) {
  const palette = usePalette();
  if (urls.length) {
    return (
      <>
        <ReportThumbs numbered urls={urls} />
        <Text size="sm" tone="textSecondary">
          点击重新选择报告
        </Text>
      </>
    );
  }
  return (
    <>
      <Icon name="image-plus" size={30} color={palette.brandText} />
      <Text strong>拍摄或从相册选择</Text>
      <Text size="sm" tone="textSecondary">
        最多 9 张，支持体检单和病例图片
      </Text>
    </>
  );
}

/**
 * The area has a least height and no fixed one: it keeps its size when a spinner replaces the
 * invitation, and still grows with the thumbnails. The disc's radius is half its width, which
 * makes it a circle.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: spacing.xs },
  disc: {
    width: 64,
    height: 64,
    marginBottom: spacing.sm,
    borderRadius: 32,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
  subtitle: { textAlign: 'center' },
  area: {
    minHeight: 168,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
    padding: spacing.md,
    gap: spacing.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  benefits: { gap: spacing.md, paddingHorizontal: spacing.xs },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
});
