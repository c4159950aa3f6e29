import { send, triggerHook } from './sender';

type Id = string | number;

interface CarouselView {
  merchant_id?: Id | null;
  name_of_carousel?: string;
  data?: readonly { isMission?: boolean; id?: Id; promotion_id?: Id }[] | null;
  ids?: Id | readonly Id[] | null;
  restParams?: object;
  current_screen_name?: string;
}

const carouselItems = ({ data, ids }: CarouselView) =>
  data?.map(({ isMission, id, promotion_id }) => (isMission ? `.m${id ?? ''}` : `.p${promotion_id ?? ''}`)).join(',') ||
  String(ids ?? '');

export const view_carousel = triggerHook('runEventViewCarousel', (view: CarouselView = {}) => {
  const carousel_item_list = carouselItems(view);
  send('VIEW_CAROUSEL', {
    ...(carousel_item_list && { carousel_item_list }),
    name_of_carousel: view.name_of_carousel ?? '',
    merchant_id: view.merchant_id ?? '',
    current_screen_name: view.current_screen_name ?? '',
    ...view.restParams,
  });
});

interface CarouselClick {
  merchant_id?: Id;
  name_of_carousel?: string;
  carousel_item_clicked?: unknown;
  carousel_position?: unknown;
  rebate?: unknown;
  otherParameters?: object;
  [parameter: string]: unknown;
}

export const useClickCarouselItem = triggerHook(
  'runEventClickCarouselItem',
  ({
    merchant_id = '',
    name_of_carousel = '',
    carousel_item_clicked,
    carousel_position,
    rebate,
    otherParameters,
    ...others
  }: CarouselClick) =>
    send('CLICK_CAROUSEL_ITEM', {
      'Carousel Position': carousel_position,
      carousel_item_clicked,
      name_of_carousel,
      merchant_id,
      rebate,
      ...others,
      ...otherParameters,
    }),
);
