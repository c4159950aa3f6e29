import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { completeStoreProfileSource } from '@/account/rules/storeProfileUpgradeHelpers';
import { generateDisplayAvailableMerchantsTTIParams } from '@/analytics/timedParts';
import { callTTIEvent } from '@/analytics/timing';
import { telcoCategories } from '@/contract/eServices';
import type { DigitalProvider, EServiceProvider, LoadProvider } from '@/contract/records/eService';
import { screenNames } from '@/contract/screenNames';
import { eServiceTypes } from '@/contract/settings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { usePending } from '@/core/usePending';
import { CompleteProfileModal } from '@/eservices/components/CompleteProfileModal';
import { EServiceMerchantStatusModal } from '@/eservices/components/EServiceMerchantStatusModal';
import { providerTapHandlers } from '@/eservices/components/tap/providerTapHandlers';
import { useServiceUpgrade } from '@/eservices/components/tap/useServiceUpgrade';
import { DisplayMerchantItem } from '@/eservices/providers/components/DisplayMerchantItem';
import { EmptyState } from '@/eservices/providers/components/EmptyState';
import { UpdatePrompt } from '@/eservices/providers/components/UpdatePrompt';
import { useRecentLoads } from '@/eservices/providers/components/useRecentLoads';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { loadService } from '@/eservices/requests/loadService';
import { refreshLoadProvider } from '@/eservices/requests/refreshLoadProvider';
import { eservUseCase } from '@/eservices/rules/eServiceEnums';
import { serviceEntry } from '@/eservices/rules/providers';
import { nothingToTell } from '@/eservices/rules/serviceStatus';
import { isGamingOrSubscription, isTelco, isTelcoCategory } from '@/eservices/rules/serviceTests';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { RequestFailure } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { SearchInput } from '@/ui/components/SearchInput';
import { ZTEmptyList } from '@/ui/components/ZTEmptyList';
import { LoadedList } from '@/ui/lists/LoadedList';
import { DisplayMerchantsLoader } from '@/ui/loaders/DisplayMerchantsLoader';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.ServicesItemsActivity;
type Seller = LoadProvider | DigitalProvider;

/** Who sells load, codes for games, or codes for WiFi, by what the services said last. */
const useSellers = (eServiceType: string, category: string) => {
  const { telco, digital } = useSelector(eServicesDataSlice.selectors.status);
  const isOfLoad = isTelco(eServiceType);
  const known: readonly Seller[] | undefined = isOfLoad ? telco?.response?.list : digital?.response;
  const loaded = useLoad(async () => {
    if (!known && !(await loadService(isOfLoad ? 'telco' : 'digital'))) throw new RequestFailure({});
  }, eServiceType);
  const sells = isTelcoCategory(category) ? isTelcoCategory : isGamingOrSubscription;
  const sellers = known?.filter((seller) => !isOfLoad || sells(seller.category));
  return { sellers, loaded };
};

/** Who sells a service: the network of a load, the maker of a game. */
const DisplayAvailableMerchants = ({ route: { params }, navigation }: ScreenProps<'DisplayAvailableMerchants'>) => {
  const styles = useStyles();
  const {
    serviceData = { eServiceType: eServiceTypes.DB_TELCO },
    fromQuickLoad,
    ttiTimeStart,
    voucher,
    onBoarded,
  } = params;
  const { eServiceType, category = telcoCategories.TELCO, id } = serviceData;
  const useCase = eservUseCase[isTelco(eServiceType) ? category : eServiceType];
  const { sellers, loaded } = useSellers(eServiceType, category);
  const recentLoads = useRecentLoads(eServiceType);
  const [typed, setTyped] = useState('');
  const [modalStatus, setModalStatus] = useState(nothingToTell);
  const [showProfileModal, setShowProfileModal] = useState(false);
  const { loading, openUpgradeForm } = useServiceUpgrade(setShowProfileModal);
  const { pending, waitFor } = usePending();
  const entry = serviceEntry(eServiceType, category);
  const isLeaving = Boolean(voucher || onBoarded);

  useEffect(() => {
    if (isLeaving) navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
  }, [isLeaving]);
  useEffect(() => {
    const part = generateDisplayAvailableMerchantsTTIParams({ eServiceType });
    if (ttiTimeStart) callTTIEvent({ current_screen_name: screenName, startTime: ttiTimeStart, ...part });
  }, []);

  const goOn = (item: Seller) =>
    providerTapHandlers.handleOnMerchantClick({
      item,
      ...{ eServiceType, category, screenName, fromQuickLoad, setShowProfileModal, useCaseParams: useCase },
      setModalActiveStatus: (part) => setModalStatus((before) => ({ ...before, ...part })),
    });

  /** A network that was down may be back. */
  const press = ({ item }: { item: EServiceProvider }) =>
    waitFor(texts.CHECKING, async () => {
      const seller = item as Seller;
      goOn(isTelco(eServiceType) ? await refreshLoadProvider(seller as LoadProvider) : seller);
    });

  // A link names a provider: it is tapped once.
  const named = id ? sellers?.find((seller) => String(seller.id) === String(id)) : undefined;
  const isTapped = useRef(false);
  useEffect(() => {
    if (!named || isTapped.current) return;
    isTapped.current = true;
    navigation.setParams({ serviceData: { ...serviceData, id: undefined, fromDeepLink: undefined } });
    press({ item: named });
  }, [named]);

  const shown = sellers?.filter(({ name }) => name.toLowerCase().includes(typed.trim().toLowerCase()));
  const isSearched = isTelco(eServiceType) && Boolean(sellers?.length);
  if (isLeaving) return null;
  return (
    <SimpleTemplate
      headerTitle={String(entry.CURRENT_SCREEN_CATEGORY ?? '')}
      screenName={screenName}
      currentScreenCategory={String(entry.CURRENT_SCREEN_CATEGORY ?? '')}
      description={sellers?.flatMap((seller) => ('subtext' in seller && seller.subtext) || []).join(', ')}
      showCartButton={false}
    >
      <View style={styles.top}>
        <Text style={styles.heading} accessibilityRole="header">
          {String(entry.heading ?? '')}
        </Text>
        <Text style={styles.subHeading}>{String(entry.subHeading ?? '')}</Text>
      </View>
      {recentLoads && (
        <UpdatePrompt key={recentLoads.screenCategory} data={recentLoads} screenName={screenName} useCase={useCase} />
      )}
      {isSearched && (
        <View style={styles.search}>
          <SearchInput
            onSearchTextChange={setTyped}
            onPressSearch={() => {}}
            searchPlaceholder={texts.SEARCH}
            isSearchWanted={false}
          />
        </View>
      )}
      <LoadedList
        loaded={loaded}
        data={shown}
        keyExtractor={(seller) => String(seller.id)}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item, index }) => (
          <DisplayMerchantItem item={item} index={index} onPress={press} category={category || eServiceType} />
        )}
        skeleton={<DisplayMerchantsLoader eServiceType={eServiceType} />}
        empty={sellers?.length ? <ZTEmptyList message={texts.NOTHING_FOUND} /> : <EmptyState />}
        failedText={texts.NOT_LOADED}
      />
      <EServiceMerchantStatusModal
        eServiceType={eServiceType}
        serviceCategory={category}
        screenName={screenName}
        modalStatus={modalStatus}
        setModalActiveStatus={(part) => setModalStatus((before) => ({ ...before, ...part }))}
        checkOrders
        useCase={useCase}
      />
      <CompleteProfileModal
        showProfileModal={showProfileModal}
        setShowProfileModal={setShowProfileModal}
        category={useCase}
        source={completeStoreProfileSource.ESERVICE}
        onPressPrimary={openUpgradeForm}
      />
      <LoadingModal show={loading || Boolean(pending)} message={pending} />
    </SimpleTemplate>
  );
};

export default DisplayAvailableMerchants;

const useStyles = createStyles((theme) => ({
  top: { paddingTop: 4, paddingBottom: 12, paddingHorizontal: 14 },
  heading: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  subHeading: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  search: { paddingBottom: 8, paddingHorizontal: 14 },
}));
