import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { BuySection } from '@/catalog/components/buy/BuySection';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { useStoredRecord } from '@/core/keyValueStore';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { BuySectionSkeleton } from '@/home/components/buy/BuySectionSkeleton';
import { CrmStories } from '@/home/components/stories/CrmStories';
import { useWasThereLastStart } from '@/home/components/useWasThereLastStart';
import { getHomeSections } from '@/home/rules/homeSections';
import { isStory } from '@/marketing/rules/banners';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';

const screenName = screenNames.MerchantSelection;
/** The sections in `Services` load together, because a section that loads later would push the others down. */
const Services = fetchedAfterPaint(async () => (await import('@/home/components/shortcuts/Services')).Services);

/** The part of the home screen above the suppliers. The store's services decide which sections it has. */
export const Header = memo(({ isOrderingFlowEnabled }: { isOrderingFlowEnabled: boolean }) => {
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const statuses = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const { store_type: storeType } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const [loading, setLoading] = useState(false);
  const banners = useSelector(bannersSlice.selectors.banners);
  const stories = useMemo(() => banners.filter(isStory), [banners]);
  const hadStories = useWasThereLastStart(storageKeys.HAS_STORIES);
  const areStoriesDue = useSelector(bannersSlice.selectors.loading) && hadStories && !stories.length;
  const isNewStore = useSelector(bannersSlice.selectors.showTopUpNudge);
  const shown = getHomeSections({ flags, statuses, storeType, isOrderingFlowEnabled, isNewStore });
  return (
    <View>
      {shown.stories && (stories.length > 0 || areStoriesDue) && (
        <CrmStories banners={stories} isLoading={areStoriesDue} screenName={screenName} />
      )}
      {shown.buy === 'products' && (
        <>
          {loading && <BuySectionSkeleton screenName={screenName} />}
          <BuySection screenName={screenName} setLoading={setLoading} />
        </>
      )}
      <Services
        screenName={screenName}
        hasLists={shown.buy === 'lists'}
        hasSuppliers={shown.payAtSuppliers}
        hasTopUp={shown.topUp}
        hasPay={shown.pay}
        hasServices={shown.services}
        hasEServices={isFeatureEnabled(flags, featureFlagKeys.ESERVICES)}
      />
    </View>
  );
});
