/** Measures how far each button or field moves up or down after the owner has first seen it. */
export const watchMoves = () => {
  interface Place {
    name: string;
    middle: number;
  }
  /**
   * Each position is stored twice: under the element and under its name. So it is found even if the element's text
   * changes, or if a new element with the same name replaces it.
   */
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
      // Skip an element that the owner can't see. But if it was visible a moment ago, it may have been pushed out of
      // sight, so measure it.
      if (!height || !(isFelt || before.has(element))) continue;
      const place = { name: nameOf(element), middle };
      shown.set(element, place);
      // If several elements have the same name, store no position under this name.
      shown.set(place.name, shown.has(place.name) ? undefined : place);
    }
    for (const [part, place] of shown) {
      if (!place) continue;
      const { name, middle } = place;
      // Measure from the position where the element first stands still. Otherwise, the opening of a sheet would count
      // as a move of its buttons.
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
