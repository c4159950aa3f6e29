import { useState } from 'react';
import { ScrollView } from 'react-native';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RedemptionLimit } from '@/contract/records/club';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenReturn } from '@/core/screenFocus';
import { ClubFrame } from '@/rewards/club/components/ClubFrame';
import { CustomerLookUp } from '@/rewards/club/components/CustomerLookUp';
import { MiraboInviteSuki } from '@/rewards/club/components/MiraboInviteSuki';
import { MiraboModal } from '@/rewards/club/components/MiraboModal';
import { MiraboVouchers } from '@/rewards/club/components/MiraboVouchers';
import { useClubTiming } from '@/rewards/club/components/useClubTiming';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { STORE_REDEMPTION_LIMIT_STATUS } from '@/rewards/requests/getStoreStatus';
import { useLoaded } from '@/services/requests/useLoaded';
import { Highlighter } from '@/ui/components/Highlighter';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboHome;
const ids = miraboClubTestIds.MIRABO_HOME;
const limitQuery = { query: STORE_REDEMPTION_LIMIT_STATUS, location: 'STORE_REDEMPTION_LIMIT_STATUS' };

const UpdateText = () => <Highlighter copy={texts.UPDATE_TEXT} style={useStyles().notice} />;

/** The home of the club, where the owner gives promos to customers. */
const MiraboHome = ({ route: { params } }: ScreenProps<'MiraboHome'>) => {
  const styles = useStyles();
  const { fromScreen } = params;
  useClubTiming({ fromScreen, screenName, component: 'miraboPromosHome', start: 'TTI_START_MIRABO_PROMOS' });
  const limit = useLoaded<{ response?: RedemptionLimit | null }>(limitQuery);
  // Load the limit again when the owner comes back to this screen, because each given promo lowers the limit.
  useScreenReturn(limit.reload);
  const [isLimitShown, setLimitShown] = useState(false);
  const [isUpdateShown, setUpdateShown] = useState(params.showExistingUserUpdate ?? false);
  const closeUpdate = () => {
    keyValueStore.set(storageKeys.SHOW_MIRABO_UPDATE, 'false');
    setUpdateShown(false);
  };
  return (
    <ClubFrame screenName={screenName} helpID={ids.FAQ_BTN}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ZTPublicScreenHeader
          title={texts.GIVE_A_DISCOUNT}
          subtitle={texts.YOU_GET_IT_BACK}
          titleStyles={styles.title}
          subtitleStyles={styles.subtitle}
        />
        <CustomerLookUp
          storeLimit={limit.data?.response ?? params.storeRedemptionLimitStatus}
          onLimitReached={() => setLimitShown(true)}
        />
        <MiraboInviteSuki title={texts.MORE_CUSTOMERS} screenName={screenName} testIdPrefix={ids.PREFIX} />
        <MiraboVouchers />
      </ScrollView>
      <MiraboModal
        visible={isLimitShown}
        screenName={screenName}
        popUpName={popUpNames.MiraboLimitReached}
        icon={illustrationNames.PROMO_LIMIT}
        title={texts.REDEMPTION_STORE_HEADING}
        description={texts.REDEMPTION_STORE_TEXT}
        handleOnPress={() => setLimitShown(false)}
      />
      <MiraboModal
        visible={isUpdateShown}
        screenName={screenName}
        popUpName={popUpNames.MiraboUpdate}
        icon={illustrationNames.REWARD}
        title={texts.UPDATE_TITLE}
        descriptionTextComponent={UpdateText}
        handleOnPress={closeUpdate}
      />
    </ClubFrame>
  );
};

export default MiraboHome;

const useStyles = createStyles((theme) => ({
  content: { gap: 20, paddingHorizontal: 14, paddingBottom: 20 },
  title: { ...TextSize.title },
  subtitle: { paddingTop: 0 },
  notice: { ...Typography.regularText, ...TextSize.lead, marginTop: 4, textAlign: 'center', color: theme.textMid },
}));
