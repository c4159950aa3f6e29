import { ScrollView, Text, View } from 'react-native';
import { FormFieldType } from '@/contract/eServices';
import { iconNames } from '@/contract/names/iconNames';
import type { PaymentInProgress } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isRewardDisocuntType, isTelcoCategory, isWallets } from '@/core/eServices/serviceTests';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { DetailLine } from '@/eservices/components/DetailLine';
import { dueOf } from '@/eservices/load/rules/chosenProduct';
import { loadTexts as texts } from '@/eservices/load/texts';
import { isAPhoneNumber, writtenEntry } from '@/eservices/rules/billForm';
import { isByMobileNumber, shownMobile, shownNumber } from '@/eservices/rules/customerNumber';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SaleDetailsProps {
  purchase: PaymentInProgress;
  testID: string;
}

const CashInRows = ({ formField = [] }: PaymentInProgress) => {
  const fields = formField.filter(({ label }) => label);
  return fields.map((field, index) => {
    const { key, label = '', title, value } = field;
    const isLast = index === fields.length - 1;
    const shown = () => {
      if (key === FormFieldType.AMOUNT) return getFormattedPesos(value || 0);
      const isMobile = key === FormFieldType.TO_ACCOUNT_ID && isAPhoneNumber(field);
      return isMobile && !isLast ? shownMobile(String(value ?? '')) : writtenEntry(field);
    };
    return <DetailLine key={key} label={isLast ? label : title || label} value={shown()} />;
  });
};

const ProductRows = (purchase: PaymentInProgress) => {
  const styles = useStyles();
  const { selectedMerchant, inputNumber = '', sku = '', amount, skuDescription, promoInfo = {} } = purchase;
  const isMobile = isByMobileNumber(selectedMerchant);
  const isDiscount = isRewardDisocuntType(promoInfo.reward_type);
  const worth = getFormattedPesos(promoInfo.discount ?? 0);
  return (
    <>
      <DetailLine
        label={isMobile ? appStrings.MOBILE_NUMBER : appStrings.ACCOUNT_NUMBER}
        value={shownNumber(selectedMerchant, inputNumber)}
      />
      <Text style={styles.heading}>{texts.PAYMENT_OVERVIEW}</Text>
      <DetailLine label={sku} value={getFormattedPesos(amount ?? 0)} text={skuDescription} />
      {promoInfo.campaign ? (
        <DetailLine
          icon={<FAIcon icon={iconNames.TAG} size={14} color={styles.strong.color} />}
          label={promoInfo.value ?? ''}
          value={isDiscount ? `- ${worth}` : worth}
          end={!isDiscount && <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={15} height={15} />}
          text={promoInfo.validUntil && `${texts.VALID_UNTIL} ${toShortDate(promoInfo.validUntil)}`}
        />
      ) : null}
      <DetailLine label={appStrings.TOTAL} value={getFormattedPesos(dueOf(purchase))} isStrong />
    </>
  );
};

/** Shows what is sold, to whom and for how much. */
export const SaleDetails = ({ purchase, testID }: SaleDetailsProps) => {
  const styles = useStyles();
  const { eService, name, sku = '', selectedMerchant = {} } = purchase;
  const isCashIn = isWallets(eService);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} {...getID(testID)}>
      <View style={styles.head}>
        <ZTImage source={{ uri: selectedMerchant.image_url }} customStyles={styles.logo} />
        <Text style={styles.title}>
          {isCashIn
            ? name
            : [isTelcoCategory(selectedMerchant.category) ? appStrings.LOAD : name, sku].filter(Boolean).join(' ')}
        </Text>
      </View>
      {isCashIn ? <CashInRows {...purchase} /> : <ProductRows {...purchase} />}
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  /** Fills the space above the buttons. A long list scrolls. */
  page: { flexGrow: 1, height: 0 },
  content: { paddingHorizontal: 14, paddingBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 8 },
  logo: { width: 40, height: 40, borderRadius: 8 },
  title: { ...Typography.boldText, flex: 1, fontSize: 17, lineHeight: 24, color: theme.textHigh },
  heading: { ...Typography.boldText, paddingTop: 12, fontSize: 13, lineHeight: 20, color: theme.textMid },
  strong: { color: theme.textHigh },
}));
