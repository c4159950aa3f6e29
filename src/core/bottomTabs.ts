import { useEffect } from 'react';
import { AppConfigContext, updateAppConfig } from './appConfigContext';
import { useHostEvent } from './events';
import { nativeBridge } from './nativeBridge';

interface Visibility {
  /** Key of the tab's entry in the app's configuration. */
  buttomTabName: string;
  isVisible?: boolean;
}

/** Shows or hides a tab for the rest of the session. */
export const handleUpdateBottomTabsVisibilityStatus = ({ buttomTabName, isVisible }: Visibility) => {
  const { vantiroConfig } = AppConfigContext.get();
  const entry = vantiroConfig.bottomTabs[buttomTabName];
  if (!entry || isVisible === undefined || isVisible === entry.visible) return;
  const bottomTabs = { ...vantiroConfig.bottomTabs, [buttomTabName]: { ...entry, visible: isVisible } };
  updateAppConfig({ vantiroConfig: { ...vantiroConfig, bottomTabs } });
};

/**
 * Lets the host app show or hide the tab "express". Also tells the host app which tabs are visible, because the host
 * app shows the same tabs on its own screens.
 */
export const useBottomTabsVisiblityHandler = () => {
  useHostEvent(3, ({ rules }) =>
    handleUpdateBottomTabsVisibilityStatus({
      buttomTabName: 'express',
      isVisible: (rules as { express?: boolean } | undefined)?.express,
    }),
  );
  useEffect(() => {
    let told = '';
    const tell = () => {
      const { bottomTabs } = AppConfigContext.get().vantiroConfig;
      const isShown = (name: string) => bottomTabs[name]?.visible === true;
      const states = {
        products: isShown('products'),
        express: isShown('express'),
        messages: isShown('messages'),
        services: isShown('services'),
        account: true,
      };
      if (JSON.stringify(states) === told) return;
      told = JSON.stringify(states);
      nativeBridge.nativesaveBottomNavigationTabsStates(states);
    };
    tell();
    return AppConfigContext.follow(tell);
  }, []);
};
