import { Text, View } from 'react-native';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { TokaraSubHeader } from '@/wallet/topUp/components/TokaraSubHeader';
import { useInstructionsTTI } from '@/wallet/topUp/components/useInstructionsTTI';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';

const screenName = screenNames.TopupTokaraActivity;

/** Explains how to top up with the rider who brings an order. */
const TopUpKayShipper = ({ route: { params } }: ScreenProps<'TopUpKayShipper'>) => {
  const styles = useStyles();
  useInstructionsTTI({
    current_screen_name: screenName,
    componentName: ttiComponentNames.MY_TOKARA.tokaraTopUpKayShipper,
    ttiTimeStart: params.ttiTimeStart,
  });
  return (
    <OrderTemplate headerTitle={texts.TOP_UP_TOKARA_SMALL} screenName={screenName}>
      <View style={styles.page}>
        <TokaraSubHeader topUpData={params.selectedTopUp ?? {}} subHeading={texts.INSTRUCTIONS} />
        <Text style={styles.text}>{texts.SA_IYONG_DELIVERY_DAY}</Text>
        <Text style={styles.text}>{texts.WALANG_ADDITIONAL_FEES}</Text>
      </View>
    </OrderTemplate>
  );
};

export default TopUpKayShipper;

const useStyles = createStyles((theme) => ({
  page: { gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
}));
