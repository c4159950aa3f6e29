import { App } from './App';

/** Draws nothing when the system starts the app in the background. */
export const HeadlessCheck = ({ isHeadless = false }: { isHeadless?: boolean }) => (isHeadless ? null : <App />);
