import { ScrollView, Text, View } from 'react-native';
import { cardTexts as texts } from '@/checkout/cardTexts';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Expandable } from '@/ui/components/Expandable';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const questions = [
  { title: texts.CC_FAQ_HEADER_1, text: texts.CC_FAQ_HEADER_1_TEXT },
  { title: texts.CC_FAQ_HEADER_2, text: texts.CC_FAQ_HEADER_2_TEXT },
  { title: texts.CC_FAQ_HEADER_3, text: texts.CC_FAQ_HEADER_3_TEXT },
];

interface CreditCardFAQsProps {
  isBottomSheet?: boolean;
  setOpen: (isOpen: boolean) => void;
}

export const CreditCardFAQs = ({ isBottomSheet = false, setOpen }: CreditCardFAQsProps) => {
  const styles = useStyles();
  const learnMore = () => {
    setOpen(false);
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: envConfig.CREDIT_CARD_FAQS_URL,
      headerText: texts.FAQ_TITLE,
      showHeader: true,
    });
  };
  return (
    <View style={[styles.content, isBottomSheet && styles.inSheet]}>
      <Text style={styles.title}>{texts.FAQ_TITLE}</Text>
      <Text style={styles.text}>{texts.FAQ_SUBTITLE}</Text>
      <ScrollView style={styles.questions} alwaysBounceVertical={false}>
        {questions.map(({ title, text }) => (
          <Expandable key={title} title={title}>
            <Text style={[styles.text, styles.answer]}>{text}</Text>
          </Expandable>
        ))}
      </ScrollView>
      <LargeButton label={texts.GOT_IT} onPress={() => setOpen(false)} buttonTestID="credit-card-faqs-got-it-btn" />
      <LargeButton isPlain label={texts.LEARN_MORE_FROM_WEBSITE} onPress={learnMore} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  content: { maxHeight: '100%', paddingTop: 20, paddingHorizontal: 20 },
  inSheet: { paddingTop: 24, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  questions: { flexGrow: 0, marginVertical: 12 },
  answer: { textAlign: 'left' },
}));
