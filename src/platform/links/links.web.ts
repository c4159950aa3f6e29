/** A page is started with a link in its own address, as "?link=storeline://open/messages". Reloaded, it stays where it is. */
export const getLaunchLink = async (): Promise<string | null> => {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link !== null) {
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  }
  return link;
};

/** Whoever tries the app opens links in it with `dispatchEvent(new CustomEvent(…))`. */
export const onLink = (listener: (link: string) => void) => {
  const hear = (event: Event) => listener((event as CustomEvent<string>).detail);
  addEventListener('storeline:link', hear);
  return () => removeEventListener('storeline:link', hear);
};
