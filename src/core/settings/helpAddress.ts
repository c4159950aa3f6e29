import { helpPages } from '@/contract/paths/helpPages';
import { envConfig } from './envConfig';

/** The URL of a help page about coins or store credit. */
export const helpAddress = (page: keyof typeof helpPages) => envConfig.HELP_BASE_URL + helpPages[page];
