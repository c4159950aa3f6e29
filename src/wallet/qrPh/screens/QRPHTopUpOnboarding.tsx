import { ScrollView, Text, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import type { ScreenProps } from '@/core/feature';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CTAButtons } from '@/wallet/qrPh/components/CTAButtons';
import { PayingApps } from '@/wallet/qrPh/components/PayingApps';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { StepsContainer } from '@/wallet/qrPh/components/StepsContainer';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';

const steps = [
  { id: 1, content: texts.TOP_UP_1, iconName: 'download' },
  { id: 2, content: texts.TOP_UP_2, iconName: iconNames.MOBILE },
  { id: 3, content: texts.TOP_UP_3, iconName: 'wallet' },
];

/** How a store pays its own code, and so tops up its wallet. */
const QRPHTopUpOnboarding = ({ navigation }: ScreenProps<'QRPHTopUpOnboarding'>) => {
  const styles = useStyles();
  return (
    <QrPhFrame headerTitle={texts.QR_PH} hasHelp={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />} title={texts.TOP_UP_TITLE} />
        <View style={styles.steps}>
          <StepsContainer steps={steps} />
        </View>
        <Text style={styles.title}>{texts.WHO_CAN_PAY}</Text>
        <PayingApps shownAtFirst={9} />
      </ScrollView>
      <CTAButtons
        primaryButtonText={texts.SHOW_MY_CODE}
        onPrimaryButtonPress={() => navigation.navigate('QRPHCodeActivity', { refNo: '' })}
        testID="qrph-top-up"
      />
    </QrPhFrame>
  );
};

export default QRPHTopUpOnboarding;

const useStyles = createStyles((theme) => ({
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  steps: { marginTop: 20 },
  title: {
    ...Typography.boldText,
    marginTop: 20,
    marginBottom: 8,
    fontSize: 15,
    lineHeight: 24,
    color: theme.textHigh,
  },
}));
