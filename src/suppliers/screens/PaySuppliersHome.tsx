import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { type ListRenderItem, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_search_results } from '@/analytics/events/browsing';
import { useViewComponentTTI } from '@/analytics/timing';
import { SupplierTypes } from '@/contract/eServices';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { PaySupplier } from '@/contract/records/supplier';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { getFeatureFlagStatus, isFeatureFlagStatusInActive } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { getShortPesos } from '@/core/values/money';
import { Rimbo } from '@/credit/components/cards/Rimbo';
import { RimboLDBLockedError } from '@/credit/components/cards/RimboLDBLockedError';
import { loadService } from '@/eservices/requests/loadService';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { handlePaySupplierNavigation } from '@/scanner/components/suppliers/handlePaySupplierNavigation';
import { useTerms } from '@/services/payments/useTerms';
import { RequestFailure } from '@/services/requests/requestFailure';
import { CashLoanSheet } from '@/suppliers/components/cashLoan/CashLoanSheet';
import { useCashLoanFlow } from '@/suppliers/components/cashLoan/useCashLoanFlow';
import { Downtime } from '@/suppliers/components/Downtime';
import { NoSuppliers } from '@/suppliers/components/NoSuppliers';
import { PopularSuppliers } from '@/suppliers/components/PopularSuppliers';
import { SupplierRow } from '@/suppliers/components/SupplierRow';
import { SupplierSearch } from '@/suppliers/components/SupplierSearch';
import { useGetPaySuppliers } from '@/suppliers/requests/useGetPaySuppliers';
import { type BrivoSupplier, getSectionedList, toRows } from '@/suppliers/rules/supplierSections';
import { paySuppliersTestIds as testIds } from '@/suppliers/testIds';
import { supplierTexts as texts } from '@/suppliers/texts';
import { getRegularIcon } from '@/ui/icons/iconFamilies';
import { ListHeading } from '@/ui/lists/ListHeading';
import { LoadedList } from '@/ui/lists/LoadedList';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.PayOutbound.PaySuppliersHome;

const headings: Readonly<Record<string, string>> = {
  [SupplierTypes.popular]: texts.SUPPLIERS_NEAR_YOU,
  [SupplierTypes.outbound]: texts.OTHER_SUPPLIERS,
  [SupplierTypes.brivo]: texts.ENTER_BILLING_DETAILS_TO_PAY,
};

/** The button that opens the tour again. */
const guide = {
  iconName: getRegularIcon(iconNames.CIRCLE_INFO),
  text: texts.GUIDE,
  onPress: () => navigate('LD2AwarenessStack'),
  testID: testIds.RE_TRIGGER_VIRTUAL_TOUR,
};

const onPressSupplier = (supplier: PaySupplier | BrivoSupplier, isPopularSection = false) =>
  handlePaySupplierNavigation({ supplier, callEvent: true, isPopularSection, screenName });

type Row = ReturnType<typeof toRows<PaySupplier | BrivoSupplier>>[number];

const keyOf = (row: Row, place: number) => ('heading' in row ? row.heading : `${row.supplier.type}-${place}`);

/** Without `memo`, all suppliers would be drawn again at each typed letter. */
const ListedSupplier = memo(({ supplier, index }: Extract<Row, { index: number }>) => (
  <SupplierRow
    name={supplier.name}
    image={supplier.image}
    hasLine={index > 0}
    onPress={() => onPressSupplier(supplier)}
    testID={`${testIds.SUPPLIER_ITEM}-${index}`}
  />
));

const drawRow: ListRenderItem<Row> = ({ item }) =>
  'heading' in item ? <ListHeading title={headings[item.heading] ?? ''} /> : <ListedSupplier {...item} />;

/** Lists suppliers that aren't in the catalog. The store can pay them with the app. */
const PaySuppliersHome = ({ route: { name, params }, navigation }: ScreenProps<'PaySuppliersHome'>) => {
  const [searchText, setSearchText] = useState('');
  const statuses = useSelector(featureFlagsSlice.selectors.featureFlagStatus);
  const areCodesTaken = !isFeatureFlagStatusInActive(
    getFeatureFlagStatus(statuses, featureFlagKeys.IS_SCAN_TO_PAY_ENABLED),
  );
  const { loaded, popularSuppliers, outboundSuppliers, generalPopularSuppliers } = useGetPaySuppliers();
  const billersByType = useSelector(eServicesDataSlice.selectors.status).billersByType?.response;
  const ofBillers = useTerms(async () => {
    if (!(await loadService('billersByType'))) throw new RequestFailure({});
  });
  const billers = useMemo(
    () => (billersByType ?? []).map((biller): BrivoSupplier => ({ ...biller, type: SupplierTypes.brivo })),
    [billersByType],
  );
  const { sections, found } = useMemo(
    () => getSectionedList({ near: popularSuppliers, others: outboundSuppliers, billers, searchText, areCodesTaken }),
    [popularSuppliers, outboundSuppliers, billers, searchText, areCodesTaken],
  );
  const loads = [loaded, ofBillers];
  const isOut = loads.some(({ status }) => status === 'loading');
  // Show no suppliers until both lists have loaded or failed. Otherwise, a late list would move the suppliers under the
  // owner's finger.
  const [wasShown, setShown] = useState(false);
  if (!isOut && !wasShown && loads.some(({ status }) => status === 'loaded')) setShown(true);
  const isLoading = isOut && !wasShown;
  const failed = loads.filter(({ status }) => status === 'failed');

  useEffect(() => {
    if (isLoading) return;
    view_search_results({
      parameters: {
        supplier_names: found.map((supplier) => supplier.name).join(', '),
        count: found.length,
        current_screen_name: screenName,
      },
    });
  }, [found, isLoading]);
  useViewComponentTTI({
    predicate: !isLoading,
    isDoneTTI: useRef(false),
    screenName,
    startTime: params.ttiTimeStart,
  });

  const cash = useCashLoanFlow({
    screenName,
    isWanted: Boolean(params.showBottomSheet || params.onBoarded),
    isTaught: params.showBottomSheet === false,
  });
  const hasCash = cash.offer.status && !cash.offer.isBlocked && cash.offer.limit > 0;

  const rows = useMemo(() => (isLoading ? [] : toRows(sections)), [isLoading, sections]);
  const hasPopular = areCodesTaken && !searchText && generalPopularSuppliers.length > 0;
  return (
    <SimpleTemplate
      headerTitle={texts.PAY_SUPPLIERS}
      screenName={screenName}
      showBackButton={name !== 'PaySupplier'}
      showCartButton={false}
      showCustomButton
      customButtonProps={guide}
    >
      {/* Keep the search field outside the list. Inside the list, the keyboard would close when the first supplier
          appears. */}
      <SupplierSearch onSearch={setSearchText} placeholder={texts.PLACEHOLDER_SEARCH} testID={testIds.SEARCH} />
      <LoadedList
        loaded={{
          status: isOut ? 'loadingMore' : failed.length ? 'moreFailed' : 'loaded',
          reload: () => failed.map(({ reload }) => reload()),
        }}
        data={rows}
        keyExtractor={keyOf}
        ListHeaderComponent={
          <View>
            {!areCodesTaken && <Downtime title={texts.SOME_SUPPLIERS_WILL_BE_BACK_SOON} />}
            {hasPopular && (
              <PopularSuppliers
                suppliers={generalPopularSuppliers}
                onPress={(supplier) => onPressSupplier(supplier, true)}
              />
            )}
          </View>
        }
        renderItem={drawRow}
        ListFooterComponent={
          rows.length && (hasCash || (cash.offer.status && cash.hasUnpaidBills)) ? (
            <Rimbo
              cashLoanInfo={cash.configuration}
              title={
                cash.hasUnpaidBills ? texts.USE_CASH_LATER : texts.OR_GET_CASH_UP_TO(getShortPesos(cash.offer.limit))
              }
              onPress={() => cash.handleCashLoanFlow()}
              containerStyles={styles.cash}
            />
          ) : null
        }
        empty={
          <NoSuppliers cashLimit={hasCash ? cash.offer.limit : undefined} onGetCash={() => cash.handleCashLoanFlow()} />
        }
        failedText={texts.SUPPLIERS_NOT_LOADED}
      />
      <CashLoanSheet
        sheetRef={cash.sheet}
        options={cash.offer.options}
        chosen={cash.selectedCreditOption}
        onChoose={cash.choose}
        onContinue={cash.handleNavigation}
      />
      <RimboLDBLockedError
        isVisible={cash.isLocked}
        screenName={screenName}
        onPressPrimaryButton={() => {
          cash.closeLocked();
          navigation.navigate('MyLedraStack', { screen: 'MyLedraDashBoard' });
        }}
        onPressSecondaryButton={cash.closeLocked}
      />
    </SimpleTemplate>
  );
};

export default PaySuppliersHome;

const styles = { cash: { margin: 14 } };
