import type { EServiceProvider } from '@/contract/records/eServiceProvider';

/** The reasons why the owner can't use a provider now. @public */
export const SERVICE_STATUS = {
  BLOCKED: 'BLOCKED',
  OFFLINE: 'OFFLINE',
  NOT_ACTIVATED: 'NOT_ACTIVATED',
  /** The owner needs the partner's app Fetchu, but it isn't installed. */
  FETCHU: 'FETCHU',
  SERVICE_PROVIDER_UNAVAILABLE: 'SERVICE_PROVIDER_UNAVAILABLE',
} as const;

/** The problem that a screen with providers shows. At most one field is set. */
export interface ModalStatus {
  OFFLINE: boolean;
  BLOCKED: boolean;
  /** The name of the service that isn't open to this store yet. Empty if there is no such problem. */
  NOT_ACTIVATED: string;
  SERVICE_PROVIDER_UNAVAILABLE: false | { item?: EServiceProvider };
  FETCHU: boolean;
}

export const nothingToTell: ModalStatus = {
  OFFLINE: false,
  BLOCKED: false,
  NOT_ACTIVATED: '',
  SERVICE_PROVIDER_UNAVAILABLE: false,
  FETCHU: false,
};
