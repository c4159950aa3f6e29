import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';
import { WalletDetails } from '@/wallet/components/WalletDetails';
import { NewHomeScreenServicesHeader } from './NewHomeScreenServicesHeader';
import { ServicesHeader } from './ServicesHeader';

interface ServicesProps {
  screenName: string;
  hasPay: boolean;
  hasServices: boolean;
  hasEServices: boolean;
}

/** The store's money, and what it sells beside goods. */
export const Services = ({ screenName, hasPay, hasServices, hasEServices }: ServicesProps) => {
  const styles = useStyles();
  return (
    <>
      {(hasPay || hasServices) && (
        <View style={styles.card}>
          {hasPay && <WalletDetails isNewHomeScreen />}
          {hasServices && <ServicesHeader screenName={screenName} />}
        </View>
      )}
      {hasPay && hasEServices && <NewHomeScreenServicesHeader screenName={screenName} />}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    marginHorizontal: 14,
    marginVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
}));
