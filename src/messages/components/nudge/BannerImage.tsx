export interface BannerImageProps {
  /** The picture's address. */
  bannerImage?: string;
}

/** The picture of a nudge. */
export const BannerImage = (_: BannerImageProps) => null;
