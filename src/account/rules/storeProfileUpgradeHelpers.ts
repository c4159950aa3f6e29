export interface AddressForm {
  home_details?: string;
  street?: string;
  landmark?: string;
  province?: string;
  city?: string;
  locality?: string;
}

/** A store's address in one line, as the services keep it. */
export const composeStoreAddress = ({
  home_details = '',
  street = '',
  locality = '',
  city = '',
  province = '',
  landmark,
}: AddressForm) =>
  `${home_details}, ${street} St. ,${locality}, ${city}, ${province}${landmark ? ` (${landmark})` : ''}`;

/** The store's record with the address of a form laid over it. */
export const getUpdatedAddressDataObject = <R extends object>(record: R, form: AddressForm) => {
  const { home_details, landmark, street, province, city, locality } = form;
  return {
    ...record,
    ...{ home_details, landmark, street, province, city, locality },
    composedAddress: composeStoreAddress(form),
  };
};
