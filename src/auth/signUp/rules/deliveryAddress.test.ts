import { composeStoreAddress, streetIn } from '@/profile/rules/storeProfileUpgradeHelpers';
import { composeSignUpDeliveryAddressFormData, toWaitlistRecord } from './deliveryAddress';

const places = { province: 'Bulacan', city: 'Marilao', barangay: 'Ibayo' };
const typed = { home_details: '14', street: 'Mabini', landmark: '' };
const store = { contact_no: '09181234567', store_name: 'Luz', address: 'an older one' };

const compose = (values: object, clusterID = '') =>
  composeSignUpDeliveryAddressFormData({
    clusterID,
    currentSurveyRecord: store,
    deliveryAddressFormValues: { ...places, ...values },
    latitude: 14.7,
    longitude: 120.9,
    hasLatitudeLongitude: clusterID !== '',
    isUserInCoverageArea: clusterID !== '',
  });

test.each([
  ['', '14, Mabini St. ,Ibayo, Marilao, Bulacan'],
  ['by the chapel', '14, Mabini St. ,Ibayo, Marilao, Bulacan (by the chapel)'],
])('an address with the landmark %j', (landmark, address) => {
  expect(composeStoreAddress({ ...places, ...typed, locality: 'Ibayo', landmark })).toBe(address);
});

test.each(['14', 'Blk 3, Lot 4', ''])('after %j, the street is found in the address', (home_details) => {
  const address = composeStoreAddress({ ...places, home_details, street: 'J. P. Rizal' });
  expect(streetIn({ address, home_details })).toBe('J. P. Rizal');
});

test('a new store keeps its earlier values, and gets its place', () => {
  expect(compose(typed, '12')).toMatchObject({
    ...store,
    address: '14, Mabini St. ,Ibayo, Marilao, Bulacan',
    locality: 'Ibayo',
    point_y: 14.7,
    point_x: 120.9,
    cluster_id: '12',
  });
  expect(compose({})).toMatchObject({ address: 'Ibayo, Marilao, Bulacan', point_x: 0, cluster_id: '' });
});

test('the waiting list shows the address from the form, with a gap for a missing part', () => {
  expect(toWaitlistRecord(store, { ...places, home_details: '14' })).toMatchObject({
    address: '14, , Ibayo, Marilao, Bulacan',
    locality: 'Ibayo',
  });
});
