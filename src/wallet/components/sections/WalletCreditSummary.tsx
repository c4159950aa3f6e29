import { View } from 'react-native';
import { KalyoCard } from '@/credit/components/cards/KalyoCard';
import { createStyles } from '@/ui/theme/createStyles';
import { WalletCard } from '@/wallet/components/WalletCard';

interface WalletCreditSummaryProps {
  /** True on screens where store credit can't be used. */
  showNotAvailable?: boolean;
}

/** Shows the store's coins beside its credit for services. */
export const WalletCreditSummary = ({ showNotAvailable }: WalletCreditSummaryProps) => {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <WalletCard containerStyles={styles.half} />
      <View style={styles.line} />
      <KalyoCard containerStyles={styles.half} showNotAvailable={showNotAvailable} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '95%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.secondaryBGColor,
  },
  half: { flex: 1, borderWidth: 0, backgroundColor: theme.transparent },
  line: { width: 1, marginVertical: 12, backgroundColor: theme.borderPrimary },
}));
