import { ScrollView } from 'react-native';
import type { StorePartnerEntry } from '@/contract/records/remittance';
import { toBoolean } from '@/core/values/typeTests';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Group } from './Group';

interface PartnersProps {
  flow: string;
  data: readonly StorePartnerEntry[];
  onPress: (entry: StorePartnerEntry) => void;
  testID: string;
}

const types = Object.values(ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES);

/** The list of partners that send or pay out money for this store. */
export const Partners = ({ flow, data, onPress, testID }: PartnersProps) => {
  const type = types.find(({ label }) => label === flow);
  const isOpen = ({ is_enabled, partner }: StorePartnerEntry) => toBoolean(is_enabled) && Boolean(partner);
  if (!data.some(isOpen)) return <ZTEmptyList message={texts.NO_PARTNERS} />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {data.map((entry, index) =>
        isOpen(entry) ? (
          <Group
            key={entry.id}
            title={entry.partner.long_name}
            description={type?.partnerDescription(entry.partner.short_name || entry.partner.long_name)}
            icon={entry.partner.logo_url}
            onPress={() => onPress(entry)}
            testID={`${testID}-${index}-${entry.partner.long_name}`}
          />
        ) : null,
      )}
    </ScrollView>
  );
};

const styles = { list: { paddingHorizontal: 14, paddingBottom: 24 } } as const;
