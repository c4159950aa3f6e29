import { envConfig } from '@/core/settings/envConfig';

const below = (base: string, path?: string) => (/http./i.test(path ?? '') ? String(path) : base + (path ?? ''));

/** The services name a picture by its whole address, or by its path below that of all pictures. */
export const imageHttpURLChecker = ({ image, brand_image }: { image?: string; brand_image?: string }) => ({
  sku: below(envConfig.IMAGE_BASE_URL, image),
  brand: below(envConfig.IMAGE_BRAND_URL, brand_image),
});
