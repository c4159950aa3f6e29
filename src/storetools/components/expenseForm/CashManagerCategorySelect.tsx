import { useRef } from 'react';
import { ScrollView, Text, useWindowDimensions } from 'react-native';
import { select_category, view_popup } from '@/analytics/events/popups';
import { expenseCategories, expenseTypes } from '@/contract/cashManager';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { useShared } from '@/core/state/sharedContext';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { categoryName } from '@/storetools/rules/cashManager/categoryName';
import { categoryChoices } from '@/storetools/rules/cashManager/expenseForm';
import { CashManagerContext, fillExpenseForm } from '@/storetools/state/cashManagerContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const suffixes = ids.CASH_MANAGER_CATEGORY_MODAL;
const suffixOf = (category: string) =>
  Object.entries(expenseCategories).flatMap(([key, name]) =>
    name === category ? suffixes[key as keyof typeof expenseCategories] : [],
  )[0] ?? '';

const rowHeight = 52;
const headHeight = 92;

const Arrow = () => <FAIcon icon={iconNames.CHEVRON_DOWN} size={18} color={useTheme().lightBGLow} />;

export const CashManagerCategorySelect = ({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const { height } = useWindowDimensions();
  const type = useShared(CashManagerContext, ({ formDateType }) => formDateType);
  const chosen = useShared(CashManagerContext, ({ formCategory }) => formCategory);
  const error = useShared(CashManagerContext, ({ formErrors }) => formErrors?.category) ?? '';
  const { title = '', titleID = '', categories = [] } = categoryChoices[type ?? ''] ?? {};

  const open = () => {
    const { FutureCategory, TodayCategory } = popUpNames.CashManager;
    const popup_name = type === expenseTypes.FUTURE ? FutureCategory : TodayCategory;
    view_popup({ parameters: { popup_name, current_screen_name: screenName } });
    showBottomSheetByRef(sheet);
  };
  const close = () => closeBottomSheetByRef(sheet);
  const choose = (category: string) => {
    select_category({ parameters: { 'category name': category, current_screen_name: screenName } });
    fillExpenseForm('category', { formCategory: category });
    close();
  };
  const wanted = headHeight + categories.length * rowHeight;
  return (
    <>
      <ZTFakeTextInput
        label={texts.CATEGORY}
        placeholder={appStrings.CHOOSE_ONE}
        value={categoryName(chosen ?? '')}
        onPress={open}
        isDisabled={!type}
        error={type ? error : ''}
        rightComponent={Arrow}
        fakeTextInputId={ids.CASH_MANAGER_ADD_CASH_EXPENSE_PREFIX + ids.CASH_MANAGER_ADD_EXPENSE_SCREEN.CATEGORY_PICKER}
      />
      <ZTBottomSheet
        ref={sheet}
        maxHeight={Math.round(Math.min(Math.max(wanted, height * 0.4), height * 0.7))}
        hasDraggableIcon={false}
        onBackgroundClose={null}
        onRequestClose={close}
      >
        <TouchableOpacity
          style={styles.grabber}
          onPress={close}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
        >
          <Text style={styles.bar} />
        </TouchableOpacity>
        <SheetHeading title={title} titleID={titleID + suffixes.TITLE} />
        <ScrollView>
          {categories.map((category) => (
            <TouchableOpacity
              key={category}
              style={[styles.row, category === chosen && styles.chosen]}
              activeOpacity={0.8}
              onPress={() => choose(category)}
              accessibilityRole="radio"
              aria-checked={category === chosen}
              {...getID(titleID + suffixOf(category))}
            >
              <Text style={styles.name}>{categoryName(category)}</Text>
              {category === chosen && <FAIcon icon={iconNames.CHECK} size={20} color={styles.check.color} />}
            </TouchableOpacity>
          ))}
        </ScrollView>
      </ZTBottomSheet>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  grabber: { alignSelf: 'center', paddingVertical: 14, paddingHorizontal: 40 },
  bar: { width: 40, height: 6, borderRadius: 3, backgroundColor: theme.borderPrimary },
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: rowHeight, paddingHorizontal: 14 },
  chosen: { backgroundColor: theme.highlight },
  name: { ...Typography.regularText, ...TextSize.lead, flex: 1, color: theme.textHigh },
  check: { color: theme.textPrimary },
}));
