import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ChallengeBannerProps {
  /** A few words above the title. */
  kicker?: string;
  title?: string;
  text?: string;
  children?: ReactNode;
}

/** A banner that introduces the challenge. Its children are the buttons. */
export const ChallengeBanner = ({ kicker, title, text, children }: ChallengeBannerProps) => {
  const styles = useStyles();
  return (
    <View style={styles.banner}>
      <View style={styles.words}>
        {kicker ? <Text style={styles.kicker}>{kicker}</Text> : null}
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {text ? <Text style={styles.text}>{text}</Text> : null}
        {children}
      </View>
      <ZTCoin width={56} height={56} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.accentDark,
  },
  words: { flex: 1, gap: 2 },
  kicker: { ...Typography.semiBoldText, ...TextSize.note, textTransform: 'uppercase', color: theme.colorBGTextHigh },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
