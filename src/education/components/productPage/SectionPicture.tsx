import { IconDisc } from '@/ui/components/IconDisc';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';

interface SectionPictureProps {
  /** The name of an illustration, or of an icon. An icon is drawn on a disc. */
  image: string;
  width?: number;
  height?: number;
}

const illustrations: readonly string[] = Object.values(illustrationNames);

export const SectionPicture = ({ image, width = 56, height = 56 }: SectionPictureProps) => {
  if (illustrations.includes(image)) return <ZTIcons icon={image} width={width} height={height} />;
  return <IconDisc icon={image} size={width} iconSize={width * 0.42} />;
};
