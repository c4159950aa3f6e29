/*
 * Shows numbered instructions for paying into a bank account, with the account number in a box
 * between two groups of steps. Both groups come from the top-up in the route params: `read`
 * adjusts each text, `splitSteps` cuts it up, and one numbering runs through both. The screen
 * keeps no state; the account number comes from the config and the reference from the profile.
 * Links in the second group and the button at the foot share one handler for sending the proof.
 */
import { ScrollView, Text, View } from 'react-native';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { getProfile } from '@/profile/rules/profile';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TextLink } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { onSubmitProofPress } from '@/wallet/topUp/components/deposits';
import { TokaraSubHeader } from '@/wallet/topUp/components/TokaraSubHeader';
import { useInstructionsTTI } from '@/wallet/topUp/components/useInstructionsTTI';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';
import { splitSteps } from '@/wallet/topUp/rules/steps';

const screenName = screenNames.TopupTokaraActivity;
/** The name of a way to top up. Only for this one, the owner must give the bank a reference. */
const withReference = 'Top Up sa BDO branch';

/** Replaces the arrow in the service's text with a colon. */
const read = (text = '') => text.replace(' =>', ':');

/** The steps of a deposit. The owner sends the receipt afterwards. */
const TopUpTokara = ({ route: { params } }: ScreenProps<'TopUpTokara'>) => {
  const { selectedTopUp, ttiTimeStart } = params;
  const styles = useStyles();
  // The start time comes with the route params instead of being taken here, so the measured time
  // can include what happened before this screen was mounted.
  useInstructionsTTI({
    current_screen_name: screenName,
    componentName: ttiComponentNames.MY_TOKARA.tokaraTopUpGamitAngBankTransfer,
    ttiTimeStart,
  });
  // A missing top-up gives `undefined`, which `read` turns into an empty string, so `splitSteps`
  // is still handed text.
  const first = splitSteps(read(selectedTopUp?.instructions1));
  // Numbered on from the first group: with three steps in `first`, index 0 here shows as 3 + 0 + 1
  // = 4.
  const second = splitSteps(read(selectedTopUp?.instructions2));
  // Appended to the step at index 2 of `first`, shown as number 3. An empty text adds nothing.
  const bold = read(selectedTopUp?.boldInstructions);
  const sendProof = () => onSubmitProofPress(screenName);
  // Splitting on a pattern with a capture group keeps the links in the result, at odd places.
  // Words, link, words gives the link place 1; a step that opens with a link gets an empty string
  // at place 0, so the link is still at 1.
  return (
    <OrderTemplate headerTitle={texts.TOP_UP_TOKARA_SMALL} screenName={screenName}>
      <ScrollView contentContainerStyle={styles.page}>
        <TokaraSubHeader topUpData={selectedTopUp ?? {}} subHeading={texts.INSTRUCTIONS} />
        {first.map((step, index) => (
          <Text key={step} style={styles.step}>
            {`${index + 1}. ${step}`}
            {index === 2 && bold ? <Text style={styles.bold}>{bold}</Text> : null}
          </Text>
        ))}
        <View style={styles.account}>
          <Text style={styles.step} selectable>
            {`${appStrings.ACCOUNT_NUMBER}: `}
            <Text style={styles.bold}>{envConfig.DEPOSIT_ACCOUNT_NUMBER}</Text>
            {selectedTopUp?.heading === withReference
              ? `\n${appStrings.REFERENCE_NUMBER} ${getProfile().fmcg_profile?.account?.username ?? ''}`
              : ''}
          </Text>
        </View>
        {second.map((step, index) => (
          <Text key={step} style={styles.step}>
            {`${first.length + index + 1}. `}
            {step
              .trimEnd()
              .split(/(https?:\/\/\S+)/)
              .map((part, place) =>
                place % 2 ? (
                  <TextLink key={part} style={styles.link} onPress={sendProof} accessibilityRole="link">
                    {part}
                  </TextLink>
                ) : (
                  part
                ),
              )}
          </Text>
        ))}
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={texts.SUBMIT_PROOF_OF_PAYMENT} onPress={sendProof} buttonTestID="topup-proof-btn" />
      </ScreenFoot>
    </OrderTemplate>
  );
};

export default TopUpTokara;

/**
 * Declared below the component that calls it, which works because the call happens at render,
 * after the module has loaded. `bold` sets no size: it is used inside a `step` text and inherits
 * the size from there.
 */
const useStyles = createStyles((theme) => ({
  page: { gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  step: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  bold: { fontFamily: Typography.boldText.fontFamily, color: theme.primaryText },
  account: { ...cardEdge(theme), padding: 12 },
  link: { textDecorationLine: 'underline', color: theme.textPrimary },
}));
