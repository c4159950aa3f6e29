import { LoadingModal } from '@/ui/modals/LoadingModal';
import { useTheme } from '@/ui/theme/themeContext';

/** Covers the form while it is being saved. */
export const SavingModal = ({ isShown }: { isShown: boolean }) => {
  const { primaryBase } = useTheme();
  return <LoadingModal show={isShown} message=" " loaderColor={primaryBase} customStyles={plain} />;
};

const plain = { borderWidth: 0, backgroundColor: 'transparent' };
