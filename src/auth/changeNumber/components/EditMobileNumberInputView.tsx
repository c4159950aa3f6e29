import { Text, View } from 'react-native';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { MobileNumberField } from '@/auth/components/MobileNumberField';
import { signInTexts } from '@/auth/signInTexts';
import { testIds } from '@/auth/testIds';
import { useGoBack } from '@/core/useGoBack';
import { formatMobileNumber, PhonePrefix } from '@/core/values/mobileNumbers';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface EditMobileNumberInputViewProps {
  /** Ten digits. */
  oldNumber: string;
  mobileInput: string;
  onInputChange: (text: string) => void;
  onSubmit: () => void;
  error: string;
  verifying: boolean;
}

/** Asks for the new number of an account. */
export const EditMobileNumberInputView = ({
  oldNumber,
  mobileInput,
  onInputChange,
  onSubmit,
  error,
  verifying,
}: EditMobileNumberInputViewProps) => {
  const styles = useStyles();
  const goBack = useGoBack();
  return (
    <>
      <LoadingModal show={verifying} message={texts.VERIFYING_NUMBER} onCloseModal={goBack} />
      <ZTPublicScreenHeader title={texts.MAGPALIT_NG_NUMER} subtitle={texts.I_TYPE_ANG_BAGONG_NUMBER} />
      <View style={styles.old}>
        <Text style={styles.oldLabel}>{texts.OLD_MOBILE_NUMBER}</Text>
        <Text style={styles.oldNumber}>{`${PhonePrefix} ${formatMobileNumber(oldNumber)}`}</Text>
      </View>
      <MobileNumberField
        label={texts.NEW_MOBILE_NUMBER}
        value={mobileInput}
        onInputChange={onInputChange}
        bottomLabel={signInTexts.TEN_DIGITS_PLEASE}
        onSubmit={onSubmit}
        error={error}
        textInputID={testIds.NEW_NUMBER_SCREEN.TXT_INPUT}
      />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  old: {
    ...Containers.rowBetweenCenter,
    flexWrap: 'wrap',
    gap: 8,
    marginVertical: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  oldLabel: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  oldNumber: { ...Typography.semiBoldText, ...TextSize.lead, color: theme.textHigh },
}));
