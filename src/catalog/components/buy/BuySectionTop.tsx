import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { texts } from '@/catalog/texts';
import { sections } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { SearchButton } from '@/ui/header/SearchButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { lineLimit, scaledWithText } from '@/ui/styles/dimensions';
import { Spacing } from '@/ui/styles/spacing';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const Magnifier = () => <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={16} color={useStyles().prompt.color} />;

/**
 * The heading above the products on the home screen. It is shown before they load, because its search button already
 * works.
 */
export const BuySectionTop = ({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const tellSearch = () =>
    click_button({
      parameters: { button_name: ButtonNames.SEARCH, current_screen_name: screenName, section: sections.BUY },
    });
  return (
    <View style={styles.top}>
      <Text style={styles.title} numberOfLines={lineLimit(1)} accessibilityRole="header">
        {appStrings.ORDER_VUDARUR}
      </Text>
      <View style={[styles.search, { width: scaledWithText(95) }]}>
        <SearchButton
          displayText={texts.FIND}
          onSearchButtonPress={tellSearch}
          leftIconComponent={null}
          rightIconComponent={Magnifier}
          customStyles={styles.pill}
          customInputStyles={styles.prompt}
        />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  top: { ...Containers.rowBetweenCenter, gap: 8, marginTop: 5, marginHorizontal: Spacing.sectionPaddingHorizontal },
  title: { ...Typography.boldText, flexShrink: 1, ...TextSize.lead, color: theme.textHigh },
  search: { height: 38 },
  pill: {
    minHeight: 38,
    height: 38,
    paddingLeft: 4,
    paddingRight: 12,
    borderRadius: 19,
    backgroundColor: theme.highlight,
  },
  prompt: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
}));
