import { envConfig } from '@/core/settings/envConfig';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Dialog } from '@/ui/modals/Dialog';

interface SelectAuthModalProps {
  isVisible: boolean;
  /** `decision` is missing if the phone's back button closed the dialog. Then nothing is paid. */
  onPress: (decision?: string) => void;
}

/** True if testers choose the result of the risk check. */
export const isRiskChosen = envConfig.SHOW_TRANSACTION_STATUS_MODAL && !envConfig.production;

const decisions = [
  ['AUTH', 'AUTHORIZE'],
  ['ALLOW', 'ALLOW'],
  ['REJECT', 'REJECT'],
] as const;

/** For test builds: the tester chooses what the service decides about a payment's risk. */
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
