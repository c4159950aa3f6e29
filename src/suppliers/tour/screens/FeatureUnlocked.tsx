import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { currencySign } from '@/core/settings/currency';
import { getRoundedBillsDue } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { navigateToRequestCreditLimit } from '@/credit/links';
import { getLedraAmounts } from '@/credit/rules/creditLines';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { unlockPaySuppliers } from '@/suppliers/rules/arePaySuppliersUnlocked';
import { leaveTour } from '@/suppliers/tour/components/leaveTour';
import { TourPicture } from '@/suppliers/tour/components/TourPicture';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Ld2Awareness.ScanToPayUnlocked;

/** Moves an icon down to the middle of the text line. Without this, the icon would stand too high. */
const inLine = { transform: [{ translateY: 5 }] };

/** The end of the tour. From now on, the owner can pay suppliers. */
const FeatureUnlocked = () => {
  const styles = useStyles();
  const { vudarurResult, vudarurLimit } = getLedraAmounts(useSelector(creditServicesSlice.selectors.creditServices));
  const hasLimit = toBoolean(vudarurResult.is_enabled) && toNumber(vudarurResult.max_limit) > 0;
  const [pesos, centavos] = getRoundedBillsDue(vudarurLimit);
  const ledra = <ZTIcons icon={illustrationNames.LEDRA_ICON} width={20} height={20} iconStyle={inLine} />;

  const onPressMore = () => {
    navigateToRequestCreditLimit();
    unlockPaySuppliers();
  };
  const onPressGo = () => {
    const button_name = ButtonNames.Ld2Awareness.GO_TO_SCAN_SUPPLIERS;
    click_button({ parameters: { current_screen_name: screenName, button_name } });
    unlockPaySuppliers();
    leaveTour();
  };

  return (
    <SimpleTemplate screenName={screenName} showHeader={false}>
      <View style={styles.page}>
        <TourPicture name="unlocked" foot={80} />
        <View style={styles.card}>
          {hasLimit ? (
            <Text style={styles.text}>
              {`${texts.MAY} `}
              <Text style={styles.strong}>
                {`${currencySign}${pesos}.${(centavos || '').padEnd(2, '0')} `}
                {ledra}
                {` ${texts.VUDARUR_LIMIT}`}
              </Text>
              {` ${texts.KA_NA_PWEDE}`}
            </Text>
          ) : (
            <Text style={styles.text}>
              {`${texts.MAARING_GAMIT_ING} `}
              {ledra}
              {` ${texts.LEDRA_OR} `}
              <ZTIcons
                icon={illustrationNames.BRIVO_OUTLINE}
                width={25}
                height={25}
                color={styles.text.color}
                iconStyle={inLine}
              />
              {` ${texts.BRIVO_WALLET_EXCLAMATION}`}
            </Text>
          )}
        </View>
        {hasLimit && (
          <TouchableOpacity style={styles.more} activeOpacity={0.8} accessibilityRole="button" onPress={onPressMore}>
            <Text style={styles.moreLabel}>{texts.KU_LANG}</Text>
            <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={styles.moreLabel.color} />
          </TouchableOpacity>
        )}
      </View>
      <ScreenFoot>
        <LargeButton
          label={texts.GO_TO_SCAN_SUPPLIERS}
          onPress={onPressGo}
          buttonTestID={awarenessTestIds.FEATURE_UNLOCKED.GO_TO_SCAN_SUPPLIERS}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default FeatureUnlocked;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 20, overflow: 'hidden' },
  card: { width: '85%', paddingVertical: 28, paddingHorizontal: 16, borderRadius: 12, backgroundColor: theme.surface },
  text: { ...Typography.regularText, fontSize: 15, lineHeight: 26, textAlign: 'center', color: theme.textHigh },
  strong: { ...Typography.boldText, fontSize: 15, lineHeight: 26, color: theme.textHigh },
  more: {
    ...Containers.rowCenterCenter,
    gap: 8,
    minHeight: 44,
    marginTop: -22,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.highlight,
  },
  moreLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));
