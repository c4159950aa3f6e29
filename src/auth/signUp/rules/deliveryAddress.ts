import type { SignUpRecord } from '@/auth/routes';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { composeStoreAddress } from '@/profile/rules/storeProfileUpgradeHelpers';

type AddressValues = Readonly<Record<string, string | undefined>>;

interface PlacedStore {
  /** The id of the delivery area that contains the store's point. Empty if no area contains it. */
  clusterID?: string;
  currentSurveyRecord: SignUpRecord;
  deliveryAddressFormValues: AddressValues;
  latitude: number;
  longitude: number;
  hasLatitudeLongitude: boolean;
  isUserInCoverageArea: boolean;
}

const parts = ({ home_details, street, barangay, locality, city, province }: AddressValues) => [
  home_details,
  street,
  barangay ?? locality,
  city,
  province,
];

/** The record that the server stores after the owner has entered the address of a new store. */
export const composeSignUpDeliveryAddressFormData = ({
  clusterID,
  currentSurveyRecord,
  deliveryAddressFormValues: values,
  latitude,
  longitude,
  hasLatitudeLongitude,
  isUserInCoverageArea,
}: PlacedStore): SignUpRecord => {
  const locality = values.barangay;
  // Some editions don't ask for the street. Then join only the parts that are known.
  const address = values.street
    ? composeStoreAddress({ ...values, locality })
    : parts(values).filter(Boolean).join(', ');
  return {
    ...getRegisterObject({
      ...currentSurveyRecord,
      ...values,
      locality,
      address,
      ...(hasLatitudeLongitude && { point_y: latitude, point_x: longitude }),
    }),
    cluster_id: isUserInCoverageArea ? clusterID : '',
  };
};

/** The record for the waiting list, if the service doesn't reach the store's place yet. */
export const toWaitlistRecord = (record: SignUpRecord, values: AddressValues): SignUpRecord => ({
  ...record,
  ...values,
  address: parts(values).join(', '),
  locality: values.barangay || values.locality,
});
