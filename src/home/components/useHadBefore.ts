import { useState } from 'react';
import { keyValueStore } from '@/core/keyValueStore';

/** Whether the start before this one had what this mark stands for. The first of all starts expects it. */
export const useHadBefore = (key: string) => useState(() => keyValueStore.getBoolean(key) ?? true)[0];
