import { type ComponentType, useState } from 'react';
import { recordError } from '@/platform/vendors/crashReports';
import { InViewport } from './InViewport';

/** High enough to keep the sections below it from coming near at the same time. */
const placeHeight = 200;

/** A section that is loaded and drawn only once its owner comes near it, and again tried for if that fails. */
export const whenNear =
  <Props extends object>(load: () => Promise<ComponentType<Props>>, height = placeHeight) =>
  (props: Props) => {
    const [loaded, setLoaded] = useState<{ Section: ComponentType<Props> }>();
    const enter = () => load().then((Section) => setLoaded({ Section }), recordError);
    if (loaded) return <loaded.Section {...props} />;
    return <InViewport onEnter={enter} preTriggerRatio={1} style={{ height }} />;
  };
