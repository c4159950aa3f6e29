import { useEffect } from 'react';
import { View } from 'react-native';
import { select_remittance_type } from '@/analytics/events/eservices';
import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { eServiceTypes } from '@/contract/settings';
import type { ScreenProps } from '@/core/feature';
import { Group } from '@/eservices/remittance/components/Group';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { LocationBanners } from '@/marketing/components/banners/LocationBanners';
import { ListHeading } from '@/ui/lists/ListHeading';

const { REMITTANCE_TYPES, USE_CASE, LEANPLUM_ESERVICE_NAME } = ESERVICE_MERCHANT_DATA.finance;
const types = Object.values(REMITTANCE_TYPES);
const use_case = USE_CASE.DEFAULT;
const screenName = screenNames.Remittance.RemittanceHomeActivity;

/** Asks whether the customer sends or receives money. */
const RemittanceHome = ({ route: { params }, navigation }: ScreenProps<'RemittanceHome'>) => {
  const { data, eServiceType = eServiceTypes.DB_FINANCE, fromDeepLink, id, category } = params.serviceData ?? {};

  const open = (flow: string, link?: { id: typeof id; fromDeepLink: true }) => {
    setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_TRANSACTION_TYPE });
    navigation.navigate('RemittancePartner', { data: data?.partners ?? [], flow, eServiceType, ...link });
  };
  useEffect(() => {
    // Follow the link only when this screen opens. When the owner comes back to it, the link doesn't open again.
    const linked = fromDeepLink ? types.find(({ deepLink }) => deepLink === category) : undefined;
    if (linked) open(linked.label, { id, fromDeepLink: true });
  }, []);

  return (
    <RemittanceFrame
      heading={texts.PADALA}
      subHeading={texts.SEND_OR_PAY_OUT}
      screenName={screenName}
      startKey={storageKeys.TTI_START_REMITTANCE_ACTIVITY}
      testID="remittance-home"
    >
      <LocationBanners
        screenName={screenName}
        screenNamesForBanner={[screenName, `${screenName}_${eServiceType}`]}
        service={LEANPLUM_ESERVICE_NAME}
        useCase={use_case}
        isShouldRunTTI
      />
      <ListHeading title={texts.WHAT_IS_NEEDED} />
      <View style={styles.list}>
        {types.map(({ label, title, description, icon, deepLink }) => (
          <Group
            key={label}
            title={title}
            description={description}
            localIcon={icon}
            onPress={() => {
              select_remittance_type({ parameters: { use_case, flow: label, current_screen_name: screenName } });
              open(label);
            }}
            testID={`remittance-${deepLink}`}
          />
        ))}
      </View>
    </RemittanceFrame>
  );
};

export default RemittanceHome;

const styles = { list: { paddingHorizontal: 14 } } as const;
