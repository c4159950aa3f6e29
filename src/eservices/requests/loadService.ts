import { read } from '@/core/store';
import { type EServicesStatus, eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';

export type ServiceKey = Exclude<keyof EServicesStatus, 'isFromApi'>;

/** Loads what a service says of itself, and tells whether it is known then. */
export const loadService = async (key: ServiceKey): Promise<boolean> =>
  read(eServicesDataSlice.selectors.status)[key] !== undefined;
