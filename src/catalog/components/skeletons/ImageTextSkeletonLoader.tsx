import { ZTRect } from '@/ui/loaders/ZTRect';

interface ImageTextSkeletonLoaderProps {
  imageHeight?: number;
  textHeight?: number;
  containerWidth?: number;
  imageXOffset?: number;
  imageYOffset?: number;
  textXOffset?: number;
  textYOffset?: number;
  /** The distance between the top of the drawing and the row. */
  containerOffset?: number;
  length?: number;
}

/** A row of grey pictures, with a line under each. Use it inside a `ZTContentLoader`. */
export const ImageTextSkeletonLoader = ({
  imageHeight = 0,
  textHeight = 0,
  containerWidth = 0,
  imageXOffset = 0,
  imageYOffset = 0,
  textXOffset = 0,
  textYOffset = 0,
  containerOffset = 0,
  length = 0,
}: ImageTextSkeletonLoaderProps) =>
  Array.from({ length }, (_, place) => [
    <ZTRect
      key={`${place} image`}
      x={place * containerWidth + imageXOffset}
      y={containerOffset + imageYOffset}
      width={containerWidth - 2 * imageXOffset}
      height={imageHeight}
      rx={4}
    />,
    <ZTRect
      key={`${place} text`}
      x={place * containerWidth + textXOffset}
      y={containerOffset + imageYOffset + imageHeight + textYOffset}
      width={containerWidth - 2 * textXOffset}
      height={textHeight}
      rx={4}
    />,
  ]);
