import { keyValueStore } from '../shared/device/keyValueStore';

/** What the app can load again or do without, a post's draft among it. Who is signed in, the colours and unsent comments stay. */
const KEYS = new Set([
  'home_dashboard_local_cache',
  'showRecordMenuModal',
  'homeRecordMenuDate',
  'home_pet_meal_prompt_seen_v1',
  'mobile_community_search_history',
  'velmora_mobile_analysis_health_profile_prompt_shown',
  'mobile_profile_tab_badge_count',
  'mobile_profile_tab_badge_expiry_count',
  'mobile_profile_tab_badge_friend_count',
  'mobile_profile_tab_badge_friend_pending_ids',
  'mobile_profile_tab_badge_friend_seen_ids',
  'mobile_food_expiry_last_seen_date',
  'circle_post_draft_v2',
  'circle_post_draft_tip_shown_v1',
  // Nothing is stored under these two today.
  'home_pet_companion_collapsed_v1',
  'home_pet_companion_float_position_v1',
]);

const PREFIXES = [
  // Nothing is stored under these three today.
  'comment_draft_',
  'temp_comments_',
  'record_manual_custom_foods_v1:',
  'mobile_community_feed_v2:',
  'mobile_community_priority_authors_v1:',
  'mobile_community_filters_v1:',
  'healthProfileReminderSnoozedUntil:',
  'home_backfill_hint_dismissed_dates_v1:',
  'onboarding_home_record_guide_v1:user:',
  'home_experience_config_v1:',
  'home_experience_config_v2:',
  'home_hidden_micronutrients_v1:',
];

/** Tells how many entries went. */
export async function clearMobileUserCache() {
  const stored = await keyValueStore.keys();
  const cached = stored.filter((key) => KEYS.has(key) || PREFIXES.some((prefix) => key.startsWith(prefix)));
  if (cached.length) await keyValueStore.removeMany(cached);
  return cached.length;
}
