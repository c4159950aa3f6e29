import { Fragment } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';

interface StepsContainerProps {
  /** `image` is a value of `illustrationNames`. It is shown below the step. */
  steps?: readonly { id: number; content: string; iconName?: string; image?: string }[];
  stepsTitle?: string;
  contentStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  displayStepCount?: boolean;
}

const { BASE, STEPS_CONTAINER, STEP } = qrPhTestIds.applicationStatus;

/** A list of steps for the owner to follow. */
export const StepsContainer = ({
  steps = [],
  stepsTitle = '',
  contentStyle,
  containerStyle,
  displayStepCount = true,
}: StepsContainerProps) => {
  const styles = useStyles();
  return (
    <View style={styles.panel} {...getID(BASE + STEPS_CONTAINER)}>
      {stepsTitle ? <Text style={styles.title}>{stepsTitle}</Text> : null}
      {steps.map(({ id, content, iconName, image }, index) => (
        <Fragment key={id}>
          <View style={[styles.step, containerStyle]} {...getID(`${BASE + STEP}-${index + 1}`)}>
            {displayStepCount && (
              <View style={styles.bubble}>
                {iconName ? (
                  <FAIcon icon={iconName} size={16} color={styles.count.color} />
                ) : (
                  <Text style={styles.count}>{id}</Text>
                )}
              </View>
            )}
            <Text style={[styles.content, contentStyle]}>{content}</Text>
          </View>
          {image && (
            <View style={styles.picture}>
              <ZTIcons icon={image} width={160} height={100} />
            </View>
          )}
        </Fragment>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  panel: { alignSelf: 'stretch', gap: 12, padding: 16, borderRadius: 12, backgroundColor: theme.highlight },
  title: { ...Typography.semiBoldText, fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.textHigh },
  step: { ...Containers.rowStartCenter, gap: 12 },
  picture: { alignItems: 'center' },
  bubble: { ...Containers.columnCenterCenter, width: 32, height: 32, borderRadius: 16, backgroundColor: theme.surface },
  count: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textPrimary },
  content: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textHigh },
}));
