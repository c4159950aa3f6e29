import { envConfig } from '@/core/settings/envConfig';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Dialog } from '@/ui/modals/Dialog';

interface SelectAuthModalProps {
  isVisible: boolean;
  /** Without a decision nothing is to be paid: the phone's back button. */
  onPress: (decision?: string) => void;
}

/** Whether testers choose it. */
export const isRiskChosen = envConfig.SHOW_TRANSACTION_STATUS_MODAL && !envConfig.production;

const decisions = [
  ['AUTH', 'AUTHORIZE'],
  ['ALLOW', 'ALLOW'],
  ['REJECT', 'REJECT'],
] as const;

/** Test builds: what the service is to decide of a payment's risk. */
export const SelectAuthModal = ({ isVisible, onPress }: SelectAuthModalProps) => (
  <Dialog
    isDark
    isVisible={isVisible}
    onCloseModal={null}
    onRequestClose={() => onPress()}
    title="Select Required Auth"
  >
    {decisions.map(([label, decision]) => (
      <LargeButton key={label} isPlain label={label} onPress={() => onPress(decision)} buttonTestID={`${label}_BTN`} />
    ))}
  </Dialog>
);
