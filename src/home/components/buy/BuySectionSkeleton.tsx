import { memo } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isActive } from '@/account/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/account/state/storeServiceStatusesSlice';
import { click_button } from '@/analytics/events/popups';
import { sections } from '@/contract/analyticsNames';
import { ButtonNames } from '@/contract/buttonNames';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import { SearchButton } from '@/ui/components/SearchButton';
import { ZTContentLoader } from '@/ui/components/ZTContentLoader';
import { ZTRect } from '@/ui/components/ZTRect';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const Magnifier = () => {
  const styles = useStyles();
  return (
    <View style={styles.magnifier}>
      <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={16} color={styles.icon.color} />
    </View>
  );
};

const titleHeight = 25;
const rowHeight = 82;

/** Keeps the place of the goods while they load. Search works already. */
export const BuySectionSkeleton = memo(({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const { ORDERS } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const rows = Array.from({ length: isActive(ORDERS) ? 2 : 5 }, (_, row) => titleHeight + rowHeight * row);
  const tellSearch = () =>
    click_button({
      parameters: { button_name: ButtonNames.SEARCH, current_screen_name: screenName, section: sections.BUY },
    });
  return (
    <View style={styles.section}>
      <View style={styles.top}>
        <Text style={styles.title} numberOfLines={1}>
          {appStrings.ORDER_VUDARUR}
        </Text>
        <View style={styles.search}>
          <SearchButton
            onSearchButtonPress={tellSearch}
            leftIconComponent={null}
            rightIconComponent={Magnifier}
            customStyles={styles.pill}
            customInputStyles={styles.prompt}
          />
        </View>
      </View>
      <ZTContentLoader speed={0.8} height={titleHeight + rowHeight * rows.length} style={styles.tiles}>
        <ZTRect x="0" y="0" width="80" height="13" rx="4" />
        <ZTRect x="92" y="0" width="80" height="13" rx="4" />
        {rows.map((top) => [
          <ZTRect key={`${top} left`} x="0" y={top} width="48%" height="70" rx="8" />,
          <ZTRect key={`${top} right`} x="52%" y={top} width="48%" height="70" rx="8" />,
        ])}
      </ZTContentLoader>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  section: { backgroundColor: theme.surface },
  top: { ...Containers.rowBetweenCenter, gap: 8, marginTop: 5, marginHorizontal: 12 },
  title: {
    ...Typography.boldText,
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 24,
    letterSpacing: 0.75,
    color: theme.textHigh,
  },
  search: { width: 95, height: 38 },
  pill: {
    minHeight: 38,
    height: 38,
    paddingLeft: 0,
    paddingRight: 0,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: theme.primaryBase,
    overflow: 'hidden',
    backgroundColor: theme.iconLightBG,
  },
  prompt: { ...Typography.boldText, fontSize: 11, color: theme.primaryDark },
  magnifier: {
    ...Containers.columnCenterCenter,
    width: 35,
    height: 35,
    marginRight: -6,
    borderRadius: 35,
    backgroundColor: theme.primaryBase,
  },
  icon: { color: theme.colorBGTextHigh },
  tiles: { marginHorizontal: 12 },
}));
