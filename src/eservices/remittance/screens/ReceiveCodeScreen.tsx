import { useState } from 'react';
import { View } from 'react-native';
import { setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { reportCheckout } from '@/eservices/remittance/components/events';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { getModifiedGroups } from '@/eservices/remittance/rules/groups';
import { keepRemittance } from '@/eservices/remittance/state/remittance';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';

/** Asks for the code with which the customer collects the money. */
const ReceiveCodeScreen = ({ remittance, navigation }: RemittanceScreenProps<'ReceiveCodeScreen'>) => {
  const { partner, flow, receiveCode = '' } = remittance;
  const [code, setCode] = useState(receiveCode);
  const goOn = () => {
    keepRemittance({ ...remittance, receiveCode: code });
    // Some partners pay out money for the code alone.
    if (!getModifiedGroups(remittance).length) {
      reportCheckout(remittance);
      setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_CONFIRM_DETAILS });
      return navigation.navigate('RemittanceConfirmDetailsScreen');
    }
    setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_PARTNER_DETAILS });
    navigation.navigate('DetailsGrouping');
  };
  return (
    <RemittanceFrame
      heading={partner.long_name}
      subHeading={flow}
      screenName={screenNames.Remittance.ReceiveCodeActivity}
      startKey={storageKeys.TTI_START_REMITTANCE_RECIEVE_CODE}
      componentName={ttiComponentNames.REMITTANCE_ACTIVITY.remittanceRecieveCode}
      provider={partner.long_name}
      hasWallet={false}
      testID="remittance-code"
    >
      <View style={styles.page}>
        <ZTTextInput
          label={texts.CODE}
          value={code}
          onChangeText={setCode}
          placeholder="ex. CXK – 0000–0000"
          bottomLabel={texts.WHERE_THE_CODE_IS}
          autoCapitalize="characters"
          autoCorrect={false}
          autoFocus
          isFSMasked
          textInputID="remittance-code-input"
        />
      </View>
      <EntryFoot
        isComplete={code !== ''}
        hint={texts.ENTER_CODE}
        onPress={goOn}
        testID="remittance-code-continue-btn"
      />
    </RemittanceFrame>
  );
};

export default remittanceScreen(ReceiveCodeScreen);

const styles = { page: { flex: 1, paddingTop: 12, paddingHorizontal: 14 } } as const;
