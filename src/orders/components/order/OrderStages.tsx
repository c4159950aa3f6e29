/*
 * Draws a row of numbered steps joined by lines, based only on the `sort` number of the status it
 * is given. Steps before that number get a check mark, the step itself gets the status's own icon,
 * and later ones show their number. All sizes except the icon's come from one cell width, which is
 * worked out once when the module loads.
 */
import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { OrderStatusDisplay } from '@/contract/records/order';
import { Containers } from '@/ui/styles/containers';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { StatusSign } from './StatusSign';

/**
 * These numbers are compared with `sort`, so they must start at 1 and rise without gaps. The
 * length also sets the cell width and the maximum of the progress bar.
 */
const steps = [1, 2, 3, 4, 5, 6];
/**
 * The width of one step. The lines between the steps are as wide as the steps, so there are 11 equal parts. Together
 * they take four fifths of the screen's width. A wide screen counts as 480 points wide.
 */
const cell = (Math.min(calculatedDimensions('window', 'width'), 480) * 0.8) / (2 * steps.length - 1);
const iconSize = 13;

/** Shows how far an order has come, in six steps. */
export const OrderStages = ({ status = {} }: { status?: OrderStatusDisplay }) => {
  const styles = useStyles();
  const { sort = 0, orderStatusIcon, orderStatusIconBG, iconBGColor } = status;
  // A status without a `sort`, or with 0, has no place in the row, so nothing is drawn.
  if (!sort) return null;
  // With `sort` 3, steps 1 and 2 are checked, step 3 has the status's icon, and 4 to 6 are
  // numbers. The lines after 1 and 2 are drawn as done, those after 3, 4 and 5 as open.
  const draw = (step: number) => {
    if (step === sort) {
      return (
        <StatusSign icon={orderStatusIcon} ground={orderStatusIconBG ?? iconBGColor} size={cell} iconSize={iconSize} />
      );
    }
    if (step < sort) return <StatusSign icon={iconNames.CHECK} ground="positiveBase" size={cell} iconSize={iconSize} />;
    return (
      <View style={styles.toCome}>
        <Text style={styles.number} allowFontScaling={false}>
          {step}
        </Text>
      </View>
    );
  };
  // `accessible` joins the row into one element, so a screen reader gets a single progress value
  // and not six separate signs.
  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="progressbar"
      aria-valuemax={steps.length}
      aria-valuenow={sort}
    >
      {steps.map((step) => (
        <Fragment key={step}>
          {draw(step)}
          {step < steps.length && (
            <View style={styles.between}>
              <View style={step < sort ? styles.done : styles.open} />
            </View>
          )}
        </Fragment>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowCenterCenter, height: cell },
  toCome: {
    ...Containers.columnCenterCenter,
    width: cell,
    height: cell,
    borderRadius: cell / 2,
    backgroundColor: theme.highlight,
  },
  number: { ...Typography.mediumText, marginTop: 2, fontSize: cell / 2, lineHeight: cell * 0.7, color: theme.textLow },
  between: { ...Containers.columnCenterCenter, width: cell },
  done: { width: '100%', height: 2, borderRadius: 2, backgroundColor: theme.positiveBase },
  open: { width: '90%', height: cell * 0.05, borderRadius: 15, backgroundColor: theme.highlight },
}));
