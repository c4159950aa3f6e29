/*
 * Stacks a large picture, an optional block of text and the row of steps, all taken from one
 * status record. The text block appears only when `isNonEnglish()` is true, and its second line
 * only if there is something to say. The step row gets the same record and decides for itself
 * whether to draw anything.
 */
import { Text, View } from 'react-native';
import type { OrderStatusDisplay } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { isNonEnglish } from '@/core/texts';
import { withCapital } from '@/core/values/textHelpers';
import { activitiesTestIds } from '@/orders/testIds';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderStages } from './OrderStages';

interface OrderStatusStagesViewProps {
  status?: OrderStatusDisplay;
  statusDescription?: string;
  statusReason?: string;
  /**
   * Goes in front of the ids of both texts, so they differ from screen to screen.
   */
  testID?: string;
}

/** Keeps a word with a hyphen on one line, such as "Ka-Storeline". */
const unbroken = (text: string) => text.replaceAll('-', '-\u2060');

const ids = activitiesTestIds.TRACK_MY_ORDER;

/** The state of an order, as a picture, as a text, and as the steps that are done. */
export const OrderStatusStagesView = ({
  status = {},
  statusDescription = '',
  statusReason = '',
  testID = '',
}: OrderStatusStagesViewProps) => {
  const styles = useStyles();
  // The default name is used only if the status has none. It serves as the visible title and as
  // the picture's label, so a screen reader hears the state even when the text block is left out.
  const { name = `${appStrings.PROCESSING}!`, largeImage } = status;
  // Trimming removes the joining space when either part is empty. If both are empty, the result is
  // an empty string and the line isn't drawn.
  const description = `${statusDescription} ${statusReason}`.trim();
  return (
    <View style={styles.block}>
      <View accessible accessibilityRole="image" accessibilityLabel={name}>
        <ZTIcons icon={largeImage} />
      </View>
      {isNonEnglish() && (
        <View style={styles.words}>
          <Text style={styles.name} {...getID(testID + ids.ORDER_STATUS)}>
            {unbroken(name)}
          </Text>
          {description !== '' && (
            <Text style={styles.description} {...getID(testID + ids.ORDER_DESCRIPTION)}>
              {withCapital(description)}
            </Text>
          )}
        </View>
      )}
      <OrderStages status={status} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { alignItems: 'center', gap: 16 },
  words: { alignItems: 'center', paddingHorizontal: 14 },
  name: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.primaryBase },
  description: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textHigh },
}));
