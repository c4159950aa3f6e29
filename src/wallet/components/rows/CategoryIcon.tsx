import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { readSvg, SvgDrawing } from '@/platform/views/svgDrawing';
import { createStyles } from '@/ui/theme/createStyles';
import { themedSvg } from '@/wallet/rules/themedSvg';

interface CategoryIconProps {
  /** The URL of an SVG file. */
  path: string;
  iconContainer?: StyleProp<ViewStyle>;
  iconWidth?: number;
  iconHeight?: number;
  updateColor?: boolean;
}

/** The icon of a way to top up, in the theme's colours. */
export const CategoryIcon = ({
  path,
  iconContainer,
  iconWidth = 0,
  iconHeight = 0,
  updateColor = true,
}: CategoryIconProps) => {
  const styles = useStyles();
  const [drawing, setDrawing] = useState('');
  useEffect(() => {
    let isShown = true;
    setDrawing('');
    readSvg(path.replace(/[\r\n]/g, '')).then((text) => isShown && setDrawing(text.includes('<svg') ? text : ''));
    return () => {
      isShown = false;
    };
  }, [path]);
  const look = { color: updateColor ? styles.drawing.color : undefined, width: iconWidth, height: iconHeight };
  return (
    <View style={[styles.disc, iconContainer]} aria-hidden>
      {drawing ? <SvgDrawing svg={themedSvg(drawing, look)} /> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    marginRight: 12,
    borderRadius: 24,
    backgroundColor: theme.highlight,
  },
  drawing: { color: theme.primaryBase },
}));
