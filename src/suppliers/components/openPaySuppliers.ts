import { navigate } from '@/core/navigation';
import { handlePaySupplierNavigation } from '@/scanner/components/suppliers/handlePaySupplierNavigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

/** Suppliers who are paid by their codes: whoever has never done it is shown how first. */
export const openSupplierScanner = () => {
  if (arePaySuppliersUnlocked()) handlePaySupplierNavigation();
  else navigate('LD2AwarenessStack');
};

/** A store that has paid a supplier before goes straight to the scanner, the others to the list of suppliers. */
export const openPaySuppliers = () => handlePaySupplierNavigation({ checkForTransaction: true });
