import { click_button } from '@/analytics/events/popups';
import { texts } from '@/catalog/shelfTexts';
import { texts as catalogTexts } from '@/catalog/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { read } from '@/core/state/store';
import { getHeroMission } from '@/goods/rules/deals/heroMission';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface MyTopItemsCategoryProps {
  /** If true, the tile is as wide as the column of categories. */
  isCategoriesShelf?: boolean;
  /** If true, the tile is as wide as possible, and its text is next to its icon instead of below it. */
  isRow?: boolean;
  merchantId?: string;
}

/** A tile that opens the list of products that the store orders most. */
export const MyTopItemsCategory = ({
  isCategoriesShelf = false,
  isRow = false,
  merchantId = '',
}: MyTopItemsCategoryProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const open = () => {
    const mission = getHeroMission(read(vouchersSlice.selectors.skuAndTocVouchers));
    click_button({
      parameters: {
        current_screen_name: screenNames.SKUActivity,
        button_name: ButtonNames.MY_TOP_ITEMS,
        state: mission ? 'with_mission_banner' : 'without_mission_banner',
      },
    });
    navigate('MyTopItems', { merchantId });
  };
  return (
    <ZTButton
      label={isRow ? catalogTexts.MY_TOP_ITEMS : texts.MY_TOP_ITEMS_LINE_BREAK}
      iconComponent={<FAIcon icon={iconNames.STAR} size={24} color={theme.warningBase} />}
      onPress={open}
      buttonStyles={[styles.tile, { width: isCategoriesShelf || isRow ? '100%' : '24%' }, isRow && styles.row]}
      textStyles={[styles.label, isRow && TextSize.text]}
      maxFontSizeMultiplier={1.3}
      buttonTestID="my-top-items-btn"
    />
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 76,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  row: { flexDirection: 'row', gap: 8 },
  label: { ...Typography.boldText, fontSize: 11, lineHeight: 15, textAlign: 'center', color: theme.textMid },
}));
