import { type ImageStyle, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import { iconNames } from '@/contract/names/iconNames';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { UnlinkButton } from './LinkBankHeader';
import { OptionRow } from './OptionRow';

interface DisplayBankAccountProps {
  isLinked?: boolean;
  imageSource?: string;
  heading?: string;
  /** The masked account number. */
  subHeading?: string;
  /** One of `BANK_ACCOUNT_STATES`. */
  status?: string;
  showIcon?: boolean;
  asHeading?: boolean;
  /**
   * Called after a press. With `asSelectableOption`, `isSelected` is true if the press has selected the account, and
   * false if the press has removed the selection.
   */
  onBankAccountPress?: (isSelected?: boolean) => void;
  unlink?: boolean;
  asSelectableOption?: boolean;
  selected?: boolean;
  testID?: string;
  subHeadingStyle?: StyleProp<TextStyle>;
  customContainerStyles?: StyleProp<ViewStyle>;
  customImageStyles?: StyleProp<ViewStyle>;
  customLogoStyles?: StyleProp<ImageStyle>;
  rightContainerStyles?: StyleProp<ViewStyle>;
}

const { PENDING, EXPIRED } = BANK_ACCOUNT_STATES;

/** A row for a bank or for a linked account. */
export const DisplayBankAccount = ({
  isLinked = false,
  imageSource,
  heading = '',
  subHeading,
  status = '',
  showIcon = true,
  asHeading = false,
  onBankAccountPress = () => {},
  unlink = false,
  asSelectableOption = false,
  selected = false,
  testID,
  subHeadingStyle,
  customContainerStyles,
  customImageStyles,
  customLogoStyles,
  rightContainerStyles,
}: DisplayBankAccountProps) => {
  const styles = useStyles();
  if (status === PENDING) {
    return (
      <View style={[styles.pending, customContainerStyles]}>
        <View style={[styles.frame, customImageStyles]}>
          <FAIcon icon={iconNames.CLOCK} size={18} color={styles.pendingText.color} />
        </View>
        <Text style={styles.pendingText}>{texts.ACCOUNT_LINKING(heading)}</Text>
      </View>
    );
  }
  const press = () => (asSelectableOption ? onBankAccountPress(!selected) : onBankAccountPress());
  return (
    <OptionRow
      logo={
        <View style={[styles.frame, customImageStyles]}>
          <ZTImage
            source={{ uri: imageSource }}
            isFastImage
            resizeMode="contain"
            customStyles={[styles.logo, customLogoStyles]}
          />
        </View>
      }
      heading={heading}
      subHeading={isLinked ? subHeading : undefined}
      subHeadingStyle={subHeadingStyle}
      onPress={press}
      hasArrow={showIcon && !unlink}
      isSelected={asSelectableOption ? selected : undefined}
      right={
        <View style={[styles.right, rightContainerStyles]}>
          {status === EXPIRED ? (
            <View style={styles.tag}>
              <Text style={styles.tagText}>{texts.RELINK}</Text>
            </View>
          ) : null}
          {showIcon && unlink ? <UnlinkButton onPress={press} /> : null}
          {!showIcon && asSelectableOption ? (
            <FAIcon
              icon={selected ? iconNames.CHECK_CIRCLE : iconNames.CIRCLE_OUTLINE}
              size={20}
              color={selected ? styles.on.color : styles.off.color}
            />
          ) : null}
        </View>
      }
      style={[
        asHeading && styles.asHeading,
        asSelectableOption && styles.option,
        selected && styles.selected,
        customContainerStyles,
      ]}
      testID={testID}
    />
  );
};

const useStyles = createStyles((theme) => ({
  pending: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingHorizontal: 12 },
  pendingText: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: theme.highlight,
  },
  logo: { width: 24, height: 24, borderRadius: 12 },
  asHeading: { paddingHorizontal: 0 },
  option: cardEdge(theme),
  selected: { borderWidth: 2, borderColor: theme.primaryBase },
  right: { alignItems: 'flex-end' },
  tag: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: theme.warningBG },
  tagText: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 20, color: theme.warningText },
  on: { color: theme.positiveText },
  off: { color: theme.borderPrimary },
}));
