import { fill_up_signup_step, submit_requirement } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { SignupNextButton } from '@/auth/signUp/components/SignupNextButton';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { locationTexts } from '@/profile/rules/locationTexts';
import { ZTTextArea } from '@/ui/fields/ZTTextArea';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { LoadingModal } from '@/ui/modals/LoadingModal';

const current_screen_name = screenNames.SignUpActivity;

const lines = {
  home_details: { label: locationTexts.HOME_DETAILS_LABEL, placeholder: locationTexts.HOME_DETAILS_PLACEHOLDER },
  street: { label: locationTexts.STREET_LABEL, placeholder: locationTexts.STREET_PLACEHOLDER },
  subdivision: { label: locationTexts.SUBDIVISION_LABEL, placeholder: locationTexts.SUBDIVISION_PLACEHOLDER },
} as const;
type Line = keyof typeof lines;
const names = Object.keys(lines) as Line[];

/** Asks for the details of an address after its province, city and locality were chosen. */
const StoreAddress2 = ({ route, navigation }: ScreenProps<'StoreAddress2'>) => {
  const { dataObject } = route.params;
  const [address, setAddress] = useDraft('store address', () => {
    const { home_details = '', street = '', subdivision = '', landmark = '' } = dataObject ?? {};
    return { home_details, street, subdivision, landmark };
  });
  const { home_details, street, subdivision, landmark } = address;
  const { locality = '', city = '', province = '', stepsCompleted = '' } = dataObject ?? {};
  const composedAddress = `${home_details}, ${street} St. ,${subdivision}, ${locality}, ${city}, ${province} (${landmark})`;

  const tellInFront = useTellInFront();
  const { callUpdateStoreByUsername, loading } = useUpdateStoreByUsername({
    onCompleted: () => {
      submit_requirement({ parameters: { use_case: useCases.StoreAddress, current_screen_name } });
      tellInFront(() =>
        navigation.navigate('CompleteStoreProfile', {
          dataObject: { ...dataObject, ...address, composedAddress, stepsCompleted: `${stepsCompleted} storeAdress` },
          ttiTimeStart: getCurrentTime(),
        }),
      );
    },
  });

  const saveAddress = () => {
    fill_up_signup_step({ parameters: { current_screen_name } });
    if (!dataObject) return;
    fill_up_signup_step({
      parameters: { Source: 'checkout', current_screen_name: screenNames.CompleteStoreProfileActivity },
    });
    callUpdateStoreByUsername({ address: composedAddress, city, homeDetails: home_details, landmark, subdivision });
  };

  const change = (name: keyof typeof address) => (text: string) =>
    setAddress((before) => ({ ...before, [name]: text }));
  return (
    <SignUpFrame
      screenName={current_screen_name}
      footer={
        <SignupNextButton onPress={saveAddress} enableNextButton={Boolean(home_details.trim() && street.trim())} />
      }
    >
      <SignUpHeader title={locationTexts.STORE_ADDRESS} description={locationTexts.STORE_ADDRESS_HINT} />
      {names.map((name) => (
        <ZTTextInput
          key={name}
          {...lines[name]}
          value={address[name]}
          onChangeText={change(name)}
          hasClearButton
          onClearText={() => change(name)('')}
          isFSMasked
          textInputID={`store-address-${name}`}
        />
      ))}
      <ZTTextArea
        label={locationTexts.LANDMARKS}
        value={landmark}
        onChangeText={change('landmark')}
        placeholder={locationTexts.ENTER_LANDMARKS}
        numberOfLines={3}
        characterLimit={0}
        textAreaID="store-address-landmark"
      />
      <LoadingModal show={loading} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default StoreAddress2;
