import type { ModalStatus } from '@/eservices/rules/serviceStatus';

interface EServiceMerchantStatusModalProps {
  eServiceType: string;
  /** What the provider sells: it chooses between the texts of load and of games. */
  serviceCategory?: string;
  screenName: string;
  modalStatus: ModalStatus;
  /** Lays the given part over the status. */
  setModalActiveStatus: (part: Partial<ModalStatus>) => void;
  /** What is told depends on whether the store has ordered. */
  checkOrders?: boolean;
  appType?: string;
}

/** Tells why a provider can't be used now. */
export const EServiceMerchantStatusModal = (_props: EServiceMerchantStatusModalProps) => null;
