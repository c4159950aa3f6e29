import { Text, View } from 'react-native';
import { accountTexts as texts } from '@/account/accountTexts';
import { click_button } from '@/analytics/events/popups';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { openLink } from '@/platform/links/openLink';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const pages = [
  { label: texts.TERMS_OF_SERVICE, address: envConfig.ZENTARO_TERMS, testId: 'account-option-terms-service-btn' },
  {
    label: appStrings.PRIVACY_POLICY,
    address: envConfig.ZENTARO_PRIVACY_POLICY,
    testId: 'account-option-privacy-policy-btn',
  },
];

export const TermsAndPrivacy = () => {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      {pages.map(({ label, address, testId }, index) => (
        <TouchableOpacity
          key={address}
          style={[styles.link, index > 0 && styles.second]}
          onPress={() => {
            openLink(address);
            click_button({
              parameters: { current_screen_name: screenNames.AccountActivity, button_name: label },
            });
          }}
          hitSlop={14}
          accessibilityRole="link"
          {...getID(testId)}
        >
          <Text style={styles.label}>{label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
  link: { paddingHorizontal: 14 },
  second: { borderLeftWidth: 1, borderLeftColor: theme.borderPrimary },
  label: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
}));
