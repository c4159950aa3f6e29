import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate, type SimpleTemplateProps } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { Ld2AwarenessSteps } from './Ld2AwarenessSteps';

interface TourFrameProps extends Pick<SimpleTemplateProps, 'onPressBack' | 'children'> {
  screenName: string;
  step: number;
  title: ReactNode;
  description?: string;
}

/** A screen of the tour, with the progress bar and a title. */
export const TourFrame = ({ screenName, step, title, description, onPressBack, children }: TourFrameProps) => {
  const styles = useStyles();
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false} onPressBack={onPressBack}>
      <Ld2AwarenessSteps visitedSteps={step} />
      <View style={styles.words}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {description && <Text style={styles.description}>{description}</Text>}
      </View>
      {children}
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  words: { gap: 4, paddingTop: 16, paddingBottom: 12, paddingHorizontal: 14 },
  title: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
}));
