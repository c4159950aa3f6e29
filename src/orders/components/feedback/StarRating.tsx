import { View } from 'react-native';
import { MOST_STARS } from '@/contract/feedback';
import { iconNames } from '@/contract/names/iconNames';
import { feedbackTexts as texts } from '@/orders/feedbackTexts';
import { pressStar } from '@/orders/rules/feedbackAnswer';
import { activitiesTestIds } from '@/orders/testIds';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getSolidIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface StarRatingProps {
  stars?: number;
  onChange: (stars: number) => void;
  isDisabled?: boolean;
  testID: string;
}

const positions = Array.from({ length: MOST_STARS }, (_, index) => index + 1);

export const StarRating = ({ stars = 0, onChange, isDisabled = false, testID }: StarRatingProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {positions.map((star) => {
        const isLit = star <= stars;
        return (
          <TouchableOpacity
            key={star}
            style={styles.star}
            onPress={() => onChange(pressStar(stars, star))}
            disabled={isDisabled}
            accessibilityRole="button"
            accessibilityLabel={texts.STARS(star)}
            aria-selected={isLit}
            {...getID(`${testID}${activitiesTestIds.ORDER_FEEDBACK.STAR}-${star}`)}
          >
            <FAIcon
              icon={isLit ? getSolidIcon(iconNames.STAR) : iconNames.STAR}
              size={40}
              color={isLit ? styles.lit.color : styles.unlit.color}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowCenterCenter, gap: 8 },
  star: { ...Containers.columnCenterCenter, width: 56, height: 56 },
  lit: { color: theme.warningBase },
  unlit: { color: theme.textLow },
}));
