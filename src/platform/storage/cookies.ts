import { NativeModules } from 'react-native';

/** Whether the system stores the cookies that services send, and sends them back by itself. */
export const areCookiesKept: boolean = false;

/** Deletes the cookies of all web pages that were open in the app, such as a bank's. */
export const clearCookies = () => NativeModules.Networking.clearCookies(() => {});
