import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useLocalityLists } from '@/auth/signUp/requests/useLocalityLists';
import { dismissKeyboard } from '@/platform/device/keyboard';
import type { Point } from '@/platform/device/locationRequest';
import { getGeolocationViaLongLat } from '@/profile/requests/getGeolocation';
import { DROPDOWN_DELIVERY_DETAILS_CP, locationTexts } from '@/profile/rules/locationTexts';
import { sqlSelectBarangaysOfCityOfProvince } from '@/services/database/localityQueries';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

export type AddressValues = Readonly<Record<string, string | undefined>>;

export interface AddressFormHandle {
  /** Gives a field the keyboard, or opens its list. */
  turnTo: (key: string) => void;
}

export interface AddressFormState {
  ref?: Ref<AddressFormHandle>;
  /** The fields, in the order in which they stand. */
  inputs: readonly string[];
  values: AddressValues;
  /** Lays these over the others. */
  changeValues: (values: AddressValues) => void;
  /** The store has a point on the map. */
  hasCoordinates: boolean;
  userLocation: Point;
  isMapReady: boolean;
  /** Told while the places of the point are looked up. */
  setIsLoading: (isLoading: boolean) => void;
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
  /** The point that was looked up, and the places that it gave. */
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
  // A place whose name the lists don't know has nothing in it, so it is chosen anew first.
  const activeList = pickers.slice(0, Math.max(0, pickers.indexOf(askedList))).find(isUnknown) ?? askedList;

  const isChosen = () =>
    pickers.some((key) => (latestValues.current[key] ?? '') !== (fromMap.current.places[key] ?? ''));
  useEffect(() => {
    // The names of a point are looked up among the places that the device knows.
    if (!provinces || !hasCoordinates || !isMapReady || (record as AddressValues)[provinceKey]) return;
    // A pin that was moved brings its own places, unless the owner has chosen others.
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
          // Whoever was about to choose a place finds it chosen.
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
    else fields.current[key]?.focus();
  };
  useImperativeHandle(ref, () => ({ turnTo }));

  const after = (key: string) => inputs[inputs.indexOf(key) + 1] ?? '';

  const choose = (name: string) => {
    const below = pickers.slice(pickers.indexOf(activeList) + 1);
    const isNew = name !== values[activeList];
    // What lay in the earlier choice doesn't lie in this one.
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
      searchRef.current?.focus();
    },
    onBackgroundClose: leavePicker,
    /** The field that comes after the last choice takes the keyboard, once the sheet has let go of it. */
    onVisibilityUpdateCallback: () => {
      setAskedList('');
      if (focusedKey === askedList) setFocusedKey('');
      else setTimeout(() => fields.current[focusedKey]?.focus(), untilSheetIsGone);
    },
  };
};
