import { setStringAsync } from 'expo-clipboard';

/** Puts a text where other apps can paste it from, and tells whether it is there. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
