import { type ComponentType, memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { navigate } from '@/core/navigation';
import { convertToPascalCase } from '@/core/values/textHelpers';
import { navigateToRequestCreditLimit } from '@/credit/links';
import { isLedraSource } from '@/credit/rules/sources';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { DrawingProps } from '@/ui/illustrations/scene';
import { ZTBank } from '@/ui/illustrations/ZTBank';
import { ZTGrowth } from '@/ui/illustrations/ZTGrowth';
import { ZTGuide } from '@/ui/illustrations/ZTGuide';
import { ZTPayments } from '@/ui/illustrations/ZTPayments';
import { ZTPhotoQR } from '@/ui/illustrations/ZTPhotoQR';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { handleQRPHNavigation } from '@/wallet/components/handleQRPHNavigation';
import { openTopUp } from '@/wallet/components/openTopUp';
import { otherWalletServices } from '@/wallet/rules/payLandingServices';
import { isWalletSource } from '@/wallet/rules/walletLinks';
import { type LoadingServices, OTHER_SERVICES, type OtherService } from '@/wallet/rules/walletServices';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';
import { Section } from './Section';

interface OtherWalletServicesProps {
  screenName?: string;
  showSeparator?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  otherInfo?: {
    /**
     * `WALLET_SOURCE` on the wallet's screen, and `LEDRA_PAYMENT_OPTION` on the screen of store credit. On the pay tab,
     * it is empty.
     */
    source?: string;
    isLedraVisible?: boolean;
    vudarur_limit?: number;
    duridu_limit?: number;
    unPaid?: number;
    /** The status of the store's application for a QR code. It is `null` if it isn't known. */
    status?: string | null;
    isQRPHEnabled?: boolean;
  };
  loadingState?: LoadingServices;
  title?: string;
}

const testID = ids.OTHER_WALLET_SERVICES;
const { TOP_UP, QRPH, LINK_ACCOUNTS, REQUEST_LEDRA_INCREASE, LEARN_LEDRA, LEARN_WALLET } = OTHER_SERVICES;

const pictures: Partial<Record<OtherService, ComponentType<DrawingProps>>> = {
  [TOP_UP]: ZTPayments,
  [QRPH]: ZTPhotoQR,
  [LINK_ACCOUNTS]: ZTBank,
  [REQUEST_LEDRA_INCREASE]: ZTGrowth,
  [LEARN_LEDRA]: ZTGuide,
  [LEARN_WALLET]: ZTGuide,
};

const tileHeight = 140;

/** Other services of the wallet or of store credit. */
export const OtherWalletServices = memo(
  ({
    screenName = '',
    showSeparator = true,
    containerStyle,
    otherInfo = {},
    loadingState = {},
    title,
  }: OtherWalletServicesProps) => {
    const styles = useStyles();
    const { source = '', status = '', isQRPHEnabled = false } = otherInfo;
    const isLedra = isLedraSource(source);
    const tiles = otherWalletServices({
      isLedra,
      isWallet: isWalletSource(source),
      hasDigitalQR: status === null ? null : status !== '',
      isQRPHEnabled,
    }).filter(({ is_enabled }) => is_enabled);
    if (!tiles.length) return null;

    const open: Partial<Record<OtherService, () => void>> = {
      [TOP_UP]: openTopUp,
      [QRPH]: () => handleQRPHNavigation({ callEvent: false, status, screenName }),
      [LINK_ACCOUNTS]: () =>
        navigate('TokaraStack', {
          screen: 'BankLinkStack',
          params: {
            screen: 'LinkBankAccount',
            params: { fetchLinkedAccounts: true, ttiTimeStart: getCurrentTime() },
          },
        }),
      [REQUEST_LEDRA_INCREASE]: navigateToRequestCreditLimit,
      [LEARN_LEDRA]: () => {
        const { MY_LEDRA, PAY_LANDING } = LEDRA_ONBOARDING_SOURCES;
        const ledraOnBoardingSource = isLedra ? MY_LEDRA : PAY_LANDING;
        navigate('LedraStack', {
          screen: 'LedraOnboarding',
          params: { ledraOnBoardingSource, showCTAButton: false, ...otherInfo },
        });
      },
      [LEARN_WALLET]: () =>
        navigate('TokaraStack', { screen: 'BrivoWalletOnboarding', params: { showCTAButton: false } }),
    };
    const press = (type: OtherService) => {
      const button_name = `${source ? 'Manage' : 'Puhunan'}${convertToPascalCase(type)}`;
      click_button({ parameters: { button_name, current_screen_name: screenName } });
      open[type]?.();
    };
    return (
      <Section
        title={title || texts.INCREASE_INVESTMENT}
        showSeparator={showSeparator}
        containerStyle={containerStyle}
        testID={testID}
      >
        <View style={styles.list} {...getID(testID + ids.LIST_CONTAINER)}>
          {tiles.map(({ type, label, icon, iconSize, considerLoading }, index) => {
            const id = `${testID}${ids.LIST_ITEM}-${index}`;
            const Picture = pictures[type];
            if (considerLoading && loadingState[type]) {
              return (
                <View key={type} style={styles.place}>
                  <SkeletonLoader width={104} customContainerStyles={styles.skeleton} />
                </View>
              );
            }
            return (
              <TouchableOpacity
                key={type}
                style={[styles.place, styles.tile]}
                activeOpacity={0.8}
                onPress={() => press(type)}
                accessibilityRole="button"
                {...getID(id)}
              >
                <View style={styles.top}>
                  <Text style={styles.label} numberOfLines={4} maxFontSizeMultiplier={1.2} {...getID(id + ids.TITLE)}>
                    {label}
                  </Text>
                  <FAIcon icon={icon} size={iconSize} color={styles.icon.color} iconId={id + ids.ICON + icon} />
                </View>
                <View {...getID(id + ids.IMAGE)}>{Picture && <Picture width={88} height={56} />}</View>
              </TouchableOpacity>
            );
          })}
        </View>
      </Section>
    );
  },
);

const useStyles = createStyles((theme) => ({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 14 },
  place: { flexGrow: 1, width: '30%', maxWidth: '32%', height: tileHeight },
  skeleton: { height: tileHeight, borderRadius: 12 },
  tile: {
    ...cardEdge(theme),
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    overflow: 'hidden',
    backgroundColor: theme.highlight,
  },
  top: { ...Containers.rowBetweenStart, alignSelf: 'stretch', gap: 4, paddingHorizontal: 10 },
  label: { ...Typography.semiBoldText, flex: 1, maxWidth: 72, fontSize: 11, lineHeight: 15, color: theme.textHigh },
  icon: { color: theme.textPrimary },
}));
