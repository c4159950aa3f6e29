import type { Product } from './products';

/** Replaces the names of a product's pictures by full URLs. */
export const withPictures = (product: Product, origin: string): Product => ({
  ...product,
  image: `${origin}/pictures/products/${product.image}`,
  brand_image: `${origin}/pictures/brands/${product.brand_image}`,
  sub_images: product.sub_images?.map((path) => `${origin}/pictures/${path}`),
  bundleProducts: product.bundleProducts?.map((part) => ({
    ...part,
    image: `${origin}/pictures/products/${part.image}`,
  })),
  wholesale: product.wholesale.map((pack) => withPictures(pack, origin)),
});
