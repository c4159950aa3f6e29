/**
 * Reads a link from the page's URL, such as "?link=storeline://open/messages". The link is removed from the URL, so
 * that a reload doesn't open it again.
 */
export const getLaunchLink = async (): Promise<string | null> => {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link !== null) {
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  }
  return link;
};

/**
 * A browser doesn't send links to an open page. To try one, dispatch it as the `detail` of a `storeline:link` event.
 */
export const onLink = (listener: (link: string) => void) => {
  const hear = (event: Event) => listener((event as CustomEvent<string>).detail);
  addEventListener('storeline:link', hear);
  return () => removeEventListener('storeline:link', hear);
};
