/*
 * Keeps a person's home mode in the key-value store and tells listeners when one is saved. Reading
 * and saving share one sanitizing step, so whatever is stored or handed in, only 'wellness' or
 * 'balanced' comes out.
 */
import { keyValueStore } from '../device/keyValueStore';
import { listeners } from '../listeners';

export type HomeMode = 'balanced' | 'wellness';
interface HomeExperienceConfig {
  version: 2;
  mode: HomeMode;
}

const DEFAULT_HOME_EXPERIENCE_CONFIG: HomeExperienceConfig = { version: 2, mode: 'balanced' };

const watchers = listeners<[mode: HomeMode]>();
/**
 * A blank id falls back to one shared key, home_experience_config_v2:guest.
 */
const owner = (userId: string) => userId.trim() || 'guest';

function sanitizeHomeExperienceConfig(value: unknown): HomeExperienceConfig {
  const mode = (value as { mode?: unknown } | null)?.mode;
  return { version: 2, mode: mode === 'wellness' ? 'wellness' : 'balanced' };
}

/** The older key is read for people who chose their mode before the present one existed. */
export async function getStoredHomeExperienceConfig(userId: string): Promise<HomeExperienceConfig> {
  for (const version of ['v2', 'v1']) {
    try {
      const stored = await keyValueStore.get(`home_experience_config_${version}:${owner(userId)}`);
      if (stored) return sanitizeHomeExperienceConfig(JSON.parse(stored));
    } catch {
      // Unreadable counts as not chosen.
    }
  }
  return { ...DEFAULT_HOME_EXPERIENCE_CONFIG };
}

export async function saveHomeExperienceConfig(userId: string, value: unknown) {
  const config = sanitizeHomeExperienceConfig(value);
  // Told before the write, whose failure is swallowed: listeners then have the new mode, though
  // the next read won't find it.
  watchers.tell(config.mode);
  await keyValueStore
    .set(`home_experience_config_v2:${owner(userId)}`, JSON.stringify(config))
    .catch(() => {});
  return config;
}

export const onHomeExperienceModeChanged = watchers.add;
