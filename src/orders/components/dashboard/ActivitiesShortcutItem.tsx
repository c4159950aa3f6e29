import { Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { onPressActivitiesShortcut } from '@/orders/components/navigateToCategorizedActivityList';
import { getActivityShortcutIcon } from '@/orders/rules/activities/shortcuts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ActivitiesShortcutItemProps {
  item: ActivityCategoryRecord;
  screenName?: string;
  shortcutItemID?: string;
}

/** A shortcut to the activities of one kind. */
export const ActivitiesShortcutItem = ({ item, screenName = '', shortcutItemID }: ActivitiesShortcutItemProps) => {
  const styles = useStyles();
  const { faIconData, isIconFromLocal, pngURL } = getActivityShortcutIcon(item);
  const icon = isIconFromLocal ? item.localFaIcon : faIconData;
  const open = () => {
    click_button({ parameters: { 'Button Name': item.label, current_screen_name: screenName } });
    onPressActivitiesShortcut({
      subcategory: item,
      isGoBack: true,
      seeMoreCallBack: () => emitAppEvent(appEventChannels.SHOW_ACTIVITTY_DASHBOARD_SEE_MORE),
    });
  };
  return (
    <TouchableOpacity style={styles.cell} onPress={open} accessibilityRole="button" {...getID(shortcutItemID)}>
      {icon ? <FAIcon icon={icon} size={24} color={styles.icon.tintColor} /> : null}
      {!icon && pngURL ? <ZTImage source={pngURL} customStyles={styles.icon} /> : null}
      <Text style={styles.label}>{item.label}</Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  cell: { alignItems: 'center', gap: 4, width: '33.3%', paddingVertical: 8, paddingHorizontal: 4 },
  icon: { width: 24, height: 24, tintColor: theme.primaryBase },
  label: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 18, textAlign: 'center', color: theme.textLow },
}));
