import { useRef, useState } from 'react';
import { mapPictureAddress } from '@/core/mapPictureAddress';
import { type MapHandle, MapView } from '@/platform/map';
import { ZTButton } from '@/ui/components/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { customStyles } from '@/ui/styles/customStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const store = { latitude: 14.7581, longitude: 120.9482 };

export const Device = () => {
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
