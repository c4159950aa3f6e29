import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isBrivo } from '@/core/settings/editions';
import { useNavigation } from '@/core/useNavigation';
import { AppSign } from '@/ui/components/AppSign';
import { BackButton } from '@/ui/header/BackButton';
import { ChatIcon } from '@/ui/header/ChatIcon';
import { HeaderButton } from '@/ui/header/HeaderButton';
import { chatRedirection, updatesRedirection } from '@/ui/header/headerNavigation';
import { UpdatesIcon } from '@/ui/header/UpdatesIcon';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SimpleHeaderProps {
  headerText?: string;
  /** Shows the app's logo in place of the title. */
  showImageHeader?: boolean;
  showBackButton?: boolean;
  showUpdateButton?: boolean;
  showChatButton?: boolean;
  /** Shows one more button at the end. */
  rightIcon?: boolean;
  icon?: string;
  /** The label of the button at the end. It is also the button's name in events. */
  iconText?: string;
  rightIconClick?: () => void;
  /** The prefix of the test ids. */
  simpleHeaderId?: string;
  screenName?: string;
  /** Styles the empty space before the title. It keeps the title in the middle if `rightIcon` is true. */
  leftContainerStyles?: StyleProp<ViewStyle>;
  headerTextStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The bar at the top of a home screen, with a title and labelled buttons. */
export const SimpleHeader = ({
  headerText,
  showImageHeader = false,
  showBackButton = true,
  showUpdateButton = false,
  showChatButton = false,
  rightIcon = false,
  icon = '',
  iconText = '',
  rightIconClick,
  simpleHeaderId = '',
  screenName = '',
  leftContainerStyles,
  headerTextStyles,
  containerStyles,
}: SimpleHeaderProps) => {
  const styles = useStyles();
  const navigation = useNavigation();
  const { color } = styles.icon;
  return (
    <View style={[styles.header, containerStyles]}>
      <BackButton showBackButton={showBackButton} screenName={screenName} testID={simpleHeaderId} />
      {rightIcon && <View style={[styles.space, leftContainerStyles]} />}
      {showImageHeader ? (
        <AppSign size={isBrivo() ? 35 : 44} />
      ) : (
        <Text
          style={[styles.title, headerTextStyles]}
          accessibilityRole="header"
          numberOfLines={1}
          {...getID(simpleHeaderId)}
        >
          {headerText}
        </Text>
      )}
      {showUpdateButton && (
        <UpdatesIcon
          headerButtonIcon={color}
          onPressUpdatesIcon={() => updatesRedirection({ navigation })}
          updatesId={simpleHeaderId}
        />
      )}
      {showChatButton && (
        <ChatIcon headerButtonIcon={color} onPress={() => chatRedirection({ navigation })} testID={simpleHeaderId} />
      )}
      {rightIcon && (
        <HeaderButton
          label={iconText}
          buttonName={iconText}
          iconColor={color}
          iconComponent={() => <FAIcon icon={icon} size={20} color={color} />}
          onPress={rightIconClick}
          headerButtonId={simpleHeaderId}
          suffixheaderButtonId="-history"
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  header: { ...Containers.rowStartCenter, minHeight: 52 },
  space: { flex: 1 },
  title: { ...Typography.boldText, ...TextSize.header, flex: 1, textAlign: 'center', color: theme.textHigh },
  icon: { color: theme.primaryBase },
}));
