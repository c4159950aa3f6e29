import { type ImageStyle, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { ZTImage } from '@/ui/components/ZTImage';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { getServiceFee } from '@/wallet/rules/topUpFees';
import { walletTestIds } from '@/wallet/testIds';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { CategoryIcon } from './CategoryIcon';
import { OptionLogo } from './OptionLogo';
import { OptionRow } from './OptionRow';

interface DisplayTopUpItemProps {
  imageSource?: string;
  heading: string;
  subHeading?: string;
  onTopUpPress: () => void;
  iconColor?: string;
  showServiceFee?: boolean;
  serviceFee?: number;
  /** One of `SERVICE_FEE_TYPES`. */
  serviceFeeType?: number;
  hasPadding?: boolean;
  useImageAsIs?: boolean;
  isQRPHCategory?: boolean;
  customTestID?: string;
  customLogoStyle?: StyleProp<ImageStyle>;
  customHeadingStyle?: StyleProp<TextStyle>;
  customSubHeadingStyle?: StyleProp<TextStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  noFeeTagStyle?: StyleProp<ViewStyle>;
}

export const DisplayTopUpItem = ({
  imageSource = '',
  heading,
  subHeading = '',
  onTopUpPress,
  iconColor,
  showServiceFee = false,
  serviceFee,
  serviceFeeType,
  hasPadding = true,
  useImageAsIs = false,
  isQRPHCategory = false,
  customTestID = '',
  customLogoStyle,
  customHeadingStyle,
  customSubHeadingStyle,
  customContainerStyle,
  noFeeTagStyle,
}: DisplayTopUpItemProps) => {
  const styles = useStyles();
  const fee =
    showServiceFee && serviceFee
      ? `, ${getServiceFee(serviceFee, serviceFeeType)} ${texts.SERVICE_FEE.toLowerCase()}`
      : '';
  const image = (
    <ZTImage
      source={{ uri: imageSource }}
      isFastImage
      resizeMode="contain"
      customStyles={[styles.logo, customLogoStyle]}
    />
  );
  return (
    <OptionRow
      logo={
        !imageSource ? (
          <OptionLogo category={TOPUP_CATEGORIES.BANK_ACCOUNT_ONLINE} />
        ) : imageSource.endsWith('.svg') ? (
          <CategoryIcon path={imageSource} iconContainer={styles.drawing} />
        ) : useImageAsIs ? (
          image
        ) : (
          <View style={[styles.square, { backgroundColor: iconColor }]}>{image}</View>
        )
      }
      heading={heading}
      subHeading={subHeading + fee}
      right={
        isQRPHCategory && serviceFee === 0 ? (
          <View style={[styles.tag, noFeeTagStyle]}>
            <Text style={styles.tagText}>{texts.NO_ADDITIONAL_FEES}</Text>
          </View>
        ) : null
      }
      onPress={onTopUpPress}
      style={[!hasPadding && styles.flush, customContainerStyle]}
      headingStyle={customHeadingStyle}
      subHeadingStyle={customSubHeadingStyle}
      testID={customTestID || walletTestIds.HOME.TOPUP_OPTION.replace('{title}', heading)}
    />
  );
};

const useStyles = createStyles((theme) => ({
  logo: { width: 40, height: 40, borderRadius: 8 },
  square: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, borderRadius: 8 },
  drawing: { width: 44, height: 44, marginRight: 0, borderRadius: 8, backgroundColor: theme.primaryBG },
  flush: { paddingRight: 0 },
  tag: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: theme.accentDark },
  tagText: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 20, color: theme.colorBGTextHigh },
}));
