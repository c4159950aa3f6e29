import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { type PropsWithChildren, useCallback, useEffect, useLayoutEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { fullStorySlice } from '@/analytics/state/fullStorySlice';
import { type navigationRef, pageRef, routeNameRef } from '@/core/navigation';
import { read } from '@/core/state/store';
import { onBackPress } from '@/platform/device/backButton';
import { analyticsServices } from '@/platform/vendors/analyticsServices';
import { useTheme } from '@/ui/theme/themeContext';

type Handle = NavigationContainerRef<ParamListBase>;

interface Props {
  /** The ref that holds this container's handle while it is on screen. */
  container: typeof navigationRef;
  onReadyNavigation?: () => void;
}

const { fullStory } = analyticsServices;
const noTitle = { enabled: false };
/** Switches off URLs for screens. Otherwise each screen would work out its URL at each render. */
const noAddresses = { enabled: false, prefixes: [] };

/** Makes the screen `name` the current page of the session recording. */
const turnPage = (name: string) => {
  routeNameRef.current = name;
  pageRef.current = { start: () => fullStory.startPage(name) };
};

let isRecording = false;

/** Records the session if it was chosen at random. Otherwise, stops the recording. */
const record = ({ anew }: { anew: boolean }) => {
  const wasRecording = isRecording;
  isRecording = Boolean(read(fullStorySlice.selectors.samplingStatus));
  if (!isRecording) return fullStory.shutdown();
  if (anew || !wasRecording) fullStory.restart();
  pageRef.current?.start();
};

/** The background that shows for a moment before a screen is drawn. */
const useGround = () => {
  const { surface } = useTheme();
  return useMemo(() => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: surface } }), [surface]);
};

/** Holds the navigators of a top-level stack. Only one such container is on screen at a time. */
export const RootNavigationContainer = ({ container, onReadyNavigation, children }: PropsWithChildren<Props>) => {
  const ground = useGround();
  const hold = useCallback(
    (handle: Handle | null) => {
      container.current = handle;
      return () => {
        if (container.current === handle) container.current = null;
      };
    },
    [container],
  );

  // The back button calls the newest listener first. The screens add their listeners later, so this one is called last.
  useLayoutEffect(
    () =>
      onBackPress(() => {
        const handle = container.current || undefined;
        if (!handle?.canGoBack()) return false;
        handle.goBack();
        return true;
      }),
    [container],
  );

  // `isDrawn` is true if this session was chosen at random for recording. The app may make this choice after
  // the first screen has appeared, because it first waits for its configuration.
  const isDrawn = Boolean(useSelector(fullStorySlice.selectors.samplingStatus));
  useEffect(() => {
    if (isDrawn && !isRecording && (container.current || undefined)?.isReady()) record({ anew: true });
  }, [isDrawn, container]);

  const currentName = () => (container.current || undefined)?.getCurrentRoute()?.name ?? screenHistory().currentScreen;

  return (
    <NavigationContainer
      ref={hold}
      theme={ground}
      documentTitle={noTitle}
      linking={noAddresses}
      onReady={() => {
        turnPage(currentName());
        onReadyNavigation?.();
        record({ anew: true });
      }}
      onStateChange={() => {
        const name = currentName();
        if (name === routeNameRef.current) return;
        turnPage(name);
        record({ anew: false });
      }}
    >
      {children}
    </NavigationContainer>
  );
};
