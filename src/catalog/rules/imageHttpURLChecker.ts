import { envConfig } from '@/core/settings/envConfig';

const below = (base: string, path?: string) => (/http./i.test(path ?? '') ? String(path) : base + (path ?? ''));

/** The services send either the whole URL of a picture, or only its path below the base URL. */
export const imageHttpURLChecker = ({ image, brand_image }: { image?: string; brand_image?: string }) => ({
  sku: below(envConfig.IMAGE_BASE_URL, image),
  brand: below(envConfig.IMAGE_BRAND_URL, brand_image),
});
