/*
 * Lays out one recorded meal as a card for a picture: the photo with meal and date on top, then
 * energy, macros, foods, and a footer with a code that holds the link. The record is turned into
 * ready texts, colours and shares by a single call to `recordPoster`, and the components here just
 * place them. Photo and avatar come in as separately loaded pictures, so the card can be drawn
 * before they arrive. It keeps no state, and the caller's ref sits on the root view.
 */
import type { FoodRecord } from '@velmora/client';
import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { QrCode } from '../../shared/views/QrCode';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { PosterFace } from './PosterFace';
import { cutToWidth } from './posterTexts';
import { recordPoster } from './recordPosterModel';
import type { PosterPicture } from './usePosterPicture';

interface FoodRecordPosterProps {
  /**
   * Put on the root view, so that the caller can reach the whole card.
   */
  ref: Ref<View>;
  record: FoodRecord;
  /**
   * `image` and `missing` are read separately: while a photo is still loading neither needs to be
   * set, and the plain background shows.
   */
  photo: PosterPicture;
  /**
   * May be empty; the footer then shows the app's name alone.
   */
  nickname: string;
  avatar: PosterPicture;
  /**
   * Written into the QR code exactly as given.
   */
  link: string;
}

/** One meal as a printed card. It looks the same on every phone, in the dark too. */
export function FoodRecordPoster({ ref, record, photo, nickname, avatar, link }: FoodRecordPosterProps) {
  // `head` collects what is left over, the meal, day and month, and is spread into `PosterPhoto`.
  // `macros` and `shares` are matched by index, so both must keep the same order.
  const { energy, level, macros, shares, foods, more, ...head } = recordPoster(record);
  // `collapsable={false}` keeps a native view on Android for the ref. The three alignments put the
  // macros at the left, middle and right, so a fourth would have none. In the bar the shares act
  // as flex weights: 2, 1 and 1 would fill a half and two quarters. Foods use the index as key
  // because one meal can contain the same name twice. `more` counts the foods that aren't listed,
  // and at 0 its line is left out.
  return (
    <View ref={ref} collapsable={false} style={styles.card}>
      <PosterPhoto {...head} photo={photo} />
      <View style={styles.body}>
        <View style={styles.energy}>
          <Text style={styles.figure}>
            {energy}
            <Text style={styles.unit}>{' kcal'}</Text>
          </Text>
          <EnergyDots filled={level} />
        </View>
        <View style={styles.macros}>
          {macros.map(({ label, grams, color }, index) => (
            <View key={label} style={{ alignItems: (['flex-start', 'center', 'flex-end'] as const)[index] }}>
              <Text size="sm" style={styles.grey}>
                {label}
              </Text>
              <Text style={[styles.grams, { color }]}>
                {grams}
                <Text style={styles.gramUnit}>{'\u2009g'}</Text>
              </Text>
            </View>
          ))}
        </View>
        <View style={styles.bar}>
          {macros.map(({ label, color }, index) => (
            <View key={label} style={{ flex: shares[index], backgroundColor: color }} />
          ))}
        </View>
        <View style={styles.line} />
        {foods.map(({ name, share, amount }, index) => (
          <View key={index} style={styles.food}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
              <Text style={styles.light}>{share}</Text>
            </Text>
            <Text size="sm" style={styles.amount}>
              {amount}
            </Text>
          </View>
        ))}
        {more ? <Text size="sm" style={styles.more}>{`还有 ${more} 项`}</Text> : null}
        <View style={styles.foot}>
          <PosterFace avatar={avatar} nickname={nickname} size={36} />
          <Text strong numberOfLines={1} style={styles.title}>
            {nickname ? `${cutToWidth(nickname, 6.4)} 的饮食分享` : '澄曜禾屿'}
          </Text>
          <View style={styles.code}>
            <QrCode text={link} size={66} label="这餐记录的二维码" ink="#0f172a" />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The texts arrive ready to print; apart from the full stop after the month nothing is formatted
 * here.
 */
interface PosterPhotoProps {
  photo: PosterPicture;
  meal: string;
  day: string;
  month: string;
}

/**
 * Later children lie over earlier ones, so the order matters: photo, then the shaded band, then
 * the pill and the date. The band darkens from clear to 44 % black towards the bottom, which keeps
 * the white date legible on a bright photo. When the photo is missing, the meal's name fills the
 * space in large letters.
 */
function PosterPhoto({ photo, meal, day, month }: PosterPhotoProps) {
  return (
    <View style={styles.photo}>
      {photo.image ? <Image {...photo.image} resizeMode="cover" style={StyleSheet.absoluteFill} /> : null}
      {photo.missing ? <Text style={styles.panel}>{meal}</Text> : null}
      <View style={styles.band}>
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id="band" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor="#000000" stopOpacity="0" />
              <Stop offset="1" stopColor="#000000" stopOpacity="0.44" />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill="url(#band)" />
        </Svg>
      </View>
      <View style={styles.pill}>
        <Text strong style={styles.ink}>
          {meal}
        </Text>
      </View>
      <Text style={[styles.day, styles.onPhoto]}>
        {day}
        <Text style={[styles.month, styles.onPhoto]}>{` ${month}.`}</Text>
      </Text>
    </View>
  );
}

/**
 * Draws three rings whatever the level and fills those up to it: 2 fills the first two, 0 none,
 * and anything above 3 looks like 3.
 */
const EnergyDots = ({ filled }: { filled: number }) => (
  <View style={styles.dots}>
    {[1, 2, 3].map((dot) => (
      <View key={dot} style={styles.ring}>
        {dot <= filled ? <View style={styles.centre} /> : null}
      </View>
    ))}
  </View>
);

/**
 * The dark text colour shared by several styles below, fixed so that the card doesn't follow the
 * theme.
 */
const INK = '#2a2a26';
/**
 * Some sizes depend on each other. The code's box is 76 wide; less a border of 1 and a padding of
 * 4 on both sides, exactly the 66 of the QR code remain. A ring of 15 with a border of 2 leaves
 * 11, in which the centre of 5 has 3 around it. The photo's `justifyContent` places the large meal
 * name, while the band, pill and date are positioned absolutely and keep to their edges.
 * `overflow: 'hidden'` on the bar lets its outer segments take on the rounded ends.
 */
const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 375, backgroundColor: '#f9f7f2' },
  photo: { height: 280, backgroundColor: '#e8ece7', justifyContent: 'center' },
  panel: { textAlign: 'center', fontSize: 56, lineHeight: 76, fontWeight: '600', color: '#b3beb4' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 86 },
  pill: {
    position: 'absolute',
    top: 20,
    left: 20,
    height: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  ink: { color: INK },
  day: {
    position: 'absolute',
    left: 24,
    bottom: 12,
    fontFamily: figureFont.strong,
    fontSize: 56,
    lineHeight: 62,
  },
  month: { fontFamily: figureFont.strong, fontSize: 21 },
  onPhoto: {
    color: '#ffffff',
    textShadowColor: 'rgba(0, 0, 0, 0.28)',
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
  body: { padding: 24, paddingTop: 16, paddingBottom: 20 },
  energy: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  figure: { color: INK, fontFamily: figureFont.strong, fontSize: 46, lineHeight: 56 },
  unit: { color: '#6e6e66', fontFamily: figureFont.regular, fontSize: 17 },
  dots: {
    height: 32,
    borderRadius: 10,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: '#e5c68d',
  },
  ring: {
    width: 15,
    height: 15,
    borderRadius: 7.5,
    borderWidth: 2,
    borderColor: '#ffffff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  centre: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: '#ffffff' },
  macros: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  grey: { color: '#6e6e66' },
  grams: { fontFamily: figureFont.strong, fontSize: 22, lineHeight: 27 },
  gramUnit: { color: '#6e6e66', fontFamily: figureFont.regular, fontSize: 15 },
  bar: {
    flexDirection: 'row',
    height: 8,
    borderRadius: 4,
    marginTop: 10,
    overflow: 'hidden',
    backgroundColor: '#e5e5e0',
  },
  line: { height: 1, marginTop: 16, marginBottom: 8, backgroundColor: '#e0e2d8' },
  food: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, color: INK },
  light: { color: '#85857a' },
  amount: { color: '#6e6e66', fontFamily: figureFont.regular, fontSize: 14 },
  more: { textAlign: 'center', fontStyle: 'italic', color: '#85857a', marginTop: 4 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  title: { flex: 1, color: INK },
  code: {
    width: 76,
    height: 76,
    padding: 4,
    borderWidth: 1,
    borderColor: '#d4d4d4',
    borderRadius: 8,
    backgroundColor: '#ffffff',
  },
});
