import { iconNames } from '@/contract/names/iconNames';
import { ZTHeader } from '@/ui/header/ZTHeader';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';

interface SheetBarProps {
  title: string;
  onClose: () => void;
  /** An arrow where the sheet lies over another step. */
  icon?: IconReference;
  testID?: string;
}

/** The bar of a sheet that fills most of the screen: its way out, and the title beside it as on a screen. */
export const SheetBar = ({ title, onClose, icon = iconNames.CLOSE, testID }: SheetBarProps) => (
  <ZTHeader
    text={title}
    faIconLeft={icon}
    isGoBackAllowed={false}
    onLeftIconPress={onClose}
    showRightIcon={false}
    textContainerStyles={Containers.columnStartStart}
    testID={testID}
  />
);
