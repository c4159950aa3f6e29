import { memo, useEffect, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { StartTime } from '@/core/routes';
import { useRouteParams } from '@/core/useRouteParams';
import { openLoadProviders } from '@/eservices/components/openLoadProviders';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { Carousel } from '@/marketing/components/banners/Carousel';
import { getBannersByLocation } from '@/marketing/rules/banners';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { SellLoadPicture } from './SellLoadPicture';

const banner = customBannerIds.ESERV_CRM_DEFAULT;

/** The banners on the home of the services. If there are none, the app shows its own banner for load. */
export const Header = memo(({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const all = useSelector(bannersSlice.selectors.banners);
  const banners = useMemo(() => getBannersByLocation(all, [screenName]), [all, screenName]);
  const { ttiTimeStart = 0 } = useRouteParams<{ ttiTimeStart?: StartTime }>();
  const isOwn = !banners.length;
  const parameters = { banner_name: banner, banner_id: banner, current_screen_name: screenName };
  useEffect(() => {
    if (isOwn) view_banner({ parameters });
  }, [isOwn]);
  if (!isOwn)
    return <Carousel isVisible shouldRunTTI banners={banners} screenName={screenName} ttiTimeStart={ttiTimeStart} />;
  const press = () => {
    click_banner({ parameters });
    openLoadProviders();
  };
  return (
    <TouchableOpacity
      style={styles.banner}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={press}
      testID="sell-load-banner"
    >
      <View style={styles.words}>
        <Text style={styles.title}>{texts.SELL_LOAD}</Text>
        <View style={styles.way}>
          <Text style={styles.label}>{texts.SELL_LOAD_NOW}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.label.color} />
        </View>
      </View>
      <SellLoadPicture />
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 133,
    overflow: 'hidden',
    borderBottomWidth: 5,
    borderColor: '#0A3F38',
    backgroundColor: '#0B5C50',
  },
  words: { flex: 1, alignSelf: 'center', gap: 8, paddingVertical: 8, paddingLeft: 14 },
  title: { ...Typography.boldText, fontSize: 20, lineHeight: 26, color: theme.colorBGTextHigh },
  way: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { ...Typography.boldText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
