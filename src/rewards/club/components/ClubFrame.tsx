import type { ReactNode } from 'react';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { miraboPromos } from '@/core/appTexts/ordering';
import { navigate } from '@/core/navigation';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

interface ClubFrameProps {
  screenName: string;
  title?: string;
  /** The test id of the button that explains the club. If it is missing, there is no such button. */
  helpID?: string;
  /** Runs when the owner presses the help button. */
  onPressHelp?: () => void;
  /** The customer's number. It is sent in the event for the opened screen. */
  mobile_number?: string;
  children: ReactNode;
}

export const ClubFrame = ({
  screenName,
  title = miraboPromos,
  helpID,
  onPressHelp,
  mobile_number,
  children,
}: ClubFrameProps) => (
  <SimpleTemplate
    headerTitle={title}
    screenName={screenName}
    showCartButton={false}
    showCustomButton={helpID !== undefined}
    customButtonProps={{
      iconName: iconNames.CIRCLE_QUESTION,
      text: appStrings.HELP,
      testID: helpID,
      onPress: () => {
        onPressHelp?.();
        navigate('MiraboFAQ');
      },
    }}
    otherViewScreenParams={mobile_number ? { mobile_number } : undefined}
  >
    {children}
  </SimpleTemplate>
);
