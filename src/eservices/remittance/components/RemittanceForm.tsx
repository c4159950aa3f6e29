import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import type { Remittance } from '@/eservices/remittance/rules/groups';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { RemittanceFrame } from './RemittanceFrame';

interface RemittanceFormProps {
  remittance: Remittance;
  screenName: string;
  hasWallet?: boolean;
  /** Explains what to enter, if the fields' labels don't. */
  heading?: string;
  text?: string;
  isComplete: boolean;
  /** Says what is still missing in the form. */
  hint?: string;
  onSave: () => void;
  testID: string;
  children: ReactNode;
}

/** The frame of each form in a remittance, with the button to save it. */
export const RemittanceForm = ({
  remittance: { partner, flow, title = '' },
  screenName,
  hasWallet = false,
  heading,
  text,
  isComplete,
  hint = '',
  onSave,
  testID,
  children,
}: RemittanceFormProps) => (
  <RemittanceFrame
    heading={title}
    subHeading={partner.long_name}
    startKey={storageKeys.TTI_START_REMITTANCE_FORM_FIELDS}
    provider={partner.long_name}
    flow={flow}
    screenName={screenName}
    hasWallet={hasWallet}
    testID={testID}
  >
    <ScrollView style={styles.page} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      {heading && <ZTPublicScreenHeader title={heading} subtitle={text} customContainer={styles.heading} />}
      {children}
    </ScrollView>
    <EntryFoot isComplete={isComplete} hint={hint} onPress={onSave} testID={`${testID}-save-btn`} />
  </RemittanceFrame>
);

const styles = {
  page: { flex: 1 },
  form: { flexGrow: 1, paddingTop: 12, paddingHorizontal: 14, paddingBottom: 24 },
  heading: { paddingBottom: 16 },
} as const;
