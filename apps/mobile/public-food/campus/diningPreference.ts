/*
 * Translates between the stored health profile and the preference edited on the page. Reading
 * fills in names where just ids are stored, and writing sends back ids alone.
 */
import type {
  DiningLocation,
  DiningLocationSite,
  HealthProfile,
  HealthProfileChanges,
} from '@velmora/client';

export interface DiningPreference {
  /** Missing until somebody has answered. */
  isStudent?: boolean;
  school?: DiningLocation;
  campus?: DiningLocationSite;
}

/**
 * A missing profile gives an empty preference. A campus is read just together with its school, and
 * an answer that isn't a boolean counts as none, so false stays distinct from unanswered.
 */
export function preferenceOf(profile?: HealthProfile | null): DiningPreference {
  const { is_student, campus_dining_preference: stored } = profile?.health_condition ?? {};
  const school_id = stored?.school_id;
  return {
    isStudent: typeof is_student === 'boolean' ? is_student : undefined,
    school: school_id
      ? { id: school_id, name: stored.school_name || '已选学校', location_type: 'university' }
      : undefined,
    campus:
      school_id && stored.campus_id
        ? { id: stored.campus_id, name: stored.campus_name || '已选校区', school_id }
        : undefined,
  };
}

/** An empty school takes the preference away. */
export const preferenceChanges = ({ isStudent, school, campus }: DiningPreference): HealthProfileChanges => ({
  is_student: isStudent,
  campus_dining_preference:
    isStudent && school ? { school_id: school.id, campus_id: campus?.id ?? '' } : { school_id: '' },
});
