import { useState } from 'react';
import { keyValueStore } from '@/core/keyValueStore';

/** True if this mark was set at the last start of the app. At the very first start, it is true as well. */
export const useWasThereLastStart = (key: string) => useState(() => keyValueStore.getBoolean(key) ?? true)[0];
