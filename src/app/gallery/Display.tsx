import { useState } from 'react';
import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { Banner } from '@/ui/components/Banner';
import { DividerProgressBar } from '@/ui/components/DividerProgressBar';
import { IconLabel } from '@/ui/components/IconLabel';
import { LabelContent } from '@/ui/components/LabelContent';
import { PageHeading } from '@/ui/components/PageHeading';
import { Separator } from '@/ui/components/Separator';
import { Thumbnail } from '@/ui/components/Thumbnail';
import { Timer } from '@/ui/components/Timer';
import { ZTConfetti } from '@/ui/components/ZTConfetti';
import { ZTImage } from '@/ui/components/ZTImage';
import { ShowMoreListFooter } from '@/ui/lists/ShowMoreListFooter';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Loader } from '@/ui/loaders/Loader';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';
import { ZTSmallLoader } from '@/ui/loaders/ZTSmallLoader';
import { ConfirmSheetContent } from '@/ui/overlays/ConfirmSheetContent';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const row = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;

export const Display = () => {
  const theme = useTheme();
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <Sample name="ZTFlashMessage">
        <View style={{ height: 180 }}>
          <ZTFlashMessage
            show={isShown}
            title="Kapehan 3-in-1 Original"
            message="Naidagdag sa order mo"
            onClose={() => setIsShown(false)}
            containerStyle={{ bottom: 0 }}
          />
          <ZTFlashMessage
            show={isShown}
            type="ERROR"
            title="Hindi na-download ang resibo ng order mo"
            numberOfLines={2}
            message="Subukan ulit kapag may internet ka na."
            onClose={() => setIsShown(false)}
          />
        </View>
      </Sample>
      <Sample name="ZTRectContentLoader">
        <ZTRectContentLoader totalItems={2} itemHeight={72} itemWidth={332} speed={1}>
          <ZTRect width={72} height={72} rx={8} />
          <ZTRect x={84} y={6} width={180} height={14} rx={7} />
          <ZTRect x={84} y={32} width={96} height={14} rx={7} />
        </ZTRectContentLoader>
        <ZTRectContentLoader direction="row" totalItems={6} itemWidth={48} itemHeight={56} borderRadius={6} />
      </Sample>
      <Sample name="ZTLoader, Loader, ZTSmallLoader, Timer">
        <View style={[row, { height: 160 }]}>
          <View style={{ flex: 1 }}>
            <ZTLoader size={60} />
          </View>
          <Loader padded={false} size="large" color={theme.primaryBase} />
          <ZTSmallLoader />
          <Timer />
        </View>
      </Sample>
      <Sample name="LabelContent, Separator, DividerProgressBar">
        <LabelContent label="Kabuuang utang" content="₱1,250.00" backgroundColor={theme.highlight} />
        <Separator marginLeft={0} />
        <View style={{ padding: 14, backgroundColor: theme.primaryBase }}>
          <DividerProgressBar divisions={4} currentProgress={1} progressBGColor={theme.overlay60} />
        </View>
        <Separator type="big" color={theme.backgroundColor} />
      </Sample>
      <Sample name="ZTImage, Thumbnail, ShowMoreListFooter">
        <View style={row}>
          <ZTImage />
          <Thumbnail />
          {ShowMoreListFooter(12)}
        </View>
        <Banner />
      </Sample>
      <Sample name="PageHeading, ZTEmptyList, IconLabel">
        <PageHeading title="Kaunti na lang" text="Bubukas ang serbisyo" emphasis="bukas" />
        <ZTEmptyList
          title="Wala ka pang order"
          message="Piliin ang paninda mo."
          displayButton
          buttonLabel="Umorder na"
        />
        <IconLabel source={iconNames.TRUCK} size={20} color={theme.accentText} label="Libreng delivery" />
      </Sample>
      <Sample name="ConfirmSheetContent, ZTConfetti">
        <View>
          <ConfirmSheetContent
            showXMark
            headerText="Gamitin ang voucher?"
            headerStyle={{
              ...Typography.boldText,
              fontSize: 17,
              lineHeight: 22,
              color: theme.textHigh,
              marginLeft: 12,
            }}
            content="Isang beses mo lang ito magagamit ngayong buwan."
            contentStyle={{ ...Typography.regularText, ...TextSize.text, color: theme.textMid }}
            buttonCaptionText="Hanggang Hun 15"
            primaryButtonText="Gamitin"
            secondaryButtonText="Huwag muna"
          />
          <ZTConfetti />
        </View>
      </Sample>
    </>
  );
};
