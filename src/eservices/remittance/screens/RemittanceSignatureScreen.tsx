import { useState } from 'react';
import { submit_signature } from '@/analytics/events/eservices';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { PictureBox } from '@/eservices/remittance/components/PictureBox';
import { RemittanceForm } from '@/eservices/remittance/components/RemittanceForm';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { SignaturePad } from '@/eservices/remittance/components/SignaturePad';
import { saveForm } from '@/eservices/remittance/components/saveForm';
import { signatureEntry } from '@/eservices/remittance/rules/entries';
import { withEntries } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';

const screenName = screenNames.Remittance.RemittanceSignatureActivity;

const RemittanceSignatureScreen = ({ remittance, navigation }: RemittanceScreenProps<'RemittanceSignatureScreen'>) => {
  const { partner, flow, title = '', group_title, group = '', inputData } = remittance;
  const [image, setImage] = useState(inputData?.[group]?.image);
  const [isSigning, setSigning] = useState(false);
  const save = () => {
    const fields = [signatureEntry(remittance)];
    submit_signature({
      parameters: { flow, group_title, provider: partner.long_name, current_screen_name: screenName },
    });
    const entered = withEntries(remittance, fields, { image });
    saveForm({ remittance, screenName, fields, entered, navigation });
  };
  return (
    <>
      <RemittanceForm
        remittance={remittance}
        screenName={screenName}
        heading={texts.SIGNATURE}
        text={texts.HAND_OVER}
        isComplete={Boolean(image)}
        onSave={save}
        testID="remittance-signature"
      >
        <PictureBox
          label={title}
          picture={image}
          words={[texts.TAP_TO_SIGN, texts.SIGN_AGAIN]}
          icon={iconNames.PEN}
          onPress={() => setSigning(true)}
          testID="remittance-signature-box"
        />
      </RemittanceForm>
      {isSigning && (
        <SignaturePad
          screenName={screenName}
          onBackClicked={() => setSigning(false)}
          onSignatureSuccessCallback={(path) => {
            setImage(path);
            setSigning(false);
          }}
        />
      )}
    </>
  );
};

export default remittanceScreen(RemittanceSignatureScreen);
