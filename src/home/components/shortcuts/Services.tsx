import { View } from 'react-native';
import { envConfig } from '@/core/settings/envConfig';
import { QuickEservices } from '@/eservices/components/QuickEservices';
import { BuyCustomList } from '@/home/components/buy/BuyCustomList';
import { footerTexts } from '@/home/footerTexts';
import { Boundary } from '@/ui/components/Boundary';
import { cardEdge } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';
import { PayAtSuppliers } from '@/wallet/components/sections/PayAtSuppliers';
import { WalletDetails } from '@/wallet/components/WalletDetails';
import { WalletTopUpBanner } from '@/wallet/components/WalletTopUpBanner';
import { NewHomeScreenServicesHeader } from './NewHomeScreenServicesHeader';
import { ServicesHeader } from './ServicesHeader';

interface ServicesProps {
  screenName: string;
  /** True if the home screen also shows a supplier's product lists, above these services. */
  hasLists: boolean;
  hasSuppliers: boolean;
  hasTopUp: boolean;
  hasPay: boolean;
  hasServices: boolean;
  hasEServices: boolean;
}

/** Sections of the home screen: product lists, the store's wallet, and services such as bill payments. */
export const Services = ({
  screenName,
  hasLists,
  hasSuppliers,
  hasTopUp,
  hasPay,
  hasServices,
  hasEServices,
}: ServicesProps) => {
  const styles = useStyles();
  const isNew = envConfig.IS_NEW_HOME_SCREEN;
  return (
    <>
      {hasLists && (
        <Boundary>
          <BuyCustomList screenName={screenName} />
        </Boundary>
      )}
      {hasSuppliers && (
        <PayAtSuppliers
          title={isNew ? undefined : footerTexts.USE_LEDRA_TO_PAY_SUPPLIERS}
          imageSize={28}
          showTag
          showSeparator={!isNew}
          screenName={screenName}
        />
      )}
      {hasTopUp && (
        <WalletTopUpBanner
          show
          disabled
          step={2}
          label={footerTexts.LOAD_BILL_PAY_SUPPLIERS}
          customScreenName={screenName}
        />
      )}
      {hasServices && isNew && <QuickEservices screenName={screenName} />}
      {(hasPay || (hasServices && !isNew)) && (
        <View style={styles.card}>
          {hasPay && <WalletDetails isNewHomeScreen />}
          {hasServices && !isNew && <ServicesHeader screenName={screenName} />}
        </View>
      )}
      {hasPay && hasEServices && <NewHomeScreenServicesHeader screenName={screenName} />}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), marginHorizontal: 14, marginVertical: 8, backgroundColor: theme.surface },
}));
