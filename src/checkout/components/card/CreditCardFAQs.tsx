import { useState } from 'react';
import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { cardTexts as texts } from '@/checkout/cardTexts';
import { iconNames } from '@/contract/iconNames';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { LargeButton } from '@/ui/components/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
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

/** What owners ask about paying by card. */
export const CreditCardFAQs = ({ isBottomSheet = false, setOpen }: CreditCardFAQsProps) => {
  const styles = useStyles();
  const [opened, setOpened] = useState<string>();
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
        {questions.map(({ title, text }) => {
          const isOpen = opened === title;
          return (
            <View key={title} style={styles.question}>
              <TouchableOpacity
                style={styles.row}
                onPress={() => setOpened(isOpen ? undefined : title)}
                activeOpacity={0.8}
                accessibilityRole="button"
                aria-expanded={isOpen}
              >
                <Text style={styles.name}>{title}</Text>
                <FAIcon
                  icon={isOpen ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN}
                  size={18}
                  color={styles.text.color}
                />
              </TouchableOpacity>
              {isOpen && <Text style={[styles.text, styles.answer]}>{text}</Text>}
            </View>
          );
        })}
      </ScrollView>
      <LargeButton label={texts.GOT_IT} onPress={() => setOpen(false)} buttonTestID="credit-card-faqs-got-it-btn" />
      <LargeButton isPlain label={texts.LEARN_MORE_FROM_WEBSITE} onPress={learnMore} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  content: { maxHeight: '100%', paddingTop: 20, paddingHorizontal: 20 },
  inSheet: { paddingTop: 24, paddingHorizontal: 14 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 28, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 22, textAlign: 'center', color: theme.textMid },
  questions: { flexGrow: 0, marginVertical: 12 },
  question: { borderBottomWidth: 1, borderColor: theme.borderTertiary },
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 52, paddingVertical: 8 },
  name: { ...Typography.titleText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  answer: { paddingBottom: 12, textAlign: 'left' },
}));
