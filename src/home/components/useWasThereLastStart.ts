import { useState } from 'react';
import { keyValueStore } from '@/core/keyValueStore';

/** The value that the previous start of the app has stored under `key`. At the very first start, it is true. */
export const useWasThereLastStart = (key: string) => useState(() => keyValueStore.getBoolean(key) ?? true)[0];
