import { type ComponentType, useState } from 'react';
import { recordError } from '@/platform/vendors/crashReports';
import { InViewport } from './InViewport';

/**
 * The height of the empty space before the section has loaded. If it were lower, the sections below would load at the
 * same time.
 */
const placeHeight = 200;

/**
 * A section that loads only when the owner scrolls near it. If the download fails, it starts again when the owner
 * scrolls there again.
 */
export const loadedWhenNear =
  <Props extends object>(load: () => Promise<ComponentType<Props>>, height = placeHeight) =>
  (props: Props) => {
    const [loaded, setLoaded] = useState<{ Section: ComponentType<Props> }>();
    const enter = () => load().then((Section) => setLoaded({ Section }), recordError);
    if (loaded) return <loaded.Section {...props} />;
    return <InViewport onEnter={enter} preTriggerRatio={1} style={{ height }} />;
  };
