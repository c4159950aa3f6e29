import { memo, useSyncExternalStore } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { PaySupplier } from '@/contract/records/supplier';
import { keyValueStore } from '@/core/keyValueStore';
import { openSupplierScanner } from '@/suppliers/components/openPaySuppliers';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';
import { Separator } from '@/ui/components/Separator';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { LockedPaySuppliers } from './LockedPaySuppliers';
import { SuppliersSection } from './SuppliersSection';

interface PayAtSuppliersProps {
  screenName?: string;
  popularSuppliers?: readonly PaySupplier[];
  outboundSuppliers?: readonly PaySupplier[];
  loading?: boolean;
  title?: string;
  /** Shows only the card of `LockedPaySuppliers`, with a tag instead of a button. */
  showTag?: boolean;
  imageSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  customTextContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;
  showSeparator?: boolean;
}

const Tag = ({ text }: { text: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.tag}>
      <Text style={styles.tagText}>{text}</Text>
      <View style={styles.pointer} />
    </View>
  );
};

/** Suppliers who don't sell in the app, but can be paid with it. */
export const PayAtSuppliers = memo((props: PayAtSuppliersProps) => {
  const { screenName = '', showTag = false, showSeparator = true } = props;
  const styles = useStyles();
  const isOpen = useSyncExternalStore(keyValueStore.follow, arePaySuppliersUnlocked);
  const handleLockedPaySuppliers = () => {
    openSupplierScanner();
    const button_name = isOpen ? ButtonNames.SCAN_TO_PAY_UNLOCKED : ButtonNames.SCAN_TO_PAY_LOCKED;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
  };
  const card = (
    <LockedPaySuppliers
      onPress={handleLockedPaySuppliers}
      title={props.title}
      renderTag={(text) => <Tag text={text} />}
      showTag={showTag}
      imageSize={props.imageSize}
      containerStyles={props.containerStyle}
      textContainerStyles={props.customTextContainerStyle}
      textStyles={props.customTextStyle}
      buttonStyles={props.buttonStyles}
      buttonTextStyles={props.buttonTextStyles}
    />
  );
  if (!showTag) return <SuppliersSection {...props} lockedCard={isOpen ? undefined : card} />;
  return (
    <>
      <View style={styles.alone}>{card}</View>
      {showSeparator && <Separator height={8} marginLeft={0} color={styles.band.backgroundColor} />}
    </>
  );
});

const useStyles = createStyles((theme) => ({
  alone: { paddingTop: 14, paddingBottom: 8 },
  band: { backgroundColor: theme.backgroundColor },
  tag: { position: 'absolute', top: -10, right: 8, alignItems: 'center' },
  tagText: {
    ...Typography.semiBoldText,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: theme.colorBGTextHigh,
    backgroundColor: theme.accentDark,
  },
  pointer: {
    borderTopWidth: 5,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopColor: theme.accentDark,
    borderLeftColor: theme.transparent,
    borderRightColor: theme.transparent,
  },
}));
