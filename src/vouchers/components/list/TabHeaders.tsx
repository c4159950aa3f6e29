import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, useWindowDimensions } from 'react-native';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { VOUCHERS_TABS } from '@/core/appTexts/rewards';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const margin = 14;

interface TabHeadersProps {
  handlePress: (key: string) => void;
  /** The open tab. */
  routeKey: string;
  isEserviceEnabled: boolean;
}

/** The tabs for the kinds of deals. */
export const TabHeaders = ({ handlePress, routeKey, isEserviceEnabled }: TabHeadersProps) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const row = useRef<ScrollView>(null);
  // On a small screen, the open tab may be outside the visible part of the row. So scroll to it.
  const showWhole = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    row.current?.scrollTo({ x: Math.max(0, layout.x + layout.width + margin - width), animated: false });
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tabs}
      accessibilityRole="tablist"
    >
      {VOUCHERS_TABS.filter(({ key }) => isEserviceEnabled || key !== VOUCHER_TAB_KEYS.DURIDU).map(({ key, label }) => (
        <ZTButton
          key={key}
          label={label}
          onPress={() => handlePress(key)}
          hitSlop={4}
          onLayout={key === routeKey ? showWhole : undefined}
          accessibilityRole="tab"
          aria-selected={key === routeKey}
          buttonTestID={`deals-tab-${key}`}
          buttonStyles={[styles.tab, key === routeKey && styles.open]}
          textStyles={[styles.label, key === routeKey && styles.openLabel]}
        />
      ))}
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  // This padding makes the row higher, so that a press just outside a tab still counts.
  tabs: { gap: 8, paddingVertical: 4, paddingHorizontal: margin },
  tab: {
    ...Containers.rowCenterCenter,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: theme.highlight,
  },
  open: { backgroundColor: theme.textHigh },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  openLabel: { color: theme.surface },
}));
