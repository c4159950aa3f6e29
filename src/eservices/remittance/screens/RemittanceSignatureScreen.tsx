import { useState } from 'react';
import { ScrollView } from 'react-native';
import { submit_signature } from '@/analytics/events/eservices';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { PictureBox } from '@/eservices/remittance/components/capture/PictureBox';
import { SignaturePad } from '@/eservices/remittance/components/capture/SignaturePad';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { saveForm } from '@/eservices/remittance/components/saveForm';
import { signatureEntry } from '@/eservices/remittance/rules/entries';
import { withEntries } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';

const screenName = screenNames.Remittance.RemittanceSignatureActivity;

/** The customer signs. */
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
    <RemittanceFrame
      heading={title}
      subHeading={partner.long_name}
      screenName={screenName}
      startKey={storageKeys.TTI_START_REMITTANCE_FORM_FIELDS}
      provider={partner.long_name}
      flow={flow}
      hasWallet={false}
      testID="remittance-signature"
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ZTPublicScreenHeader title={texts.SIGNATURE} subtitle={texts.HAND_OVER} customContainer={styles.labels} />
        <PictureBox
          label={title}
          picture={image}
          words={[texts.TAP_TO_SIGN, texts.SIGN_AGAIN]}
          icon={iconNames.PEN}
          onPress={() => setSigning(true)}
          testID="remittance-signature-box"
        />
      </ScrollView>
      <EntryFoot isComplete={Boolean(image)} hint="" onPress={save} testID="remittance-signature-save-btn" />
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
    </RemittanceFrame>
  );
};

export default remittanceScreen(RemittanceSignatureScreen);

const styles = {
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 24 },
  labels: { paddingBottom: 16 },
} as const;
