import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { NoParams, StartTime } from '@/core/routes';
import type { WebViewHandle } from '@/platform/views/webViewTypes';

export const educationalStack = {
  EducationalScreens: 'EducationalScreens',
  BrivoEducationalScreens: 'BrivoEducationalScreens',
  EducationalScreens2: 'EducationalScreens2',
  RecommendedProductsSelection: 'RecommendedProductsSelection',
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
} as const;

export const signedInRoutes = {
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
} as const;
type EducationRoutes = typeof signedInRoutes;

/** A page inside the app. Its address never carries a token. */
interface WebPageParams {
  urlToNavigate: string;
  headerText?: string;
  showHeader?: boolean;
  customHeader?: ComponentType;
  webViewStyles?: StyleProp<ViewStyle>;
  showCloseIconOnRight?: boolean;
  /** Sent with the opened address alone. */
  httpHeader?: Readonly<Record<string, string>>;
  sharedCookiesEnabled?: boolean;
  incognito?: boolean;
  allowsInlineMediaPlayback?: boolean;
  onLeftIconPress?: () => void;
  customHeaderStyles?: StyleProp<ViewStyle>;
  customHeaderTitleStyles?: StyleProp<TextStyle>;
  onNavigationStateChange?: (page: { url: string; title?: string; loading?: boolean }) => void;
  faIconLeft?: string;
  injectedJS?: string;
  isAuthenticateWebformWithJWT?: boolean;
  /** Hears what the opened page says, and those of its origin; `url` is that origin, to which an answer goes. */
  handleMessage?: (event: { nativeEvent: { data: string; url: string } }, webView: WebViewHandle) => void;
  isGeoLocationEnabled?: boolean;
  /** The page needs the width, as a game does. */
  isSideways?: boolean;
}

declare module '@/core/routes' {
  interface Stacks {
    EducationalScreenStack: typeof educationalStack;
  }
  interface SignedInRoutes extends EducationRoutes {}
  interface Screens {
    EducationalScreens: { startTTI?: StartTime };
    BrivoEducationalScreens: { startTTI?: StartTime };
    EducationalScreens2: { ttiTimeStart?: StartTime };
    OpenHyperLinkInApp: WebPageParams;
    RecommendedProductsSelection: NoParams;
    TermsConditions: { startTimeTTI?: StartTime };
    TermsConditionDataPrivacyScreen: {
      /** The name of the tab to begin with. */
      URL?: string;
      showBottomButton?: boolean;
      timeSpent?: number;
    };
  }
}
