/** Whoever saves the health profile puts it under every key that begins so. */
export const HEALTH_PROFILE = ['health profile'];
