import { iconNames } from '@/contract/names/iconNames';
import { ZTHeader } from '@/ui/header/ZTHeader';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';

interface SheetBarProps {
  title: string;
  onClose: () => void;
  /** The icon of the button that closes the sheet. Use an arrow if the owner then returns to an earlier step. */
  icon?: IconReference;
  testID?: string;
}

/** The bar of a sheet that fills most of the screen. It has a button to close the sheet, and a title. */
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
