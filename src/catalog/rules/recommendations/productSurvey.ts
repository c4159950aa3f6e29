import { texts } from '@/catalog/texts';
import { PRODUCT_BRANDS } from '@/contract/offeredBrands';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';

/** The texts and brands for asking new owners which brands their stores sell. */
export const SURVEY_SCREEN = {
  header: texts.SURVEY_SCREEN_HEADER,
  subHeader: texts.SURVEY_SCREEN_SUB_HEADER,
  buttonName: appStrings.CONTINUE,
  secondaryButtonName: texts.SURVEY_SCREEN_BUTTON,
  PRODUCT_BRANDS,
} as const;

/** The URL of a brand's picture in the survey. `name` is the name of the brand. */
export const getImageUrl = (name: string) =>
  `${envConfig.ONE_WEEK_SPRINT_BASE_URL}recommended-products/${name.replace(/\W/g, '').toLowerCase()}.png`;
