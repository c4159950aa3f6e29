/** The fields of a store's sign-up, in the order that the services expect. */
const blank = {
  store_name: '',
  customer_name: '',
  first_name: '',
  last_name: '',
  suffix: '',
  contact_no: '',
  address: '',
  barangay: '',
  channel: '',
  city: '',
  home_details: '',
  is_resend: 0,
  is_save_for_later: 0,
  landmark: '',
  locality: '',
  photo: '',
  point_x: 0,
  point_y: 0,
  province: '',
  street: '',
  subdivision: '',
  store_type: '',
  store_format: '',
  additional_information: '',
  online_shop_link: '',
  gstin: '',
};
type StoreRegistration = typeof blank;
export type StoreForm = { readonly [K in keyof StoreRegistration]?: StoreRegistration[K] | string | null };

const composeAddress = ({ home_details, street, subdivision, landmark, locality, city, province }: StoreForm) =>
  home_details && street && subdivision && landmark
    ? `${home_details}, ${street} St. ,${subdivision}, ${locality || ''}, ${city || ''}, ${province || ''} (${landmark})`
    : '';

/** The registration from a filled-in form. With `dropEmpty`, it has only the fields that were filled in. */
export const getRegisterObject = (form: StoreForm, dropEmpty = false): Partial<StoreRegistration> => {
  const filled = { ...form, address: form.address || composeAddress(form), is_resend: 0, is_save_for_later: 0 };
  const fields = Object.entries(blank).map(([name, none]) => [name, filled[name as keyof StoreRegistration] || none]);
  return Object.fromEntries(dropEmpty ? fields.filter(([, value]) => value) : fields);
};

/** An empty registration for a mobile number. Only the number is filled in. @public */
export const getEmptyRegisterObject = (contactNumber: string) => ({
  address: '',
  barangay: '',
  channel: '',
  city: '',
  contact_no: contactNumber,
  customer_name: '',
  first_name: '',
  last_name: '',
  suffix: '',
  home_details: '',
  landmark: '',
  locality: '',
  photo: '',
  point_x: '',
  point_y: '',
  province: '',
  store_name: '',
  street: '',
  subdivision: '',
  store_type: '',
});
