import { dispatch, read } from '@/core/store';
import { analyticsServices } from '@/platform/analyticsServices';
import { attempt } from './attempt';
import { changeFullStorySamplingStatus, fullStorySlice } from './state/fullStorySlice';

/** Decides whether this run of the app is recorded: `rate` runs of a hundred are. */
export const drawRecordingSample = (rate: unknown) => {
  if (typeof rate !== 'number') return;
  const drawn = Math.floor(Math.random() * 100) + 1;
  dispatch(changeFullStorySamplingStatus({ samplingStatus: drawn <= rate }));
};

const { fullStory } = analyticsServices;
const isRecorded = () => read(fullStorySlice.selectors.samplingStatus) === true;

/** Tells the recording which screen is shown. The first one of a run starts it. */
export const recordPage = (routeName: string, isFirst = false) => {
  attempt(() => {
    if (!isRecorded()) return fullStory.shutdown();
    if (isFirst) fullStory.restart();
    fullStory.startPage(routeName);
  });
};

/** The view property that hides a text from recordings, or shows it. */
export const getFullStoryClass = (isMasked = true) => ({ fsClass: isMasked ? 'fs-mask' : 'fs-unmask' });
