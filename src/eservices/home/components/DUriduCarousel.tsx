import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames, popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { introductionTexts as texts } from '@/eservices/home/introductionTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { ZTModal } from '@/ui/modals/ZTModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface Page {
  id: string;
  image: string;
  title: string;
  label: string;
}

export const dUriduCarouselPages: readonly Page[] = [
  {
    id: 'prepaid_load',
    image: illustrationNames.PAYMENTS,
    title: texts.LOAD,
    label: texts.LOAD_LABEL,
  },
  { id: 'bills_pay', image: illustrationNames.PAPER_DOCUMENTS, title: texts.BILLS, label: texts.BILLS_LABEL },
  { id: 'pera_padala', image: illustrationNames.CONNECT, title: texts.PADALA, label: texts.PADALA_LABEL },
  { id: 'online_shopping', image: illustrationNames.DELIVERED, title: texts.SHOPS, label: texts.SHOPS_LABEL },
  { id: 'ewallet_cashin', image: illustrationNames.CASH, title: texts.CASH_IN, label: texts.CASH_IN_LABEL },
];
const last = dUriduCarouselPages.length - 1;
const popup_name = CarouselNames.E_KALYO_CAROUSEL;

interface DUriduCarouselProps {
  onCloseModal: () => void;
  /** The prefix of the test ids. */
  carouselID?: string;
  screenName?: string;
}

const GalleryItem = ({ item: { image, title, label } }: { item: Page }) => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <ZTIcons icon={image} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};
const renderItem = ({ item }: { item: Page }) => <GalleryItem item={item} />;

/** A pop-up that introduces the services one after the other. */
export const DUriduCarousel = ({ onCloseModal, carouselID = '', screenName = '' }: DUriduCarouselProps) => {
  const styles = useStyles();
  const [active, setActive] = useState(0);
  const carousel = useRef<SnapCarouselHandle>(null);
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName: popup_name,
    merchant_id: '',
    shouldTriggerSideEffects: false,
  });
  useEffect(() => {
    view_popup({
      parameters: { popup_name: popUpNames.E_KALYO_CAROUSEL, current_screen_name: screenName },
    });
  }, []);
  const told = { popup_name, current_screen_name: screenName };
  const close = () => {
    close_popup({ parameters: { ...told, 'highest index visible': String(active) } });
    onCloseModal();
  };
  const goOn = () => {
    if (active === last) {
      click_popup_button({ parameters: { ...told, popup_button_type: 'primary' } });
      return onCloseModal();
    }
    click_popup_button({ parameters: told });
    carousel.current?.snapToItem(active + 1);
    setActive(active + 1);
  };
  const button = active === last ? appStrings.DONE : appStrings.NEXT;
  return (
    <ZTModal onCloseModal={null} onRequestClose={close} aria-label={texts.HEADER}>
      <View style={styles.panel}>
        <TouchableOpacity
          style={styles.close}
          onPress={close}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
          {...getID(`${carouselID}-x-mark`)}
        >
          <FAIcon icon={iconNames.XMARK} size={24} color={styles.label.color} />
        </TouchableOpacity>
        <Text style={styles.heading} accessibilityRole="header">
          {texts.HEADER}
        </Text>
        <SnapCarousel
          ref={carousel}
          data={dUriduCarouselPages}
          renderItem={renderItem}
          onSnap={(index, _isSwipe, depth) => {
            callbackRunScrollCarousel({ depth, maxVisibleIndex: index });
            setActive(index);
          }}
          style={styles.pages}
        />
        <PageDots count={dUriduCarouselPages.length} active={active} />
        <LargeButton label={button} onPress={goOn} buttonStyles={styles.button} buttonTestID={`${carouselID}-next`} />
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  panel: {
    width: '83%',
    maxWidth: 400,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  close: { alignSelf: 'flex-end' },
  heading: { ...Typography.boldText, fontSize: 17, lineHeight: 26, textAlign: 'center', color: theme.textHigh },
  pages: { marginVertical: 16 },
  page: { alignItems: 'center', paddingHorizontal: 8 },
  title: {
    ...Typography.semiBoldText,
    marginTop: 16,
    fontSize: 20,
    lineHeight: 30,
    textAlign: 'center',
    color: theme.textHigh,
  },
  label: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  button: { marginTop: 16 },
}));
