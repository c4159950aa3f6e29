import { envConfig } from '@/core/settings/envConfig';
import { placeTexts as texts } from '@/profile/placeTexts';

interface AddressField {
  label: string;
  placeholder: string;
  /** Shown under the field if the field is required but empty. */
  bottomLabel: string;
  isRequired: boolean;
  /** The place of this field in the form, counted from 0. */
  position: number;
}

const field = (name: 'HOME_DETAILS' | 'STREET' | 'PROVINCE' | 'CITY' | 'BARANGAY', position: number): AddressField => ({
  label: texts[`${name}_LABEL`],
  placeholder: texts[`${name}_PLACEHOLDER`],
  bottomLabel: texts[`${name}_BOTTOMLABEL`],
  isRequired: true,
  position,
});

const typedFields = {
  home_details: field('HOME_DETAILS', 0),
  street: field('STREET', 1),
  landmark: {
    label: texts.LANDMARKS,
    placeholder: texts.ENTER_LANDMARKS,
    bottomLabel: '',
    isRequired: false,
    position: 5,
  },
};
const chosenFields = { province: field('PROVINCE', 2), city: field('CITY', 3) };
const barangay = field('BARANGAY', 4);

/** Manila. A map starts here if it has no other location. */
const LATITUDE_INITIAL = 14.5826;
const LONGITUDE_INITIAL = 120.9787;
/** The height and width of the map, in degrees. This shows a few streets. */
const LAT_LONG_DELTA = 0.0039;

type AddressFields = Readonly<Record<string, AddressField>>;

/** Texts and tables for the screens on which the owner enters the store's location. */
export const locationTexts = {
  ...texts,
  UNSERVICEABLE: {
    /** `PIN` and `DROP_DOWN` are only for analytics events. They tell how the owner has chosen the place. */
    PIN: texts.LOCATION_PIN,
    DROP_DOWN: texts.DROP_DOWN,
    TITLE: texts.UNSERVICEABLE_TITLE,
    SUBTITLE: texts.UNSERVICEABLE_SUBTITLE,
    NOTE: texts.UNSERVICEABLE_NOTE,
  },
  INITIAL_REGION: {
    latitude: LATITUDE_INITIAL,
    longitude: LONGITUDE_INITIAL,
    latitudeDelta: LAT_LONG_DELTA,
    longitudeDelta: LAT_LONG_DELTA,
  },
  DELIVERY_ADDRESS_DETAILS: {
    ...(!envConfig.IS_MINIMAL_SIGNUP && typedFields),
    ...chosenFields,
    barangay,
  } as AddressFields,
  /** The texts that a list of places shows if the owner's search finds nothing. */
  INVALID_SEARCH_PLACEHOLDER: {
    province: texts.INVALID_SEARCH_PLACEHOLDER_PROVINCE,
    city: texts.INVALID_SEARCH_PLACEHOLDER_CITY,
    barangay: texts.INVALID_SEARCH_PLACEHOLDER_BARANGAY,
  },
  DROPDOWN_DELIVERY_DETAILS: ['province', 'city', 'barangay'],
} as const;

/** The address fields for a store that completes its profile. In this form, the barangay is called `locality`. */
export const COMPLETE_PROFILE_ADDRESS_DETAILS: AddressFields = { ...typedFields, ...chosenFields, locality: barangay };
export const DROPDOWN_DELIVERY_DETAILS_CP = ['province', 'city', 'locality'] as const;
