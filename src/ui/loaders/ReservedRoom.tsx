import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { RowsLoader } from './RowsLoader';

const readRooms = () => keyValueStore.getJSONObject<Record<string, number>>(storageKeys.KEPT_ROOMS);

/** The highest number of stored heights. If there are more, the oldest are removed. */
const most = 200;

const keep = (name: string, height: number) => {
  const { [name]: before, ...others } = readRooms();
  if (before === height) return;
  const rooms = [...Object.entries(others).slice(1 - most), [name, height]];
  keyValueStore.set(storageKeys.KEPT_ROOMS, JSON.stringify(Object.fromEntries(rooms)));
};

interface KeptRoomProps {
  /** A unique name. The phone stores the height under this name. */
  name: string;
  /** True while the content is loading. */
  isLate?: boolean;
  /** True if the content is shown, but may still become higher. */
  mayGrow?: boolean;
  /** The height to use until the phone has stored one. */
  usualHeight?: number;
  style?: StyleProp<ViewStyle>;
  /** The content. Without content, no space is reserved. */
  children?: ReactNode;
}

/**
 * Keeps space free for content that is still loading. The space is as high as the content was last time. Without it,
 * the buttons below would move while the owner wants to press them.
 */
export const ReservedRoom = ({
  name,
  isLate = false,
  mayGrow = false,
  usualHeight = 0,
  style,
  children,
}: KeptRoomProps) => {
  const measured = useRef<number>(undefined);
  const isGone = !isLate && !children;
  const isWhole = !isLate && !mayGrow;
  useEffect(() => {
    if (isGone) keep(name, 0);
    else if (isWhole && measured.current !== undefined) keep(name, measured.current);
  }, [name, isGone, isWhole]);
  if (isLate) {
    const height = readRooms()[name] ?? usualHeight;
    if (!height) return null;
    const rows = Math.max(1, Math.round(height / 84));
    return (
      <View style={style}>
        <RowsLoader count={rows} height={height / rows - 8} />
      </View>
    );
  }
  if (isGone) return null;
  return (
    <View style={[style, mayGrow && { minHeight: readRooms()[name] ?? usualHeight }]}>
      <View
        onLayout={({ nativeEvent }) => {
          measured.current = Math.round(nativeEvent.layout.height);
          if (isWhole) keep(name, measured.current);
        }}
      >
        {children}
      </View>
    </View>
  );
};
