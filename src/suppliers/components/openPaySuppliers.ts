import { navigate } from '@/core/navigation';
import { handlePaySupplierNavigation } from '@/scanner/components/suppliers/handlePaySupplierNavigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

/** Opens the scanner for paying suppliers by QR code. An owner who hasn't taken the tour sees the tour first. */
export const openSupplierScanner = () => {
  if (arePaySuppliersUnlocked()) handlePaySupplierNavigation();
  else navigate('LD2AwarenessStack');
};

/** If the store has paid a supplier before, the scanner opens at once. Other stores first see the list of suppliers. */
export const openPaySuppliers = () => handlePaySupplierNavigation({ checkForTransaction: true });
