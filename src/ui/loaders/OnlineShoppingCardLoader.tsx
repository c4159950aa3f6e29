import { View } from 'react-native';
import { OnlineShoppingSingleCardLoader } from './OnlineShoppingSingleCardLoader';
import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const sections = { gap: 16, marginVertical: 16, marginLeft: 16 };

/** The skeleton of an online shop: a banner and two sections. */
export const OnlineShoppingCardLoader = () => (
  <View>
    <ZTRectContentLoader totalItems={1} itemHeight={133} />
    <View style={sections}>
      {['first', 'second'].map((section) => (
        <View key={section}>
          <ZTContentLoader height={40}>
            <ZTRect width={120} height={26} />
          </ZTContentLoader>
          <OnlineShoppingSingleCardLoader totalItems={4} />
        </View>
      ))}
    </View>
  </View>
);
