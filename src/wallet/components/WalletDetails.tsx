import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { navigateToLoanCenter } from '@/credit/components/navigateToLoanCenter';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { isActive } from '@/profile/rules/storeStatus';
import { accountScreenOptionsSlice } from '@/profile/state/accountScreenOptionsSlice';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { FAIcon } from '@/ui/icons/FAIcon';
import { BrivoWallet } from '@/ui/illustrations/BrivoWallet';
import { cardEdge } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';
import { useCoins } from '@/wallet/requests/useCoins';
import { getWalletCredit, type WalletCreditLine } from '@/wallet/rules/walletCredit';
import { texts } from '@/wallet/texts';
import { Balance } from './bar/Balance';
import { useWalletTiming } from './bar/useWalletTiming';
import { WalletItem } from './bar/WalletItem';
import { openWallet } from './openWallet';

interface WalletDetailsProps {
  screenName?: string;
  /** Despite its name, this is only the first part of the test ids. */
  walletId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the balance as on the home screen, with a button to top up. */
  isNewHomeScreen?: boolean;
  /** Shows the credit lines beside the coins. This is the default. */
  showLedra?: boolean;
  ledraButtonData?: {
    /** The name of a screen. The bar shows the same credit lines as on that screen. The default is `screenName`. */
    screen?: string;
    /** Replaces the name of the credit line for services. */
    ledraReplacementText?: string;
    displayVudarurLimit?: boolean;
    displayDuriduLimit?: boolean;
  };
}

const useCreditLines = ({ showLedra = true, screenName, ledraButtonData = {} }: WalletDetailsProps) => {
  const { is_kyc_done, max_credit_limit } = useSelector(accountScreenOptionsSlice.selectors.all);
  const { LEDRA } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  if (!showLedra) return [];
  const { screen = screenName, displayVudarurLimit = true, displayDuriduLimit = true } = ledraButtonData;
  const isShown = { ledra: true, vudarur: displayVudarurLimit, duridu: displayDuriduLimit };
  const standing = { is_kyc_done, max_credit_limit, isLedraActive: isActive(LEDRA), creditServices, screen };
  return getWalletCredit(standing).filter(({ key }) => isShown[key]);
};

const CoinsItem = ({ id, isAlone, screenName }: { id: string; isAlone: boolean; screenName?: string }) => {
  const styles = useStyles();
  const { coins, isLoaded, hasFailed, load } = useCoins();
  const [startTime] = useState(getCurrentTime);
  useWalletTiming(isLoaded, screenName, startTime);
  const isUnknown = coins === undefined;
  const words = isUnknown ? texts.BALANCE_NOT_LOADED : texts.TOP_UP_NOW;
  const tint = isCrumbo() ? { primaryColor: styles.tint.color } : undefined;
  return (
    <WalletItem
      id={id}
      logo={isNuro() ? null : <BrivoWallet width={18} height={18} iconStyle={tint} />}
      label={appStrings.TOKARA}
      amount={coins}
      subLabel={coins ? undefined : words}
      loading={isUnknown && !hasFailed}
      place={isAlone ? 'alone' : 'first'}
      onPress={isUnknown && hasFailed ? load : openWallet}
    />
  );
};

const CreditItem = ({ id, label, limit }: { id: string; label: string; limit: WalletCreditLine['limit'] }) => {
  const styles = useStyles();
  const unPaid = useSelector(outstandingBillsSlice.selectors.unpaid) > 0;
  const words = unPaid ? texts.UNPAID_BILLS : texts.VIEW_YOUR_LEDRA;
  return (
    <WalletItem
      id={id}
      logo={
        <FAIcon
          icon={unPaid ? 'receipt' : iconNames.CREDIT_CARD}
          size={16}
          color={unPaid ? styles.unPaid.color : styles.credit.color}
        />
      }
      label={label}
      amount={limit}
      subLabel={limit === undefined ? words : undefined}
      unPaid={unPaid}
      onPress={() => navigateToLoanCenter()}
    />
  );
};

const Bar = (props: WalletDetailsProps) => {
  const styles = useStyles();
  const { walletId = 'wallet', containerStyle, ledraButtonData } = props;
  const lines = useCreditLines(props);
  const labels = {
    ledra: productNames.Ledra,
    vudarur: appStrings.VUDARUR,
    duridu: ledraButtonData?.ledraReplacementText || appStrings.KALYO_PLUS,
  };
  return (
    <View style={[styles.bar, containerStyle]}>
      <CoinsItem id={`${walletId}-coins`} isAlone={!lines.length} screenName={props.screenName} />
      {lines.map(({ key, limit }) => (
        <CreditItem key={key} id={`${walletId}-${key}`} label={labels[key]} limit={limit} />
      ))}
    </View>
  );
};

/**
 * The coins and credit lines at the top of a screen. The home and the catalog import this file, so it must not import
 * from them.
 */
export const WalletDetails = memo((props: WalletDetailsProps) =>
  props.isNewHomeScreen ? <Balance /> : <Bar {...props} />,
);

const useStyles = createStyles((theme) => ({
  bar: {
    ...cardEdge(theme),
    flexDirection: 'row',
    marginHorizontal: 14,
    marginVertical: 8,
    paddingVertical: 10,
    backgroundColor: theme.highlight,
  },
  tint: { color: theme.primaryBase },
  credit: { color: theme.textMid },
  unPaid: { color: theme.warningText },
}));
