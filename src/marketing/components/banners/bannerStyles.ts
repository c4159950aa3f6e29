import { StyleSheet } from 'react-native';
import { BANNER_PERCENTAGE_HEIGHT } from '@/contract/layout';
import { Spacing } from '@/ui/styles/spacing';

/** Banners and their placeholders have the same shape. */
export const bannerStyles = StyleSheet.create({
  section: { paddingVertical: Spacing.smaller, overflow: 'hidden' },
  frame: {
    marginHorizontal: Spacing.sectionPaddingHorizontal,
    borderRadius: 12,
    aspectRatio: 1 / BANNER_PERCENTAGE_HEIGHT,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  pressed: { opacity: 0.8 },
});
