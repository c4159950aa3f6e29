import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { getGeolocationViaLongLat } from '@/account/requests/getGeolocation';
import { DROPDOWN_DELIVERY_DETAILS_CP, locationTexts } from '@/account/rules/locationTexts';
import { useLocalityLists } from '@/auth/requests/useLocalityLists';
import { dismissKeyboard } from '@/platform/keyboard';
import type { Point } from '@/platform/locationRequest';
import { sqlSelectBarangaysOfCityOfProvince } from '@/services/database/localityQueries';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';

export type AddressValues = Readonly<Record<string, string | undefined>>;

export interface AddressFormState {
  /** The fields, in the order in which they stand. */
  inputs: readonly string[];
  values: AddressValues;
  setValues: (values: AddressValues) => void;
  /** The store has a point on the map. */
  hasCoordinates: boolean;
  userLocation: Point;
  isMapReady: boolean;
  /** What is known of the store already. */
  record?: object;
  isCompleteStoreProfile?: boolean;
}

/** The pickers of an address, one under the other: each offers what lies in the choice before. */
export const pickersOf = (isCompleteStoreProfile = false): readonly string[] =>
  isCompleteStoreProfile ? DROPDOWN_DELIVERY_DETAILS_CP : locationTexts.DROPDOWN_DELIVERY_DETAILS;

/** A window that closes gives the focus back to where it was. */
const untilSheetIsGone = 300;

/** What the fields of an address do: which is in use, what the open picker lists, and what a choice leads to. */
export const useDeliveryAddressForms = ({
  inputs,
  values,
  setValues,
  hasCoordinates,
  userLocation,
  isMapReady,
  record = {},
  isCompleteStoreProfile,
}: AddressFormState) => {
  const pickers = pickersOf(isCompleteStoreProfile);
  const [provinceKey, cityKey, barangayKey] = pickers as readonly [string, string, string];
  const [focusedKey, setFocusedKey] = useState('');
  const [activeList, setActiveList] = useState('');
  const [searchTerm, onChangeSearch] = useState('');
  const fields = useRef<Record<string, TextInput | null>>({});
  const searchRef = useRef<TextInput>(null);
  const bottomSheetRef = useRef<BottomSheet>(null);
  const hasPrefilled = useRef(false);
  const [isPrefilling, setPrefilling] = useState(false);
  const latestValues = useRef(values);
  useEffect(() => {
    latestValues.current = values;
  });
  const { provinces, cities, barangays, hasFailed, loadAll } = useLocalityLists(values[provinceKey], values[cityKey]);

  const isProvinceKnown = Boolean(values[provinceKey] || (record as AddressValues)[provinceKey]);
  useEffect(() => {
    if (!hasCoordinates || isProvinceKnown || !isMapReady || hasPrefilled.current) return;
    hasPrefilled.current = true;
    setPrefilling(true);
    const { latitude: lat, longitude: lng } = userLocation;
    const stop = () => setPrefilling(false);
    getGeolocationViaLongLat({
      coords: { lat, lng },
      onCompleted: async (names) => {
        const { results } = names ? await sqlSelectBarangaysOfCityOfProvince(names) : { results: [] };
        const [place] = results;
        if (place) {
          setValues({
            // The owner has been typing meanwhile.
            ...latestValues.current,
            [provinceKey]: String(place.province_value ?? ''),
            [cityKey]: String(place.city_value ?? ''),
            [barangayKey]: String(place.barangay_value ?? ''),
          });
        }
        stop();
      },
      onFailed: stop,
    });
  });

  const turnTo = (key: string) => {
    setFocusedKey(key);
    setActiveList(key);
    onChangeSearch('');
  };
  const showPicker = (key: string) => {
    dismissKeyboard();
    turnTo(key);
    showBottomSheetByRef(bottomSheetRef);
  };
  const closePicker = () => closeBottomSheetByRef(bottomSheetRef);

  const after = (key: string) => inputs[inputs.indexOf(key) + 1] ?? '';

  const choose = (name: string) => {
    const below = pickers.slice(pickers.indexOf(activeList) + 1);
    const isNew = name !== values[activeList];
    // What lay in the earlier choice doesn't lie in this one.
    const emptied = isNew ? Object.fromEntries(below.map((key) => [key, ''])) : {};
    setValues({ ...values, [activeList]: name, ...emptied });
    const [next] = below;
    if (next && (isNew || !values[next])) return turnTo(next);
    setFocusedKey(next || hasCoordinates ? '' : after(activeList));
    closePicker();
  };

  return {
    isPrefilling,
    activeList,
    bottomSheetRef,
    searchRef,
    searchTerm,
    location: { [provinceKey]: provinces, [cityKey]: cities, [barangayKey]: barangays },
    hasLocationFailed: hasFailed,
    loadLocation: loadAll,
    isFocusedInput: inputs.map((key) => key === focusedKey),
    handleFocus: (index: number) => () => setFocusedKey(inputs[index] ?? ''),
    handleBlur: (key: string) => () => setFocusedKey((focused) => (focused === key ? '' : focused)),
    handleSubmitEditing: (key: string) => () => {
      const next = after(key);
      if (fields.current[next]) fields.current[next].focus();
      else if (next && !values[next]) showPicker(next);
      else dismissKeyboard();
    },
    onTextInputRefAssignment: (key: string) => (field: TextInput | null) => {
      fields.current[key] = field;
    },
    onPressFakeInput: (key: string) => () => showPicker(key),
    onPressBottomSheetItem: (name: string) => () => choose(name),
    onChangeSearch,
    onClearSearch: () => {
      onChangeSearch('');
      searchRef.current?.focus();
    },
    onBackgroundClose: () => {
      setFocusedKey('');
      closePicker();
    },
    /** The field that comes after the last choice takes the keyboard, once the sheet has let go of it. */
    onVisibilityUpdateCallback: () => {
      setActiveList('');
      if (focusedKey === activeList) setFocusedKey('');
      else setTimeout(() => fields.current[focusedKey]?.focus(), untilSheetIsGone);
    },
  };
};
