/*
 * Shows the logo, name and version of the app, two cards of fixed text and a row that copies the
 * official email address. The page itself holds no state; only the email row acts, and it answers
 * through the app dialog whether copying worked or not.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import logo from '../assets/logo.png';
import { APP_VERSION, OFFICIAL_CONTACT_EMAIL } from '../shared/config';
import { copyText } from '../shared/device/clipboard';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

const ABOUT =
  '「禾屿」是一款致力于帮助用户通过拍照识别食物卡路里、记录日常饮食与运动、管理健康档案的智能助手。我们希望通过 AI 技术，让健康管理变得更加简单、有趣且高效。无论你是想减脂、增肌还是维持健康，禾屿都能为你提供专业的分析与建议。';
const THANKS =
  '感谢所有用户的支持与反馈，正是你们的建议让禾屿变得更好。如有任何问题或建议，欢迎随时通过意见反馈或联系客服告诉我们。';

export default function AboutScreen() {
  // The bottom inset is added to the padding so that the last card can be scrolled clear of the
  // system bar. The logo is hidden from screen readers, as the heading below it already says the
  // name.
  const insets = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
    >
      <Image source={logo} style={styles.icon} aria-hidden />
      <Text size="xl" role="heading" style={styles.name}>
        澄曜禾屿
      </Text>
      <Text size="sm" tone="textSecondary" style={styles.version}>
        {`Version ${APP_VERSION}`}
      </Text>
      <TextCard title="关于禾屿" text={ABOUT} />
      <EmailRow />
      <TextCard title="特别鸣谢" text={THANKS} />
    </ScrollView>
  );
}

/**
 * The title has the heading role, so screen readers can jump from card to card.
 */
function TextCard({ title, text }: { title: string; text: string }) {
  return (
    <Card style={styles.card}>
      <Text size="lg" role="heading">
        {title}
      </Text>
      <Text tone="textSecondary" style={styles.text}>
        {text}
      </Text>
    </Card>
  );
}

function EmailRow() {
  const palette = usePalette();
  const { alert } = useAppDialog();
  // The success alert repeats the address, so the person sees what was copied. It comes after the
  // awaited copy; if that throws, the catch shows a warning with a readable message instead and
  // the error goes no further.
  const copyOfficialEmail = async () => {
    try {
      await copyText(OFFICIAL_CONTACT_EMAIL);
      alert('已复制邮箱', OFFICIAL_CONTACT_EMAIL, 'success');
    } catch (error) {
      alert('复制失败', userFacingErrorMessage(error), 'warning');
    }
  };
  // The label includes the whole address, since the visible one is cut to a single line when space
  // is short.
  return (
    <Touchable label={`复制官方邮箱 ${OFFICIAL_CONTACT_EMAIL}`} onPress={copyOfficialEmail}>
      <Card style={styles.email}>
        <Text strong>官方邮箱</Text>
        <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.address}>
          {OFFICIAL_CONTACT_EMAIL}
        </Text>
        <Icon name="caret-right-bold" size={14} color={palette.hint} />
      </Card>
    </Touchable>
  );
}

/**
 * The negative top margin of version cancels the page's gap, so the version sits directly under
 * the name; its bottom margin doubles the gap before the first card. In the email row, address
 * takes the width left over and aligns right, which keeps the arrow at the edge.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: 32, gap: spacing.md },
  icon: { width: 72, height: 72, borderRadius: 18, alignSelf: 'center' },
  name: { textAlign: 'center' },
  version: { textAlign: 'center', marginTop: -spacing.md, marginBottom: spacing.md },
  card: { padding: spacing.xl, gap: spacing.sm },
  text: { lineHeight: 25 },
  email: {
    minHeight: 56,
    paddingHorizontal: spacing.xl,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  address: { flex: 1, textAlign: 'right' },
});
