import type { ImageSourcePropType } from 'react-native';
import { SERVICES_HEADERS_ITEMS } from '@/contract/eServices';
import { appStrings } from '@/core/appStrings';
import { payOutbound } from '@/core/appTexts/ordering';
import { envConfig } from '@/core/settings/envConfig';
import { texts } from '@/home/texts';
import type { IconReference } from '@/ui/icons/iconFamilies';

/** A service that opens with one press. */
export interface ServiceShortcut {
  type: string;
  label: string;
  /** The name of an e-service's icon, or a picture. */
  imageSource?: string | ImageSourcePropType;
  width?: number;
  height?: number;
  /** 2 draws the shortcut as a `ServicesHeaderItem`. Any other value draws an icon above a label. */
  version?: number;
  testId?: string;
  icon?: IconReference;
  iconComponent?: (colors: { color: string }) => React.ReactNode;
  maintainIconColor?: boolean;
  isFeatured?: boolean;
}

const size = { width: 24, height: 24 };

/** The services in the bar on the home screen, from left to right. */
export const servicesHeaderShortcuts: readonly ServiceShortcut[] = [
  { type: envConfig.DB_TELCO, label: appStrings.LOAD, imageSource: 'load_icon', ...size },
  { type: envConfig.DB_BILLERS, label: texts.PAY_BILLS, imageSource: 'billing_icon', ...size },
  { type: envConfig.DB_WALLETS, label: appStrings.CASH_IN, imageSource: 'e_wallet', ...size },
  { type: SERVICES_HEADERS_ITEMS.PayOutbound, label: payOutbound, imageSource: 'vantiro_express', ...size },
  { type: envConfig.MORE, label: envConfig.MORE, ...size },
];
