import { TYPES } from '@/contract/catalog';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { dispatch } from '@/core/state/store';
import { isConfigContentCard, isSupplierContentCard } from '@/marketing/rules/contentCardKinds';
import {
  getLatestTool,
  isLiveTool,
  processBanners,
  processContentCards,
  processCustomList,
} from '@/marketing/rules/tools';
import { addDuriduBanners, changeBanners } from '@/marketing/state/bannersSlice';
import { changeContentCards } from '@/marketing/state/contentCardsSlice';
import { changeCustomList, changePinakamabenta } from '@/marketing/state/customListSlice';
import { setHomeScreenMarketingTools } from '@/marketing/state/marketingToolsSlice';
import { recordError } from '@/platform/vendors/crashReports';

type Tools = readonly MarketingToolRecord[];

const ofEachMerchant = (tools: Tools) => {
  const groups = new Map<string, MarketingToolRecord[]>();
  for (const tool of tools) {
    const merchant = tool.merchant || 'genericDuriduBanner';
    groups.set(merchant, [...(groups.get(merchant) ?? []), { ...tool, merchant }]);
  }
  return groups;
};

/**
 * Stores one banner for each supplier. If the supplier's own banner and the banner for all suppliers are both valid,
 * this stores the one that ends first.
 */
const dispatchDuriduBanner = (tools: Tools) => {
  const groups = ofEachMerchant(tools);
  const forAll = groups.get('genericDuriduBanner');
  const generic = forAll ? [getLatestTool(forAll)] : [];
  const winners = [...groups].map(([merchant, own]) => [
    merchant,
    own === forAll ? generic[0] : getLatestTool([...own, ...generic]),
  ]);
  dispatch(addDuriduBanners({ dUriduBanners: Object.fromEntries(winners) }));
};

const dispatchGenericBanners = (tools: Tools) => {
  const banners = processBanners(tools.filter(isLiveTool));
  if (banners.length) dispatch(changeBanners({ banners, loading: false }));
};

const dispatchContentCards = (tools: Tools) => {
  const cards = processContentCards(tools);
  const configContentCards = cards.filter(isConfigContentCard);
  const supplierContentCards = cards.filter(isSupplierContentCard);
  const contentCards = cards.filter((card) => !isConfigContentCard(card) && !isSupplierContentCard(card));
  if (!cards.length) return;
  dispatch(changeContentCards({ contentCards, configContentCards, supplierContentCards, isDataFetchedAlready: true }));
};

const steps: Readonly<Record<string, (tools: Tools) => unknown>> = {
  [TYPES.E_KALYO_BANNER]: dispatchDuriduBanner,
  [TYPES.GENERIC_BANNER]: dispatchGenericBanners,
  [TYPES.CONTENT_CARD]: dispatchContentCards,
  [TYPES.PINAKAMABENTA]: (tools) =>
    dispatch(changePinakamabenta({ pinakamabentaList: getLatestTool(tools).ids ?? [] })),
  [TYPES.CUSTOM_LIST]: (tools) => dispatch(changeCustomList({ customList: processCustomList(tools) })),
  [TYPES.WHATS_NEW]: (tools) =>
    dispatch(
      setHomeScreenMarketingTools({ marketingTools: tools.filter((tool) => isLiveTool(tool) && tool.is_active) }),
    ),
};

/**
 * Stores each kind of marketing tool in its own part of the state. If one kind can't be read, the others are still
 * stored.
 */
export const dispatchMarketingTools = (tools: Tools) => {
  for (const [type, step] of Object.entries(steps)) {
    const ofType = tools.filter((tool) => tool.type === type);
    try {
      if (ofType.length) step(ofType);
    } catch (error) {
      recordError(error);
    }
  }
};
