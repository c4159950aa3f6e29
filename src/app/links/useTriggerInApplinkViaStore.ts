import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isLinkCommand, type LinkParameter, linkParameters } from '@/contract/names/linkCommands';
import { getDeepLinkParam } from '@/core/links';
import { inAppLinkHolder, inAppLinkSlice, type RedirectionRule } from '@/core/state/inAppLinkSlice';
import { dispatch, read } from '@/core/state/store';
import { fetchLinkCommands, runLinkCommand } from './runLinkCommand';
import { whenFrameReady } from './whenFrameReady';

/**
 * The parameters that a link command may get from each source. `from` of `RedirectionRule` explains the sources.
 * Commands from other sources are ignored.
 */
const handedOver: Readonly<Record<string, readonly LinkParameter[]>> = {
  pns: ['id', 'query', 'merchant_id'],
  app_link: linkParameters,
};

/**
 * Runs the link command that waits in the state. It clears the state first, so that a command that fails doesn't run
 * again.
 */
export const handleInAppLinksRedirection = ({ redirectionRule }: { redirectionRule: RedirectionRule }) => {
  const { from = '', title = '' } = redirectionRule;
  dispatch(inAppLinkHolder({ redirectionRule: {} }));
  if (!Object.hasOwn(handedOver, from) || !isLinkCommand(title)) return;
  const link: Partial<Record<LinkParameter, string>> = {};
  for (const name of handedOver[from] ?? []) link[name] = getDeepLinkParam(undefined, { ...redirectionRule }, name);
  const { id = '', query = '' } = link;
  runLinkCommand(title, { ...link, id, query, isInApp: true });
};

/** Runs the link commands in the state. They come from push messages, from the host app and from links in the app. */
export const useTriggerInApplinkViaStore = () => {
  const rule = useSelector(inAppLinkSlice.selectors.redirectionRule);
  useEffect(() => {
    if (!rule.title) return;
    fetchLinkCommands().catch(() => {});
    whenFrameReady(() =>
      handleInAppLinksRedirection({ redirectionRule: read(inAppLinkSlice.selectors.redirectionRule) }),
    );
  }, [rule]);
};
