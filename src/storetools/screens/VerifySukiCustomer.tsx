import { ScrollView, Text } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { DigitBoxes } from '@/auth/components/DigitBoxes';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useVerifySuki } from '@/storetools/components/contacts/useVerifySuki';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { useSukiStyles } from '@/storetools/components/customers/sukiStyles';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTKeypad } from '@/ui/keypad/ZTKeypad';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const ids = customerTestIds.VERIFY_SUKI_SCREEN_TEST_ID;
const codeLength = 6;
/** Does nothing after the last digit, because the owner sends the code with the button. */
const waitForButton = () => {};

/** Asks the owner for the code that confirms a new customer's number. */
const VerifySukiCustomer = ({ route: { params } }: ScreenProps<'VerifySukiCustomer'>) => {
  const styles = useStyles();
  const { sukiFormContainer } = useSukiStyles();
  const entry = useDigitEntry(codeLength, waitForButton);
  const { verifySuki, loading } = useVerifySuki(params.contact, entry.refuse);
  return (
    <SukiFrame
      title={texts.NEW_SUKI_DETAILS}
      screenName="VerifySukiCustomerActivity"
      foot={
        <>
          <LargeButton
            label={appStrings.CONTINUE}
            onPress={() => entry.isRefused || verifySuki(entry.digits.join(''))}
            buttonStyles={!entry.isFilled && styles.incomplete}
            textStyles={!entry.isFilled && styles.incompleteLabel}
            buttonTestID={ids.CONTINUE_BTN}
          />
          <ZTKeypad keypadOnScreen isBottomsheet onKeyPress={entry.onKeyPress} testID={`${ids.OTP}-key-`} />
        </>
      }
    >
      <ScrollView contentContainerStyle={sukiFormContainer}>
        <Text style={styles.title}>{texts.SUKI_OTP}</Text>
        <DigitBoxes entry={entry} isInputLocked={loading} isBottomsheet testID={ids.OTP} />
        <Text style={styles.text} {...getFullStoryClass()}>
          {texts.TYPE_OTP}
          <Text style={styles.number}>{params.contact.phone_number}</Text>
        </Text>
      </ScrollView>
      <LoadingModal show={loading} message={appStrings.LOADING} />
    </SukiFrame>
  );
};

export default VerifySukiCustomer;

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, paddingBottom: 10, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, paddingTop: 10, color: theme.textMid },
  number: { textDecorationLine: 'underline' },
  incomplete: { backgroundColor: theme.highlight },
  incompleteLabel: { color: theme.textDisabled },
}));
