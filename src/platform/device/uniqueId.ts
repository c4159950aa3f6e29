import { uuid } from 'expo-modules-core';

/** A random UUID from the system's secure source. */
export const uniqueId = (): string => uuid.v4();
