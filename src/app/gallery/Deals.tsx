import { View } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import { ProgressBar } from '@/rewards/components/ProgressBar';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

/** How vouchers and missions show. */
export const Deals = () => {
  const theme = useTheme();
  return (
    <Sample name="ProgressBar: full width, and in a small card">
      {[0, 40, 100].map((percentage) => (
        <ProgressBar
          key={percentage}
          source={VoucherSource.ALL}
          progressPercentage={percentage}
          progressBackgroundColor={theme.borderTertiary}
          remaining={`₱${100 - percentage}.00 pa`}
          remainingStyle={{ color: theme.textLow }}
        />
      ))}
      <View style={{ flexDirection: 'row' }}>
        <ProgressBar source={VoucherSource.CART} progressPercentage={70} showRemaining={false} />
      </View>
    </Sample>
  );
};
