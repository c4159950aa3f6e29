/** Notes how far down or up anything moves that can be pressed, from where it first showed. */
export const watchMoves = () => {
  const places = new Map<string, number>();
  let before = new Map<string, number | undefined>();
  const moves: Record<string, number> = {};
  Object.assign(window, { moves });
  const nameOf = (element: Element) =>
    [element.getAttribute('data-testid'), element.getAttribute('aria-label') ?? element.textContent?.slice(0, 40)]
      .filter(Boolean)
      .join(' ');

  const look = () => {
    const shown = new Map<string, number | undefined>();
    for (const element of document.querySelectorAll('button, a, input, textarea, [tabindex="0"]')) {
      const { left, top, width, height } = element.getBoundingClientRect();
      const middle = top + height / 2;
      const felt = document.elementFromPoint(left + width / 2, middle);
      if (!felt || !element.contains(felt)) continue;
      const name = nameOf(element);
      // Which of several with one name it is can't be told.
      shown.set(name, shown.has(name) ? undefined : middle);
    }
    for (const [name, middle] of shown) {
      if (middle === undefined) continue;
      // What is still on its way in, as a sheet, has no place yet.
      const first = places.get(name) ?? (before.get(name) === middle ? middle : undefined);
      if (first === undefined) continue;
      places.set(name, first);
      moves[name] = Math.max(moves[name] ?? 0, Math.abs(middle - first));
    }
    before = shown;
    setTimeout(look, 50);
  };
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', look);
  else look();
};
