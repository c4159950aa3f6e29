import { useEffect } from 'react';
import { partner_selection, start_remittance_transaction } from '@/analytics/events/eservices';
import { setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RemittancePartnerRecord } from '@/contract/records/remittance';
import type { ScreenProps } from '@/core/feature';
import { useScreenReturn } from '@/core/screenFocus';
import { Partners } from '@/eservices/remittance/components/Partners';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { beginRemittance } from '@/eservices/remittance/requests/beginRemittance';
import { removePictures } from '@/eservices/remittance/requests/pictures';
import { isSent } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { LocationBanners } from '@/marketing/components/banners/LocationBanners';
import { ListHeading } from '@/ui/lists/ListHeading';

const { USE_CASE, LEANPLUM_ESERVICE_NAME: service } = ESERVICE_MERCHANT_DATA.finance;
const screenName = screenNames.Remittance.ServicesItemsActivity;

/** Asks which partner sends or pays out the money. */
const RemittancePartner = ({ route: { params }, navigation }: ScreenProps<'RemittancePartner'>) => {
  const { data, flow, eServiceType, id, fromDeepLink } = params;

  const begin = (partner: RemittancePartnerRecord) => {
    beginRemittance(partner, flow, eServiceType);
    navigation.navigate(isSent({ flow }) ? 'DetailsGrouping' : 'ReceiveCodeScreen');
  };
  useEffect(() => {
    if (!fromDeepLink) return;
    // Follow the link only once. When the owner comes back, the list shows.
    navigation.setParams({ id: undefined, fromDeepLink: undefined });
    const linked = id ? data.find(({ partner_id }) => String(partner_id) === String(id)) : undefined;
    if (linked?.partner) begin(linked.partner);
  }, []);

  // Delete the pictures when the owner comes back to this screen or leaves it. At that time, the remittance has been
  // paid or given up.
  useScreenReturn(removePictures);
  useEffect(() => () => void removePictures(), []);

  const choose = (partner: RemittancePartnerRecord) => {
    partner_selection({ parameters: { flow, provider: partner.long_name, current_screen_name: screenName } });
    start_remittance_transaction({
      parameters: { provider: partner.short_name ?? '', use_case: flow, current_screen_name: screenName },
    });
    const { TTI_START_REMITTANCE_PARTNER_DETAILS, TTI_START_REMITTANCE_RECIEVE_CODE } = storageKeys;
    setTTIStartTime({
      key: isSent({ flow }) ? TTI_START_REMITTANCE_PARTNER_DETAILS : TTI_START_REMITTANCE_RECIEVE_CODE,
    });
    begin(partner);
  };
  return (
    <RemittanceFrame
      heading={texts.PADALA}
      subHeading={flow}
      screenName={screenName}
      startKey={storageKeys.TTI_START_REMITTANCE_TRANSACTION_TYPE}
      componentName={ttiComponentNames.REMITTANCE_ACTIVITY.remittancePartnerSelection}
      flow={flow}
      testID="remittance-partner"
    >
      <LocationBanners
        screenName={screenName}
        screenNamesForBanner={[screenName, `${screenName}_${eServiceType}`]}
        service={service}
        useCase={USE_CASE.DEFAULT}
        isShouldRunTTI
      />
      <ListHeading title={texts.CHOOSE_PARTNER} />
      <Partners flow={flow} data={data} onPress={({ partner }) => choose(partner)} testID="remittance-partner" />
    </RemittanceFrame>
  );
};

export default RemittancePartner;
