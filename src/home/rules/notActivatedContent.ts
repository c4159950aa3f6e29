import { telcoCategories } from '@/contract/eServices';
import { isTelcoCategory } from '@/core/eServices/serviceTests';
import { envConfig } from '@/core/settings/envConfig';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { ledraEntryConstants, type NotActivatedContent } from './ledraEntryConstants';

const { DB_TELCO, DB_BILLERS, DB_MERCHANTS } = envConfig;
const { [DB_TELCO]: telco, [DB_BILLERS]: billers, [DB_MERCHANTS]: shops } = ESERVICE_MERCHANT_DATA;

const isGaming = (category: string) =>
  category.includes(telcoCategories.GAMING) || category.includes(telcoCategories.SUBSCRIPTION);

const ofService = (type: string, category: string) => {
  if (type === DB_TELCO) return telco[isTelcoCategory(category) ? 'TELCO' : 'GAMING'];
  if (type === DB_BILLERS) return billers;
  return type === DB_MERCHANTS ? shops : undefined;
};

/**
 * The message for an owner who can't use a service yet. `type` is an e-service, or a screen that offers store credit.
 */
export const getNotActivatedContent = (type: string, category = ''): NotActivatedContent & { isService: boolean } => {
  const service = ofService(type, category);
  if (!service) {
    const isHome = type === ledraEntryConstants.PRODUCT_HOME_SCREEN;
    return { ...ledraEntryConstants[isHome ? 'PRODUCTS_LEDRA_COMMON_DATA' : 'LEDRA_COMMON_DATA'], isService: false };
  }
  const { mainHeading, imageSource, mainButtonText, secondaryButtonText, subHeadingIfPlacedOrder } = service;
  const { subText, secondaryButtonText: label } = {
    subText: subHeadingIfPlacedOrder,
    secondaryButtonText,
    ...('MerchantSelection' in service && service.MerchantSelection),
  };
  return {
    mainHeading,
    imageSource,
    mainButtonText,
    isService: true,
    subHeadingText: isGaming(category) ? subHeadingIfPlacedOrder : subText,
    secondaryButtonText: secondaryButtonText && label,
  };
};
