import { useEffect, useMemo, useState } from 'react';
import { SEARCH_SUGGESTIONS } from '@/catalog/requests/searchDocuments';
import {
  type BrandSuggestion,
  getPseudoProduct,
  getValidSuggestions,
  processSearchSuggestions,
} from '@/catalog/rules/search/suggestions';
import { runOperation } from '@/services/requests/runOperation';
import { useLoad } from '@/services/requests/useLoad';

const getBrands = async (keyword: string) => {
  const { response } = await runOperation<{ response?: { brands?: readonly BrandSuggestion[] | null } | null }>({
    query: SEARCH_SUGGESTIONS,
    location: 'SEARCH_SUGGESTIONS',
    variables: { keyword },
  });
  return getValidSuggestions(processSearchSuggestions(response?.brands ?? []));
};
type Brands = Awaited<ReturnType<typeof getBrands>>;

const pause = 300;

/**
 * Suggested searches for the typed text: first brands, then the text itself. The brands load when the owner stops
 * typing for a moment.
 */
export const useSearchSuggestions = (text: string) => {
  const words = text.trim();
  const [paused, setPaused] = useState('');
  useEffect(() => {
    if (!words) return setPaused('');
    const timer = setTimeout(() => setPaused(words), pause);
    return () => clearTimeout(timer);
  }, [words]);

  const { data } = useLoad(() => getBrands(paused), words && paused ? paused : false);
  const [shown, setShown] = useState<Brands>([]);
  if (words ? data && data !== shown : shown.length) setShown(words && data ? data : []);
  return useMemo(() => (words ? [...shown, ...getPseudoProduct(words)] : []), [shown, words]);
};
