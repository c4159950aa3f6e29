import { useRef, useState } from 'react';
import { mapPictureAddress } from '@/core/mapPictureAddress';
import { envConfig } from '@/core/settings/envConfig';
import { type MapHandle, MapView } from '@/platform/map';
import { WebView } from '@/platform/webView';
import { ZTButton } from '@/ui/components/ZTButton';
import { ZTLoader } from '@/ui/components/ZTLoader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { customStyles } from '@/ui/styles/customStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const store = { latitude: 14.7581, longitude: 120.9482 };

/** Has the page say its title, as a page would speak to the app itself. */
const script = "(window.ReactNativeWebView ?? parent).postMessage(document.title, '*')";

const Page = () => {
  const [said, setSaid] = useState('');
  return (
    <Sample name={`Page: ${said}`}>
      <WebView
        address={envConfig.ZENTARO_TERMS}
        script={script}
        onMessage={setSaid}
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
      <ZTButton
        label={`${middle.latitude.toFixed(5)}, ${middle.longitude.toFixed(5)}: back to the store`}
        onPress={() => map.current?.moveTo(store, 18)}
        buttonStyles={customStyles.largeButton.buttonStyles({ appTheme })}
        textStyles={customStyles.largeButton.textStyles({ appTheme })}
      />
    </Sample>
  );
};

/** What the device's ports draw. */
export const Device = () => (
  <>
    <Streets />
    <Page />
  </>
);
