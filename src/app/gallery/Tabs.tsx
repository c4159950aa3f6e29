import { Text } from 'react-native';
import { listTabs } from '@/app/tabs/listTabs';
import { iconNames } from '@/contract/names/iconNames';
import { AppConfigContext } from '@/core/appConfigContext';
import { handleUpdateBottomTabsVisibilityStatus } from '@/core/bottomTabs';
import { useShared } from '@/core/state/sharedContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

interface TestShowBottomNavsProps {
  textTitle: string;
  /** Key of the tab's entry in the app's configuration. */
  toggleButton?: string;
}

/** Shows a tab if it is hidden, and hides it if it is shown. */
const TestShowBottomNavs = ({ textTitle, toggleButton = '' }: TestShowBottomNavsProps) => {
  const theme = useTheme();
  const toggle = () => {
    const { visible } = AppConfigContext.get().vantiroConfig.bottomTabs[toggleButton] ?? {};
    handleUpdateBottomTabsVisibilityStatus({ buttomTabName: toggleButton, isVisible: !visible });
  };
  return (
    <>
      <TouchableOpacity
        onPress={toggle}
        accessibilityRole="button"
        style={[Containers.rowBetweenCenter, { minHeight: 44 }]}
      >
        <Text style={{ ...Typography.regularText, color: theme.textHigh }}>{textTitle}</Text>
        <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={theme.textMid} />
      </TouchableOpacity>
      <Separator />
    </>
  );
};

export const Tabs = () => {
  const config = useShared(AppConfigContext, ({ vantiroConfig }) => vantiroConfig);
  return (
    <Sample name={`TestShowBottomNavs: ${listTabs(config).join(', ')}`}>
      {Object.keys(config.bottomTabs).map((key) => (
        <TestShowBottomNavs key={key} textTitle={key} toggleButton={key} />
      ))}
    </Sample>
  );
};
