import { View } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTBank } from '@/ui/illustrations/ZTBank';
import { ZTDealsEnded } from '@/ui/illustrations/ZTDealsEnded';
import { ZTEmptyCart } from '@/ui/illustrations/ZTEmptyCart';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTOutOfStock } from '@/ui/illustrations/ZTOutOfStock';
import { ZTPhotos } from '@/ui/illustrations/ZTPhotos';
import { ZTRemoveItem } from '@/ui/illustrations/ZTRemoveItem';
import { Sample } from './Sample';

const marks = /BRIVO|BRI_VO|LEDRA|COIN|ALL_SHOPS/;
const medallions = /^(VUDARUR|LOAD_AND_BILLS|CASH|STORE)$/;
const sizeOf = (name: string) => {
  const side = marks.test(name) ? 40 : medallions.test(name) ? 110 : undefined;
  return side && { width: side, height: side };
};

export const Illustrations = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    {Object.entries(illustrationNames).map(([name, icon]) => (
      <Sample key={name} name={name}>
        <ZTIcons icon={icon} {...sizeOf(name)} />
      </Sample>
    ))}
    {Object.entries({ ZTEmptyCart, ZTRemoveItem, ZTBank, ZTOutOfStock, ZTDealsEnded, ZTPhotos }).map(
      ([name, Drawing]) => (
        <Sample key={name} name={name}>
          <Drawing />
        </Sample>
      ),
    )}
  </View>
);
