import { ScrollView, Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ContentItem } from '@/orders/components/returns/ContentItem';
import { reportReturnClick } from '@/orders/components/returns/reportReturnClick';
import { returnTexts as texts } from '@/orders/returnTexts';
import { isReturnPending } from '@/orders/rules/returns';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Consignment.ReturnsInstructions;

/** Explains how a return works, before the owner starts one. */
const ReturnsEducation = ({ route: { params }, navigation }: ScreenProps<'ReturnsEducation'>) => {
  const styles = useStyles();
  const steps = [
    texts.PILIIN_KUNG_ALIN_AT_ILAN,
    texts.TATAWAG_ANG_AMING_AHENTE,
    <>
      {texts.KASABAY_NG_IBANG_ORDER}
      <Text style={styles.free}>{appStrings.FREE_ALL_CAPS}</Text>
      {texts.ANG_PICKUP_KUNG_WALA_MAY_100_NA_PICK_UP_FEE}
    </>,
    texts.PAPASOK_SA_BRIVO_WALLET,
  ];
  const start = () => {
    reportReturnClick(screenName, 'START_RETURN');
    const { orderDetails } = params;
    // The owner may have already requested this return, and come back to this screen before the service answered.
    if (isReturnPending(orderDetails.reference_id)) navigation.replace('ProcessingReturns', { orderDetails });
    else navigation.navigate('ReturnsList', { orderDetails });
  };
  const cancel = () => {
    reportReturnClick(screenName, 'CANCEL_RETURN');
    navigation.goBack();
  };
  return (
    <SimpleTemplate
      headerTitle={texts.RETURN_UNSOLD_ITEMS}
      screenName={screenName}
      showCartButton={false}
      backgroundColor={styles.ground.backgroundColor}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <ZTIcons icon={illustrationNames.INTERACT_SHIPPER} />
        <Text style={styles.title}>{texts.I_RETURN_ANG_ITEMS_NA_HINDI_NA_BENTA_WITHIN_14_DAYS}</Text>
        {steps.map((step, index) => (
          <ContentItem key={index} number={index + 1} description={step} isLast={index === steps.length - 1} />
        ))}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.START_RETURN}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={styles.arrow.color} />}
          onPress={start}
          buttonTestID="start-return-btn"
        />
        <LargeButton isPlain label={appStrings.CANCEL} onPress={cancel} />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default ReturnsEducation;

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.surface },
  content: { alignItems: 'center', paddingTop: 28, paddingBottom: 24, paddingHorizontal: 24 },
  title: {
    ...Typography.boldText,
    ...TextSize.title,
    marginTop: 16,
    marginBottom: 24,
    textAlign: 'center',
    color: theme.textHigh,
  },
  free: { ...Typography.boldText, fontSize: 15, color: theme.textHigh },
  arrow: { color: theme.colorBGTextHigh },
}));
