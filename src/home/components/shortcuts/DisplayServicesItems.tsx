import type { ImageSourcePropType } from 'react-native';
import { Text } from 'react-native';
import { SERVICES_HEADERS_ITEMS } from '@/contract/eServices';
import { isBillers } from '@/core/eServices/serviceTests';
import { envConfig } from '@/core/settings/envConfig';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { EServicesIcons } from '@/ui/icons/EServicesIcons';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ServicesHeaderItem } from './ServicesHeaderItem';
import type { ServiceShortcut } from './shortcuts';

interface DisplayServicesItemsProps {
  item: ServiceShortcut;
  showBills?: boolean;
  handleItemClick?: (type: string) => void;
  screenName?: string;
}

const TOP_UP = 'Top-up';

/** One shortcut. The shortcut for paying bills is only drawn if `showBills` is true. */
export const DisplayServicesItems = ({ item, showBills = false, handleItemClick }: DisplayServicesItemsProps) => {
  const styles = useStyles();
  const { type, label, imageSource, width, height, version, testId } = item;
  const press = () => handleItemClick?.(type);
  if (isBillers(type) && !showBills) return null;
  if (version === 2) return <ServicesHeaderItem item={item} onPress={press} />;
  const isMore = label === envConfig.MORE;
  return (
    <TouchableOpacity style={styles.column} onPress={press} accessibilityRole="button" {...getID(testId)}>
      {isMore && <FAIcon icon="circle-ellipsis" size={width ?? 20} color={styles.icon.color} />}
      {label === TOP_UP && (
        <ZTImage
          source={imageSource as ImageSourcePropType}
          isFastImage
          showDefaultImage={false}
          customStyles={{ width, height }}
        />
      )}
      {!isMore && label !== TOP_UP && type !== SERVICES_HEADERS_ITEMS.Tokara && (
        <EServicesIcons
          iconName={typeof imageSource === 'string' ? imageSource : undefined}
          width={width}
          height={height}
          iconStyles={{ width, height }}
        />
      )}
      <Text style={styles.label} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {label}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  column: { flex: 1, alignItems: 'center', minHeight: 56, paddingTop: 8, paddingHorizontal: 2, gap: 6 },
  icon: { color: theme.primaryBase },
  label: { ...Typography.mediumText, fontSize: 11, lineHeight: 14, textAlign: 'center', color: theme.textHigh },
}));
