import { getRecommendations } from './recommendations';
import { getSuggestionBlock } from './suggestionBlock';

/** Recommended products come once the promotions are known that make their prices, or can't be had. */
export const getSuggestions = () => getSuggestionBlock().finally(getRecommendations);
