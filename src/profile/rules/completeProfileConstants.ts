import { appStrings } from '@/core/appStrings';
import { photoTexts as texts } from '@/profile/photoTexts';

const afterwards = { title_2: texts.CHECK_TITLE, description_2: texts.CHECK_DESCRIPTION };

/** Texts for the steps in which a store completes its profile. */
export const completeProfileConstants = {
  SCREEN_TITLE: appStrings.COMPLETE_YOUR_PROFILE,
  CAPTURE_IMAGE: {
    /** `title` and `description` are shown before a new photo is taken, `title_2` and `description_2` after it. */
    DISPLAY_LABELS: {
      OTHER_RETAIL_SARISARI_STORE: { title: texts.STORE_TITLE, description: texts.STORE_DESCRIPTION, ...afterwards },
      ONLINE_RETAIL_STORE: { title: texts.ONLINE_TITLE, description: texts.ONLINE_DESCRIPTION, ...afterwards },
    },
  },
  IMAGE_UPLOADER: {
    CHANGE_PICTURE_TEXT: texts.CHANGE_PICTURE_TEXT,
    INSTRUCTION_CHANGE_PICTURE_1: texts.INSTRUCTION_CHANGE_PICTURE,
    TAKE_PHOTO_TEXT: appStrings.TAKE_PHOTO,
    INSTRUCTION_TAKE_PHOTO_1: texts.INSTRUCTION_TAKE_PHOTO,
  },
} as const;

const { OTHER_RETAIL_SARISARI_STORE, ONLINE_RETAIL_STORE } = completeProfileConstants.CAPTURE_IMAGE.DISPLAY_LABELS;

type Labels = typeof OTHER_RETAIL_SARISARI_STORE | typeof ONLINE_RETAIL_STORE;

const labelsByRetailer: Readonly<Record<string, Labels>> = {
  offline: OTHER_RETAIL_SARISARI_STORE,
  sari_sari_store: OTHER_RETAIL_SARISARI_STORE,
  others: OTHER_RETAIL_SARISARI_STORE,
  online: ONLINE_RETAIL_STORE,
  online_community_reseller: ONLINE_RETAIL_STORE,
};

/** The title and description above the store's photo. For an unknown kind of store, there are none. */
export const displayLabels = (retailerType: string | null | undefined, hasNewPhoto: boolean) => {
  const labels = labelsByRetailer[retailerType ?? ''];
  if (!labels) return undefined;
  const { title, description, title_2, description_2 } = labels;
  return hasNewPhoto ? { title: title_2, description: description_2 } : { title, description };
};
