import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MissionBlockTitleProps {
  label?: string;
  textStyles?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

export const MissionBlockTitle = ({ label = '', textStyles, numberOfLines }: MissionBlockTitleProps) => (
  <Text style={[useStyles().title, textStyles]} numberOfLines={numberOfLines}>
    {label}
  </Text>
);

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, letterSpacing: 0.75, color: theme.colorBGTextHigh },
}));

/** The wallet's icon takes the place of this word in a label. */
export const ICON_TEXT_PLACEHOLDER = '{icon}';

/** A title that can have the wallet's icon between its words. */
export const TitleWithIcon = ({ label = '' }: { label?: string }) => (
  <View style={styles.row}>
    {label
      .split(' ')
      .map((word, place) =>
        word === ICON_TEXT_PLACEHOLDER ? (
          <ZTIcons key={place} icon={illustrationNames.BRI_VO_WALLET} width={20} height={20} iconStyle={styles.icon} />
        ) : (
          <MissionBlockTitle key={place} label={`${word} `} textStyles={styles.word} />
        ),
      )}
  </View>
);

const styles = {
  row: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 1, width: 270 },
  icon: { marginRight: 2 },
  word: { ...Typography.semiBoldText, ...TextSize.text, letterSpacing: 0.25 },
} as const;
