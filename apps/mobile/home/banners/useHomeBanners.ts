/*
 * Supplies the home page's banners: three fixed entries, each with its texts, a tone or a picture
 * for its looks, and a press handler that opens one screen. Every call makes a new array, so only
 * the keys, not the array or its handlers, tell that a banner is the same one.
 */
import { useNavigation } from '@react-navigation/native';
import canteen from '../../assets/home/canteen.jpg';
import type { HomeBanner } from './HomeBannerContent';

/** Shown to people who are signed in, so that every page behind them is there. */
export function useHomeBanners(): HomeBanner[] {
  const navigation = useNavigation();
  return [
    {
      key: 'goose-duck-chicken',
      kicker: '今日热议',
      title: '鹅腿、鸭腿，还是鸡腿？',
      desc: '上传一张图片，只围绕鹅 / 鸭 / 鸡做判断',
      actionText: '去识别',
      tone: 'goose',
      onPress: () => navigation.navigate('GooseDuckChicken'),
    },
    {
      key: 'campus',
      kicker: '禾屿校园活动',
      title: '禾屿校园食堂计划',
      desc: '一起补全食堂菜品、价格、窗口和营养信息',
      actionText: '去看看',
      picture: canteen,
      onPress: () => navigation.navigate('CampusCanteen'),
    },
    {
      key: 'feedback',
      kicker: '帮助禾屿成长',
      title: '意见反馈',
      desc: '遇到体验问题可以直接反馈给我们',
      actionText: '去反馈',
      tone: 'gold',
      onPress: () => navigation.navigate('AboutFeedback'),
    },
  ];
}
