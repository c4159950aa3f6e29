import { secondsNow } from '@/analytics/clock';
import { asTexts, withoutBlanks, withoutSecrets } from '@/analytics/parameters';
import { envConfig } from '@/core/settings/envConfig';
import { analyticsServices } from '@/platform/vendors/analyticsServices';
import { recordError } from '@/platform/vendors/crashReports';

/** Facebook's own standard events. Facebook uses them to choose who sees an ad. */
export const fbStandardEvents = {
  FB_MOBILE_CONTENT_VIEW: 'fb_mobile_content_view',
  FB_MOBILE_SEARCH: 'fb_mobile_search',
  FB_MOBILE_ADD_TO_CART: 'fb_mobile_add_to_cart',
  FB_SUBMIT_APPLICATION: 'SubmitApplication',
  FB_MOBILE_PURCHASE: 'fb_mobile_purchase',
  FB_SUBSCRIBE: 'Subscribe',
  FB_MOBILE_INITIATED_CHECKOUT: 'fb_mobile_initiated_checkout',
  FB_MOBILE_ADD_PAYMENT_INFO: 'fb_mobile_add_payment_info',
  FB_MOBILE_ADD_TO_WISHLIST: 'fb_mobile_add_to_wishlist',
} as const;
export type FacebookEvent = keyof typeof fbStandardEvents;

export const postFbEvent = (name: string, parameters: object) => {
  if (!envConfig.INVOKE_FACEBOOK) return;
  try {
    const sent = { ...withoutSecrets(parameters), Timestamp: secondsNow(), fb_currency: 'PHP' };
    analyticsServices.facebook.logEvent(name, asTexts(withoutBlanks(sent)));
  } catch (error) {
    recordError(error);
  }
};

export const EVENT_PARAMETERS = { product: 'product' } as const;
export const FB_EVENT_PARAMETERS = { fb_content: 'fb_content', fb_content_id: 'fb_content_id' } as const;

type Id = string | number | undefined;
interface Content {
  fbContent?: readonly { id?: Id; quantity?: number }[] | null;
  fbContentIDs?: readonly Id[] | null;
}

const idText = (id: Id) => String(id ?? '');

/** The data that Facebook needs about the products of an event. */
export const generateFBEventRequiredParams = ({ fbContent, fbContentIDs }: Content) => ({
  content_type: EVENT_PARAMETERS.product,
  ...(fbContent && {
    [FB_EVENT_PARAMETERS.fb_content]: JSON.stringify(fbContent.map((item) => ({ ...item, id: idText(item.id) }))),
  }),
  ...(fbContentIDs?.length && { [FB_EVENT_PARAMETERS.fb_content_id]: JSON.stringify(fbContentIDs.map(idText)) }),
});
