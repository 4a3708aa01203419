/*
 * Gives the owner three ways to pass an invitation on: a QR sheet, a shared text and a copied
 * code. The link is built once from the code and goes into both the sheet and the text, so the two
 * lead to the same place. The only state held here is whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildInviteLink } from '../../shared/navigation/linkQuery';
import { useTextShare } from '../../shared/useTextShare';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { buildInviteShareText } from './inviteModel';
import { InviteQrSheet } from './InviteQrSheet';
import type { useInvite } from './useInvite';

/** The ways in which one's own invitation reaches a friend. */
export function OwnInviteActions({ invite }: { invite: ReturnType<typeof useInvite> }) {
  const palette = usePalette();
  const share = useTextShare('分享邀请失败');
  const [showsCode, setShowsCode] = useState(false);
  // The code is an empty string until the profile or the route supplies one, and both buttons are
  // disabled for as long. copyCode reports its own success or failure, so nothing is awaited here.
  const { code, nickname, copyCode } = invite;
  // An empty link hides the QR entry but not the share button: buildInviteShareText drops the
  // link's line and still sends the code.
  const link = buildInviteLink(code);
  // The sheet is rendered even while closed and returns null by itself. Mounting it only when
  // showsCode is true would cut off its closing fade. The entry that opens it depends on the link,
  // so it can't be opened without something to encode.
  return (
    <>
      {link ? (
        <Touchable label="打开邀请二维码" onPress={() => setShowsCode(true)}>
          <Card style={styles.entry}>
            <View style={[styles.tile, { backgroundColor: palette.selected }]}>
              <Icon name="qr-code" size={22} color={palette.brandText} />
            </View>
            <View style={styles.words}>
              <Text strong>扫码也能加入</Text>
              <Text size="sm" tone="textSecondary">
                点开二维码，面对面展示给朋友
              </Text>
            </View>
            <Icon name="caret-right-bold" size={14} color={palette.hint} />
          </Card>
        </Touchable>
      ) : null}
      <View style={styles.buttons}>
        <AppButton
          tall
          label="立即转发邀请"
          disabled={!code}
          icon={(color) => <Icon name="share" size={18} color={color} />}
          onPress={() =>
            share({ title: '邀请加入禾屿', message: buildInviteShareText(nickname, code, link) })
          }
        />
        <AppButton
          tall
          variant="ghost"
          label="复制邀请码"
          disabled={!code}
          icon={(color) => <Icon name="copy" size={18} color={color} />}
          onPress={copyCode}
          style={{ borderWidth: 1, borderColor: palette.brand }}
        />
      </View>
      <InviteQrSheet visible={showsCode} code={code} link={link} onClose={() => setShowsCode(false)} />
    </>
  );
}

/**
 * The words take all the width between tile and caret, which pushes the caret to the card's edge
 * and lets long text wrap.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.lg },
  tile: { width: 44, height: 44, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  buttons: { marginTop: spacing.sm, gap: spacing.md },
});
