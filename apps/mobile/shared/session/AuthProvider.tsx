import { createContext, use, useLayoutEffect, useState, type ReactNode } from 'react';
import { apiClient } from '../apiClient';
import { DEBUG_IDENTITY } from '../config';
import { getStoredUserId, hasStoredToken, watchStoredToken } from '../device/tokenStorage';
import { authorizeWithWechat } from '../wechat';
import { clearProfileTabBadge } from './profileBadge';
import { forgetReminderDevice, revokeReminderDevice, setReminderSessionActive } from './reminders';
import { useReminderBinding } from './useReminderBinding';

type SignIn<Details extends string[]> = (...details: Details) => Promise<void>;

interface SessionState {
  isBootstrapping: boolean;
  isAuthenticated: boolean;
  /**
   * Another one after each sign-in and sign-out. Whatever holds somebody's data has it as its `key`,
   * or is made anew with it.
   */
  session: number;
  /**
   * How often this person was asked to sign in again. Until they have, the way in lies over their pages, which
   * keep what was typed on them.
   */
  signInAsked: number;
}

interface Session extends SessionState {
  loginWithWechat: SignIn<[inviteCode: string]>;
  loginWithPassword: SignIn<[phone: string, password: string]>;
  loginWithSMSCode: SignIn<[phone: string, code: string, inviteCode: string]>;
  resetPasswordWithSMS: SignIn<[phone: string, code: string, password: string]>;
  registerWithPassword: SignIn<[phone: string, password: string, nickname: string, inviteCode: string]>;
  loginWithDebugAccount: SignIn<[]>;
  loginWithUserId: SignIn<[userId: string, debugPassword: string]>;
  logout: () => Promise<void>;
  /** For somebody whose sign-in the backend refuses; trying again can't help them. */
  signInAgain: () => void;
  /** Ends the sign-in on this device alone, when the backend knows it no more: a closed account, a refused token. */
  forgetSignIn: () => Promise<void>;
}

const AuthContext = createContext<Session | null>(null);

export function useAuth(): Session {
  const session = use(AuthContext);
  if (!session) throw new Error('useAuth must be used within AuthProvider');
  return session;
}

/** The one place that knows whether somebody is signed in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState<SessionState>({
    isBootstrapping: true,
    isAuthenticated: false,
    session: 0,
    signInAsked: 0,
  });
  const [begin] = useState(() => (isAuthenticated: boolean, goesOn = false) => {
    // Before anything on screen hears of it: a waiting reminder is opened at once.
    setReminderSessionActive(isAuthenticated);
    setState(({ session }) => ({
      isBootstrapping: false,
      isAuthenticated,
      session: goesOn ? session : session + 1,
      signInAsked: 0,
    }));
  });
  const [operations] = useState(() =>
    sessionOperations(begin, () =>
      setState((before) => ({ ...before, signInAsked: before.signInAsked + 1 })),
    ),
  );

  useReminderBinding(state.isAuthenticated && !state.signInAsked);

  // All else waits for it, and an ordinary effect for the next frame.
  useLayoutEffect(() => {
    void operations.beginAsStored();
    // Requests go out with the stored token: what another tab's person sees here must be theirs.
    return watchStoredToken(operations.beginAsStored);
  }, [operations]);

  return <AuthContext value={{ ...state, ...operations }}>{children}</AuthContext>;
}

function sessionOperations(begin: (signedIn: boolean, goesOn?: boolean) => void, askToSignIn: () => void) {
  /** Whose pages are open. The same person goes on with them under a new sign-in. */
  let person: string | null = null;
  const signIn = async (request: Promise<unknown>) => {
    await request;
    const before = person;
    person = await getStoredUserId();
    if (before && before !== person) {
      await forgetReminderDevice();
      await clearProfileTabBadge().catch(() => {});
    }
    begin(true, Boolean(before) && before === person);
  };
  const forget = async () => {
    person = null;
    await apiClient.clearTokens();
    await clearProfileTabBadge().catch(() => {});
    begin(false);
  };
  return {
    async beginAsStored() {
      const before = person;
      // An expired token counts as signed in: the backend's first answer tells.
      const isSignedIn = await hasStoredToken().catch(() => false);
      person = isSignedIn ? await getStoredUserId().catch(() => null) : null;
      begin(isSignedIn, Boolean(before) && before === person);
    },
    loginWithWechat: async (inviteCode) => {
      const code = await authorizeWithWechat();
      await signIn(apiClient.loginWithAppWechat({ code, inviteCode }));
    },
    loginWithPassword: (phone, password) => signIn(apiClient.loginWithPassword({ phone, password })),
    loginWithSMSCode: (phone, code, inviteCode) =>
      signIn(apiClient.loginWithSMSCode({ phone, code, inviteCode })),
    resetPasswordWithSMS: (phone, code, password) =>
      signIn(apiClient.resetAccountPassword({ phone, code, password })),
    registerWithPassword: (phone, password, nickname, inviteCode) =>
      signIn(apiClient.registerWithPassword({ phone, password, nickname, inviteCode })),
    loginWithDebugAccount: () => signIn(apiClient.debugLoginWithTestOpenID(DEBUG_IDENTITY)),
    loginWithUserId: (userId, password) => signIn(apiClient.debugImpersonateUser(userId, password)),
    logout: async () => {
      await revokeReminderDevice();
      await forget();
    },
    signInAgain: askToSignIn,
    forgetSignIn: async () => {
      await forgetReminderDevice();
      await forget();
    },
  } satisfies Partial<Session> & { beginAsStored: () => Promise<void> };
}
