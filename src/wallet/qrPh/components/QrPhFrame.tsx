import type { ReactNode } from 'react';
import { appStrings } from '@/core/appStrings';
import { SimpleTemplate, type SimpleTemplateProps } from '@/ui/templates/SimpleTemplate';
import { getFAQIconProps } from '@/wallet/components/getFAQIconProps';
import { QRPH_INFO_PAGE_URL } from '@/wallet/rules/walletLinks';

interface QrPhFrameProps extends Pick<SimpleTemplateProps, 'screenName' | 'headerTitle' | 'iconName' | 'testID'> {
  hasHelp?: boolean;
  children: ReactNode;
}

/** The frame of all screens about the store's own QR code. */
export const QrPhFrame = ({ hasHelp = true, ...frame }: QrPhFrameProps) => (
  <SimpleTemplate
    {...frame}
    showCartButton={false}
    showCustomButton={hasHelp}
    customButtonProps={{ ...getFAQIconProps({ address: QRPH_INFO_PAGE_URL }), text: appStrings.HELP }}
  />
);
