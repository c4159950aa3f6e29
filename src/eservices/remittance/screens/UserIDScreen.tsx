import { useState } from 'react';
import { submit_receiver_id, submit_sender_id } from '@/analytics/events/eservices';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { DynamicView } from '@/eservices/components/DynamicView';
import { formTexts } from '@/eservices/formTexts';
import { PictureBox } from '@/eservices/remittance/components/PictureBox';
import { RemittanceForm } from '@/eservices/remittance/components/RemittanceForm';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { saveForm } from '@/eservices/remittance/components/saveForm';
import { keepPicture } from '@/eservices/remittance/requests/pictures';
import { isIDComplete, isPhoto, openFields, withPhotos } from '@/eservices/remittance/rules/entries';
import { isBackIDImagePresent, isFrontIDImagePresent } from '@/eservices/remittance/rules/formData';
import { isSent, withEntries } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { recordError } from '@/platform/vendors/crashReports';
import { Toast } from '@/ui/overlays/Toast';
import { uiTexts } from '@/ui/texts';

const screenName = screenNames.Remittance.UserIDActivity;

const sides = [
  { side: 'frontID', isOf: isFrontIDImagePresent, label: texts.FRONT, testID: 'remittance-id-front' },
  { side: 'backID', isOf: isBackIDImagePresent, label: texts.BACK, testID: 'remittance-id-back' },
] as const;

/** Asks for the number of the customer's ID, and for photos of both sides. */
const UserIDScreen = ({ remittance, navigation }: RemittanceScreenProps<'UserIDScreen'>) => {
  const { partner, flow, group_title, group = '', inputData } = remittance;
  const [all] = useState(() => openFields(remittance));
  const [fields, setFields] = useState<typeof all>(() => all.filter((field) => !isPhoto(field)));
  const [photos, setPhotos] = useState(() => {
    const { frontID, backID } = inputData?.[group] ?? {};
    return { frontID, backID };
  });
  const entries = withPhotos([...fields, ...all.filter(isPhoto)], photos, flow);

  const takePhoto = (side: keyof typeof photos) =>
    navigation.navigate('CameraScreen', {
      retrieveImageURI: (uri) =>
        keepPicture(uri).then(
          (picture) => setPhotos((before) => ({ ...before, [side]: picture })),
          (error) => {
            recordError(error);
            Toast({ message: texts.PHOTO_NOT_SAVED });
          },
        ),
    });
  const save = () => {
    const submit = isSent(remittance) ? submit_sender_id : submit_receiver_id;
    submit({ parameters: { flow, group_title, provider: partner.long_name, current_screen_name: screenName } });
    const entered = withEntries(remittance, entries, photos);
    saveForm({ remittance, screenName, fields: entries, entered, navigation });
  };
  return (
    <RemittanceForm
      remittance={remittance}
      screenName={screenName}
      heading={texts.VALID_ID}
      text={texts.PHOTOGRAPH_ID}
      isComplete={isIDComplete(entries, photos)}
      hint={formTexts.FILL_IN_ALL}
      onSave={save}
      testID="remittance-id"
    >
      <DynamicView
        formFields={fields}
        onDataFilled={(_, changed) => setFields(changed)}
        screenName={screenName}
        provider={partner.long_name}
        dynamicViewID="remittance"
      />
      {sides.map(({ side, isOf, label, testID }) =>
        all.some(({ key }) => isOf(key)) ? (
          <PictureBox
            key={side}
            label={label}
            testID={testID}
            picture={photos[side]}
            words={[appStrings.TAKE_PHOTO, uiTexts.TAKE_AGAIN]}
            icon={iconNames.CAMERA}
            onPress={() => takePhoto(side)}
          />
        ) : null,
      )}
    </RemittanceForm>
  );
};

export default remittanceScreen(UserIDScreen);
