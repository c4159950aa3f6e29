import { useEffect, useState } from 'react';
import { finalized_amount } from '@/analytics/events/eservices';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { eServiceTypes } from '@/contract/settings';
import { useDraft } from '@/core/drafts';
import { DynamicView } from '@/eservices/components/DynamicView';
import { FeeNotice } from '@/eservices/remittance/components/FeeNotice';
import { RemittanceForm } from '@/eservices/remittance/components/RemittanceForm';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { saveForm } from '@/eservices/remittance/components/saveForm';
import { useProcessingFee } from '@/eservices/remittance/requests/useProcessingFee';
import { openFields, updateCopiedValues, withCheckbox } from '@/eservices/remittance/rules/entries';
import { isFeeField } from '@/eservices/remittance/rules/fee';
import { isSent, withEntries } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { useSpendable } from '@/eservices/requests/useSpendable';
import { checkAndEnableCheckoutButton, getOwnNumber, missingHint } from '@/eservices/rules/billForm';
import { draftOf } from '@/eservices/rules/draftOf';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { WalletTopUpModal } from '@/wallet/components/WalletTopUpModal';

const screenName = screenNames.Remittance.FormFieldsScreen;

/** Shows the fields of one group or sub-group in the partner's form. */
const PartnerFormFields = ({ remittance, navigation }: RemittanceScreenProps<'PartnerFormFields'>) => {
  const { partner, flow, inputData, group, subgroup_key = '' } = remittance;
  const draft = draftOf({ selectedMerchant: remittance });
  const [fields, setFields] = useDraft(`${draft} ${group} ${subgroup_key}`, () => openFields(remittance));
  const [ownNumber] = useState(getOwnNumber);
  const entered = withEntries(remittance, fields);
  const hasFee = isSent(remittance) && fields.some(isFeeField);
  const fee = useProcessingFee(hasFee ? entered : undefined, { isTyping: true });
  const spendable = useSpendable(eServiceTypes.DB_FINANCE);
  const isShort = fee?.status === 'loaded' && fee.data.total > spendable;
  const [isTopUpOffered, offerTopUp] = useState(false);
  useEffect(() => offerTopUp(isShort), [isShort]);

  const isFilled = checkAndEnableCheckoutButton(fields, ownNumber);
  const save = () => {
    if (fee) finalized_amount({ parameters: { flow, provider: partner.long_name, current_screen_name: screenName } });
    saveForm({ remittance, screenName, fields, entered: updateCopiedValues(entered), navigation });
  };
  return (
    <>
      <RemittanceForm
        remittance={remittance}
        screenName={screenName}
        hasWallet={hasFee}
        isComplete={isFilled && fields.length > 0 && (!fee || (fee.status === 'loaded' && !isShort))}
        hint={missingHint(fields, ownNumber)}
        onSave={save}
        testID="remittance-form"
      >
        {fields.length ? (
          <DynamicView
            formFields={fields}
            onDataFilled={(_, changed) => setFields(changed)}
            onChecked={(_, position, isChecked = true) =>
              setFields(withCheckbox(fields, position, isChecked, inputData))
            }
            screenName={screenName}
            provider={partner.long_name}
            dynamicViewID="remittance"
          />
        ) : (
          <ZTEmptyList message={texts.NO_FORM} />
        )}
        {fee && <FeeNotice fee={fee} isShort={isShort} />}
      </RemittanceForm>
      {isTopUpOffered && (
        <WalletTopUpModal showTopUpModal setShowTopUpModal={offerTopUp} category={useCases.PeraPadala} />
      )}
    </>
  );
};

export default remittanceScreen(PartnerFormFields);
