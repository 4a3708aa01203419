/*
 * Lays out one day's summary as a card that is meant to be captured as a picture: intake with a
 * progress bar, three macros, water and exercise, day counts and a footer with the nickname and a
 * code. The data arrives finished through the props; the poster loads nothing and keeps no state,
 * and the texts for figures and dates come from the day poster model. The root view carries the
 * caller's ref, so whatever belongs in the picture has to be inside it. The smaller components
 * below share one stylesheet, and unknown values travel as undefined down to where the figure is
 * written.
 */
import type { ReactNode, Ref } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import logo from '../../assets/logo.png';
import companion from '../../assets/pets/poster-idle.png';
import gladCompanion from '../../assets/pets/poster-jump.png';
import { QrCode } from '../../shared/views/QrCode';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import {
  daysText,
  figureText,
  intakeProgress,
  posterDate,
  UNKNOWN,
  type DailySummaryPosterData,
} from './dayPosterModel';
import { PosterFace } from './PosterFace';
import { cutToWidth } from './posterTexts';
import type { PosterPicture } from './usePosterPicture';

interface DailySummaryPosterProps {
  /**
   * Ends up on the outermost view of the card, which is what the caller captures.
   */
  ref: Ref<View>;
  data: DailySummaryPosterData;
  /**
   * Kept apart from `data` because it is loaded on its own and can change while the data stays the
   * same.
   */
  avatar: PosterPicture;
}

/** One day as a printed card. It looks the same on every phone, in the dark too. */
export function DailySummaryPoster({ ref, data, avatar }: DailySummaryPosterProps) {
  const { macros, nickname, qrValue, waterCurrentMl, waterGoalMl } = data;
  // The weekday can be empty; its line is then left out instead of leaving a gap.
  const { day, weekday } = posterDate(data.date);
  // The goal travels inside the unit, so it is set in the small type behind the figure. It is
  // added when both the amount is known and the goal is above 0. With an unknown amount this gives
  // ' ml', but `Amount` then drops the unit altogether.
  const water = waterCurrentMl !== undefined && waterGoalMl > 0 ? ` / ${figureText(waterGoalMl)} ml` : ' ml';
  // `collapsable={false}` keeps Android from optimising the root view away, without which the ref
  // would have no native view to capture. The card sets no width of its own and fills whatever
  // surrounds it. Without a `qrValue` the logo takes the place of the code, and the line beside it
  // stops inviting people to scan. The nickname is cut before its suffix is added, so a long name
  // doesn't push the suffix off the single line.
  return (
    <View ref={ref} collapsable={false} style={styles.canvas}>
      <View style={styles.head}>
        <View style={styles.grow}>
          <Text style={styles.maker}>VELMORA · 今日卡片</Text>
          <Text size="xl" style={styles.ink}>
            {day}
          </Text>
          {weekday ? (
            <Text size="sm" style={styles.second}>
              {weekday}
            </Text>
          ) : null}
        </View>
        <Image source={logo} style={styles.logo} />
      </View>
      <IntakeCard data={data} />
      <View style={styles.row}>
        <PosterMacroCard label="蛋白质" color="#67b7e1" {...macros.protein} />
        <PosterMacroCard label="碳水" color="#e2b85d" {...macros.carbs} />
        <PosterMacroCard label="脂肪" color="#ed9668" {...macros.fat} />
      </View>
      <View style={styles.row}>
        <PosterStatusCard label="饮水" value={waterCurrentMl} unit={water} />
        <PosterStatusCard label="运动消耗" value={data.exerciseKcal} unit=" kcal" />
      </View>
      <View style={styles.achievement}>
        <View style={styles.grow}>
          <Text strong style={styles.ink}>
            坚持正在发生
          </Text>
          <Text size="xs" style={styles.second}>
            成就数据来自服务端当日仪表盘
          </Text>
        </View>
        <Days count={data.streakDays} label="连续记录" />
        <View style={styles.rule} />
        <Days count={data.greenDays} label="全绿天数" />
      </View>
      <View style={styles.foot}>
        <PosterFace avatar={avatar} nickname={nickname} size={34} />
        <View style={styles.grow}>
          <Text strong numberOfLines={1} style={styles.ink}>
            {nickname ? `${cutToWidth(nickname, 7)} 的健康日记` : '澄曜禾屿健康日记'}
          </Text>
          <Text size="xs" numberOfLines={1} style={styles.second}>
            {qrValue ? '扫码加入禾屿，一起记录每一餐' : '记录每一天，看见健康变化'}
          </Text>
        </View>
        <View style={styles.code}>
          {qrValue ? (
            <QrCode text={qrValue} size={50} label="邀请二维码" />
          ) : (
            <Image source={logo} style={styles.inCode} />
          )}
        </View>
      </View>
    </View>
  );
}

function IntakeCard({ data }: { data: DailySummaryPosterData }) {
  const { intakeCurrent, intakeTarget } = data;
  // One percentage sets the width of the fill and of the companion's path, so the two can't drift
  // apart.
  const progress = intakeProgress(data);
  // Without a target nothing can be exceeded. Reaching the target exactly isn't over: 2000 of 2000
  // still shows the glad companion, 2001 the other one.
  const over = intakeTarget > 0 && intakeCurrent > intakeTarget;
  return (
    <View style={styles.intake}>
      <Text size="sm" style={styles.pale}>
        今日摄入
      </Text>
      <Text numberOfLines={1} style={styles.energy}>
        {figureText(intakeCurrent)}
        <Text style={[styles.unit, styles.pale]}>
          {intakeTarget > 0 ? ` / ${figureText(intakeTarget)} kcal` : ' kcal'}
        </Text>
      </Text>
      <View style={styles.way}>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${progress}%` }]} />
        </View>
        <View style={styles.path}>
          <View style={[styles.walked, { width: `${progress}%` }]} />
          <Image source={over ? companion : gladCompanion} style={styles.companion} />
        </View>
      </View>
    </View>
  );
}

interface PosterMacroCardProps {
  label: string;
  color: string;
  /**
   * `current` and `target` are spread in from an entry of `macros`, so their names have to match
   * the fields there.
   */
  current: number;
  target: number;
}

/**
 * A target of 0 or less means that there is none: the placeholder is shown, without the 'g'. The
 * unit of the amount begins with a thin space, which keeps it close to the figure.
 */
const PosterMacroCard = ({ label, color, current, target }: PosterMacroCardProps) => (
  <View style={[styles.cell, styles.macro]}>
    <View style={styles.label}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text size="sm" style={styles.second}>
        {label}
      </Text>
    </View>
    <Amount value={current} unit={'\u2009g'} size={22} />
    <Text size="xs" style={styles.second}>
      {`目标 ${target > 0 ? `${figureText(target)}g` : UNKNOWN}`}
    </Text>
  </View>
);

interface PosterStatusCardProps {
  label: string;
  /**
   * Undefined stands for unknown and differs from 0, which is shown as a real figure with its
   * unit.
   */
  value?: number;
  unit: string;
}

/**
 * Two of these share a row in equal halves, since a cell has `flex: 1`.
 */
const PosterStatusCard = ({ label, value, unit }: PosterStatusCardProps) => (
  <View style={styles.cell}>
    <Text size="sm" style={styles.second}>
      {label}
    </Text>
    <Amount value={value} unit={unit} size={18} />
  </View>
);

/** A figure that nobody knows has no unit. On a narrow phone it gets smaller with the poster. */
function Amount({ value, unit, size }: { value?: number; unit: ReactNode; size: number }) {
  // From a window width of 345 upwards the sizes stay as given; the cap at 1 keeps them from
  // growing on tablets. At 320 the factor is about 0.93, so a size of 22 becomes roughly 20.4.
  const scale = Math.min(1, useWindowDimensions().width / 345);
  // The line height isn't scaled, so the cells keep their height while the type shrinks. Testing
  // for undefined, not for falsiness, lets 0 keep its unit.
  return (
    <Text numberOfLines={1} style={[styles.amount, { fontSize: size * scale, lineHeight: size + 6 }]}>
      {figureText(value)}
      {value === undefined ? null : (
        <Text style={[styles.amountUnit, styles.second, { fontSize: 13 * scale }]}>{unit}</Text>
      )}
    </Text>
  );
}

/**
 * An unknown count is passed on as it is; `daysText` chooses what to write for it.
 */
const Days = ({ count, label }: { count?: number; label: string }) => (
  <View style={styles.days}>
    <Text style={styles.count}>{daysText(count)}</Text>
    <Text size="xs" style={styles.second}>
      {label}
    </Text>
  </View>
);

/**
 * Side of the square companion. The height of its strip and the limits of its path are derived
 * from it, so a new size needs changing here alone.
 */
const COMPANION = 58;
/**
 * The colours are literals and not taken from the theme, which is what keeps the card alike in
 * dark mode. On a bar 300 wide at 50 %, `walked` is 150 and its negative margin of 29 puts the
 * companion at 121 to 179, its middle on 150. At 0 % the minimum width of 29 holds it at 0 to 58.
 * At 100 % `walked` shrinks to 271, so the companion ends at 300 and not beyond the bar.
 */
const styles = StyleSheet.create({
  canvas: {
    padding: 20,
    backgroundColor: '#f5fbf8',
    gap: 8,
  },
  grow: { flex: 1 },
  ink: { color: '#132f27' },
  second: { color: '#567068' },
  head: { flexDirection: 'row', marginBottom: 2 },
  maker: { color: '#2f7d5f', fontSize: 12, lineHeight: 16, fontWeight: '600', letterSpacing: 0.6 },
  logo: { width: 42, height: 42, borderRadius: 10 },
  intake: { borderRadius: 20, padding: 20, paddingTop: 10, paddingBottom: 18, backgroundColor: '#153d32' },
  pale: { color: '#bcd6cb' },
  energy: { color: '#ffffff', fontFamily: figureFont.strong, fontSize: 50, lineHeight: 58 },
  unit: { fontFamily: figureFont.regular, fontSize: 15 },
  way: { height: COMPANION, justifyContent: 'flex-end' },
  track: { height: 7, borderRadius: 3.5, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.13)' },
  fill: { height: 7, borderRadius: 3.5, backgroundColor: '#70d0aa' },
  path: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  // The companion stands with its middle on the end of the fill, as far as it fits between those of the bar.
  walked: { flexShrink: 1, minWidth: COMPANION / 2, marginRight: -COMPANION / 2 },
  companion: { flexShrink: 0, width: COMPANION, height: COMPANION },
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, borderRadius: 14, padding: 14, paddingVertical: 9, backgroundColor: '#ffffff' },
  macro: { paddingRight: 6 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  amount: { color: '#132f27', fontFamily: figureFont.strong },
  amountUnit: { fontFamily: figureFont.regular },
  achievement: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 16,
    paddingHorizontal: 14,
    paddingVertical: 9,
    backgroundColor: '#e1f1ea',
  },
  rule: { width: 1, height: 28, backgroundColor: '#b4d3c6' },
  days: { alignItems: 'center' },
  count: { color: '#1f6f50', fontFamily: figureFont.strong, fontSize: 24, lineHeight: 28 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 2 },
  code: {
    width: 60,
    height: 60,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  inCode: { width: 32, height: 32, borderRadius: 8 },
});
