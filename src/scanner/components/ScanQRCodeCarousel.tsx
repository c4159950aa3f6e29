import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { getCurrentTime } from '@/analytics/timing';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { navigate } from '@/core/navigation';
import { scanQRFAQCarousel as pages, type TutorialPage } from '@/scanner/rules/scannerHelp';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TextLink } from '@/ui/buttons/pressables';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { ZTModal } from '@/ui/modals/ZTModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ScanQRCodeCarouselProps {
  showCarouselModal?: boolean;
  onCloseModal: () => void;
}

const popup_name = CarouselNames.SCAN_QR_CODE_CAROUSEL;
const width = 312;

const renderPage = ({ image, title, label, labels, linkLabel }: TutorialPage, onLink: () => void, styles: Styles) => (
  <View style={styles.page}>
    <ZTIcons icon={image} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>
      {linkLabel ? (
        <>
          {`${labels?.[0] ?? ''} `}
          <TextLink style={styles.link} onPress={onLink} accessibilityRole="link">
            {linkLabel}
          </TextLink>
          {` ${labels?.[1] ?? ''}`}
        </>
      ) : (
        label
      )}
    </Text>
  </View>
);

const Pages = ({ onCloseModal }: Pick<ScanQRCodeCarouselProps, 'onCloseModal'>) => {
  const styles = useStyles();
  const [active, setActive] = useState(0);
  const carousel = useRef<SnapCarouselHandle>(null);
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName: popup_name,
    shouldTriggerSideEffects: false,
  });

  useEffect(() => {
    const { currentScreen: current_screen_name, previousScreen: previous_screen_name } = screenHistory();
    const flow = `${ButtonNames.SCAN_QR}_info_${active + 1}`;
    view_popup({ parameters: { current_screen_name, previous_screen_name, popup_name, flow } });
  }, [active]);

  const openLink = ({ redirectTo }: TutorialPage) => {
    if (redirectTo !== 'PaySupplierEducation') return;
    onCloseModal();
    navigate('ScanToPayStack', {
      screen: 'PaySupplierEducation',
      params: { startTime: getCurrentTime(), isFromQRPHSupplier: false },
    });
  };

  const isLast = active === pages.length - 1;
  const { btnName = '' } = pages[active] ?? {};
  const onPress = () => {
    click_popup_button({
      parameters: {
        button_name: isLast ? ButtonNames.SCAN_QR : btnName.toLowerCase(),
        popup_name,
        popup_button_type: 'primary',
        current_screen_name: screenHistory().currentScreen,
      },
    });
    if (isLast) return onCloseModal();
    carousel.current?.snapToItem(active + 1);
    setActive(active + 1);
  };

  return (
    <View style={styles.card}>
      <SnapCarousel
        ref={carousel}
        data={pages}
        renderItem={({ item }) => renderPage(item, () => openLink(item), styles)}
        onSnap={(index) => {
          if (index === active) return;
          callbackRunScrollCarousel({ depth: index * width, maxVisibleIndex: index });
          setActive(index);
        }}
        style={styles.pages}
      />
      <PageDots count={pages.length} active={active} />
      <LargeButton label={btnName} onPress={onPress} buttonTestID="scan-qr-tutorial-btn" />
    </View>
  );
};

/** Explains how to scan, and which codes the scanner reads. It always opens on the first page. */
export const ScanQRCodeCarousel = ({ showCarouselModal = false, onCloseModal }: ScanQRCodeCarouselProps) =>
  showCarouselModal ? (
    <ZTModal onCloseModal={null} onRequestClose={onCloseModal}>
      <Pages onCloseModal={onCloseModal} />
    </ZTModal>
  ) : null;

const useStyles = createStyles((theme) => ({
  card: {
    width,
    gap: 16,
    paddingVertical: 20,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  pages: { flexGrow: 0 },
  page: { alignItems: 'center', gap: 8 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  link: { ...Typography.boldText, ...TextSize.text, textDecorationLine: 'underline', color: theme.textPrimary },
}));
type Styles = ReturnType<typeof useStyles>;
