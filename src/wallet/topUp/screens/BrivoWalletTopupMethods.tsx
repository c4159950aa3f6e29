import { useEffect, useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { select_tokara_topup_option } from '@/analytics/events/wallet';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import type { TopUpOption } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES, TOPUP_OPTIONS } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { nothingToTell } from '@/core/eServices/serviceStatus';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenReturn } from '@/core/screenFocus';
import { read } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { EServiceMerchantStatusModal } from '@/eservices/components/EServiceMerchantStatusModal';
import { isUnserviceableStores } from '@/profile/rules/storeStatus';
import { recordFault } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { getFAQIconProps } from '@/wallet/components/getFAQIconProps';
import { handleQRPHNavigation } from '@/wallet/components/handleQRPHNavigation';
import { WalletPicture } from '@/wallet/components/WalletPicture';
import { getLinkedBanks, getProviderBanks } from '@/wallet/requests/banks';
import { getQrStatus } from '@/wallet/requests/qrPh';
import { getTopUp } from '@/wallet/requests/topUpList';
import { isQRPHCategory, type TopUpItem } from '@/wallet/rules/topUpOptions';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';
import { topupListSlice } from '@/wallet/state/topupListSlice';
import { walletTestIds } from '@/wallet/testIds';
import { DisplayTopUpOptions } from '@/wallet/topUp/components/DisplayTopUpOptions';
import {
  isDisabled,
  navigateToTopUpInstructions,
  navigateToUnavailableScreen,
} from '@/wallet/topUp/components/deposits';
import { useAccountTopUp } from '@/wallet/topUp/components/useAccountTopUp';
import { readCategories, topUpSections } from '@/wallet/topUp/rules/topUpSections';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.BrivoWalletTopupMethods;
const deposits: readonly string[] = [
  TOPUP_OPTIONS.USE_BDO_APP,
  TOPUP_OPTIONS.DEPOSIT_BDO_BRANCH,
  TOPUP_OPTIONS.OTHER_BANKS,
];

/** All ways to put money into the wallet. */
const BrivoWalletTopupMethods = ({ route: { params }, navigation }: ScreenProps<'BrivoWalletTopupMethods'>) => {
  const styles = useStyles();
  const topUpList = useSelector(topupListSlice.selectors.topUpList);
  const { store_type } = useMemo(() => keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE), []);
  const ways = useLoad(getTopUp);
  const linked = useLoad(getLinkedBanks);
  const banks = useLoad(getProviderBanks);
  const [status, setStatus] = useState(nothingToTell);
  const { topUpFrom, modals } = useAccountTopUp({
    screenName,
    customerInfo: linked.data?.customer,
    fromTopUpOptions: true,
  });

  useEffect(() => {
    callTTIEvent({ current_screen_name: screenName, startTime: params.ttiTimeStart });
    // The form for GCash offers the store's own QR code. So it must know whether the store has one.
    getQrStatus().catch(recordFault);
  }, []);
  useScreenReturn(() => {
    linked.reload();
    banks.reload();
  });

  const areBanksLate = [linked, banks].some(({ status }) => status === 'loading');
  const sections = useMemo(() => {
    if (!topUpList.length) return [];
    const [rightAway, ...others] = topUpSections(readCategories(topUpList, isUnserviceableStores(store_type)));
    if (!rightAway) return [];
    const accounts = (banks.data && linked.data?.accounts) ?? [];
    return [rightAway, { title: texts.MY_BANKS, data: accounts, isLate: areBanksLate }, ...others];
  }, [topUpList, store_type, linked.data, banks.data, areBanksLate]);
  const missing = [ways, linked, banks].filter(({ status }) => status === 'failed');

  const openGroup = (item: TopUpItem) => {
    const selectedTopUp = item as TopUpOption;
    const ttiTimeStart = getCurrentTime();
    switch (item.categoryId) {
      case TOPUP_CATEGORIES.INSTRUCTIONS:
        navigation.navigate('TopUpStack', { screen: 'TopUpInstructionsViaQR', params: { selectedTopUp } });
        return true;
      case TOPUP_CATEGORIES.CASH_PAYMENT_KAY_SHIPPER:
        if (toNumber(keyValueStore.get(storageKeys.IS_TELCO_ENABLED)) === 1) {
          navigation.navigate('TopUpStack', {
            screen: 'TopUpInstructionsNew',
            params: { selectedTopUp, ttiTimeStart },
          });
        } else setStatus({ ...nothingToTell, NOT_ACTIVATED: UNPLANNED_TOPUP.HEADER_TITLE });
        return true;
      case TOPUP_CATEGORIES.BANK_ACCOUNT_ONLINE:
        navigation.navigate('BankLinkStack', {
          screen: 'LinkBankAccount',
          params: {
            fetchLinkedAccounts: true,
            ttiTimeStart,
            source: topUpList.find(({ categoryId }) => categoryId === item.categoryId),
            hideLinkedAccounts: true,
            fromTopUpOptions: true,
          },
        });
        return true;
      default:
        return false;
    }
  };

  const onTopUpPress = (item: TopUpItem) => {
    const { heading } = item;
    select_tokara_topup_option({
      parameters: { 'Top up provider selected': heading, current_screen_name: screenName },
    });
    if (openGroup(item)) return;
    if (isQRPHCategory(item.category_id)) {
      const { qrStatus } = read(qrphDataSlice.selectors.all);
      return handleQRPHNavigation({ screenName, status: qrStatus, isTopUpFlow: true });
    }
    const option = item as TopUpOption;
    if (isDisabled(option, false)) return navigateToUnavailableScreen({ title: heading, ...option }, navigation);
    if (deposits.includes(heading)) return navigateToTopUpInstructions({ item: option, screenName, navigation });
    const ttiTimeStart = getCurrentTime();
    if (option.submit_proof) return navigation.navigate('TopUpTokara', { selectedTopUp: option, ttiTimeStart });
    const isGcash = heading === TOPUP_OPTIONS.GCASH;
    navigation.navigate('TopUp', {
      provider: option,
      bankInfo: option,
      extraPaymentSummaryData: { showServiceFee: true, showDate: true },
      fromMainScreen: isGcash,
      isEwallets: !isGcash,
      ttiTimeStart,
      previousScreenName: screenName,
      showDecimal: true,
    });
  };

  return (
    <SimpleTemplate
      headerTitle={appStrings.TOP_UP}
      screenName={screenName}
      showCartButton={false}
      showCustomButton
      customButtonProps={{
        ...getFAQIconProps({ buttonName: ButtonNames.NEED_HELP, screenName }),
        text: appStrings.HELP,
      }}
    >
      <DisplayTopUpOptions
        sections={sections}
        isLoading={ways.status === 'loading'}
        providerBanks={banks.data}
        handleNavigationToTopUpWithBankAccount={topUpFrom}
        onTopUpPress={onTopUpPress}
        header={
          <View style={styles.banner}>
            <View style={styles.words}>
              <Text style={styles.title}>{texts.FILL_ONCE}</Text>
              <Text style={styles.text}>{texts.WHAT_FOR}</Text>
            </View>
            <WalletPicture size={72} />
          </View>
        }
        footer={
          missing.length > 0 && (
            <LoadFailed
              isSmall
              text={texts.WAYS_MISSING}
              onTryAgain={() => {
                for (const { reload } of missing) reload();
              }}
            />
          )
        }
        testID={walletTestIds.HOME.WALLET_TOPUP_METHODS}
      />
      {modals}
      <EServiceMerchantStatusModal
        eServiceType=""
        screenName={screenName}
        modalStatus={status}
        setModalActiveStatus={(part) => setStatus((before) => ({ ...before, ...part }))}
      />
    </SimpleTemplate>
  );
};

export default BrivoWalletTopupMethods;

const useStyles = createStyles((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 96,
    paddingLeft: 14,
    paddingRight: 8,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.accentDark,
  },
  words: { flex: 1, paddingVertical: 6 },
  title: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
