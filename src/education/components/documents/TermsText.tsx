import { Text } from 'react-native';
import { isBrivo } from '@/core/settings/editions';
import { eulaText, generalSectionPretext } from '@/education/rules/documents/eulaText';
import { privacyPolicyText } from '@/education/rules/documents/privacyPolicyText';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { PolicyLinks } from './PolicyLinks';

/** The Brivo edition of the app shows the privacy policy here, not the user agreement. */
const TermsTextBrivo = () => {
  const styles = useStyles();
  return (
    <>
      <Text style={styles.text}>{privacyPolicyText.preText}</Text>
      {privacyPolicyText.sections.map(({ heading, text }) => (
        <Text key={heading} style={styles.text}>
          <Text style={styles.heading}>{`${heading}\n`}</Text>
          {text}
        </Text>
      ))}
    </>
  );
};

export const TermsText = () => {
  const styles = useStyles();
  if (isBrivo()) return <TermsTextBrivo />;
  return (
    <>
      <Text style={styles.text}>{eulaText.preText}</Text>
      <PolicyLinks style={styles.text} />
      <Text style={styles.text}>{eulaText.preTextSuffix}</Text>
      {eulaText.sections.map(({ heading, text }, index) => (
        <Text key={heading} style={styles.text}>
          <Text style={styles.heading}>{`${heading}\n${index ? '' : `${generalSectionPretext}\n`}`}</Text>
          {text}
        </Text>
      ))}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  text: {
    ...Typography.regularText,
    marginHorizontal: 16,
    marginBottom: 16,
    fontSize: 15,
    lineHeight: 25,
    color: theme.textMid,
  },
  heading: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
