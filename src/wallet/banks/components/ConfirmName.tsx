import { type Ref, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { useDraft } from '@/core/drafts';
import { navigate } from '@/core/navigation';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TextLink } from '@/ui/buttons/pressables';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { bankTexts as texts } from '@/wallet/banks/texts';

interface ConfirmNameProps {
  sheetRef: Ref<BottomSheet>;
  handleConfirmName: (firstName: string, lastName: string) => void;
  handlePopUpClose: () => void;
}

type Field = 'firstName' | 'lastName';

/** Asks for the name on the bank account. When the sheet opens again, the typed name is still there. */
export const ConfirmName = ({ sheetRef, handleConfirmName, handlePopUpClose }: ConfirmNameProps) => {
  const styles = useStyles();
  const [names, setNames] = useDraft('name at the bank', { firstName: '', lastName: '' });
  const [missing, setMissing] = useState<Field>();
  const isTyping = useKeyboardListener();

  const field = (name: Field, label: string, reason: string) => (
    <ZTTextInput
      label={label}
      value={names[name]}
      onChangeText={(text) => {
        setMissing(undefined);
        setNames((before) => ({ ...before, [name]: text }));
      }}
      autoCapitalize="words"
      isFSMasked
      error={missing === name ? reason : undefined}
      textInputID={`confirm-name-${name}`}
    />
  );
  const submit = () => {
    const empty = (['firstName', 'lastName'] as const).find((name) => !names[name]);
    setMissing(empty);
    if (!empty) handleConfirmName(names.firstName, names.lastName);
  };
  const readConsent = () => {
    handlePopUpClose();
    navigate('DataConsentForm');
  };
  return (
    <ZTBottomSheet
      ref={sheetRef}
      maxHeight={isTyping ? 572 : 500}
      hasDraggableIcon={false}
      showCloseButton={false}
      onBackgroundClose={handlePopUpClose}
      testID="confirm-name"
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.title} accessibilityRole="header">
          {texts.WHOSE_ACCOUNT}
        </Text>
        <Text style={styles.text}>{texts.WHOSE_ACCOUNT_CONTENT}</Text>
        {field('firstName', appStrings.FIRST_NAME, texts.FIRST_NAME_REQUIRED)}
        {field('lastName', appStrings.LAST_NAME, texts.LAST_NAME_REQUIRED)}
        <Text style={styles.text}>
          {`${texts.NAME_AGREEMENT} `}
          <TextLink style={styles.link} onPress={readConsent} accessibilityRole="link">
            {texts.DATA_CONSENT_FORM}
          </TextLink>
          .
        </Text>
        <LargeButton label={appStrings.CONTINUE} onPress={submit} buttonTestID="confirm-name-continue" />
        <LargeButton isPlain label={appStrings.NOT_NOW} onPress={handlePopUpClose} />
      </ScrollView>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { gap: 12, paddingTop: 24, paddingHorizontal: 20, paddingBottom: 8 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  link: { ...Typography.boldText, fontSize: 13, color: theme.textPrimary },
}));
