import { type Ref, useEffect } from 'react';
import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { appStrings } from '@/core/appStrings';
import { TransactionHistoryBottomSheet as words } from '@/core/appTexts/customerBook';
import { getFormattedPesos } from '@/core/values/money';
import { SukiSheetContent } from '@/storetools/components/customers/SukiSheetContent';
import { customerTestIds } from '@/storetools/customerTestIds';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TransactionHistoryBottomSheetProps {
  ref?: Ref<BottomSheet>;
  /** True after the reminder was sent. */
  showSuccessBottomSheet: boolean;
  firstName: string;
  storeName: string;
  dueAmount: number;
  isSending?: boolean;
  onDonePress: () => void;
  onPressSend: () => void;
  onPressCancel: () => void;
  onCloseFunction: () => void;
}

const ids = customerTestIds.SUKI_UTANG_TRANSACTION_SCREEN_TEST_ID;
const id = (part: string) => ids.SUKI_UTANG_TRANSACTION_PREFIX + part;

/** Puts a text on one line, with single spaces. */
const flowing = (text: string) => text.replace(/\s+/g, ' ').trim();

/**
 * Despite its name, this sheet doesn't show the history. It shows the reminder to a customer before the owner sends it,
 * and then confirms that it was sent.
 */
export const TransactionHistoryBottomSheet = ({
  ref,
  showSuccessBottomSheet: isSent,
  firstName,
  storeName,
  dueAmount,
  isSending = false,
  onDonePress,
  onPressSend,
  onPressCancel,
  onCloseFunction,
}: TransactionHistoryBottomSheetProps) => {
  const styles = useStyles();
  const sheet = useOwnRef(ref);
  const height = isSent ? 420 : 350;
  useEffect(() => sheet.current?.setHeight(height), [height]);
  return (
    <ZTBottomSheet ref={sheet} maxHeight={height} hasDraggableIcon onVisibilityUpdateCallback={onCloseFunction}>
      {isSent ? (
        <SukiSheetContent
          picture={<ZTIcons icon={illustrationNames.SUCCESS} />}
          title={words.successModalHeader}
          text={words.successModalMessage}
          primary={{ label: appStrings.DONE, onPress: onDonePress, buttonTestID: id(ids.DONE_BTN) }}
        />
      ) : (
        <SukiSheetContent
          title={flowing(words.reminderHeader(firstName))}
          primary={{
            label: appStrings.SEND,
            onPress: onPressSend,
            isLoading: isSending,
            buttonTestID: id(ids.SEND_BTN),
          }}
          secondary={{ label: appStrings.CANCEL, onPress: onPressCancel, buttonTestID: id(ids.CANCEL_BTN) }}
        >
          <View style={styles.box}>
            <Text style={styles.message} {...getFullStoryClass()}>
              {`${flowing(words.reminderMsg(firstName, storeName))} `}
              <Text style={styles.amount}>{getFormattedPesos(dueAmount)}</Text>
              {words.reminderAmount}
            </Text>
          </View>
        </SukiSheetContent>
      )}
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  box: { alignSelf: 'stretch', padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  message: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  amount: { ...Typography.boldText, fontSize: 13, color: theme.textHigh },
}));
