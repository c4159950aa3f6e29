import { useState } from 'react';
import { appStrings } from '@/core/appStrings';
import { EntryHint } from '@/eservices/components/form/EntryFoot';
import { formTexts } from '@/eservices/formTexts';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';

interface InsuranceRegistrationButtonContainerProps {
  isEnabled?: boolean;
  onPress: () => void;
  label?: string;
  /** Leaves without saving. */
  onCancel?: () => void;
}

/** The button to continue. The owner first has to confirm that the details are right. */
export const InsuranceRegistrationButtonContainer = ({
  isEnabled = true,
  onPress,
  label = appStrings.CONTINUE,
  onCancel,
}: InsuranceRegistrationButtonContainerProps) => {
  const [isConfirmed, setConfirmed] = useState(false);
  return (
    <ScreenFoot>
      <ZTCheckbox
        data={{ label: texts.KINUKUMPIRMA_KO_NA_TAMA_ANG_MGA_DETALYE }}
        onChecked={(_item, _position, isChecked) => setConfirmed(isChecked)}
        wrapperStyles={{ marginBottom: 0 }}
        ztCheckboxID="insurance-confirm"
      />
      {isConfirmed && !isEnabled && <EntryHint hint={formTexts.FILL_IN_ALL} />}
      <LargeButton
        label={label}
        onPress={onPress}
        isDisabled={!isEnabled || !isConfirmed}
        buttonTestID="insurance-continue-btn"
      />
      {onCancel && (
        <LargeButton isPlain label={appStrings.CANCEL} onPress={onCancel} buttonTestID="insurance-cancel-btn" />
      )}
    </ScreenFoot>
  );
};
