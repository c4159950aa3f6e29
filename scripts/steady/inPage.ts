export interface Move {
  what: string;
  points: number;
}

/** For the start of a page: notes how far down or up anything moves that can be pressed, from where it first showed. */
export const watchMoves = () => {
  const places = new Map<string, number>();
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
      const first = places.get(name) ?? middle;
      places.set(name, first);
      moves[name] = Math.max(moves[name] ?? 0, Math.abs(middle - first));
    }
    setTimeout(look, 50);
  };
  document.addEventListener('DOMContentLoaded', look);
};
