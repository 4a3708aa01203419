/*
 * Makes random version 4 UUIDs as text, using Expo's own generator.
 */
import { uuid } from 'expo-modules-core';

export const newUuid = (): string => uuid.v4();
