import { envConfig } from './envConfig';

export const languages = { phillipines: 'ph', english: 'eng' } as const;
export type Language = (typeof languages)[keyof typeof languages];

/** One language for the life of the process, chosen by the build. */
export const language = () => envConfig.DEFAULT_LANGUAGE as Language;
