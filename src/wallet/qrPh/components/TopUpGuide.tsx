import { ScrollView, Text, View } from 'react-native';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { PayingApps } from './PayingApps';
import { StepsContainer } from './StepsContainer';

interface TopUpGuideProps {
  /** Icons for the steps. They replace the numbers. */
  icons?: readonly string[];
  note?: string;
  shownApps: number;
}

/** Explains how the owner can top up the wallet: by a payment to the store's own QR code. */
export const TopUpGuide = ({ icons = [], note, shownApps }: TopUpGuideProps) => {
  const styles = useStyles();
  const steps = [texts.TOP_UP_1, texts.TOP_UP_2, texts.TOP_UP_3].map((content, index) => ({
    id: index + 1,
    content,
    iconName: icons[index],
  }));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PageHeading picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />} title={texts.TOP_UP_TITLE} text={note} />
      <View style={styles.steps}>
        <StepsContainer steps={steps} />
      </View>
      <Text style={styles.title}>{texts.WHO_CAN_PAY}</Text>
      <PayingApps shownAtFirst={shownApps} />
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  steps: { marginTop: 20 },
  title: { ...Typography.boldText, ...TextSize.lead, marginTop: 20, marginBottom: 8, color: theme.textHigh },
}));
