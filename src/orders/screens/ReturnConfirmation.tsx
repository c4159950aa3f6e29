import { ScrollView, Text, View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { getFormattedPesos } from '@/core/values/money';
import { ItemsToReturn } from '@/orders/components/returns/ItemsToReturn';
import { leaveForOrderHistory } from '@/orders/components/returns/navigateToOrderHistory';
import { ReturnNotice } from '@/orders/components/returns/ReturnNotice';
import { reportReturnClick } from '@/orders/components/returns/reportReturnClick';
import { returnTexts as texts } from '@/orders/returnTexts';
import { returnTotals } from '@/orders/rules/returns';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Separator } from '@/ui/components/Separator';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Consignment.ReturnsConfirmSuccess;

/** Tells the owner that the service has received the request for a return. */
const ReturnConfirmation = ({ route: { params }, navigation }: ScreenProps<'ReturnConfirmation'>) => {
  const styles = useStyles();
  const returnDetails = params.returnDetails ?? [];
  const { refund, units } = returnTotals(returnDetails);
  const leave = () => {
    reportReturnClick(screenName, 'BACK_TO_ORDER_RETURNS');
    leaveForOrderHistory(navigation);
  };
  return (
    <SimpleTemplate showHeader={false} screenName={screenName}>
      <ScrollView>
        <ReturnNotice
          icon={illustrationNames.PROCESSING}
          title={texts.WEVE_RECEIVED_YOUR_REQUEST}
          onClose={leave}
          style={styles.band}
        />
        <View style={styles.card}>
          <Text style={styles.caption}>{texts.REQUESTED_REFUND_TOTAL}</Text>
          <Text style={styles.refund}>{getFormattedPesos(refund)}</Text>
          <Separator marginLeft={0} marginVertical={14} customStyles={styles.line} />
          <Text style={styles.note}>{texts.KOKONTAKIN_KA_NG_AMING_AGENT}</Text>
        </View>
        <View style={styles.items}>
          <View style={styles.heading}>
            <Text style={styles.itemsTitle}>{texts.ITEMS_TO_RETURN}</Text>
            <Text style={styles.itemsTitle}>{`( ${units} ${units > 1 ? texts.ITEMS : texts.ITEM} )`}</Text>
          </View>
          {returnDetails.map((item) => (
            <ItemsToReturn key={item.productInfo.id} item={item} />
          ))}
        </View>
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={texts.GO_BACK_TO_ORDERS} onPress={leave} buttonTestID="return-orders-btn" />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default ReturnConfirmation;

const useStyles = createStyles((theme) => ({
  band: { backgroundColor: theme.warningBG },
  card: {
    ...cardEdge(theme),
    alignItems: 'center',
    alignSelf: 'center',
    width: '90%',
    marginTop: -70,
    paddingVertical: 16,
    paddingHorizontal: 14,
    backgroundColor: theme.surface,
  },
  caption: { ...Typography.boldText, ...TextSize.text, color: theme.textLow },
  refund: { ...Typography.boldText, fontSize: 28, lineHeight: 40, color: theme.textMid },
  line: { alignSelf: 'stretch' },
  note: { ...Typography.regularText, ...TextSize.text, maxWidth: 248, textAlign: 'center', color: theme.textMid },
  items: { marginTop: 20, paddingBottom: 24 },
  heading: { ...Containers.rowBetweenCenter, paddingVertical: 8, paddingHorizontal: 14 },
  itemsTitle: { ...Typography.boldText, ...TextSize.text, color: theme.textHigh },
}));
