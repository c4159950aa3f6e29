import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { finalized_amount } from '@/analytics/events/eservices';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { eServiceTypes } from '@/contract/settings';
import { isEmpty } from '@/core/values/isEmpty';
import { DynamicView } from '@/eservices/components/DynamicView';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { formTexts } from '@/eservices/formTexts';
import { FeeNotice } from '@/eservices/remittance/components/form/FeeNotice';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { saveForm } from '@/eservices/remittance/components/saveForm';
import { useProcessingFee } from '@/eservices/remittance/requests/useProcessingFee';
import { followCopies, openFields, withBox } from '@/eservices/remittance/rules/entries';
import { isFeeField } from '@/eservices/remittance/rules/fee';
import { isSent, withEntries } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { useSpendable } from '@/eservices/requests/useSpendable';
import { checkAndEnableCheckoutButton, getOwnNumber } from '@/eservices/rules/billForm';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { WalletTopUpModal } from '@/wallet/components/WalletTopUpModal';

const screenName = screenNames.Remittance.FormFieldsScreen;

/** One group of the partner's form, or a part of it. */
const PartnerFormFields = ({ remittance, navigation }: RemittanceScreenProps<'PartnerFormFields'>) => {
  const { partner, flow, title = '', inputData } = remittance;
  const [fields, setFields] = useState(() => openFields(remittance));
  const [ownNumber] = useState(getOwnNumber);
  const entered = withEntries(remittance, fields);
  const hasFee = isSent(remittance) && fields.some(isFeeField);
  const fee = useProcessingFee(hasFee ? entered : undefined);
  const spendable = useSpendable(eServiceTypes.DB_FINANCE);
  const isShort = fee?.status === 'loaded' && fee.data.total > spendable;
  const [isTopUpOffered, offerTopUp] = useState(false);
  useEffect(() => offerTopUp(isShort), [isShort]);

  const isFilled = checkAndEnableCheckoutButton(fields, ownNumber);
  const isMissing = fields.some(({ required, value }) => required && isEmpty(value));
  const save = () => {
    if (fee) finalized_amount({ parameters: { flow, provider: partner.long_name, current_screen_name: screenName } });
    saveForm({ remittance, screenName, fields, entered: followCopies(entered), navigation });
  };
  return (
    <RemittanceFrame
      heading={title}
      subHeading={partner.long_name}
      screenName={screenName}
      startKey={storageKeys.TTI_START_REMITTANCE_FORM_FIELDS}
      provider={partner.long_name}
      flow={flow}
      hasWallet={hasFee}
      testID="remittance-form"
    >
      {fields.length ? (
        <ScrollView style={styles.page} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
          <DynamicView
            formFields={fields}
            onDataFilled={(_, changed) => setFields(changed)}
            onChecked={(_, position, isChecked = true) => setFields(withBox(fields, position, isChecked, inputData))}
            screenName={screenName}
            provider={partner.long_name}
            dynamicViewID="remittance"
          />
          {fee && <FeeNotice {...{ fee, partner, isShort }} />}
        </ScrollView>
      ) : (
        <ZTEmptyList message={texts.NO_FORM} />
      )}
      <EntryFoot
        isComplete={isFilled && fields.length > 0 && (!fee || (fee.status === 'loaded' && !isShort))}
        hint={isMissing ? formTexts.FILL_IN_ALL : ''}
        onPress={save}
        testID="remittance-save-btn"
      />
      {isTopUpOffered && (
        <WalletTopUpModal showTopUpModal setShowTopUpModal={offerTopUp} category={useCases.PeraPadala} />
      )}
    </RemittanceFrame>
  );
};

export default remittanceScreen(PartnerFormFields);

const styles = { page: { flex: 1 }, form: { paddingTop: 12, paddingHorizontal: 14, paddingBottom: 24 } } as const;
