import { envConfig } from './envConfig';

export const languages = { phillipines: 'ph', english: 'eng' } as const;
export type Language = (typeof languages)[keyof typeof languages];

/** The build chooses the language. It doesn't change while the app runs. */
export const language = () => envConfig.DEFAULT_LANGUAGE as Language;
