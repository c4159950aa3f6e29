import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { generateDisplayAvailableMerchantsTTIParams } from '@/analytics/timedParts';
import { callTTIEvent } from '@/analytics/timing';
import { telcoCategories } from '@/contract/eServices';
import { screenNames } from '@/contract/names/screenNames';
import type { Biller } from '@/contract/records/biller';
import type { EServiceProvider } from '@/contract/records/eServiceProvider';
import { eServiceTypes } from '@/contract/settings';
import { eservUseCase } from '@/core/eServices/eServiceEnums';
import { isBillers, isTelco } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { HeadingWords } from '@/eservices/components/HeadingWords';
import { useProviderTap } from '@/eservices/components/tap/useProviderTap';
import { BillersCategoriesHeader } from '@/eservices/providers/components/BillersCategoriesHeader';
import { DisplayMerchantItem } from '@/eservices/providers/components/DisplayMerchantItem';
import { EmptyState } from '@/eservices/providers/components/EmptyState';
import { UpdatePrompt } from '@/eservices/providers/components/UpdatePrompt';
import { useProviders } from '@/eservices/providers/components/useProviders';
import { useRecentLoads } from '@/eservices/providers/components/useRecentLoads';
import { WalletGroup } from '@/eservices/providers/components/WalletGroup';
import { getJoinedDescription, isSearched } from '@/eservices/providers/rules/providerLists';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { isVoucherBiller } from '@/eservices/rules/billForm';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { serviceEntry } from '@/eservices/rules/providers';
import { SearchInput } from '@/ui/fields/SearchInput';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { DisplayMerchantsLoader } from '@/ui/loaders/DisplayMerchantsLoader';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.ServicesItemsActivity;

const idOf = (provider: EServiceProvider) => String('id' in provider ? provider.id : provider.wallet_id);

/** The list of a service's providers, such as mobile networks, billers or e-wallets. */
const DisplayAvailableMerchants = ({ route: { params }, navigation }: ScreenProps<'DisplayAvailableMerchants'>) => {
  const {
    serviceData = { eServiceType: eServiceTypes.DB_TELCO },
    showBillerCategories = false,
    fromQuickLoad,
    ttiTimeStart,
    voucher,
    onBoarded,
  } = params;
  const { eServiceType, id } = serviceData;
  const category = serviceData.category || (isTelco(eServiceType) ? telcoCategories.TELCO : undefined);
  const isWithCategories = isBillers(eServiceType) && showBillerCategories;
  const useCaseParams = eservUseCase[isTelco(eServiceType) ? (category ?? '') : eServiceType];
  const recentLoads = useRecentLoads(eServiceType);
  const [typed, setTyped] = useState('');
  const { loaded, providers, categories, list, group } = useProviders(
    { eServiceType, category, isWithCategories },
    typed,
  );
  const { tap, notices } = useProviderTap({
    eServiceType,
    category: isWithCategories ? undefined : category,
    screenName,
    useCaseParams,
    fromQuickLoad,
    waitText: texts.CHECKING,
  });
  const entry = isVoucherBiller(category)
    ? { ...ESERVICE_MERCHANT_DATA[eServiceTypes.VOUCHERS], subHeading: '' }
    : serviceEntry(eServiceType, category);
  const isLeaving = Boolean(voucher || onBoarded);
  useEffect(() => {
    if (isLeaving) navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
  }, [isLeaving]);
  useEffect(() => {
    const part = generateDisplayAvailableMerchantsTTIParams({ eServiceType, showBillerCategories });
    if (ttiTimeStart) callTTIEvent({ current_screen_name: screenName, startTime: ttiTimeStart, ...part });
  }, []);

  // The typed text is also in a ref, so `press` stays the same while the owner types. Otherwise all rows would redraw.
  const searchText = useRef('');
  const press = useCallback(
    ({ item, index }: { item: EServiceProvider; index: number }) =>
      tap(item, { index, searchText: searchText.current }),
    [tap],
  );

  /** Removes the link, so that it opens its provider and category only once. */
  const forgetLink = () =>
    navigation.setParams({ serviceData: { eServiceType, category: isWithCategories ? '' : serviceData.category } });
  const named = id ? providers?.find((provider) => idOf(provider) === String(id)) : undefined;
  const isTapped = useRef(false);
  useEffect(() => {
    if (!named || isTapped.current) return;
    isTapped.current = true;
    forgetLink();
    tap(named);
  }, [named]);

  // Scroll to the top for each new search.
  const rows = useRef<FlatList<EServiceProvider>>(null);
  useEffect(() => rows.current?.scrollToOffset({ offset: 0, animated: false }), [typed]);

  const testId = category || eServiceType;
  const renderItem = useCallback(
    ({ item, index }: { item: EServiceProvider; index: number }) =>
      group && idOf(item) === idOf(group.header) ? (
        <WalletGroup group={group} index={index} onPress={press} category={testId} />
      ) : (
        <DisplayMerchantItem item={item} index={index} onPress={press} category={testId} />
      ),
    [group, press, testId],
  );
  if (isLeaving) return null;

  const empty = () => {
    if (!providers?.length) return <EmptyState />;
    return categories.length ? <View /> : <ZTEmptyList message={texts.NOTHING_FOUND} />;
  };
  return (
    <SimpleTemplate
      customMidTextComponent={() => (
        <HeadingWords heading={String(entry.heading ?? '')} subHeading={String(entry.subHeading ?? '')} />
      )}
      screenName={screenName}
      currentScreenCategory={String(entry.CURRENT_SCREEN_CATEGORY ?? '')}
      description={getJoinedDescription(providers)}
      showCartButton={false}
    >
      {recentLoads && (
        <UpdatePrompt
          key={recentLoads.screenCategory}
          data={recentLoads}
          screenName={screenName}
          useCase={useCaseParams}
        />
      )}
      {isSearched(eServiceType) && Boolean(providers?.length) && (
        <View style={styles.search}>
          <SearchInput
            onSearchTextChange={(text) => {
              searchText.current = text;
              // The text field updates first and the results follow, so typing stays fast.
              startTransition(() => setTyped(text));
            }}
            onPressSearch={() => {}}
            searchPlaceholder={texts.SEARCH}
            isSearchWanted={false}
          />
        </View>
      )}
      <LoadedList
        ref={rows}
        loaded={loaded}
        data={list}
        keyExtractor={idOf}
        renderItem={renderItem}
        ListHeaderComponent={
          isWithCategories && providers ? (
            <BillersCategoriesHeader
              sortedCategories={categories}
              loading={loaded.status === 'loading'}
              billers={providers as readonly Biller[]}
              hasBillers={Boolean(list?.length)}
              onPressBiller={(biller) => tap(biller, { isFrequent: true })}
              searchText={typed}
              categoryId={serviceData.category}
              onLinkFollowed={forgetLink}
              ttiTimeStart={ttiTimeStart}
              screenName={screenName}
            />
          ) : undefined
        }
        skeleton={<DisplayMerchantsLoader eServiceType={eServiceType} />}
        empty={empty()}
        failedText={texts.NOT_LOADED}
      />
      {notices}
    </SimpleTemplate>
  );
};

export default DisplayAvailableMerchants;

const styles = StyleSheet.create({ search: { paddingBottom: 8, paddingHorizontal: 14 } });
