/*
 * Keeps the signed-in state and shares it, with the operations that change it, through a context.
 * On mount it looks for a stored token; until that is done `isBootstrapping` is true and
 * `isAuthenticated` means nothing yet. Every way of signing in ends in one helper that sets the
 * flag after the request has succeeded. The reminder binding is given the same flag, so it learns
 * of each change without being called by the operations.
 */
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { apiClient } from './apiClient';
import { DEBUG_IDENTITY } from './config';
import { hasStoredToken } from './device/tokenStorage';
import { clearProfileTabBadge } from './profileBadge';
import { revokeReminderDevice } from './reminders';
import { useReminderBinding } from './useReminderBinding';
import { authorizeWithWechat } from './wechat';

/**
 * The names in the tuples exist for the reader and the editor only; callers pass the details by
 * position.
 */
type SignIn<Details extends string[]> = (...details: Details) => Promise<void>;

interface Session {
  isBootstrapping: boolean;
  isAuthenticated: boolean;
  loginWithWechat: SignIn<[inviteCode: string]>;
  loginWithPassword: SignIn<[phone: string, password: string]>;
  loginWithSMSCode: SignIn<[phone: string, code: string, inviteCode: string]>;
  resetPasswordWithSMS: SignIn<[phone: string, code: string, password: string]>;
  registerWithPassword: SignIn<[phone: string, password: string, nickname: string, inviteCode: string]>;
  loginWithDebugAccount: SignIn<[]>;
  loginWithUserId: SignIn<[userId: string, debugPassword: string]>;
  logout: () => Promise<void>;
}

const AuthContext = createContext<Session | null>(null);

/**
 * Throws outside the provider instead of returning null, so callers needn't check for a missing
 * session.
 */
export function useAuth(): Session {
  const session = use(AuthContext);
  if (!session) throw new Error('useAuth must be used within AuthProvider');
  return session;
}

/** The one place that knows whether somebody is signed in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [isBootstrapping, setIsBootstrapping] = useState(true);
  const [isAuthenticated, setIsAuthenticated] = useState(false);
  // Built once: the state setter never changes, so the operations can stay the same over all
  // renders.
  const [operations] = useState(() => sessionOperations(setIsAuthenticated));

  useReminderBinding(isAuthenticated);

  // A failed look into the storage leaves the user signed out but still ends the bootstrapping.
  // The flag is set before `isBootstrapping` falls, so a signed-in user is not taken for a
  // signed-out one in between.
  useEffect(() => {
    // An expired token counts as signed in: the backend's first answer tells.
    hasStoredToken()
      .then(setIsAuthenticated)
      .catch(() => {})
      .finally(() => setIsBootstrapping(false));
  }, []);

  return <AuthContext value={{ isBootstrapping, isAuthenticated, ...operations }}>{children}</AuthContext>;
}

function sessionOperations(setIsAuthenticated: (signedIn: boolean) => void) {
  // Takes a request that has already started. If it fails, the error goes on to the caller and the
  // flag keeps its value.
  const signIn = async (request: Promise<unknown>) => {
    await request;
    setIsAuthenticated(true);
  };
  // `satisfies` gives the parameters their types from `Session`, so they needn't be written again
  // here.
  return {
    loginWithWechat: async (inviteCode) => {
      // If the authorization fails, the backend isn't asked at all.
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
      // The order counts: the device is revoked while the tokens are still there. If this step or
      // the next one fails, `logout` rejects and the user stays signed in here; only a failure to
      // clear the badge is passed over.
      await revokeReminderDevice();
      await apiClient.clearTokens();
      await clearProfileTabBadge().catch(() => {});
      setIsAuthenticated(false);
    },
  } satisfies Partial<Session>;
}
