import { useRef, useState } from 'react';
import { mapPictureAddress } from '@/core/mapPictureAddress';
import { envConfig } from '@/core/settings/envConfig';
import { type MapHandle, MapView } from '@/platform/views/map';
import { WebView } from '@/platform/views/webView';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const store = { latitude: 14.7581, longitude: 120.9482 };

/** Makes the page send its title to the app as a message. */
const script = 'ReactNativeWebView.postMessage(document.title)';

const Page = ({ name, ...page }: { name: string; html?: string; headers?: Record<string, string> }) => {
  const [said, setSaid] = useState('');
  return (
    <Sample name={`${name}: ${said}`}>
      <WebView
        {...page}
        address={envConfig.ZENTARO_TERMS}
        script={script}
        onMessage={(text, origin) => setSaid(`${text} (${origin})`)}
        hears={[envConfig.ZENTARO_TERMS]}
        loader={<ZTLoader />}
        style={{ height: 240 }}
      />
    </Sample>
  );
};

const Streets = () => {
  const appTheme = useTheme();
  const map = useRef<MapHandle>(null);
  const [middle, setMiddle] = useState(store);
  return (
    <Sample name="Map">
      <MapView
        ref={map}
        initialRegion={{ ...store, latitudeDelta: 0.0039 }}
        pictureAddress={mapPictureAddress}
        marker={{ point: store, picture: <FAIcon icon="location-dot" size={44} color={appTheme.primary} /> }}
        onMove={setMiddle}
        style={{ height: 420, borderRadius: 12 }}
      />
      <LargeButton
        label={`${middle.latitude.toFixed(5)}, ${middle.longitude.toFixed(5)}: back to the store`}
        onPress={() => map.current?.moveTo(store, 18)}
      />
    </Sample>
  );
};

/** The map and the web pages that the device draws. */
export const Device = () => (
  <>
    <Streets />
    <Page name="Page" />
    <Page name="Page with headers" headers={{ accept: 'text/html', 'x-app-type': envConfig.X_APP_TYPE }} />
    <Page name="Page of the app's own" html="<!doctype html><title>Own</title><a href='privacy-policy'>Privacy</a>" />
  </>
);
