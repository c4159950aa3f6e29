import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { screenHistory } from '@/analytics/screenHistory';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { MERCHANT_SELECTION_SECTION_HEADERS } from '@/core/appTexts/ordering';
import { useFocusCheck, useIsScreenFocused } from '@/core/screenFocus';
import { useGetFeatureFlag } from '@/core/state/featureFlags';
import { texts } from '@/home/texts';
import { SukiToast } from '@/storetools/components/customers/SukiToast';
import { sharedModals } from '@/ui/modals/sharedModals';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { SukiServicesListItem } from './SukiServicesListItem';
import { storeTools } from './storeTools';

const { CASH_MANAGER, VALURO, MIRABO_PROMOS } = featureFlagKeys;

/** The tools that help the owner to run the store. */
export const SukiServicesList = ({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const [showComingSoonModal, setShowComingSoonModal] = useState(false);
  const isOn: Readonly<Record<string, boolean>> = {
    [CASH_MANAGER]: useGetFeatureFlag(CASH_MANAGER).flagEnabled,
    [VALURO]: useGetFeatureFlag(VALURO).flagEnabled,
    [MIRABO_PROMOS]: useGetFeatureFlag(MIRABO_PROMOS).flagEnabled,
  };
  // The app reports how long this section took to appear. If another screen covered the section when it was first
  // drawn, the app reports nothing, because the owner's time on that screen would count too.
  const [wasInSight] = useState(useFocusCheck());
  const isFocused = useIsScreenFocused();
  useViewComponentTTI({
    predicate: wasInSight && isFocused && String(screenHistory().currentScreen).includes(screenNames.MerchantSelection),
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MERCHANT_SELECTION_SUKI_BOOK,
    shouldRemoveTTIKey: true,
    componentName: ttiComponentNames.MERCHANT_SELECTION.sukibook,
  });
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {MERCHANT_SELECTION_SECTION_HEADERS.SUKI_SERVICES}
      </Text>
      <View style={styles.tiles}>
        {storeTools
          .filter(({ id }) => isOn[id] ?? true)
          .map((item) => (
            <SukiServicesListItem
              key={item.id}
              item={item}
              screenName={screenName}
              setShowComingSoonModal={setShowComingSoonModal}
            />
          ))}
      </View>
      <SukiToast flag="showDeniedPermissionToast" title={texts.CONTACTS_REFUSED} message={texts.ALLOW_CONTACTS} />
      <sharedModals.ComingSoonModal visible={showComingSoonModal} onCloseModal={() => setShowComingSoonModal(false)} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 16, paddingBottom: 16, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginTop: 12, paddingHorizontal: 6 },
}));
