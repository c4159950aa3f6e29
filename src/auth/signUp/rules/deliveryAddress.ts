import type { SignUpRecord } from '@/auth/routes';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { composeStoreAddress } from '@/profile/rules/storeProfileUpgradeHelpers';

type AddressValues = Readonly<Record<string, string | undefined>>;

interface PlacedStore {
  /** The delivery cluster of the point; empty when none reaches it. */
  clusterID: string;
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

/** What the server keeps of a new store once its place is known. */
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
  // The short sign-up asks for places alone.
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

/** What an owner sees on the waiting list of a place that isn't reached yet. */
export const toWaitlistRecord = (record: SignUpRecord, values: AddressValues): SignUpRecord => ({
  ...record,
  ...values,
  address: parts(values).join(', '),
  locality: values.barangay || values.locality,
});
