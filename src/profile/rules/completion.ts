import { useCases } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { StoreProfile } from '@/contract/records/profile';
import { isNuro } from '@/core/settings/editions';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { completionTexts as texts } from '@/profile/completionTexts';
import { isServed } from './deliveryCluster';

type CompletionRoute =
  | 'StoreAddress2'
  | 'CaptureStoreImageConfirmationScreen'
  | 'LocationConfirmation'
  | 'EditMapPin'
  | 'BusinessNameInputScreen'
  | 'StoreFormatDisplay'
  | 'AddGSTIN';

export interface CompletionStep {
  icon: string;
  heading: string;
  description?: string;
  isDone: boolean;
  route: CompletionRoute;
  use_case?: string;
  /** The text that tells the owner to do this step. It is only set for steps that are needed for deliveries. */
  missing?: string;
}

interface Known {
  store: StoreProfile;
  /** The URL of the store's photo. */
  photo: string;
  gstin: string;
}

/** A pin outside all delivery clusters doesn't count, because no order can be delivered there. */
const isPinned = ({ point_x, point_y, cluster_id }: StoreProfile) =>
  toNumber(point_x) !== 0 && toNumber(point_y) !== 0 && isServed(cluster_id);

/** The steps that are needed for deliveries and aren't done yet. */
export const missingSteps = (known: Known) =>
  completionSteps(known).filter(({ missing, isDone }) => missing && !isDone);

/** The steps of completing a store's profile, and which of them are done. */
export const completionSteps = ({ store, photo, gstin }: Known): CompletionStep[] => {
  const isOnMap = isPinned(store);
  return [
    {
      icon: iconNames.STORE,
      heading: texts.STORE_ADDRESS,
      description: store.address?.trim() || texts.STORE_ADDRESS_HINT,
      isDone: !isEmpty(store.address),
      route: 'StoreAddress2',
      use_case: useCases.StoreAddress,
      missing: texts.ADD_ADDRESS,
    },
    {
      icon: iconNames.CAMERA,
      heading: texts.STORE_PHOTO,
      description: texts.STORE_PHOTO_HINT,
      isDone: photo !== '',
      route: 'CaptureStoreImageConfirmationScreen',
      use_case: useCases.StorePhoto,
      missing: texts.ADD_PHOTO,
    },
    {
      icon: iconNames.LOCATION_DOT,
      heading: texts.LOCATION,
      description: texts.LOCATION_HINT,
      isDone: isOnMap,
      route: isOnMap ? 'EditMapPin' : 'LocationConfirmation',
      use_case: useCases.GPSLocation,
      missing: texts.ADD_LOCATION,
    },
    {
      icon: iconNames.PEN,
      heading: texts.BUSINESS_NAME,
      description: store.name,
      isDone: !isEmpty(store.name),
      route: 'BusinessNameInputScreen',
      use_case: useCases.BusinessName,
    },
    {
      icon: iconNames.WAREHOUSE_FULL,
      heading: texts.BUSINESS_TYPE,
      description: store.store_format,
      isDone: !isEmpty(store.store_format),
      route: 'StoreFormatDisplay',
      use_case: useCases.TypeOfBusiness,
    },
    ...(isNuro()
      ? [
          {
            icon: iconNames.FILE_LINES,
            heading: texts.GSTIN,
            description: gstin || texts.GSTIN_HINT,
            isDone: gstin !== '',
            route: 'AddGSTIN' as const,
          },
        ]
      : []),
  ];
};
