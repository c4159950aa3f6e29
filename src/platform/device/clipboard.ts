import { setStringAsync } from 'expo-clipboard';

/** Copies a text to the clipboard. False if that failed. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
