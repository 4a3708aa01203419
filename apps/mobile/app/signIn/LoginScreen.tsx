/*
 * Draws the sign-in page and takes a person from filled-in fields to a session. Fields, method and
 * consent live here, and the form only reports changes. The main button and the keyboard's submit
 * key both end in `submit`, which checks the fields, then the consent, then hands one session call
 * to `run`. That awaits the call, passes on a waiting invite code and turns a failure into a
 * dialog. WeChat skips the field checks but takes the same path. Where to go afterwards is only
 * remembered here, as a pending destination.
 */
import { VelmoraApiError } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { Image, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import logo from '../../assets/logo.png';
import { apiClient } from '../../shared/apiClient';
import { SHOW_DEBUG_LOGIN } from '../../shared/config';
import { links } from '../../shared/device/links';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { FormScroll } from '../../shared/forms/FormScroll';
import { useKeyboardHeight } from '../../shared/forms/useKeyboardHeight';
import { useSaving } from '../../shared/forms/useSaving';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useAuth } from '../../shared/session/AuthProvider';
import { rememberPendingAuthDestination } from '../../shared/session/pendingDestination';
import { clearPendingFriendInviteCode } from '../../shared/session/pendingInvite';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Notice } from '../../shared/views/Notice';
import { PageTint } from '../../shared/views/PageTint';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { ConsentRow } from './ConsentRow';
import { DebugSignIn } from './DebugSignIn';
import { Hills } from './Hills';
import { InviteBanner } from './InviteBanner';
import { SignInForm } from './SignInForm';
import { noFields, signInComplaint, type SignInMethod } from './signInModel';
import { useInviteCode } from './useInviteCode';

/** One way in: what the button says, what it does, and what to say if it fails without a reason. */
export type SignInAction = (action: () => Promise<void>, fallback: string, failure?: string) => Promise<void>;

/**
 * `failure` is left out where the default title in `run` fits: undefined lets '登录失败' step in, so
 * only a reset is announced as '重置失败'.
 */
const primary: Record<SignInMethod, { label: string; fallback: string; failure?: string }> = {
  sms: { label: '登录 / 注册', fallback: '请检查手机号和验证码' },
  password: { label: '手机号密码登录', fallback: '请检查手机号和密码' },
  reset: { label: '验证并重置密码', fallback: '请确认手机号、验证码和新密码后重试', failure: '重置失败' },
};

const behindLinks = {
  record: { icon: 'bowl-food', text: '登录后就能看到分享给你的这餐' },
  profile: { icon: 'user', text: '登录后就能看到对方的主页' },
  chat: { icon: 'chat', text: '登录后就能和对方聊天' },
} as const;

export default function LoginScreen({ navigation, route }: ScreenProps<'Login'>) {
  const params = route.params ?? {};
  const insets = useSafeAreaInsets();
  const palette = usePalette();
  const keyboardHeight = useKeyboardHeight();
  const session = useAuth();
  const { alert } = useAppDialog();
  const page = useRef<ScrollView>(null);
  const inviteCode = useInviteCode(params);
  const [method, setMethod] = useState<SignInMethod>('sms');
  // One set of fields serves all three methods, so the phone number stays when the method changes.
  const [fields, setFields] = useState(noFields);
  const [agreed, setAgreed] = useState(false);
  const { busy, run: runOnce } = useSaving('登录失败');
  // Infinity until the content is first measured, which puts the form's end beyond the page.
  const [length, setLength] = useState(Infinity);
  useRememberedDestination(params);

  // An action has to reject to count as failed: that skips the invite and leads to the dialog. One
  // that resolves goes on to the invite, if there is a code.
  const run: SignInAction = (action, fallback, failure = '登录失败') =>
    runOnce(async () => {
      console.log('[mobile] login action started');
      try {
        await action();
        if (inviteCode) await handOverInvite(inviteCode);
        console.log('[mobile] login action succeeded');
      } catch (error) {
        console.warn('[mobile] login action failed', error instanceof Error ? error.message : '');
        // An API error gets the advice that fits the chosen way in; any other error gets the one
        // about the network.
        const advice = error instanceof VelmoraApiError ? fallback : '网络似乎断开了，请重试';
        alert(failure, userFacingErrorMessage(error, advice), 'warning');
      }
    });

  // Bottom padding of the scrolled content, taken off again to find where the form itself ends:
  // with a bottom inset of 34 and a content height of 800, `foot` is 74 and the hills get 726.
  const foot = insets.bottom + 40;

  // Runs `start` now or not at all: after agreeing, the person has to press again.
  const withConsent = (start: () => void) => {
    if (agreed) start();
    else alert('请先同意协议', '请阅读并同意《用户协议》和《隐私政策》后再继续。', 'warning');
  };

  // The button is disabled while there is a complaint, but the keyboard's submit key isn't, so the
  // fields are checked here again. A complaint ends the attempt before the consent is looked at,
  // so only one dialog shows.
  const submit = () => {
    const complaint = signInComplaint(method, fields);
    if (complaint) return alert(complaint.title, complaint.message, 'warning');
    const { phone, code, password, newPassword } = fields;
    // These are functions, not calls, so nothing is sent before the consent is checked. Of the
    // three only SMS passes the invite code with the sign-in itself; `run` hands it over after any
    // of them.
    const actions = {
      sms: () => session.loginWithSMSCode(phone, code, inviteCode),
      password: () => session.loginWithPassword(phone, password),
      reset: () => session.resetPasswordWithSMS(phone, code, newPassword),
    };
    withConsent(() => run(actions[method], primary[method].fallback, primary[method].failure));
  };

  const signInWithWechat = () =>
    withConsent(() => run(() => session.loginWithWechat(inviteCode), '请稍后重试，或使用手机验证码登录'));

  return (
    <View style={styles.screen}>
      <PageTint />
      {keyboardHeight ? null : <Hills formEnd={length - foot} />}
      <FormScroll
        ref={page}
        onContentSizeChange={(_width, height) => setLength(height)}
        contentContainerStyle={{
          paddingHorizontal: spacing.lg,
          paddingTop: Math.max(insets.top + 96, 132),
          paddingBottom: foot,
        }}
      >
        <IconButton
          label="返回"
          icon="caret-left-bold"
          size={22}
          color={palette.headerArrow}
          onPress={navigation.goBack}
          style={[styles.back, { top: insets.top }]}
        />
        <Image source={logo} style={styles.icon} aria-hidden />
        <Text size="xl" role="heading" style={styles.name}>
          澄曜禾屿
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.tagline}>
          记录饮食，连接健康
        </Text>
        {inviteCode ? <InviteBanner /> : null}
        {params.linkTo ? (
          <View style={styles.notice}>
            <Notice {...behindLinks[params.linkTo]} />
          </View>
        ) : null}
        <SignInForm
          method={method}
          onMethod={setMethod}
          fields={fields}
          onFields={(changes) => setFields((before) => ({ ...before, ...changes }))}
          onSubmit={submit}
          onFocusAt={(y) => {
            // The keyboard arrives between the two.
            for (const wait of [80, 260])
              setTimeout(() => page.current?.scrollTo({ y, animated: true }), wait);
          }}
        />
        <AppButton
          tall
          label={primary[method].label}
          busy={busy}
          disabled={signInComplaint(method, fields) !== undefined}
          onPress={submit}
          style={styles.primary}
        />
        <AppButton
          tall
          variant="secondary"
          label="微信一键登录"
          icon={(color) => <Icon name="wechat" size={20} color={color} />}
          disabled={busy}
          onPress={signInWithWechat}
          style={styles.wechat}
        />
        <ConsentRow agreed={agreed} onToggle={() => setAgreed(!agreed)} />
        {SHOW_DEBUG_LOGIN ? <DebugSignIn busy={busy} run={run} /> : null}
      </FormScroll>
    </View>
  );
}

/** A refused invite never spoils a sign-in. */
async function handOverInvite(code: string) {
  // Has its own catch, since a refusal would otherwise reach the one in `run` and be shown as a
  // failed sign-in.
  try {
    await apiClient.acceptInvite(code);
  } catch (error) {
    const reason = error instanceof Error ? error.message : '';
    console.warn('[mobile] invite handoff failed without blocking login', reason);
  }
  // Reached after acceptance and refusal alike: a code gets one try here and is then let go.
  links.forgetFirst();
  await clearPendingFriendInviteCode();
}

function useRememberedDestination({
  fi,
  inviteCode,
  redirectTab,
  redirectTo,
}: NonNullable<ScreenProps<'Login'>['route']['params']>) {
  // `redirectTo` wins over `redirectTab`: 'CirclePostEdit' with a tab given as well remembers the
  // post editor, not the tab. With neither, undefined is passed on. The dependencies are single
  // values, so a new params object with the same content doesn't run this again.
  useEffect(() => {
    if (redirectTo === 'InviteFriends') {
      rememberPendingAuthDestination({ kind: 'invite-friends', params: { fi, inviteCode } });
    } else if (redirectTo === 'CirclePostEdit') {
      rememberPendingAuthDestination({ kind: 'circle-post-edit' });
    } else {
      rememberPendingAuthDestination(redirectTab && { kind: 'tab', tab: redirectTab });
    }
  }, [fi, inviteCode, redirectTab, redirectTo]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { position: 'absolute', left: 4 },
  icon: { width: 72, height: 72, borderRadius: 18, alignSelf: 'center' },
  name: { marginTop: spacing.lg, textAlign: 'center' },
  tagline: { textAlign: 'center', marginBottom: 32 },
  notice: { marginBottom: spacing.lg },
  primary: { marginTop: 24 },
  wechat: { marginTop: spacing.md },
});
