import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { type AddressValues, useDeliveryAddressForms } from './useDeliveryAddressForms';

type Found = { onCompleted: (names: string[]) => Promise<void> };
const mockLookups: Found[] = [];
jest.mock('@/profile/requests/getGeolocation', () => ({
  getGeolocationViaLongLat: (lookup: Found) => mockLookups.push(lookup),
}));
jest.mock('@/services/database/localityQueries', () => ({
  sqlSelectBarangaysOfCityOfProvince: async ([province_value, city_value, barangay_value]: string[]) => ({
    results: [{ province_value, city_value, barangay_value }],
  }),
}));
let mockProvinces: string[] | undefined;
jest.mock('@/auth/signUp/requests/useLocalityLists', () => ({
  useLocalityLists: () => ({ provinces: mockProvinces }),
}));

const home = { latitude: 14.7, longitude: 120.9 };
const store = { latitude: 14.3, longitude: 121.1 };

/** Opens the form before the device has its list of places, and then adds the list. */
const open = () => {
  mockLookups.length = 0;
  mockProvinces = undefined;
  const form = renderHook(
    ({ userLocation }: { userLocation: typeof home }) => {
      const [values, setValues] = useState<AddressValues>({ street: '', province: '', city: '', barangay: '' });
      const inputs = Object.keys(values);
      const changeValues = (changed: AddressValues) => setValues((before) => ({ ...before, ...changed }));
      const state = { inputs, values, changeValues, userLocation, hasCoordinates: true, isMapReady: true };
      useDeliveryAddressForms({ ...state, setIsLoading: () => {} });
      return { values, changeValues };
    },
    { initialProps: { userLocation: home } },
  );
  expect(mockLookups).toEqual([]);
  mockProvinces = ['Bulacan', 'Laguna', 'Quezon'];
  form.rerender({ userLocation: home });
  return form;
};
const answer = (...names: string[]) => act(async () => mockLookups.pop()?.onCompleted(names));

test('the places follow the pin, and the typed values stay', async () => {
  const { result, rerender } = open();
  act(() => result.current.changeValues({ street: 'Mabini' }));
  await answer('Bulacan', 'Marilao', 'Ibayo');
  expect(result.current.values).toEqual({ street: 'Mabini', province: 'Bulacan', city: 'Marilao', barangay: 'Ibayo' });
  rerender({ userLocation: store });
  await answer('Laguna', 'Santa Rosa', 'Dila');
  expect(result.current.values).toMatchObject({ province: 'Laguna', barangay: 'Dila' });
});

test('places that the owner has chosen stay, even if the pin has others', async () => {
  const { result, rerender } = open();
  act(() => result.current.changeValues({ province: 'Quezon' }));
  await answer('Bulacan', 'Marilao', 'Ibayo');
  rerender({ userLocation: store });
  expect(mockLookups).toEqual([]);
  expect(result.current.values).toMatchObject({ province: 'Quezon', city: '' });
});
