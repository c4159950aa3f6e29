import { cloneElement, type ReactElement, useCallback, useContext, useEffect, useMemo, useRef } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createViewport, measure, overlap, ViewportContext } from './viewport';

type Scrolling = Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange' | 'scrollEventThrottle'>;

interface ViewportTrackerProps {
  /** The list or scroll view. */
  children: ReactElement<Scrolling>;
  /** The style of the frame around the list. By default, the frame fills the free space. */
  style?: StyleProp<ViewStyle>;
}

/** Notifies each `InViewport` in a list when it comes into view. The list may be inside another such list. */
export const ViewportTracker = ({ children, style }: ViewportTrackerProps) => {
  const outer = useContext(ViewportContext);
  const frame = useRef<View>(null);
  const viewport = useMemo(
    () => createViewport(async () => overlap(await outer.visible(), await measure(frame.current))),
    [outer],
  );
  useEffect(() => outer.watch(viewport.look), [outer, viewport]);

  const { onScroll, onContentSizeChange, scrollEventThrottle = 16 } = children.props;
  const scroll = useCallback<NonNullable<Scrolling['onScroll']>>(
    (event) => {
      onScroll?.(event);
      viewport.moved();
    },
    [onScroll, viewport],
  );
  const resize = useCallback<NonNullable<Scrolling['onContentSizeChange']>>(
    (...size) => {
      onContentSizeChange?.(...size);
      viewport.moved();
    },
    [onContentSizeChange, viewport],
  );
  return (
    <ViewportContext.Provider value={viewport}>
      <View ref={frame} style={[styles.frame, style]} onLayout={viewport.moved} collapsable={false}>
        {cloneElement(children, { onScroll: scroll, onContentSizeChange: resize, scrollEventThrottle })}
      </View>
    </ViewportContext.Provider>
  );
};

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
