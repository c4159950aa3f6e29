import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { lineLimit } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { SupplierLogo } from './SupplierLogo';

interface SupplierRowProps {
  name: string;
  image?: string;
  /** Shown below the name. */
  children?: ReactNode;
  /** Replaces the arrow on the right. */
  action?: ReactNode;
  /** Without `onPress`, the owner can't press the row. */
  onPress?: () => void;
  /** Shows a line above the row. */
  hasLine?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const SupplierRow = ({
  name,
  image,
  children,
  action,
  onPress,
  hasLine = false,
  style,
  testID,
}: SupplierRowProps) => {
  const styles = useStyles();
  const look = { style: [styles.row, hasLine && styles.line, style], ...getID(testID) };
  const content = (
    <>
      <SupplierLogo image={image} size={44} />
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={lineLimit(2)}>
          {name}
        </Text>
        {children}
      </View>
      {action ?? <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.arrow.color} />}
    </>
  );
  if (!onPress) return <View {...look}>{content}</View>;
  return (
    <TouchableOpacity {...look} activeOpacity={0.8} accessibilityRole="button" onPress={onPress}>
      {content}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 12, minHeight: 61, marginHorizontal: 14, paddingVertical: 8 },
  line: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  words: { flex: 1, gap: 2 },
  name: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  arrow: { color: theme.textLow },
}));
