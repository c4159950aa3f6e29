import { appStrings } from '@/core/appStrings';
import { tourTexts as texts } from '@/orders/tourTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

export interface OrderStagePage {
  id: string;
  /** One of `illustrationNames`. */
  image: string;
  title?: string;
  label?: string;
}

const { PENDING, PROCESSING, PACKING, TRACKING, DELIVERED, FAILED } = illustrationNames;

export const orderStagesEducationPages: readonly OrderStagePage[] = [
  { id: 'pendingImage', image: PENDING, title: appStrings.PENDING, label: texts.PENDING_LABEL },
  { id: 'placedImage', image: PROCESSING, title: texts.PLACED, label: texts.PLACED_LABEL },
  { id: 'processingImage', image: PROCESSING, title: texts.PROCESSING, label: texts.PROCESSING_LABEL },
  { id: 'packedImage', image: PACKING, title: texts.PACKED, label: texts.PACKED_LABEL },
  { id: 'onTheWayImage', image: TRACKING, title: texts.ON_THE_WAY, label: texts.ON_THE_WAY_LABEL },
  { id: 'deliveredImage', image: DELIVERED, title: texts.DELIVERED, label: texts.DELIVERED_LABEL },
  { id: 'cancelledImage', image: FAILED, title: texts.CANCELLED, label: texts.CANCELLED_LABEL },
  { id: 'redeliveryImage', image: TRACKING, title: texts.FOR_REDELIVERY, label: texts.MULING_I_DEDELIVER_ANG_ORDER },
];
