import { useEffect, useMemo } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { callTTIEvent } from '@/analytics/timing';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { telcoCategories } from '@/contract/eServices';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { isBrivo } from '@/core/settings/editions';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { useIsEserveFirst } from '@/eservices/components/useIsEserveFirst';
import { DisplayFeaturedServices } from '@/eservices/home/components/DisplayFeaturedServices';
import { isSold, useOpenService } from '@/eservices/home/components/useOpenService';
import { checkStatusAndFetchEServices, type ServiceTile } from '@/eservices/home/rules/servicesOnOffer';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { isTelco } from '@/eservices/rules/serviceTests';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { navigateToCategorizedActivityList } from '@/orders/components/openers/navigateToCategorizedActivityList';
import { HeaderButton } from '@/ui/components/HeaderButton';
import { ChatIcon } from '@/ui/header/ChatIcon';
import { chatRedirection, updatesRedirection } from '@/ui/header/headerNavigation';
import { UpdatesIcon } from '@/ui/header/UpdatesIcon';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

const screenName = screenNames.EServicesHome;

const openHistory = () =>
  navigateToCategorizedActivityList({
    activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu,
    isGoBack: true,
  });

const useTiles = () => {
  const services = useSelector(eServicesDataSlice.selectors.status);
  const featureFlags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const { isEserveFirst } = useIsEserveFirst();
  return useMemo(() => {
    const iseservFirstExperienceOrBrivo = isEserveFirst || isBrivo();
    const offer = checkStatusAndFetchEServices({ services, featureFlags, iseservFirstExperienceOrBrivo });
    return offer.allServicesData.filter(({ eServiceType }) => isSold(eServiceType));
  }, [services, featureFlags, isEserveFirst]);
};

/** All that a store can sell besides its goods. */
const EServicesHome = ({ route: { params }, navigation }: ScreenProps<'EServicesHome'>) => {
  const theme = useTheme();
  const styles = useStyles();
  const tiles = useTiles();
  const { openService, notices } = useOpenService();
  const { paramsAvailable, data, ttiTimeStart } = params;
  const linked = paramsAvailable ? data?.eServiceType : undefined;
  useScreenFocusLogger({ screenName });

  useEffect(() => {
    if (ttiTimeStart) callTTIEvent({ current_screen_name: screenName, startTime: ttiTimeStart });
  }, [ttiTimeStart]);
  useEffect(() => {
    if (!linked) return;
    // It opens once: whoever comes back finds this home.
    navigation.setParams({ data: undefined, paramsAvailable: false });
    const category = data?.category || (isTelco(linked) ? telcoCategories.TELCO : '');
    openService({ eServiceType: linked, category, id: data?.id, fromDeepLink: data?.fromDeepLink });
  }, [linked]);

  const open = ({ eServiceType = '', category }: ServiceTile) => openService({ eServiceType, category });
  const icon = theme.primaryBase;
  return (
    <ScreenFrame style={styles.frame} testID="services-home">
      <View style={styles.header}>
        <Text style={styles.title} accessibilityRole="header" numberOfLines={1}>
          {texts.SERVICES}
        </Text>
        <UpdatesIcon headerButtonIcon={icon} onPressUpdatesIcon={() => updatesRedirection({ navigation })} />
        <ChatIcon headerButtonIcon={icon} onPress={() => chatRedirection({ navigation })} />
        <HeaderButton
          label={texts.HISTORY}
          iconColor={icon}
          iconComponent={() => <FAIcon icon="clock-rotate-left" size={20} color={icon} />}
          onPress={openHistory}
        />
      </View>
      <ViewportTracker>
        <ScrollView contentContainerStyle={styles.content}>
          <DisplayFeaturedServices
            featuredServicesData={tiles}
            handleService={open}
            displayFeaturedServicesId="services"
            parentScreenName={screenName}
            isLoading={false}
          />
        </ScrollView>
      </ViewportTracker>
      {notices}
    </ScreenFrame>
  );
};

export default EServicesHome;

const useStyles = createStyles((theme) => ({
  frame: { backgroundColor: theme.surface },
  header: { ...Containers.rowStartCenter, minHeight: 60, paddingLeft: 14 },
  title: { ...Typography.boldText, flex: 1, fontSize: 20, lineHeight: 32, color: theme.textHigh },
  content: { paddingBottom: 24 },
}));
