import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Separator } from '@/ui/components/Separator';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { payLandingTestIds as ids } from '@/wallet/testIds';

interface SectionProps extends PropsWithChildren {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shown beside the title. */
  action?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  showSeparator?: boolean;
  /** The test ids start with this. */
  testID: string;
}

/** A part of the pay tab with its title. `showSeparator` adds a band below it. */
export const Section = ({
  title,
  titleStyle,
  action,
  containerStyle,
  showSeparator = false,
  testID,
  children,
}: SectionProps) => {
  const styles = useStyles();
  return (
    <>
      <View style={[styles.section, containerStyle]} {...getID(testID + ids.CONTAINER)}>
        {title ? (
          <View style={styles.head}>
            <Text style={[styles.title, titleStyle]} accessibilityRole="header" {...getID(testID + ids.TITLE)}>
              {title}
            </Text>
            {action}
          </View>
        ) : null}
        {children}
      </View>
      {showSeparator && <Separator height={8} marginLeft={0} color={styles.band.backgroundColor} testID={testID} />}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 16, backgroundColor: theme.surface },
  head: { ...Containers.rowBetweenCenter, gap: 12, marginBottom: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, flexShrink: 1, color: theme.textHigh },
  band: { backgroundColor: theme.backgroundColor },
}));
