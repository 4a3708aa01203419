import { Badge } from '../shared/Badge';

/** Beside what was written for a direction in the person's own words. */
export const AiBadge = () => <Badge label="AI" tone="green" />;
