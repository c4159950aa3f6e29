import { type ImageSourcePropType, Text, View } from 'react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { miraboPromos, payOutbound } from '@/core/appTexts/ordering';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { ServiceShortcut } from './shortcuts';

interface ServicesHeaderItemProps {
  item?: Partial<ServiceShortcut>;
  onPress?: () => void;
}

const { WALLET_PROMOS_NEW_LABEL } = storageKeys;

/** A shortcut. It is a pill on the new home screen, and an icon above a label on the classic one. */
export const ServicesHeaderItem = ({ item = {}, onPress }: ServicesHeaderItemProps) => {
  const styles = useStyles();
  const { label = '', icon, iconComponent, imageSource, width, height, maintainIconColor, isFeatured, testId } = item;
  const isPill = envConfig.IS_NEW_HOME_SCREEN;
  const { color } = styles.icon;
  const press = () => {
    if (label === miraboPromos) keyValueStore.deleteItem(WALLET_PROMOS_NEW_LABEL);
    onPress?.();
  };
  const picture = () => {
    if (icon) return <FAIcon icon={icon} size={isPill ? width : 24} color={color} />;
    if (iconComponent) return iconComponent({ color });
    return (
      <ZTImage
        source={imageSource as ImageSourcePropType}
        resizeMode="contain"
        customStyles={[{ width, height }, !maintainIconColor && { tintColor: color }]}
      />
    );
  };
  if (isPill) {
    return (
      <TouchableOpacity
        style={[styles.pill, isFeatured && styles.featured]}
        onPress={press}
        hitSlop={4}
        accessibilityRole="button"
        {...getID(testId)}
      >
        {picture()}
        <Text style={[styles.pillLabel, isFeatured && styles.featuredLabel]} maxFontSizeMultiplier={1.2}>
          {label}
        </Text>
      </TouchableOpacity>
    );
  }
  const isNew =
    [miraboPromos, payOutbound].includes(label) && keyValueStore.getBoolean(WALLET_PROMOS_NEW_LABEL) === true;
  return (
    <TouchableOpacity style={styles.column} onPress={press} accessibilityRole="button" {...getID(testId)}>
      <View style={styles.box}>
        {picture()}
        {isNew && <Text style={styles.badge} maxFontSizeMultiplier={1}>{`${appStrings.NEW} `}</Text>}
      </View>
      <Text style={styles.label} maxFontSizeMultiplier={1.2}>
        {label}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  icon: { color: theme.primaryBase },
  pill: {
    ...Containers.rowCenterCenter,
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: theme.borderSecondary,
    backgroundColor: theme.surface,
  },
  featured: { borderWidth: 2, borderColor: theme.primaryBase, backgroundColor: theme.primaryBG },
  pillLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  featuredLabel: { ...Typography.boldText, fontSize: 13, color: theme.textPrimary },
  column: { flex: 1, alignItems: 'center', minHeight: 56 },
  box: { height: 35, justifyContent: 'center' },
  badge: {
    ...Typography.boldText,
    position: 'absolute',
    top: -4,
    left: 14,
    width: 34,
    height: 16,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 8,
    lineHeight: 16,
    textAlign: 'center',
    color: theme.colorBGTextHigh,
    backgroundColor: theme.accentBase,
  },
  label: {
    ...Typography.semiBoldText,
    maxWidth: 80,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: theme.textHigh,
  },
}));
