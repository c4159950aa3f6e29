import type { ColorValue } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonNames } from '@/contract/names/buttonNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { FAIcon } from '@/ui/icons/FAIcon';
import { HeaderButton } from './HeaderButton';
import { headerButtons } from './headerButtons';
import { templateHeaderTestIds } from './templateHeaderTestIds';

interface ChatIconProps {
  headerButtonIcon?: ColorValue;
  onPress?: () => void;
  testID?: string;
}

/** The button that opens the chat. It is hidden if the chat is switched off. */
export const ChatIcon = ({ headerButtonIcon, onPress, testID }: ChatIconProps) => {
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  if (!isFeatureEnabled(flags, featureFlagKeys.MESSENGER)) return null;
  return (
    <HeaderButton
      label={headerButtons.chat}
      buttonName={ButtonNames.HEADER.chatHeader}
      iconColor={headerButtonIcon}
      iconComponent={() => <FAIcon icon={iconNames.COMMENTS} size={20} color={headerButtonIcon} />}
      onPress={onPress}
      headerButtonId={testID}
      suffixheaderButtonId={templateHeaderTestIds.COMMON.CHAT}
    />
  );
};
