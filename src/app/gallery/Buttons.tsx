import { View } from 'react-native';
import { ZTButton } from '@/ui/components/ZTButton';
import { Sample } from './Sample';

export const Buttons = () => (
  <View>
    <Sample name="ZTButton">
      <ZTButton label="x" />
    </Sample>
  </View>
);
