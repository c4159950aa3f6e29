import type { ColorValue } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import { HeaderButton } from './HeaderButton';
import { headerButtons } from './headerButtons';
import { templateHeaderTestIds } from './templateHeaderTestIds';
import { UnreadMessages } from './UnreadMessages';

interface UpdatesIconProps {
  headerButtonIcon?: ColorValue;
  onPressUpdatesIcon?: () => void;
  updatesId?: string;
}

/** The bell of a header. It is filled if there are unread messages. */
export const UpdatesIcon = ({ headerButtonIcon, onPressUpdatesIcon, updatesId }: UpdatesIconProps) => (
  <HeaderButton
    label={headerButtons.updates}
    buttonName={ButtonNames.HEADER.updateHeader}
    iconColor={headerButtonIcon}
    iconComponent={() => (
      <UnreadMessages>
        {(count) => (
          <FAIcon
            icon={(Number(count) ? getSolidIcon : getRegularIcon)(iconNames.BELL)}
            size={20}
            color={headerButtonIcon}
          />
        )}
      </UnreadMessages>
    )}
    onPress={onPressUpdatesIcon}
    headerButtonId={updatesId}
    suffixheaderButtonId={templateHeaderTestIds.COMMON.UPDATES}
  />
);
