import { navigate } from '@/core/navigation';
import { handlePaySupplierNavigation } from '@/scanner/components/suppliers/handlePaySupplierNavigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

/** Opens the scanner for paying suppliers by QR code. Before the first time, the owner takes a tour. */
export const openSupplierScanner = () => {
  if (arePaySuppliersUnlocked()) handlePaySupplierNavigation();
  else navigate('LD2AwarenessStack');
};

/** Opens the scanner if the store has paid a supplier before. Otherwise, it opens the list of suppliers. */
export const openPaySuppliers = () => handlePaySupplierNavigation({ checkForTransaction: true });
