import { DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { RemittanceGroupInput, RemittanceInput, RemittanceRequest } from '@/contract/records/remittance';
import { ensureFileURI } from '@/core/values/ensureFileURI';
import { toNumber } from '@/core/values/numbers';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { formPart } from '@/platform/storage/files';

const { REMITTANCE_GROUP_KEY: keys, REMITTANCE_TYPES, GET_SMART_PADALA_ID } = ESERVICE_MERCHANT_DATA.finance;

const isOneOf = (list: readonly string[]) => (key: unknown) => list.includes(String(key ?? ''));
export const containsUserIDKey = isOneOf([keys.USER_ID, keys.R_USER_ID]);
export const containsSignatureKey = isOneOf([keys.SIGNATURE, keys.R_SIGNATURE]);

/** `id` is the partner's id. It must be a number, not a text. */
export const isPartnerSmartPadala = (id: unknown) => id === GET_SMART_PADALA_ID();

export const isFrontIDImagePresent = isOneOf([keys.SENDER_IMAGE_ID1, keys.RECEIVER_IMAGE_ID1]);
export const isBackIDImagePresent = isOneOf([keys.SENDER_IMAGE_ID2, keys.RECEIVER_IMAGE_ID2]);

/** The field names for the photos of an ID, the front and then the back. */
export const photoKeys = (flow?: string) =>
  flow === REMITTANCE_TYPES.RECEIVE_MONEY.label
    ? ([keys.RECEIVER_IMAGE_ID1, keys.RECEIVER_IMAGE_ID2] as const)
    : ([keys.SENDER_IMAGE_ID1, keys.SENDER_IMAGE_ID2] as const);

export const listsOf = (input: RemittanceGroupInput) => Object.values(input).filter((list) => typeof list === 'object');

const pictureType = 'image/png';

/** The request body of a remittance. The service finds the remittance again by the reference. */
export const getFormData = async (request: Partial<RemittanceRequest>, reference: string): Promise<FormData> => {
  const { data = {}, flow, paymentMode, processingFeeData, partner, receiveCode, transaction_status } = request;
  const form = new FormData();
  const add = (name: string, value: unknown) => {
    if (value !== undefined && value !== '') form.append(name, String(value));
  };
  const addPicture = async (name: string, address: string | undefined, fileName: string) => {
    if (address) form.append(name, await formPart(address, `${fileName}${Date.now() % 1000}.png`, pictureType));
  };

  for (const [group, input] of Object.entries(data)) {
    for (const { key, value, type } of listsOf(input).flat()) {
      if (!key || !value || type === DynamicViewType.Image) continue;
      add(key, key === FormFieldType.AMOUNT ? toNumber(value) : value);
    }
    if (containsSignatureKey(group)) {
      await addPicture('signature_image', input.image && ensureFileURI(input.image), 'signature');
    } else if (containsUserIDKey(group)) {
      const [front, back] = photoKeys(flow);
      await addPicture(front, input.frontID, 'front');
      await addPicture(back, input.backID, 'back');
    }
  }
  add('payment_mode', paymentMode);
  add('processing_fee', processingFeeData?.processingFee);
  add('partner_id', partner?.id);
  add('partner_ref_id', receiveCode);
  add('c_order_id', reference);
  add('transaction_status', transaction_status);
  return form;
};

/**
 * The receiver's mobile number. If several forms contain such a number, the first form counts. If one form contains
 * several numbers, its last number counts.
 */
export const getReceiverMobileNumber = (data: RemittanceInput = {}): string | undefined => {
  for (const list of Object.values(data).flatMap(listsOf)) {
    const { value } = list.findLast(({ key, value }) => key === keys.RECEIVER_MOBILE_NUMBER && value) ?? {};
    if (value) return String(value);
  }
};
