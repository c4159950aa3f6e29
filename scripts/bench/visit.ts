import { lowerQuartile } from './lowerQuartile';
import { openingOf, tabs } from './opening';
import { Phone, type Setting } from './phone';

/** A weak mobile connection: 400 kbit/s, and a third of a second before each answer. */
const slowLine = { offline: false, latency: 330, downloadThroughput: 50_000, uploadThroughput: 25_000 };

interface App extends Setting {
  /** When the owner sees this element, the first screen can be used. */
  firstElement: string;
}

/**
 * Measures an app's first start, a later start, and a start over a weak connection. At the first start, the browser
 * doesn't have the app's scripts yet. If the app has a second tab, this also measures a tap on it.
 */
export const visit = async ({ firstElement, ...setting }: App) => {
  const phone = await Phone.open(setting);
  const { page } = phone;
  const reachScreen = await openingOf(page, setting.url, firstElement);
  const open = async () => {
    await reachScreen();
    return page.evaluate(() => performance.getEntriesByName('firstScreen')[0]!.startTime);
  };

  const firstScreen = await open();
  await page.waitForLoadState('networkidle');
  const script = await page.evaluate(() => (window as unknown as { script: number }).script);
  await open();
  await page.waitForLoadState('networkidle');
  // The browser has started the app twice. From the third start on, it uses compiled scripts, as a phone does. During one
  // of these starts, it also clears the memory of earlier pages, which a phone needn't do. With six starts, the lower
  // quartile leaves this one out.
  const repeated: number[] = [];
  for (let opening = 0; opening < 6; opening++) {
    repeated.push(await open());
    await page.waitForLoadState('networkidle');
  }
  // Tap only after the measured starts, because a tap makes the browser drop some compiled scripts.
  const changes = { answer: '[aria-selected="true"]', screen: 'body' };
  const tap = firstElement === tabs ? await phone.tap('[aria-selected="false"]', changes) : { answer: 0, screen: 0 };
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', slowLine);
  const slowly = await open();
  await phone.close();
  return { firstScreen, script, ...tap, again: lowerQuartile(repeated), slowly };
};
