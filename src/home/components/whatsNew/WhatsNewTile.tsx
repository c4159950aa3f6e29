import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { eventNames } from '@/analytics/eventNames';
import { leanplumTrackEvent } from '@/analytics/sendEvent';
import { getCurrentTime } from '@/analytics/timing';
import { WhatsNewSection } from '@/contract/catalog';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { redirect } from '@/core/links';
import { parseJSONObjectString } from '@/core/values/json';
import { isValidUrl } from '@/marketing/rules/webAddress';
import { Pressable } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { usePictureWait } from '@/ui/loaders/usePictureWait';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** A placeholder for a tile whose picture is loading. */
export const WhatsNewTileLoader = () => (
  <View style={styles.tile}>
    <ZTContentLoader height="100%" viewBox="0 0 160 204">
      <ZTRect width="160" height="160" rx="8" />
      <ZTRect y="171" width="160" height="12" rx="4" />
      <ZTRect y="191" width="80" height="11" rx="4" />
    </ZTContentLoader>
  </View>
);

const styles = StyleSheet.create({ tile: { aspectRatio: 160 / 204 } });

interface WhatsNewTileProps {
  marketingTool: MarketingToolRecord;
  /** The tile's position in the grid, starting at 0. */
  index: number;
  current_screen_name?: string;
}

interface Settings {
  subtext: string;
  image: string;
  redirect: string;
}

/** A piece of news: a picture with a short text. A press may open a link. */
export const WhatsNewTile = ({ marketingTool, index, current_screen_name = '' }: WhatsNewTileProps) => {
  const styles = useStyles();
  const [isDisabled, setDisabled] = useState(false);
  usePictureWait(isDisabled, () => setDisabled(false));
  const { id, description, other_variables } = marketingTool;
  const { subtext, image, redirect: link } = parseJSONObjectString<Settings>(other_variables);
  const leadsOn = Boolean(link && isValidUrl(link));
  const open = () => {
    leanplumTrackEvent({
      eventName: eventNames.CLICK_CAROUSEL_ITEM,
      parameters: {
        carousel_item_clicked: id,
        carousel_position: index,
        name_of_carousel: WhatsNewSection.type,
        timestamp: getCurrentTime(),
        current_screen_name,
      },
    });
    if (leadsOn) redirect({ redirect_to: link });
  };
  return (
    <Pressable
      onPress={open}
      disabled={isDisabled}
      style={({ pressed }) => pressed && styles.pressed}
      accessibilityRole={leadsOn ? 'button' : undefined}
      {...getID(`whats-new-${id}`)}
    >
      <View style={isDisabled && styles.hidden}>
        <View style={styles.frame}>
          <ZTImage
            source={{ uri: image }}
            showDefaultImage={false}
            resizeMode="cover"
            customStyles={styles.picture}
            onLoadStart={() => setDisabled(true)}
            onLoadEnd={() => setDisabled(false)}
          />
        </View>
        <Text style={styles.title}>{description}</Text>
        {subtext ? <Text style={styles.text}>{subtext}</Text> : null}
      </View>
      {isDisabled && (
        <View style={StyleSheet.absoluteFill}>
          <WhatsNewTileLoader />
        </View>
      )}
    </Pressable>
  );
};

const useStyles = createStyles((theme) => ({
  pressed: { opacity: 0.8 },
  hidden: { opacity: 0 },
  frame: { aspectRatio: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: theme.highlight },
  picture: { width: '100%', height: '100%' },
  title: { ...Typography.boldText, marginTop: 8, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, marginTop: 2, color: theme.textMid },
}));
