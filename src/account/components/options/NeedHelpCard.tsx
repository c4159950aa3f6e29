import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { accountTexts as texts } from '@/account/accountTexts';
import { click_button, view_section } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { sections } from '@/contract/names/analyticsNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { openLink } from '@/platform/links/openLink';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { chatRedirection } from '@/ui/header/headerNavigation';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.AccountActivity;

const ways = [
  {
    id: 'CALL_OUR_HOTLINE',
    flag: undefined,
    open: () => navigate('ContactUs', { ttiTimeStart: getCurrentTime() }),
  },
  {
    id: 'CHAT_ON_MESSENGER',
    flag: featureFlagKeys.MESSENGER,
    open: () => chatRedirection({ navigation: { navigate } }),
  },
  {
    id: 'GET_TIPS_FROM_OUR_FB_GROUP',
    flag: featureFlagKeys.JOIN_FB_GROUP,
    open: async () => (await openLink(envConfig.FB_GROUP_LINK)) || openLink(envConfig.FB_URL),
  },
] as const;

/** Lists the ways to get help: the hotline, the chat and the owners' group. */
export const NeedHelpCard = () => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  useEffect(() => view_section({ parameters: { current_screen_name, section: sections.STILL_NEED_HELP } }), []);
  return (
    <View style={styles.card}>
      <Text style={styles.title} accessibilityRole="header">
        {texts.I_STILL_NEED_HELP}
      </Text>
      {ways
        .filter(({ flag }) => !flag || isFeatureEnabled(flags, flag))
        .map(({ id, open }) => (
          <TouchableOpacity
            key={id}
            style={styles.row}
            onPress={() => {
              click_button({ parameters: { current_screen_name, button_name: id } });
              open();
            }}
            accessibilityRole="button"
          >
            <Text style={styles.label}>{texts[id]}</Text>
            <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={styles.chevron.color} />
          </TouchableOpacity>
        ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    padding: 14,
    paddingBottom: 4,
    backgroundColor: theme.surface,
  },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  label: { ...Typography.mediumText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  chevron: { color: theme.textLow },
}));
