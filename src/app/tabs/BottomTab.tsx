import { memo } from 'react';
import { Text } from 'react-native';
import { BOTTOM_NAV_HEIGHT } from '@/contract/layout';
import { iconNames } from '@/contract/names/iconNames';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { EndlessMotion } from '@/platform/views/endlessMotion';
import { Pressable } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getSolidIcon } from '@/ui/icons/iconFamilies';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { tabMenu, texts } from './tabMenu';

const useStyles = createStyles((theme) => ({
  tab: { flex: 1, height: BOTTOM_NAV_HEIGHT, alignItems: 'center', marginTop: -1, paddingTop: 10, borderTopWidth: 2 },
  pressed: { opacity: 0.8 },
  label: { ...Typography.semiBoldText, ...TextSize.note, marginTop: 2 },
  idle: { color: theme.textMid },
}));

interface Props {
  tab: TabName;
  isFocused: boolean;
  /** The colour of the tab while it is open. By default it is the theme's colour. */
  color?: string;
  isSevenAmDeals?: boolean;
  isDisabled?: boolean;
  onPress: (tab: TabName, isSevenAmDeals: boolean) => void;
}

export const BottomTab = memo(
  ({ tab, isFocused, color, isSevenAmDeals = false, isDisabled = false, onPress }: Props) => {
    const theme = useTheme();
    const styles = useStyles();
    const { title, icon } = tabMenu[tab];
    const shown = isSevenAmDeals ? iconNames.TAG : icon;
    const paint = isFocused ? (color ?? theme.primaryBase) : styles.idle.color;
    const sign = (
      <FAIcon icon={isFocused && tab === TAB_NAMES.HOME ? getSolidIcon(shown) : shown} size={22} color={paint} />
    );
    return (
      <Pressable
        accessibilityRole="tab"
        aria-selected={isFocused}
        disabled={isDisabled}
        onPress={() => onPress(tab, isSevenAmDeals)}
        style={({ pressed }) => [
          styles.tab,
          { borderTopColor: isFocused ? paint : 'transparent' },
          pressed && styles.pressed,
        ]}
        {...getID(`${testIdSuffixes.BOTTOM_TAB.BOTTOM_NAV}-${tab}`)}
      >
        {isSevenAmDeals ? (
          <EndlessMotion property="scale" from={0.9} to={1.15} duration={700} isSwinging>
            {sign}
          </EndlessMotion>
        ) : (
          sign
        )}
        <Text style={[styles.label, { color: paint }]} numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {isSevenAmDeals ? texts.SALE : title}
        </Text>
      </Pressable>
    );
  },
);
