import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { IconDisc } from '@/ui/components/IconDisc';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { CashoutQRPhModal } from '@/ui/modals/CashoutQRPhModal';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { PayingApps } from './PayingApps';
import { TextAccordion } from './TextAccordion';

const reasons = [
  { icon: iconNames.MONEY_BILL, title: texts.NO_CHANGE, text: texts.NO_CHANGE_TEXT },
  { icon: iconNames.CHECK_CIRCLE, title: texts.NO_FAKE_MONEY, text: texts.NO_FAKE_MONEY_TEXT },
  { icon: 'wallet', title: texts.USE_IT_AGAIN, text: texts.USE_IT_AGAIN_TEXT },
];

const answer = (title: string, text: string) => ({ title, descriptions: [{ text }] });
const questions = [
  answer(texts.IS_IT_FREE, texts.IS_IT_FREE_ANSWER),
  answer(texts.HOW_LONG, texts.HOW_LONG_ANSWER),
  answer(texts.WHERE_IS_MONEY, texts.WHERE_IS_MONEY_ANSWER),
];

const cashOutSteps = [texts.CASHOUT_1, texts.CASHOUT_2, texts.CASHOUT_3].map((text, index) => ({
  number: index + 1,
  text,
}));

interface QRPHOnboardingProps {
  screenName: string;
  /**
   * True if the owner wants to give cash to a customer who pays by QR code. An explanation then opens, but only the
   * first time.
   */
  showCashoutQRPhModal: boolean;
  onExplained: () => void;
}

/** Explains why a store should have its own QR code. */
export const QRPHOnboarding = ({ screenName, showCashoutQRPhModal, onExplained }: QRPHOnboardingProps) => {
  const styles = useStyles();
  const [isExplaining, setExplaining] = useState(
    () => showCashoutQRPhModal && !keyValueStore.getBoolean(storageKeys.QRPH_CASHOUT_ONBOARDING),
  );
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PageHeading
        picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />}
        title={texts.ACCEPT_TITLE}
        text={texts.ACCEPT_TEXT}
      />
      <Text style={styles.title}>{texts.WHY}</Text>
      {reasons.map(({ icon, title, text }) => (
        <View key={title} style={styles.flyer}>
          <IconDisc icon={icon} size={44} />
          <View style={styles.words}>
            <Text style={styles.heading}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        </View>
      ))}
      <Text style={styles.title}>{texts.WHO_CAN_PAY}</Text>
      <PayingApps shownAtFirst={6} />
      <Text style={styles.title}>{texts.QUESTIONS}</Text>
      <TextAccordion
        data={questions}
        testID={qrPhTestIds.onboarding.BASE + qrPhTestIds.onboarding.ONBOARDING_FAQS_ACCORDION}
      />
      <View style={styles.banner}>
        <Text style={styles.bannerText}>
          <Text style={styles.bannerBold}>{texts.BANNER_BOLD}</Text>
          {` ${texts.BANNER}`}
        </Text>
      </View>
      <CashoutQRPhModal
        isVisible={isExplaining}
        title={texts.CASHOUT_TITLE}
        descriptions={cashOutSteps}
        primaryButtonText={appStrings.CONTINUE}
        screenName={screenName}
        onClose={() => {
          setExplaining(false);
          onExplained();
        }}
      />
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  content: { gap: 8, paddingHorizontal: 14, paddingBottom: 24 },
  title: { ...Typography.boldText, ...TextSize.lead, marginTop: 16, color: theme.textHigh },
  flyer: cardRow(theme),
  words: { flex: 1 },
  heading: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  banner: { marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: theme.accentDark },
  bannerText: { ...Typography.regularText, ...TextSize.lead, color: theme.colorBGTextHigh },
  bannerBold: { ...Typography.boldText, fontSize: 15 },
}));
