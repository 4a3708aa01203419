import type { RouteName } from '@velmora/client';
import type { Family } from '../server/family';
import { account } from './account';

const all = { account };

/** Every family that the backend serves. */
export const families: Family[] = Object.values(all);

type Served = { [Name in keyof typeof all]: keyof (typeof all)[Name]['routes'] }[keyof typeof all];

// Fails the type check, with its name, when a route of the client is served by no family.
({}) satisfies Record<Exclude<RouteName, Served>, never>;
