import { type StyleProp, Text, type TextStyle } from 'react-native';
import { envConfig } from '@/core/settings/envConfig';
import { openLink } from '@/platform/links/openLink';
import { TextLink } from '@/ui/buttons/pressables';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** A sentence with links to the terms and to the privacy policy. The links open outside the app. */
export const PolicyLinks = ({ style, and = ' and ' }: { style?: StyleProp<TextStyle>; and?: string }) => {
  const styles = useStyles();
  const link = (text: string, address: string) => (
    <TextLink style={styles.link} accessibilityRole="link" onPress={() => openLink(address)}>
      {text}
    </TextLink>
  );
  return (
    <Text style={style}>
      By creating and using your account, you accept the {envConfig.app}{' '}
      {link('Terms and Conditions', envConfig.ZENTARO_TERMS)}
      {and}
      {link('Privacy Policy', envConfig.ZENTARO_PRIVACY_POLICY)}.
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  link: { fontFamily: Typography.boldText.fontFamily, color: theme.textPrimary },
}));
