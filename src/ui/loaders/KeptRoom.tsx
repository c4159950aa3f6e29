import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { RowsLoader } from './RowsLoader';

const readRooms = () => keyValueStore.getJSONObject<Record<string, number>>(storageKeys.KEPT_ROOMS);

/** So many places are remembered: those that changed last. */
const most = 200;

const keep = (name: string, height: number) => {
  const { [name]: before, ...others } = readRooms();
  if (before === height) return;
  const rooms = [...Object.entries(others).slice(1 - most), [name, height]];
  keyValueStore.set(storageKeys.KEPT_ROOMS, JSON.stringify(Object.fromEntries(rooms)));
};

interface KeptRoomProps {
  /** Tells the place from all others. */
  name: string;
  /** What belongs here isn't known yet. */
  isLate?: boolean;
  /** It is there, and what isn't known yet may make it taller. */
  mayGrow?: boolean;
  /** Until the phone knows better. */
  usualHeight?: number;
  style?: StyleProp<ViewStyle>;
  /** What belongs here; nothing if the place is to close. */
  children?: ReactNode;
}

/** Keeps as much room for a part that comes late as it took the last time: else all below it would move under a finger. */
export const KeptRoom = ({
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
