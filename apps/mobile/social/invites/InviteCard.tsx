/*
 * Shows the inviter's picture and name, a line on the invitation, and the code with a way to copy
 * it. Everything comes from the `invite` object of useInvite: the card itself only picks fallbacks
 * for what is missing, and hands retry and copy back to invite.reload and invite.copyCode.
 */
import { StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { Avatar } from '../../shared/people/Avatar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { useInvite } from './useInvite';

/** Who invites, and the code that tells so. */
export function InviteCard({ invite }: { invite: ReturnType<typeof useInvite> }) {
  const palette = usePalette();
  // An error doesn't replace the card: the message with its retry stands between the person and
  // the code, and both are still drawn with whatever is known. A missing nickname has its own
  // fallback in each place, and the heading's depends on isOwn.
  const { isOwn, profile, nickname, error } = invite;
  // One's own page has a fixed line. On somebody else's it is relationText, and when that is empty
  // the line is left out.
  const line = isOwn ? '邀请码和分享链接都能绑定邀请关系' : invite.relationText;
  return (
    <Card style={styles.card}>
      <View style={styles.person}>
        <View accessible role="img" aria-label={`${nickname || '邀请人'}的头像`}>
          <Avatar picture={profile?.avatar?.trim()} name={nickname || '禾屿'} size={56} />
        </View>
        <View style={styles.words}>
          <Text size="lg" numberOfLines={2}>
            {nickname || (isOwn ? '我的邀请页' : '邀请你加入禾屿')}
          </Text>
          {line ? (
            <Text size="sm" tone="textSecondary">
              {line}
            </Text>
          ) : null}
        </View>
      </View>
      {error ? (
        <RefreshFailed
          text={userFacingErrorMessage(error, '邀请资料暂时无法读取，请检查后重试。')}
          spoken="重新加载"
          onRetry={invite.reload}
        />
      ) : null}
      <View style={[styles.cut, { borderColor: palette.handle }]} />
      <CodeChip code={invite.code} onCopy={invite.copyCode} />
    </Card>
  );
}

/**
 * The whole row is the button, and the round copy icon is just a picture inside it. An empty code
 * shows "--", disables the press and changes the label, so onCopy isn't called from here without a
 * code.
 */
function CodeChip({ code, onCopy }: { code: string; onCopy: () => void }) {
  const palette = usePalette();
  return (
    <Touchable
      label={code ? `复制邀请码 ${code}` : '邀请码暂不可用'}
      disabled={!code}
      onPress={onCopy}
      style={styles.chip}
    >
      <View style={styles.words}>
        <Text size="sm" tone="textSecondary">
          邀请码
        </Text>
        <Text numberOfLines={1} adjustsFontSizeToFit selectable style={styles.code}>
          {code || '--'}
        </Text>
      </View>
      <View style={[styles.copy, { borderColor: palette.line }]}>
        <Icon name="copy" size={20} color={palette.quietAction} />
      </View>
    </Touchable>
  );
}

/**
 * `words` serves both the person and the code: flex 1 with minWidth 0 lets long text shrink beside
 * the avatar or the icon and not push it out. The code's 32 is its largest size, as
 * adjustsFontSizeToFit scales a long code down to stay on one line.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, minWidth: 0 },
  cut: { borderTopWidth: 1, borderStyle: 'dashed' },
  chip: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  code: { fontFamily: figureFont.strong, fontSize: 32, lineHeight: 40, letterSpacing: 3 },
  copy: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
