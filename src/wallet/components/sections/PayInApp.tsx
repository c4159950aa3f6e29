import { memo, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { OrderingComingSoon } from '@/account/components/OrderingComingSoon';
import { click_button } from '@/analytics/events/popups';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { eServiceTypes } from '@/contract/settings';
import { useStoredRecord } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { convertToPascalCase } from '@/core/values/textHelpers';
import { isLedraSource } from '@/credit/rules/sources';
import { useServiceHeaderNavigation } from '@/home/components/shortcuts/useServiceHeaderNavigation';
import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { IN_APP_SERVICES, type InAppService, PayInAppServices } from '@/wallet/rules/payLandingServices';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';
import { Section } from './Section';

interface PayInAppProps {
  screenName?: string;
  showSeparator?: boolean;
  /**
   * `WALLET_SOURCE` on the wallet's screen, and `LEDRA_PAYMENT_OPTION` on the screen of store credit. On the pay tab,
   * it is empty.
   */
  source?: string;
  title?: string;
}

const testID = ids.PAY_IN_APP;
const { ORDER, LOAD, GAMING_PINS, BILLS_PAY, CASH_IN } = IN_APP_SERVICES;

/** Services that the owner can pay for in the app. */
export const PayInApp = memo(({ screenName = '', showSeparator = true, source = '', title }: PayInAppProps) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const { FMCG, ORDERS } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const { store_type } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const [isUnserviceable, setUnserviceable] = useState(false);
  const services = useServiceHeaderNavigation({ screenName, checkIsEnabled: false });

  const shown = PayInAppServices({
    isLedra: isLedraSource(source),
    isOrderingEnabled: isFeatureEnabled(flags, featureFlagKeys.VUDARUR_ORDERING_FLOW),
    areEservicesEnabled: isFeatureEnabled(flags, featureFlagKeys.ESERVICES),
  }).filter(({ is_enabled }) => is_enabled);
  if (!shown.length) return null;

  const order = () => {
    if (!isActive(FMCG)) setUnserviceable(true);
    else if (isCrumbo() || isNuro()) navigate('Products', { screen: 'Vudarur' });
    else navigateToBuyLandingPage();
  };
  const open: Readonly<Record<InAppService, () => void>> = {
    [ORDER]: order,
    [LOAD]: () => services.navigateToTelco(eServiceTypes.DB_TELCO),
    [GAMING_PINS]: () => services.navigateToTelco(eServiceTypes.DB_GAMING_OR_SUBSCRIPTION),
    [BILLS_PAY]: services.navigateToBillPayments,
    [CASH_IN]: services.navigateToWallets,
  };
  const press = (type: InAppService) => {
    const button_name = `InApp${convertToPascalCase(type)}`;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    open[type]();
  };
  const leadOn = () => {
    if (!isUnserviceableStores(store_type) || isActive(ORDERS)) navigate('Products', { screen: 'ProductHome' });
    else navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
  };
  return (
    <Section title={title || texts.PAY_IN_APP} showSeparator={showSeparator} testID={testID}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        {...getID(testID + ids.LIST_CONTAINER)}
      >
        {shown.map(({ label, type, size, icon }, index) => {
          const id = `${testID}${ids.LIST_ITEM}-${index}`;
          return (
            <TouchableOpacity
              key={type}
              style={styles.tile}
              activeOpacity={0.8}
              onPress={() => press(type)}
              accessibilityRole="button"
              {...getID(id)}
            >
              <IconDisc icon={icon} iconId={id + ids.ICON + icon} size={48} iconSize={size} />
              <Text style={styles.label} numberOfLines={2} maxFontSizeMultiplier={1.2} {...getID(id + ids.TITLE)}>
                {label}
              </Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      {services.notActivatedModal}
      {isUnserviceable && (
        <OrderingComingSoon screenName={screenName} onClose={() => setUnserviceable(false)} leadOn={leadOn} />
      )}
    </Section>
  );
});

const useStyles = createStyles((theme) => ({
  list: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 8 },
  tile: { alignItems: 'center', gap: 6, width: 68 },
  label: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 14, textAlign: 'center', color: theme.textHigh },
}));
