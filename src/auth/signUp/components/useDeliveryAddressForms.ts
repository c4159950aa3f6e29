import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useLocalityLists } from '@/auth/signUp/requests/useLocalityLists';
import { dismissKeyboard, focusField } from '@/platform/device/keyboard';
import type { Point } from '@/platform/device/locationRequest';
import { getGeolocationViaLongLat } from '@/profile/requests/getGeolocation';
import { DROPDOWN_DELIVERY_DETAILS_CP, locationTexts } from '@/profile/rules/locationTexts';
import { sqlSelectBarangaysOfCityOfProvince } from '@/services/database/localityQueries';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

export type AddressValues = Readonly<Record<string, string | undefined>>;

export interface AddressFormHandle {
  /** Focuses a field, or opens its list. */
  turnTo: (key: string) => void;
}

export interface AddressFormState {
  ref?: Ref<AddressFormHandle>;
  /** The keys of the fields, in their order on the screen. */
  inputs: readonly string[];
  values: AddressValues;
  /** Changes the given values. All other values stay as they are. */
  changeValues: (values: AddressValues) => void;
  /** True if the store has a point on the map. */
  hasCoordinates: boolean;
  userLocation: Point;
  isMapReady: boolean;
  /** Called with true when the app starts to look up the address of the point, and with false when it has finished. */
  setIsLoading: (isLoading: boolean) => void;
  /** The known details of the store. */
  record?: object;
  isCompleteStoreProfile?: boolean;
}

/** The keys of the pickers in an address. Each picker's list depends on the choice in the picker above it. */
export const pickersOf = (isCompleteStoreProfile = false): readonly string[] =>
  isCompleteStoreProfile ? DROPDOWN_DELIVERY_DETAILS_CP : locationTexts.DROPDOWN_DELIVERY_DETAILS;

/** The milliseconds to wait before focusing the next field, because a closing sheet focuses the earlier field. */
const untilSheetIsGone = 300;

/** The logic of the address fields: which one is focused, what the open picker lists, and what follows a choice. */
export const useDeliveryAddressForms = ({
  ref,
  inputs,
  values,
  changeValues,
  hasCoordinates,
  userLocation,
  isMapReady,
  setIsLoading,
  record = {},
  isCompleteStoreProfile,
}: AddressFormState) => {
  const pickers = pickersOf(isCompleteStoreProfile);
  const [provinceKey, cityKey, barangayKey] = pickers as readonly [string, string, string];
  const [focusedKey, setFocusedKey] = useState('');
  const [askedList, setAskedList] = useState('');
  const [searchTerm, onChangeSearch] = useState('');
  const fields = useRef<Record<string, TextInput | null>>({});
  const searchRef = useRef<TextInput>(null);
  const bottomSheetRef = useRef<BottomSheet>(null);
  /** The last point that the app looked up, and the places that it found there. */
  const fromMap = useRef<{ point?: Point; places: AddressValues }>({ places: {} });
  const latestValues = useRef(values);
  useEffect(() => {
    latestValues.current = values;
  });
  const { provinces, cities, barangays, hasFailed, loadAll } = useLocalityLists(values[provinceKey], values[cityKey]);

  const location: Readonly<Record<string, readonly string[] | undefined>> = {
    [provinceKey]: provinces,
    [cityKey]: cities,
    [barangayKey]: barangays,
  };
  const isUnknown = (key: string) => location[key] && !location[key].includes(values[key] ?? '');
  // If the owner wants to choose a city, but the province is missing or unknown, show the list of provinces first.
  const activeList = pickers.slice(0, Math.max(0, pickers.indexOf(askedList))).find(isUnknown) ?? askedList;

  const isChosen = () =>
    pickers.some((key) => (latestValues.current[key] ?? '') !== (fromMap.current.places[key] ?? ''));
  useEffect(() => {
    // The app looks up the pin's place in the phone's own list of places. So wait until that list is loaded.
    if (!provinces || !hasCoordinates || !isMapReady || (record as AddressValues)[provinceKey]) return;
    // When the pin moves, fill in its new province, city and barangay, unless the owner has chosen others.
    if (fromMap.current.point === userLocation || isChosen()) return;
    fromMap.current.point = userLocation;
    setIsLoading(true);
    const { latitude: lat, longitude: lng } = userLocation;
    const stop = () => setIsLoading(false);
    getGeolocationViaLongLat({
      coords: { lat, lng },
      onCompleted: async (names) => {
        const { results } = names ? await sqlSelectBarangaysOfCityOfProvince(names) : { results: [] };
        const [place] = results;
        if (place && !isChosen()) {
          fromMap.current.places = {
            [provinceKey]: String(place.province_value ?? ''),
            [cityKey]: String(place.city_value ?? ''),
            [barangayKey]: String(place.barangay_value ?? ''),
          };
          changeValues(fromMap.current.places);
          // Close an open picker, because the place is filled in now.
          if (bottomSheetRef.current?.state.isShown) leavePicker();
        }
        stop();
      },
      onFailed: stop,
    });
  });

  const list = (key: string) => {
    setFocusedKey(key);
    setAskedList(key);
    onChangeSearch('');
  };
  const showPicker = (key: string) => {
    dismissKeyboard();
    list(key);
    showBottomSheetByRef(bottomSheetRef);
  };
  const closePicker = () => closeBottomSheetByRef(bottomSheetRef);
  const leavePicker = () => {
    setFocusedKey('');
    closePicker();
  };

  const turnTo = (key: string) => {
    if (pickers.includes(key)) showPicker(key);
    else focusField(fields.current[key]);
  };
  useImperativeHandle(ref, () => ({ turnTo }));

  const after = (key: string) => inputs[inputs.indexOf(key) + 1] ?? '';

  const choose = (name: string) => {
    const below = pickers.slice(pickers.indexOf(activeList) + 1);
    const isNew = name !== values[activeList];
    // If the owner chooses another province, clear the city and the locality, because they belong to the old province.
    const emptied = isNew ? Object.fromEntries(below.map((key) => [key, ''])) : {};
    changeValues({ [activeList]: name, ...emptied });
    const [next] = below;
    if (next && (isNew || !values[next])) return list(next);
    setFocusedKey(next || hasCoordinates ? '' : after(activeList));
    closePicker();
  };

  return {
    activeList,
    bottomSheetRef,
    searchRef,
    searchTerm,
    location,
    hasLocationFailed: hasFailed,
    loadLocation: loadAll,
    isFocusedInput: inputs.map((key) => key === focusedKey),
    handleFocus: (index: number) => () => setFocusedKey(inputs[index] ?? ''),
    handleBlur: (key: string) => () => setFocusedKey((focused) => (focused === key ? '' : focused)),
    handleSubmitEditing: (key: string) => () => {
      const next = after(key);
      if (next && !(pickers.includes(next) && values[next])) turnTo(next);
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
      focusField(searchRef.current);
    },
    onBackgroundClose: leavePicker,
    /** Focuses the next field when the sheet has closed. */
    onVisibilityUpdateCallback: () => {
      setAskedList('');
      if (focusedKey === askedList) setFocusedKey('');
      else setTimeout(() => fields.current[focusedKey]?.focus(), untilSheetIsGone);
    },
  };
};
