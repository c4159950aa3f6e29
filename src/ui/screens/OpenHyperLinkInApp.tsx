import { type ComponentType, useEffect, useRef, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { useGoBack } from '@/core/useGoBack';
import { normalizeUrl, parseAddress } from '@/core/values/addresses';
import { operatingSystem } from '@/platform/device/device';
import { askPermissions } from '@/platform/device/permissions';
import { originOf } from '@/platform/links/originOf';
import { WebView } from '@/platform/views/webView';
import type { PageState, WebViewHandle } from '@/platform/views/webViewTypes';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { titleGrowth } from '@/ui/header/fitTitle';
import { IconWithWord } from '@/ui/header/IconWithWord';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { useLandscape } from '@/ui/hooks/useLandscape';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { Typography } from '@/ui/styles/typography';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { mayOpenPage } from '@/ui/webPages/mayOpenPage';
import { tokenScript } from '@/ui/webPages/tokenScript';
import { ScreenLoadFailed } from './ScreenLoadFailed';

interface WebPageParams {
  urlToNavigate: string;
  headerText?: string;
  showHeader?: boolean;
  customHeader?: ComponentType;
  webViewStyles?: StyleProp<ViewStyle>;
  showCloseIconOnRight?: boolean;
  /** Only sent with the first URL, not with later pages. */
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
  /**
   * Called with each message from the opened page. `url` is the origin of the page that has sent the message. Send the
   * answer to this origin.
   */
  handleMessage?: (event: { nativeEvent: { data: string; url: string } }, webView: WebViewHandle) => void;
  isGeoLocationEnabled?: boolean;
  /** Asks for the camera. On a phone without this permission, a page's button for a photo does nothing. */
  takesPhotos?: boolean;
  /** Turns the screen sideways, for example for a game. */
  isSideways?: boolean;
}

declare module '@/core/routes' {
  interface SignedInRoutes {
    OpenHyperLinkInApp: 'OpenHyperLinkInApp';
  }
  interface Screens {
    OpenHyperLinkInApp: WebPageParams;
  }
}

type Props = ScreenProps<'OpenHyperLinkInApp'>;

/** On a narrow phone, the header has room for this many letters of usual width. */
const longestHost = 24;

/** The host of a page that isn't the maker's own. If it is long, only its end, which shows whose page it is. */
const strangeHost = (address: string) => {
  const host = originOf(address) === originOf(envConfig.API_BASE_URL) ? '' : (parseAddress(address)?.host ?? '');
  return host.length > longestHost ? `…${host.slice(-longestHost)}` : host;
};

/** A web page inside the app. The back button closes it, even if the owner has followed links in it. */
const OpenHyperLinkInApp = ({ route, navigation }: Props) => {
  const { urlToNavigate, headerText = '', showHeader = false, onLeftIconPress, ...page } = route.params ?? {};
  const styles = useStyles();
  const goBack = useGoBack();
  useLandscape(page.isSideways ?? false);
  const view = useRef<WebViewHandle>(null);
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const address = normalizeUrl(urlToNavigate);
  const [host, setHost] = useState(() => strangeHost(address));
  // A browser asks by itself. On a phone, the page waits for the owner's answer, because Android shows only one question
  // at a time, and would drop the page's own question for the location.
  const [hasAsked, setAsked] = useState(false);
  const isAsking = page.takesPhotos === true && operatingSystem !== 'web' && !hasAsked;
  // A link can put a page that takes photos in the place of one that doesn't.
  useEffect(() => {
    const end = () => setAsked(true);
    if (isAsking) askPermissions(['CAMERA']).then(end, end);
  }, [isAsking]);
  const showLoading = (isShown: boolean) => triggerBottomSheetViewState(() => setLoading(isShown));

  const handOverToken = (loaded: string) => {
    if (!page.isAuthenticateWebformWithJWT || originOf(loaded) !== originOf(address)) return;
    view.current?.run(tokenScript(address, getAccessToken()));
  };

  const follow = (state: PageState) => {
    const next = strangeHost(state.url);
    // While an own page loads, the stranger's page before it still shows.
    if (/^https?:/.test(state.url) && (next || !state.loading)) setHost(next);
    page.onNavigationStateChange?.(state);
  };

  /**
   * Ignores messages after the owner has left the page. Otherwise, a double press on the page's close button would also
   * close the screen below.
   */
  const hear = (data: string, url: string) => {
    if (view.current && navigation.isFocused()) page.handleMessage?.({ nativeEvent: { data, url } }, view.current);
  };

  const webView = hasFailed ? (
    <ScreenLoadFailed onTryAgain={() => setFailed(false)} />
  ) : isAsking ? null : (
    <WebView
      ref={view}
      address={address}
      headers={page.httpHeader}
      isPrivate={page.incognito ?? true}
      sharesCookies={page.sharedCookiesEnabled}
      playsInline={page.allowsInlineMediaPlayback}
      mayLocate={page.isGeoLocationEnabled}
      script={page.injectedJS}
      mayOpen={mayOpenPage}
      onChange={follow}
      onLoadStart={() => showLoading(true)}
      onLoad={(loaded) => {
        handOverToken(loaded);
        showLoading(false);
      }}
      onLoadFailed={() => {
        showLoading(false);
        setFailed(true);
      }}
      hears={[address]}
      onMessage={hear}
      loader={<ZTLoader />}
      style={[styles.page, page.webViewStyles]}
    />
  );
  if (!headerText && !showHeader) return <ScreenFrame style={styles.ground}>{webView}</ScreenFrame>;

  const closeButton = () => (
    <TouchableOpacity
      style={styles.right}
      onPress={goBack}
      accessibilityRole="button"
      accessibilityLabel={appStrings.CLOSE}
    >
      <IconWithWord icon={iconNames.CLOSE} word={appStrings.CLOSE} color={styles.icon.color} />
    </TouchableOpacity>
  );
  const leaveWhileLoading = () => {
    goBack();
    onLeftIconPress?.();
  };
  const { customHeader: CustomHeader, showCloseIconOnRight = false } = page;
  return (
    <SimpleTemplate showHeader={false} screenName="">
      <LoadingModal show={isLoading} message={appStrings.LOADING_MESSAGE} onCloseModal={leaveWhileLoading} />
      {CustomHeader ? (
        <CustomHeader />
      ) : (
        <ZTHeader
          text={headerText}
          numberOfLines={host ? 1 : undefined}
          customMidTextComponent={() =>
            host ? (
              <Text style={styles.host} numberOfLines={1} ellipsizeMode="head" maxFontSizeMultiplier={titleGrowth}>
                {host}
              </Text>
            ) : null
          }
          showLeftIcon={!showCloseIconOnRight}
          faIconLeft={headerText ? (page.faIconLeft ?? iconNames.CLOSE) : undefined}
          onLeftIconPress={onLeftIconPress}
          customRightComponent={showCloseIconOnRight ? closeButton : () => <View style={styles.right} />}
          customHeaderStyles={[styles.header, page.customHeaderStyles]}
          textContainerStyles={showCloseIconOnRight && styles.besideClose}
          textStyles={[styles.title, page.customHeaderTitleStyles]}
        />
      )}
      {/* Some pages draw their top part behind the header. This frame hides that part. */}
      <View style={styles.frame}>{webView}</View>
    </SimpleTemplate>
  );
};

export default OpenHyperLinkInApp;

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.surface },
  page: { flex: 1, width: '100%' },
  frame: { flex: 1, overflow: 'hidden' },
  header: { height: 56, paddingVertical: 2, backgroundColor: theme.darkHeaderBackground },
  title: { textAlign: 'center', color: theme.darkHeaderText },
  host: { ...Typography.regularText, fontSize: 13, lineHeight: 18, textAlign: 'center', color: theme.darkHeaderText },
  right: { width: 56, height: 50, marginRight: -15, justifyContent: 'center' },
  besideClose: { paddingLeft: 41 },
  icon: { color: theme.primaryBase },
}));
