import { envConfig } from '@/core/settings/envConfig';

const below = (base: string, path?: string) => (/http./i.test(path ?? '') ? String(path) : base + (path ?? ''));

/**
 * Despite its name, this function returns the whole URLs of the pictures of a product and its brand. The services
 * sometimes send only the last part of a URL.
 */
export const imageHttpURLChecker = ({ image, brand_image }: { image?: string; brand_image?: string }) => ({
  sku: below(envConfig.IMAGE_BASE_URL, image),
  brand: below(envConfig.IMAGE_BRAND_URL, brand_image),
});
