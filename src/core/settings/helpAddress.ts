import { helpPages } from '@/contract/paths/helpPages';
import { envConfig } from './envConfig';

/** Where a page on coins or store credit is. */
export const helpAddress = (page: keyof typeof helpPages) => envConfig.API_BASE_URL + helpPages[page];
