import { App } from './App';

/** Draws the app, or nothing if the system has started the app in the background. */
export const HeadlessCheck = ({ isHeadless = false }: { isHeadless?: boolean }) => (isHeadless ? null : <App />);
