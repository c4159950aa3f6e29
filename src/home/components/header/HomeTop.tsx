import { memo, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { useStoredValue } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { useOwnerReturn } from '@/core/screenFocus';
import { greetingAt } from '@/home/rules/greeting';
import { CartButtonHandler } from '@/ui/header/CartButtonHandler';
import { updatesRedirection } from '@/ui/header/headerNavigation';
import { SearchButton } from '@/ui/header/SearchButton';
import { UpdatesIcon } from '@/ui/header/UpdatesIcon';
import { Containers } from '@/ui/styles/containers';
import { Spacing } from '@/ui/styles/spacing';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface HomeTopProps {
  /** False if the store has no suppliers. Then there is no search and no cart. */
  canOrder: boolean;
  /** `opacity` and `height` are 1 while the greeting shows, and 0 while it is hidden. */
  opacity: Animated.Value;
  height: Animated.Value;
}

const greetingHeight = 18;
const greetingNow = () => greetingAt(new Date().getHours());

/** Greets the owner. Search, messages and the cart stay visible while the home screen scrolls. */
export const HomeTop = memo(({ canOrder, opacity, height }: HomeTopProps) => {
  const styles = useStyles();
  const storeName = useStoredValue(storageKeys.STORE_NAME);
  const [greeting, setGreeting] = useState(greetingNow);
  useOwnerReturn(() => setGreeting(greetingNow()));
  const { color } = styles.button;
  return (
    <View style={styles.top}>
      <View style={styles.bar}>
        <View style={styles.names}>
          <Animated.View
            style={{
              opacity,
              height: height.interpolate({ inputRange: [0, 1], outputRange: [0, greetingHeight] }),
              overflow: 'hidden',
            }}
          >
            <Text style={styles.greeting} numberOfLines={1} maxFontSizeMultiplier={1}>
              {greeting}
            </Text>
          </Animated.View>
          <Text style={styles.name} numberOfLines={1} maxFontSizeMultiplier={1.2} accessibilityRole="header">
            {storeName}
          </Text>
        </View>
        <UpdatesIcon
          headerButtonIcon={color}
          onPressUpdatesIcon={() => updatesRedirection({ navigation: { navigate } })}
          updatesId="home"
        />
        <CartButtonHandler
          showCartButton={canOrder}
          headerTheme={{ buttonColor: color }}
          cartSize={20}
          cartTestID="home"
          screenName={screenNames.MerchantSelection}
        />
      </View>
      {canOrder && (
        <View style={styles.search}>
          <SearchButton searchTestID="home-search" />
        </View>
      )}
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  top: { paddingBottom: Spacing.small, backgroundColor: theme.surface },
  bar: {
    ...Containers.rowStartCenter,
    minHeight: 60,
    paddingLeft: Spacing.sectionPaddingHorizontal,
    paddingRight: Spacing.smaller,
  },
  names: { flex: 1, minWidth: 0, marginRight: Spacing.smaller },
  greeting: { ...Typography.regularText, fontSize: 11, lineHeight: greetingHeight, color: theme.textLow },
  name: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.textHigh },
  button: { color: theme.primaryBase },
  search: { height: 44, marginHorizontal: Spacing.sectionPaddingHorizontal },
}));
