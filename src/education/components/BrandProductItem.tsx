import { memo, useEffect, useState } from 'react';
import { Image, Text, View } from 'react-native';
import { getImageUrl } from '@/catalog/rules/recommendations/productSurvey';
import { iconNames } from '@/contract/names/iconNames';
import type { BrandProducts } from '@/education/rules/survey';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface BrandProductItemProps {
  brandProducts: BrandProducts;
  isTicked: boolean;
  /** `pressed` is the name of the pressed element, for events. */
  handleOnCheck: (brandProducts: BrandProducts, pressed: string) => void;
}

/** The picture of a brand, or the brand's name if the picture can't be loaded. */
const BrandPicture = ({ label }: Pick<BrandProducts, 'label'>) => {
  const styles = useStyles();
  const [isThere, setThere] = useState(false);
  const uri = getImageUrl(label);
  useEffect(() => {
    Image.prefetch(uri).then(
      () => setThere(true),
      () => setThere(false),
    );
  }, [uri]);
  return isThere ? (
    <Image source={{ uri }} style={styles.picture} resizeMode="contain" accessibilityLabel={label} />
  ) : (
    <Text style={styles.label}>{label}</Text>
  );
};

/** A checkbox with the picture of a brand. */
export const BrandProductItem = memo(({ brandProducts, isTicked, handleOnCheck }: BrandProductItemProps) => {
  const { label } = brandProducts;
  const theme = useTheme();
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={[styles.card, isTicked && styles.ticked]}
      activeOpacity={0.8}
      onPress={() => handleOnCheck(brandProducts, label)}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isTicked}
      {...getID(`survey-brand-${label}`)}
    >
      <View style={styles.box}>
        <FAIcon
          icon={isTicked ? iconNames.CHECK_SQUARE : iconNames.SQUARE_OUTLINE}
          size={20}
          color={isTicked ? theme.positiveBase : theme.lightBGDisabled}
        />
      </View>
      <TouchableOpacity
        style={styles.frame}
        activeOpacity={0.8}
        onPress={() => handleOnCheck(brandProducts, `${label}1`)}
        accessible={false}
        focusable={false}
      >
        <BrandPicture label={label} />
      </TouchableOpacity>
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  card: {
    width: '31%',
    padding: 6,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.colorBGTextHigh,
  },
  ticked: { borderColor: theme.positiveBase, backgroundColor: theme.accentBG },
  box: { alignSelf: 'flex-end', marginBottom: 4 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 61,
    padding: 3,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.lightSecondaryBGDisabled,
    backgroundColor: theme.colorBGTextHigh,
  },
  picture: { width: 78, height: 53 },
  label: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'center', color: theme.lightBGHigh },
}));
