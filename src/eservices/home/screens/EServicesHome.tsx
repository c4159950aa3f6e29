import { useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { callTTIEvent } from '@/analytics/timing';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { telcoCategories } from '@/contract/eServices';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { MISSION_TYPES, VoucherSource } from '@/contract/promotions';
import { isTelco } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { useStoredValue } from '@/core/keyValueStore';
import { useScreenFocusEffect, useScreenReturn } from '@/core/screenFocus';
import { isBrivo } from '@/core/settings/editions';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { isEmpty } from '@/core/values/isEmpty';
import { useIsEserveFirst } from '@/eservices/components/useIsEserveFirst';
import { DisplayFeaturedServices } from '@/eservices/home/components/DisplayFeaturedServices';
import { DUriduCarousel } from '@/eservices/home/components/DUriduCarousel';
import { Header } from '@/eservices/home/components/Header';
import { SimpleHeader } from '@/eservices/home/components/SimpleHeader';
import { useIntroduction } from '@/eservices/home/components/useIntroduction';
import { useOpenService } from '@/eservices/home/components/useOpenService';
import { areTilesKnown, checkStatusAndFetchEServices, type ServiceTile } from '@/eservices/home/rules/servicesOnOffer';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { loadUnknownServices } from '@/eservices/requests/loadServices';
import { settleServices } from '@/eservices/requests/settleServices';
import { useSpendable } from '@/eservices/requests/useSpendable';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { texts as homeTexts } from '@/home/texts';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';
import { MissionBlock } from '@/rewards/components/MissionBlock';
import { useMissions } from '@/rewards/requests/useMissions';
import { getBlockMission } from '@/rewards/rules/missionTests';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { recordFault } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { SukiToast } from '@/storetools/components/customers/SukiToast';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { WalletCreditSummary } from '@/wallet/components/sections/WalletCreditSummary';
import { WalletWelcomeBar } from '@/wallet/components/sections/WalletWelcomeBar';

const screenName = screenNames.EServicesHome;

// Looks up earlier sales without a known result, and tells the owner how they ended.
const settleSales = () => void settleServices().catch(recordFault);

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
    const { allServicesData } = checkStatusAndFetchEServices({ services, featureFlags, iseservFirstExperienceOrBrivo });
    return { tiles: allServicesData, areKnown: areTilesKnown(services) };
  }, [services, featureFlags, isEserveFirst]);
};

/** In milliseconds. After this time, the tiles show even if some services haven't answered. */
const patience = 5000;

/**
 * Returns true once all tiles are known, or after `patience`. Then it stays true, even while the app fetches the
 * services again.
 */
const useAreTilesShown = (isWhole: boolean) => {
  const [areShown, setShown] = useState(isWhole);
  if (isWhole && !areShown) setShown(true);
  useEffect(() => {
    const timer = setTimeout(() => setShown(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return areShown;
};

const ServicesMission = () => {
  const styles = useStyles();
  const missions = useSelector(missionsSlice.selectors.missions);
  const mission = useMemo(() => getBlockMission({ missions, missionType: MISSION_TYPES.EServices }), [missions]);
  const isLate = useMissions().status === 'loading';
  return (
    <ReservedRoom name="services mission" isLate={isLate} usualHeight={44} style={isLate && styles.toCome}>
      {!isEmpty(mission) && (
        <MissionBlock source={VoucherSource.E_SERVICES} mission={mission} screenName={screenName} />
      )}
    </ReservedRoom>
  );
};

/** The home of all services that a store can sell. */
const EServicesHome = ({ route: { params }, navigation }: ScreenProps<'EServicesHome'>) => {
  const styles = useStyles();
  const { tiles, areKnown } = useTiles();
  const spendable = useSpendable('telco');
  const { openService, notices } = useOpenService();
  const { paramsAvailable, data, ttiTimeStart } = params;
  const linked = paramsAvailable ? data?.eServiceType : undefined;
  const introduction = useIntroduction(linked !== undefined);
  useScreenFocusLogger({ screenName });
  useScreenFocusEffect(settleSales);
  const services = useLoad(loadUnknownServices);
  useScreenReturn(services.reload);
  const areTilesShown = useAreTilesShown(areKnown || services.status !== 'loading');
  useEffect(() => {
    if (ttiTimeStart) callTTIEvent({ current_screen_name: screenName, startTime: ttiTimeStart });
  }, [ttiTimeStart]);
  useEffect(() => {
    if (!linked) return;
    // Forget the link, so that the service doesn't open again when the owner comes back to this home.
    navigation.setParams({ data: undefined, paramsAvailable: false });
    const category = data?.category || (isTelco(linked) ? telcoCategories.TELCO : '');
    openService({ eServiceType: linked, category, id: data?.id, fromDeepLink: data?.fromDeepLink });
  }, [linked]);

  const isCashOutKnown = useStoredValue(storageKeys.QRPH_CASHOUT_NEW_BADGE) === 'true';
  const open = ({ eServiceType = '', category }: ServiceTile) => openService({ eServiceType, category });
  return (
    <ScreenFrame style={styles.frame} testID="services-home">
      <SimpleHeader
        headerText={texts.SERVICES}
        showBackButton={false}
        showUpdateButton
        showChatButton
        rightIcon
        icon="clock-rotate-left"
        iconText={texts.HISTORY}
        rightIconClick={openHistory}
        simpleHeaderId="services"
        screenName={screenName}
        leftContainerStyles={styles.noSpace}
        headerTextStyles={styles.title}
        containerStyles={styles.header}
      />
      <ViewportTracker>
        <ScrollView contentContainerStyle={styles.content}>
          <Header screenName={screenName} />
          <View style={styles.money}>
            {spendable > 0 ? <WalletCreditSummary /> : <WalletWelcomeBar screenName={screenName} />}
            <ServicesMission />
          </View>
          <DisplayFeaturedServices
            featuredServicesData={tiles}
            handleService={open}
            displayFeaturedServicesId="services"
            parentScreenName={screenName}
            isNewService={!isCashOutKnown}
            isLoading={!areTilesShown}
          />
          {services.status === 'failed' && (
            <LoadFailed isSmall text={texts.SERVICES_MISSING} onTryAgain={services.reload} />
          )}
        </ScrollView>
      </ViewportTracker>
      {introduction.isShown && (
        <DUriduCarousel onCloseModal={introduction.close} carouselID="services-intro" screenName={screenName} />
      )}
      <SukiToast
        flag="showDeniedPermissionToast"
        title={homeTexts.CONTACTS_REFUSED}
        message={homeTexts.ALLOW_CONTACTS}
      />
      {notices}
    </ScreenFrame>
  );
};

export default EServicesHome;

const useStyles = createStyles((theme) => ({
  frame: { backgroundColor: theme.surface },
  header: { minHeight: 60, paddingLeft: 14 },
  noSpace: { flex: 0 },
  title: { textAlign: 'left' },
  toCome: { marginHorizontal: 14 },
  money: { gap: 8, paddingTop: 12 },
  content: { paddingBottom: 24 },
}));
