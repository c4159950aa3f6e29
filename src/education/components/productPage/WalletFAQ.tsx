import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { invokeDialer } from '@/core/invokeDialer';
import { navigate } from '@/core/navigation';
import { MyLedraIcons } from '@/credit/components/MyLedraIcons';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { FAQSection } from '@/education/rules/productSections';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { Section } from './Section';

const ids = walletOnboardingTestIds.WALLET_FAQ;

/** A script for the help site. It hides the site's banner, which is useless inside the app. */
const withoutBanner = `document.querySelectorAll('.wpb_column.vc_column_container.us_custom_4af741be')
  .forEach((element) => { element.style.display = 'none' });true`;

/** Buttons for owners with questions. Each button calls a number or opens a page. */
export const WalletFAQ = ({ title, sections, screenName = '' }: FAQSection & { screenName?: string }) => {
  const styles = useStyles();
  const open = ({ type, description, navigateParams }: FAQSection['sections'][number]) => {
    click_button({ parameters: { button_name: `Onboarding${type}`, current_screen_name: screenName } });
    if (description) return invokeDialer(description);
    if (!navigateParams) return;
    navigate('OpenHyperLinkInApp', {
      ...navigateParams,
      webViewStyles: { marginTop: -30 },
      injectedJS: withoutBanner,
    });
  };
  return (
    <Section title={title} testID={ids.FAQ_SECTION}>
      {sections.map((entry) => (
        <TouchableOpacity
          key={entry.type}
          style={styles.row}
          onPress={() => open(entry)}
          activeOpacity={0.8}
          accessibilityRole="button"
          {...getID(`${ids.FAQ_SECTION}-${entry.type}`)}
        >
          <View style={styles.badge}>
            <MyLedraIcons iconName={entry.icon} />
          </View>
          <View style={styles.words}>
            <Text style={styles.label}>{entry.label}</Text>
            {entry.description ? <Text style={styles.number}>{entry.description}</Text> : null}
          </View>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.label.color} />
        </TouchableOpacity>
      ))}
    </Section>
  );
};

const text = { ...Typography.semiBoldText, ...TextSize.row } as const;

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: theme.primaryBG2Color,
  },
  words: { flex: 1 },
  label: { ...text, color: theme.textHigh },
  number: { ...text, color: theme.textPrimary },
}));
