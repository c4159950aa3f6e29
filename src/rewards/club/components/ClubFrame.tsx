import type { ReactNode } from 'react';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { miraboPromos } from '@/core/appTexts/ordering';
import { navigate } from '@/core/navigation';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

interface ClubFrameProps {
  screenName: string;
  title?: string;
  /** Of the button that leads to how the club works. Without it there is none. */
  helpID?: string;
  /** Before that opens. */
  onPressHelp?: () => void;
  /** The customer, in the event of the view. */
  mobile_number?: string;
  children: ReactNode;
}

/** The frame of the club's screens. */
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
