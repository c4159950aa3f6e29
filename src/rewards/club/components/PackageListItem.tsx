import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { CouponSet } from '@/contract/records/club';
import { withWholeSizes } from '@/core/values/textHelpers';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { Thumbnail } from '@/ui/components/Thumbnail';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PackageListItemProps {
  packageBundle: CouponSet;
  /** The id of the chosen package. */
  selectedPackage: string;
  updateSelectedPackage: (id: string, isChosen: true) => void;
}

/** A package of promos for a new customer. */
export const PackageListItem = ({ packageBundle, selectedPackage, updateSelectedPackage }: PackageListItemProps) => {
  const styles = useStyles();
  const { id, name, coupons = [] } = packageBundle;
  const isChosen = id === selectedPackage;
  const choose = () => updateSelectedPackage(id, true);
  return (
    <ZTButton
      buttonStyles={[styles.card, isChosen && styles.chosen]}
      onPress={choose}
      accessibilityRole="none"
      accessible={false}
      focusable={false}
      buttonTestID={miraboClubTestIds.PACKAGE_SELECTION_SCREEN.PACKAGE_CONTAINER}
    >
      <View style={styles.head}>
        <ZTCheckbox
          data={{ value: isChosen }}
          useValueFromScreen
          onChecked={choose}
          checkedIcon={iconNames.CHECK_CIRCLE}
          uncheckedIcon={iconNames.CIRCLE_OUTLINE}
          accessibilityLabel={name}
          requiredWidth={25}
          wrapperStyles={styles.check}
        />
        <Text style={[styles.name, isChosen && styles.chosenName]} numberOfLines={lineLimit(2)}>
          {name}
        </Text>
      </View>
      {coupons.map((coupon) => (
        <View key={coupon.id} style={styles.coupon}>
          <Thumbnail thumbnailUrl={coupon.thumbnail} size={40} customStyles={styles.picture} />
          <Text style={styles.text} numberOfLines={lineLimit(3)}>
            {withWholeSizes(coupon.name)}
          </Text>
        </View>
      ))}
    </ZTButton>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    overflow: 'hidden',
    gap: 8,
    flexGrow: 1,
    minHeight: 286,
    padding: 9,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.highlight,
  },
  // The chosen package has a thicker border, so its padding is smaller. Otherwise, its content would move.
  chosen: { padding: 8, borderWidth: 2, borderColor: theme.primaryBase, backgroundColor: theme.primaryBG2Color },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  check: { marginBottom: 0 },
  name: { ...Typography.boldText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  chosenName: { color: theme.textPrimary },
  coupon: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { borderRadius: 8 },
  text: { ...Typography.regularText, ...TextSize.note, flex: 1, color: theme.textHigh },
}));
