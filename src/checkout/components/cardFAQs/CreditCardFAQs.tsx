import { useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { navigate } from '@/core/navigation';
import { LargeButton } from '@/ui/components/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { creditCardFAQContent, cardFAQTexts as texts } from './cardFAQTexts';

interface CreditCardFAQsProps {
  isBottomSheet?: boolean;
  /** Closes whatever holds it. */
  setOpen: (isOpen: false) => void;
}

const { FAQs, buttonLabels, urls } = creditCardFAQContent;

/** What owners ask about paying by card. */
export const CreditCardFAQs = ({ isBottomSheet = false, setOpen }: CreditCardFAQsProps) => {
  const styles = useStyles();
  const [openTitle, setOpenTitle] = useState('');
  const close = () => setOpen(false);
  const openPage = () => {
    close();
    navigate('OpenHyperLinkInApp', { urlToNavigate: urls.FAQs, headerText: texts.TITLE, showHeader: true });
  };
  return (
    <View style={[styles.content, isBottomSheet && styles.inSheet]}>
      <Text style={styles.title} accessibilityRole="header">
        {texts.TITLE}
      </Text>
      <Text style={styles.text}>{texts.SUBTITLE}</Text>
      <View style={styles.questions}>
        {FAQs.map(({ title, descriptions }) => {
          const isOpen = title === openTitle;
          return (
            <View key={title} style={styles.question}>
              <TouchableOpacity
                style={styles.row}
                onPress={() => setOpenTitle(isOpen ? '' : title)}
                accessibilityRole="button"
                aria-expanded={isOpen}
              >
                <Text style={styles.name}>{title}</Text>
                <FAIcon
                  icon={isOpen ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN}
                  size={16}
                  color={styles.text.color}
                />
              </TouchableOpacity>
              {isOpen &&
                descriptions.map(({ text }) => (
                  <Text key={text} style={[styles.text, styles.answer]}>
                    {text}
                  </Text>
                ))}
            </View>
          );
        })}
      </View>
      <LargeButton label={buttonLabels.GOT_IT} onPress={close} />
      <LargeButton isPlain label={buttonLabels.LEARN_MORE_FROM_WEBSITE} onPress={openPage} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  content: { padding: 20 },
  inSheet: { paddingTop: 56, paddingHorizontal: 14 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 22, color: theme.textMid },
  questions: { marginVertical: 12 },
  question: { borderBottomWidth: 1, borderColor: theme.borderTertiary },
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 48 },
  name: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textHigh },
  answer: { paddingBottom: 12 },
}));
