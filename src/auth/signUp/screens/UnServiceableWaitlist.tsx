import { useState } from 'react';
import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { LabelHeader } from '@/auth/signUp/components/LabelHeader';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import { WaitlistItem } from '@/auth/signUp/components/WaitlistItem';
import { tellNotSaved, useUpdateSurveyByMobile } from '@/auth/signUp/requests/useUpdateSurveyByMobile';
import { LIST_HEADER_PROPS, WAIT_LIST_HEADER, waitlistItems } from '@/auth/signUp/rules/waitlistTable';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { testIds } from '@/auth/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { TextSize } from '@/ui/styles/typography';

const current_screen_name = screenNames.UnserviceableWaitlistActivity;
const { TITLE, LIST_TITLE, JOIN_BUTTON, SUPPLIER_INPUT } = testIds.UNSERVICEABLE_WAITLIST;

/** Lets an owner join the waiting list if the service doesn't reach the store's place yet. */
const UnServiceableWaitlist = ({ route }: ScreenProps<'UnServiceableWaitlist'>) => {
  const { mobileNumber, record } = route.params;
  const [selectedItems, setSelectedItems] = useState<readonly string[]>([]);
  const [otherSupplier, setOtherSupplier] = useState('');
  const [isThanksShown, setThanksShown] = useState(false);
  const { callUpdateSurveyByMobile, loading } = useUpdateSurveyByMobile({
    onCompleted: () => setThanksShown(true),
    onError: tellNotSaved,
  });

  const toggle = (name: string) =>
    setSelectedItems(
      selectedItems.includes(name) ? selectedItems.filter((each) => each !== name) : [...selectedItems, name],
    );

  const join = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.SUBMIT, current_screen_name } });
    callUpdateSurveyByMobile({
      mobile: mobileNumber,
      formData: getRegisterObject(record),
      isWaitlisted: true,
      suppliers: [...selectedItems, otherSupplier.trim()].filter(Boolean),
    });
  };

  return (
    <SignUpFrame
      screenName={current_screen_name}
      footer={
        <LargeButton
          label={texts.JOIN_THE_WAITLIST}
          onPress={join}
          isDisabled={!selectedItems.length && !otherSupplier.trim()}
          isLoading={loading}
          buttonTestID={JOIN_BUTTON}
        />
      }
    >
      <ZTPublicScreenHeader
        title={WAIT_LIST_HEADER.header}
        subtitle={WAIT_LIST_HEADER.subHeader}
        customContainer={styles.header}
        testID={TITLE}
      />
      <ZTPublicScreenHeader
        title={LIST_HEADER_PROPS.listHeader}
        subtitle={LIST_HEADER_PROPS.listSubHeader}
        titleStyles={styles.listTitle}
        customContainer={styles.listHeader}
        testID={LIST_TITLE}
      />
      <View style={styles.list}>
        {waitlistItems.map((item) => (
          <WaitlistItem key={item.name} item={item} onSelectItem={toggle} selectedItems={selectedItems} />
        ))}
      </View>
      <LabelHeader title={texts.KUNG_NAMIMILI_KA_SA_IBA_PANG} customStyle={styles.prompt} />
      <ZTTextInput
        placeholder={texts.SUPPLIER_NAME}
        value={otherSupplier}
        onChangeText={setOtherSupplier}
        containerStyles={styles.field}
        textInputID={SUPPLIER_INPUT}
      />
      <SignUpModal
        isVisible={isThanksShown}
        setVisibility={setThanksShown}
        title={texts.YOU_ARE_ON_THE_WAITLIST}
        subtitle={texts.ASAHAN_NA_MAUUNA_KAYO}
        note={texts.MANATILING_UPDATED_SA_ZENTARO}
        screenName={current_screen_name}
      />
    </SignUpFrame>
  );
};

export default UnServiceableWaitlist;

const styles = {
  header: { paddingBottom: 16 },
  listTitle: { ...TextSize.lead },
  listHeader: { paddingBottom: 8 },
  list: { gap: 4 },
  prompt: { paddingTop: 20 },
  field: { paddingTop: 8 },
};
