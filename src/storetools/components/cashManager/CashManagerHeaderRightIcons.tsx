import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { push } from '@/core/navigation';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { HeaderCustomButton } from '@/ui/header/HeaderCustomButton';
import { getRegularIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';

interface CashManagerHeaderRightIconsProps {
  isShowHelp?: boolean;
  isShowDeleteButton?: boolean;
  isShowRotate?: boolean;
  onDeleteCallBack?: () => void;
  onRefreshCallBack?: () => void;
  /** Runs on a press of the help button. By default, the button opens the guide. */
  onHelpCallBack?: () => void;
  screeName?: string;
  /** The test id of the help button. */
  testID?: string;
}

/** The buttons on the right of the cash manager's headers. */
export const CashManagerHeaderRightIcons = ({
  isShowHelp = false,
  isShowDeleteButton = false,
  isShowRotate = false,
  onDeleteCallBack,
  onRefreshCallBack,
  screeName = '',
  onHelpCallBack = () => openGuide(screeName),
  testID = '',
}: CashManagerHeaderRightIconsProps) => (
  <View style={Containers.rowStartCenter}>
    {isShowHelp && (
      <HeaderCustomButton
        iconName={getRegularIcon(iconNames.CIRCLE_QUESTION)}
        text={appStrings.HELP}
        onPress={onHelpCallBack}
        testID={testID}
      />
    )}
    {isShowDeleteButton && (
      <HeaderCustomButton
        iconName={iconNames.TRASH_CAN}
        text={texts.DELETE}
        onPress={onDeleteCallBack}
        testID="delete-expense"
      />
    )}
    {isShowRotate && (
      <HeaderCustomButton
        iconName={iconNames.ROTATE}
        text={texts.REFRESH}
        onPress={onRefreshCallBack}
        testID={ids.CASH_MANAGER_SALES_REPORT_PREFIX + ids.CASH_MANAGER_UPDATE_CASH_SCREEN.REFRESH_BTN}
      />
    )}
  </View>
);

const openGuide = (fromScreen: string) => {
  click_button({ parameters: { 'Button Name': ButtonNames.CashManager.FAQ, current_screen_name: fromScreen } });
  setTTIStartTime({ key: storageKeys.TTI_START_CASH_MANAGER_GUIDE });
  push('CashManagerGuide', { showPrimaryCTA: false, fromScreen });
};
