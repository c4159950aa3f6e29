import { ScrollView, Text } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { hotlineNumber } from '@/core/hotline';
import { leaveForOrderHistory } from '@/orders/components/returns/navigateToOrderHistory';
import { ReturnNotice } from '@/orders/components/returns/ReturnNotice';
import { reportReturnClick } from '@/orders/components/returns/reportReturnClick';
import { returnTexts as texts } from '@/orders/returnTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Consignment.ReturnsProcessing;

/** Tells the owner that they have already requested a return of this delivery. */
const ProcessingReturns = ({ navigation }: ScreenProps<'ProcessingReturns'>) => {
  const styles = useStyles();
  const close = () => {
    reportReturnClick(screenName, 'EXIT_PROCESSING_BUTTON');
    navigation.goBack();
  };
  const leave = () => {
    reportReturnClick(screenName, 'GO_BACK_RETURNS');
    leaveForOrderHistory(navigation);
  };
  return (
    <SimpleTemplate showHeader={false} screenName={screenName} backgroundColor={styles.ground.backgroundColor}>
      <ScrollView contentContainerStyle={styles.ground}>
        <ReturnNotice
          icon={illustrationNames.PENDING}
          title={texts.WERE_PROCESSING_YOUR_RETURN_REQUEST}
          onClose={close}
        >
          <Text style={styles.text}>{texts.KOKONTAKIN_KA_NG_AMING_AGENT_PARA_I_CONFIRM}</Text>
          <Text style={styles.hotline}>{hotlineNumber}</Text>
        </ReturnNotice>
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={appStrings.GO_BACK_SMALL} onPress={leave} buttonTestID="return-orders-btn" />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default ProcessingReturns;

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.surface },
  text: { ...Typography.regularText, ...TextSize.lead, marginTop: 8, textAlign: 'center', color: theme.textMid },
  hotline: {
    ...Typography.boldText,
    ...TextSize.lead,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: theme.textMid,
  },
}));
