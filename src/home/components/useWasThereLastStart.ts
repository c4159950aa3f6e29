import { useState } from 'react';
import { keyValueStore } from '@/core/keyValueStore';

/** True if the section that belongs to `key` had content when the app last ran. It is also true at the first start. */
export const useWasThereLastStart = (key: string) => useState(() => keyValueStore.getBoolean(key) ?? true)[0];
