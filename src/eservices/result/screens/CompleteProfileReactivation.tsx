import { Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { iconNames } from '@/contract/iconNames';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { paymentTexts as texts } from '@/eservices/paymentTexts';
import { LargeButton } from '@/ui/components/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const leave = () =>
  navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false, ttiTimeStart: getCurrentTime() } });

/** The store's profile is complete, and the service that asked for it opens soon. */
const CompleteProfileReactivation = ({ route: { params } }: ScreenProps<'CompleteProfileReactivation'>) => {
  const styles = useStyles();
  return (
    <SimpleTemplate
      screenName={screenNames.PROCESSING_ESERV_ENABLEMENT}
      otherViewScreenParams={{ service: params.service }}
      showCartButton={false}
      iconName={iconNames.XMARK}
      iconText=""
      onPressBack={leave}
    >
      <View style={styles.page}>
        <ZTIcons icon={illustrationNames.PROCESSING} />
        <Text style={styles.title} accessibilityRole="header">
          {texts.ALMOST_THERE}
        </Text>
        <Text style={styles.text}>{texts.SERVICE_OPENS_SOON}</Text>
      </View>
      <View style={styles.foot}>
        <LargeButton
          label={texts.TO_SERVICES}
          onPress={leave}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />}
          buttonTestID="profile-reactivation-btn"
        />
      </View>
    </SimpleTemplate>
  );
};

export default CompleteProfileReactivation;

const useStyles = createStyles((theme) => ({
  page: { ...Containers.columnCenterCenter, flex: 1, padding: 14 },
  title: {
    ...Typography.boldText,
    marginTop: 16,
    fontSize: 24,
    lineHeight: 34,
    textAlign: 'center',
    color: theme.textHigh,
  },
  text: {
    ...Typography.regularText,
    maxWidth: 300,
    fontSize: 15,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.textMid,
  },
  foot: { paddingVertical: 12, paddingHorizontal: 14 },
  onButton: { color: theme.colorBGTextHigh },
}));
