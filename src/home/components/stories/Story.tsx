import { useEffect } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import type { BannerEntry } from '@/contract/records/marketingTool';
import { redirect } from '@/core/links';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { PulsingTile } from './PulsingTile';

interface StoryProps {
  /** Undefined if there are fewer than four stories. Then nothing is drawn here, but the space stays. */
  banner?: BannerEntry;
  textStyles?: StyleProp<TextStyle>;
  screenName: string;
}

/** A banner as a round picture with its name. */
export const Story = ({ banner, textStyles, screenName }: StoryProps) => {
  const styles = useStyles();
  const parameters = { banner_name: banner?.name, banner_id: banner?.id, current_screen_name: screenName };
  useEffect(() => {
    if (banner) view_banner({ parameters });
  }, [banner]);
  if (!banner) return <View style={styles.tile} />;
  const open = () => {
    click_banner({ parameters });
    redirect({ redirect_to: banner.redirectionURL });
  };
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      onPress={open}
      accessibilityRole="button"
      {...getID(`home-story-${banner.id}`)}
    >
      <PulsingTile size={40}>
        <ZTImage isFastImage source={{ uri: banner.banner_url }} resizeMode="cover" customStyles={styles.picture} />
      </PulsingTile>
      <Text style={[styles.name, textStyles]} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {banner.name}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  picture: { width: 45, height: 45, borderRadius: 20 },
  name: {
    ...Typography.semiBoldText,
    marginTop: 12,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.colorBGTextHigh,
  },
}));
