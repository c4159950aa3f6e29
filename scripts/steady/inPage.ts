/** Notes how far each button or field moves up or down from the place where it first showed. */
export const watchMoves = () => {
  interface Place {
    name: string;
    middle: number;
  }
  /** By the element, because its words can change, and by its name, because the element can be replaced. */
  type Places = Map<Element | string, Place | undefined>;
  const firsts = new Map<Element | string, number>();
  let before: Places = new Map();
  const moves: Record<string, number> = {};
  Object.assign(window, { moves });
  const nameOf = (element: Element) =>
    [element.getAttribute('data-testid'), element.getAttribute('aria-label') ?? element.textContent?.slice(0, 40)]
      .filter(Boolean)
      .join(' ');

  const look = () => {
    const shown: Places = new Map();
    for (const element of document.querySelectorAll('button, a, input, textarea, [tabindex="0"]')) {
      const { left, top, width, height } = element.getBoundingClientRect();
      const middle = top + height / 2;
      const felt = document.elementFromPoint(left + width / 2, middle);
      const isFelt = felt !== null && element.contains(felt);
      // An element that could be pressed a moment ago may have been pushed out of sight.
      if (!height || !(isFelt || before.has(element))) continue;
      const place = { name: nameOf(element), middle };
      shown.set(element, place);
      // If several elements have the same name, the name doesn't say which one it is.
      shown.set(place.name, shown.has(place.name) ? undefined : place);
    }
    for (const [part, place] of shown) {
      if (!place) continue;
      const { name, middle } = place;
      // An element that is still moving in, such as a sheet, has no place yet.
      const first = firsts.get(part) ?? (before.get(part)?.middle === middle ? middle : undefined);
      if (first === undefined) continue;
      firsts.set(part, first);
      moves[name] = Math.max(moves[name] ?? 0, Math.abs(middle - first));
    }
    before = shown;
    setTimeout(look, 50);
  };
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', look);
  else look();
};
