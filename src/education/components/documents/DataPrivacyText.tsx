import { type StyleProp, Text, type TextStyle } from 'react-native';
import { createTexts } from '@/core/texts';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const sections = createTexts({
  1: [
    {
      title: 'Ano ang ginagamit namin',
      text: 'Ang pangalan na inilagay mo, ang pangalan ng bangko at ang dulo ng account number mo. Hindi namin nakikita ang password mo sa bangko.',
    },
    {
      title: 'What we use',
      text: 'The name that you enter, the name of your bank and the end of your account number. We never see the password of your bank.',
    },
  ],
  2: [
    {
      title: 'Para saan',
      text: 'Para mai-link ang account, at para makapag-top up at makabayad ka ng bill mula rito kapag sinabi mo.',
    },
    {
      title: 'What for',
      text: 'To link the account, and to let you top up and pay bills from it when you say so.',
    },
  ],
  3: [
    {
      title: 'Kanino ibinibigay',
      text: 'Sa bangko mo at sa service na nagli-link ng mga account. Wala nang iba.',
    },
    { title: 'Who gets it', text: 'Your bank, and the service that links accounts. Nobody else.' },
  ],
  4: [
    {
      title: 'Kung ayaw mo na',
      text: 'Alisin ang account sa app kahit kailan. Buburahin namin ang detalye nito pagkatapos.',
    },
    {
      title: 'If you change your mind',
      text: 'Unlink the account in the app at any time. We delete its details then.',
    },
  ],
});

interface DataPrivacyTextProps {
  customDataPrivacyTermsStyle?: StyleProp<TextStyle>;
  customDataPrivacyTermsBoldStyle?: StyleProp<TextStyle>;
}

/** Explains how the app uses the data of owners who link a bank account. */
export const DataPrivacyText = ({
  customDataPrivacyTermsStyle,
  customDataPrivacyTermsBoldStyle,
}: DataPrivacyTextProps) => {
  const styles = useStyles();
  return Object.values(sections).map(({ title, text }) => (
    <Text key={title} style={[styles.text, customDataPrivacyTermsStyle]}>
      <Text style={[styles.title, customDataPrivacyTermsBoldStyle]}>{`${title}\n`}</Text>
      {text}
    </Text>
  ));
};

const useStyles = createStyles((theme) => ({
  text: {
    ...Typography.regularText,
    marginHorizontal: 16,
    marginBottom: 16,
    fontSize: 15,
    lineHeight: 25,
    color: theme.textHigh,
  },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textLow },
}));
