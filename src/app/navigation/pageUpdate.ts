import type { NavigationState } from '@react-navigation/native';
import { whenFrameReady } from '@/app/links/whenFrameReady';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';
import { navigate, signedInContainer } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { withoutNestedRoute } from '@/core/routeWay';
import { endedSessions, gateNow } from '@/core/session';
import { read } from '@/core/state/store';
import { draftsToKeep } from '@/core/waitingDrafts';
import { resultOrTimeout } from '@/platform/device/idle';
import {
  canKeepOverReload,
  isPageOutdated,
  keptOverReload,
  onScriptMissing,
  reloadPage,
} from '@/platform/device/pageUpdate';
import { isPaymentRunning } from '@/services/payments/paymentsOut';

// After an update of the app, the server no longer has the scripts of an open page. So the page loads itself again.
// This code has to load at the start, because later its script may be gone, too.

interface Place {
  screen: string;
  way: { name: string; params?: object };
}

/**
 * Screens that pay when they open, a screen whose parameters have the MPIN, and later steps of a form that need the
 * answers of the earlier steps.
 */
const neverReopened: readonly string[] = [
  'ProcessingScreen',
  'CreditCardPayment',
  'PinConfirmation',
  'insuranceRegistrationName',
  'InsuranceRegistrationDetails',
  'InsuranceRegistrationBeneficiary',
  'InsuranceTerms',
] satisfies RouteName[];

/** The open screens, with the one in front at the end. */
const openPlaces = ({ type, index, routes }: NavigationState): Place[] =>
  (type === 'tab' ? [routes[index]!] : routes.slice(0, index + 1)).flatMap(({ name, params, state }) =>
    state
      ? openPlaces(state as NavigationState).map(({ screen, way }) => ({
          screen,
          way: { name, params: { ...withoutNestedRoute(params), screen: way.name, params: way.params } },
        }))
      : [{ screen: name, way: { name, params } }],
  );

const stateNow = () => (gateNow() === 'open' ? signedInContainer()?.getRootState() : undefined);

/** The screen in front, or the one before it if the screen in front can't open by itself. */
const placeToReopen = () => {
  const state = stateNow();
  return (state ? openPlaces(state) : [])
    .slice(-2)
    .findLast(({ screen, way }) => !neverReopened.includes(screen) && canKeepOverReload(way))?.way;
};

let isReloading = false;

const reload = () => {
  const state = {
    [paymentDetailsSlice.reducerPath]: read(paymentDetailsSlice.selectors.all),
    [checkoutSlice.reducerPath]: read(checkoutSlice.selectors.all),
  };
  isReloading = reloadPage({ place: placeToReopen(), state, drafts: draftsToKeep().filter(canKeepOverReload) });
};

/**
 * Call it if the code of the screen in front is missing. If the app was updated, this loads the page again, opens the
 * same screen and returns true.
 */
export const reopenIfOutdated = async () => {
  if ((await resultOrTimeout(isPageOutdated())) && !isReloading && !isPaymentRunning()) reload();
  return isReloading;
};

/** True on the first screen of a tab, because nothing is half done there. */
const isAtTab = () => {
  const state = stateNow();
  const open = state?.routes[state.index];
  return open?.name === 'App' && open.state !== undefined && openPlaces(open.state as NavigationState).length === 1;
};

let isOutdated = false;
/** True if a payment needed the missing code, for example to ask for the MPIN. The next payment would fail, too. */
let isPaymentHindered = false;

const isAtRest = () => (isAtTab() || isPaymentHindered) && !isReloading && !isPaymentRunning();

const reloadAtRest = async () => {
  // Ask the server again, because without a connection the browser would show a page of its own in place of the app.
  if (isAtRest() && (await isPageOutdated()) && isAtRest()) reload();
};

/**
 * Call it once at the start. Opens the screen that was open before the reload. If later only a part of a screen is
 * missing after an update, the page loads again as soon as the owner loses nothing by it.
 */
export const followPageUpdates = () => {
  const { place } = keptOverReload as { place?: Place['way'] };
  const session = endedSessions();
  // If another owner signs in before the screen can open, it must not open.
  if (place) whenFrameReady(() => session === endedSessions() && navigate(place as { name: RouteName }));
  onScriptMissing(async () => {
    const isPaying = isPaymentRunning();
    if (!isOutdated && !(await isPageOutdated())) return;
    isPaymentHindered ||= isPaying;
    if (!isOutdated) signedInContainer()?.addListener('state', reloadAtRest);
    isOutdated = true;
    reloadAtRest();
  });
};
