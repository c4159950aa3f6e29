import type { RefObject } from 'react';
import { Text } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SpinnerBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  title: string;
  data: readonly string[];
  onPress: (text: string) => void;
  selectedItem?: string;
  bottomSheetID?: string;
  /**
   * More parameters for the event that reports the choice. The event contains the chosen text as `button_name`. If that
   * text is about a person, pass another `button_name` here.
   */
  eventParameters?: object;
}

const rowHeight = 52;
const headHeight = 84;
const mostRows = 7;

/** The sheet with the choices of a drop-down. */
export const SpinnerBottomSheet = ({
  sheetRef,
  title,
  data,
  onPress,
  selectedItem,
  bottomSheetID = '',
  eventParameters = {},
}: SpinnerBottomSheetProps) => {
  const styles = useStyles();
  const choose = (text: string) => {
    click_popup_button({ parameters: { button_name: text, ...eventParameters } });
    closeBottomSheetByRef(sheetRef);
    onPress(text);
  };
  return (
    <ZTBottomSheet ref={sheetRef} maxHeight={headHeight + Math.min(data.length, mostRows) * rowHeight + 12}>
      <SheetHeading title={title} titleID={`${bottomSheetID}-${title}`} />
      <Separator marginLeft={0} height={1} />
      <ZTFlatList
        data={data}
        keyExtractor={(text, index) => `${index} ${text}`}
        renderItem={({ item, index }) => {
          const isChosen = item === selectedItem;
          return (
            <TouchableOpacity
              style={[styles.row, isChosen && styles.chosen]}
              onPress={() => choose(item)}
              accessibilityRole="button"
              aria-selected={isChosen}
              {...getID(`${bottomSheetID}-${index}-${item}`)}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]} numberOfLines={2}>
                {item}
              </Text>
              {isChosen && <FAIcon icon={iconNames.CHECK} size={18} color={styles.mark.color} />}
            </TouchableOpacity>
          );
        }}
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: rowHeight, paddingHorizontal: 14 },
  chosen: { backgroundColor: theme.highlight },
  text: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  chosenText: { ...Typography.boldText, fontSize: 15, lineHeight: 22 },
  mark: { color: theme.accentText },
}));
