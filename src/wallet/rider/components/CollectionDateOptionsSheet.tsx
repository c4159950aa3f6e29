import { type Ref, useEffect, useMemo, useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { close_popup } from '@/analytics/events/popups';
import { DateOption } from '@/checkout/components/dates/DateOption';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { CollectionDate } from '@/contract/records/topUp';
import { appStrings } from '@/core/appStrings';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { formatDate, getDayOfTheWeek, isNextDay, toMonthDay } from '@/core/values/dates';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { IconDisc } from '@/ui/components/IconDisc';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { getDateLists, getGroupTitle, modeOf } from '@/wallet/rider/rules/dateGroups';
import { walletTestIds } from '@/wallet/testIds';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

export interface ChosenDate {
  /** The id of a day is its date, such as "2027-01-05". */
  id: string;
  mode: string;
  title: string;
  chargeType: string;
}

interface CollectionDateOptionsSheetProps {
  ref?: Ref<BottomSheet>;
  datesList: readonly CollectionDate[];
  extraData: {
    is_blocked?: boolean;
    unblocked_on?: string;
    typeAOption?: Partial<CollectionDate>;
    typeBOption?: Partial<CollectionDate>;
    cut_off_time?: string;
  };
  onSelectDate?: (date: ChosenDate) => void;
  onConfirmClicked: (date: ChosenDate) => void;
  /** Opens the sheet at once, without a press. */
  show?: boolean;
  screenName?: string;
}

const { PREFIX, BOTTOMSHEET: ids } = walletTestIds.SHIPPER_TOPUP;
const rowHeight = 52;
const headingHeight = 76;

/** The days when a rider can collect cash, grouped by their fee. */
export const CollectionDateOptionsSheet = ({
  ref,
  datesList,
  extraData,
  onSelectDate = () => {},
  onConfirmClicked,
  show = true,
  screenName,
}: CollectionDateOptionsSheetProps) => {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const sheet = useOwnRef(ref);
  const [chosen, setChosen] = useState<ChosenDate>();
  const { is_blocked = false, unblocked_on = '', typeAOption = {}, typeBOption = {}, cut_off_time } = extraData;
  const { typeA, typeB } = useMemo(() => getDateLists(datesList, cut_off_time), [datesList, cut_off_time]);
  const headings = 1 + Number(typeB.length > 0 || is_blocked);
  const wanted = 170 + headings * headingHeight + (typeA.length + (is_blocked ? 2 : typeB.length)) * rowHeight;
  const sheetHeight = Math.min(wanted, height * 0.85);

  useEffect(() => {
    if (show) sheet.current?.show();
  }, [show]);

  const close = () => {
    setChosen(undefined);
    close_popup({ parameters: { popup_name: popUpNames.TKSelectCollectionDate, current_screen_name: screenName } });
    sheet.current?.close();
  };
  const heading = (terms: Partial<CollectionDate>, testID?: string) => {
    const { title, subtitle } = getGroupTitle(terms);
    return (
      <View style={[styles.heading, !testID && styles.off]}>
        <IconDisc icon={terms === typeAOption ? iconNames.TRUCK : iconNames.MONEY_BILL} size={40} />
        <View style={styles.words}>
          <Text style={styles.title} {...getID(testID)}>
            {title}
          </Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
      </View>
    );
  };
  const rows = (dates: readonly CollectionDate[], terms: Partial<CollectionDate>, testID: string) =>
    dates.map(({ date, has_scheduled_delivery }, index) => {
      const mode = modeOf({ has_scheduled_delivery });
      return (
        <DateOption
          key={date}
          dateOption={{
            id: date,
            mode,
            chargeType: terms.charge_type,
            title: `${isNextDay(date) ? texts.BUKAS : ''}${getDayOfTheWeek(date)}, ${formatDate(date, 'MMM DD')}`,
            radioOnLeft: false,
            optionAsCheckBox: true,
          }}
          isSelected={chosen?.id === date && chosen.mode === mode}
          onPress={(option) => {
            setChosen(option);
            onSelectDate(option);
          }}
          testID={`${PREFIX}${testID}${index + 1}`}
        />
      );
    });
  const { FREE, FEE } = UNPLANNED_TOPUP.EMPTY_OPTIONS;
  return (
    <ZTBottomSheet
      isBare
      ref={sheet}
      maxHeight={sheetHeight}
      onBackgroundClose={close}
      onVisibilityUpdateCallback={() => setChosen(undefined)}
    >
      <SheetHeading title={texts.PUMILI_NG_TOP_UP_DATE} onClose={close} closeID={PREFIX + ids.CLOSE_BUTTON} />
      <ScrollView style={styles.list}>
        {typeA.length ? heading(typeAOption, PREFIX + ids.TYPEA_TEXT) : null}
        {rows(typeA, typeAOption, ids.TYPEA_DATE)}
        {typeB.length || is_blocked ? heading(typeBOption, PREFIX + ids.TYPEB_TEXT) : null}
        {is_blocked ? (
          <View style={styles.empty}>
            <FAIcon icon={iconNames.EXCLAMATION_CIRCLE} size={24} color={styles.trouble.color} />
            <Text style={styles.title}>{FEE.title}</Text>
            {unblocked_on ? (
              <Text style={styles.subtitle}>{FEE.subtitle.replace('{date}', toMonthDay(unblocked_on))}</Text>
            ) : null}
          </View>
        ) : (
          rows(typeB, typeBOption, ids.TYPEB_DATE)
        )}
        {typeA.length ? null : (
          <>
            {heading(typeAOption)}
            <View style={styles.empty}>
              <ZTIcons icon={illustrationNames.NO_RESULT} width={118} height={74} />
              <Text style={styles.title}>{FREE.title}</Text>
            </View>
          </>
        )}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={chosen ? appStrings.CONTINUE : texts.CHOOSE_DAY}
          onPress={() => chosen && onConfirmClicked(chosen)}
          isDisabled={!chosen}
          buttonTestID={PREFIX + ids.CONFIRM_BUTTON}
        />
      </ScreenFoot>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  list: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  off: { opacity: 0.5 },
  words: { flex: 1 },
  title: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  empty: { alignItems: 'center', gap: 4, paddingHorizontal: 14, paddingVertical: 12 },
  trouble: { color: theme.negative2Base },
}));
