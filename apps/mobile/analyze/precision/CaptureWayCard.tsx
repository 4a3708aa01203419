/*
 * Lets the person choose between photos from two angles and a short video; the choice itself is
 * held by the caller and comes back as way.
 */
import { StyleSheet } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Segments } from '../../shared/views/Segments';
import { spacing } from '../../shared/views/theme';

/**
 * The const assertion keeps the keys literal, so CaptureWay is derived from this list and grows
 * with it.
 */
const ways = [
  { key: 'photos', label: '双角度照片' },
  { key: 'video', label: '短视频' },
] as const;

export type CaptureWay = (typeof ways)[number]['key'];

interface CaptureWayCardProps {
  way: CaptureWay;
  onChange: (way: CaptureWay) => void;
  /** A video is being worked on. */
  disabled: boolean;
}

export const CaptureWayCard = ({ way, onChange, disabled }: CaptureWayCardProps) => (
  <Card style={styles.card}>
    <CardTitle title="采集方式" hint="视频只提取关键帧，原视频不会保存" />
    <Segments label="采集方式" options={ways} selected={way} onSelect={onChange} disabled={disabled} />
  </Card>
);

const styles = StyleSheet.create({ card: { padding: spacing.xl } });
