import { useState } from 'react';
import { View } from 'react-native';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { Highlighter } from '@/ui/components/Highlighter';
import { Tag } from '@/ui/components/Tag';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { OTPView } from '@/ui/fields/OTPView';
import { SearchInput } from '@/ui/fields/SearchInput';
import { SearchButton } from '@/ui/header/SearchButton';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { ListFooter } from '@/ui/lists/ListFooter';
import { ToolTipArrow } from '@/ui/overlays/ToolTipArrow';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const places = [0, 1, 2, 3, 4, 5];

export const Headers = () => {
  const theme = useTheme();
  const [code, setCode] = useState(['4', '0', '7', '', '', '']);
  const [search, setSearch] = useState('kape');
  return (
    <>
      <Sample name="ZTHeader">
        <ZTHeader text="My orders" />
      </Sample>
      <Sample name="SearchButton, SearchInput">
        <View style={{ flexDirection: 'row' }}>
          <SearchButton displayText="Search Storeline Direct" />
        </View>
        <View style={{ flexDirection: 'row' }}>
          <SearchInput searchText={search} onSearchTextChange={setSearch} onPressSearch={() => {}} />
        </View>
      </Sample>
      <ZTPublicScreenHeader title="Enter the code" subtitle="We sent it to 0917 ••• 0142 by text." />
      <Sample name="OTPView">
        <OTPView otpArray={places} otp={code} setOtp={setCode} secureTextEntry={false} otpTestID="code" />
        <OTPView
          otpArray={places}
          otp={['4', '0', '7', '1', '9', '2']}
          secureTextEntry={false}
          isError
          errorText="This code is too old. Tap Resend."
        />
        <OTPView mode="mpin" otpArray={[0, 1, 2, 3]} otp={['1', '2', '', '']} />
        <OTPView
          mode="mpin"
          otpArray={[0, 1, 2, 3]}
          otp={['', '', '', '']}
          isError
          errorText="Mali ang MPIN. May 2 beses ka pa para sumubok."
        />
      </Sample>
      <Sample name="ZTTextActionButton">
        <ZTTextActionButton />
        <ZTTextActionButton showTime />
        <ZTTextActionButton textButtonHeader="Did you change your number?" textButton="Recover my account" />
      </Sample>
      <Sample name="ListFooter">
        <ListFooter loadingMessage="Kinukuha ang mga suki…" />
        <ListFooter loading={false} delay={false} emptyMessage="Wala ka pang suki." />
      </Sample>
      <Sample name="Highlighter, Tag, ToolTipArrow">
        <Highlighter
          copy="Bayaran bago ang *Biyernes, 12 ng tanghali* para walang dagdag na bayad."
          style={{ ...Typography.regularText, fontSize: 13, color: theme.textMid }}
        />
        <View style={{ height: 44, backgroundColor: theme.highlight }}>
          <Tag isVisible label="Bestseller" />
        </View>
        <View style={{ flexDirection: 'row', gap: 20 }}>
          <ToolTipArrow direction="up" />
          <ToolTipArrow direction="right" />
          <ToolTipArrow direction="down" />
          <ToolTipArrow direction="left" />
        </View>
      </Sample>
    </>
  );
};
