import { openingOf, tabs } from './opening';
import { Phone, type Setting } from './phone';

/** A weak mobile connection: 400 kbit/s, and a third of a second for each answer. */
const slowLine = { offline: false, latency: 330, downloadThroughput: 50_000, uploadThroughput: 25_000 };

interface App extends Setting {
  /** When this element shows, the first screen can be used. */
  firstElement: string;
}

/** Opens an app as if its scripts had never been loaded, opens it again, and taps its second tab if it has any. */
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
  // From this third opening on, the browser uses compiled scripts, like the app on a phone. Taps make it drop some of
  // them.
  const again = await open();
  await page.waitForLoadState('networkidle');
  const changes = { answer: '[aria-selected="true"]', screen: 'body' };
  const tap = firstElement === tabs ? await phone.tap('[aria-selected="false"]', changes) : { answer: 0, screen: 0 };
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', slowLine);
  const slowly = await open();
  await phone.close();
  return { firstScreen, script, ...tap, again, slowly };
};
