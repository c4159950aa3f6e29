import type { Page } from '@playwright/test';

/**
 * The smallest allowed width and height of the area in which a button reacts to a finger, in points. On a phone, this
 * area must have 44 points. In a browser, it is a little smaller if the button has a border and a `hitSlop`.
 */
const reach = 42;
const largeLetters = 24;
/** A text with at least this many letters may be cut off with "…". */
const longText = 40;

type Box = [left: number, top: number, width: number, height: number];

interface Line {
  text: string;
  /** The lowest contrast at which the line can be read. */
  least: number;
  box: Box;
}

/**
 * Runs in the page. Returns the lines of text, and the faults that can be found without a picture, such as small
 * buttons.
 */
const read = ({ reach, largeLetters, longText }: Record<'reach' | 'largeLetters' | 'longText', number>) => {
  const faults = new Set<string>();
  const lines: Line[] = [];
  const shorten = (text: string) => text.replace(/\s+/g, ' ').trim().slice(0, 60);
  const feel = (x: number, y: number, element: Element) => element.contains(document.elementFromPoint(x, y));

  const isCut = (element: Element, box: DOMRect) => {
    for (let part: Element | null = element; part; part = part.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(part);
      const frame = part.getBoundingClientRect();
      if (overflowX !== 'visible' && (box.left < frame.left - 2 || box.right > frame.right + 2)) return overflowX;
      const spare = overflowY === 'hidden' ? 4 : 0;
      if (overflowY !== 'visible' && (box.top < frame.top - spare || box.bottom > frame.bottom + spare))
        return overflowY;
    }
    return '';
  };

  const addLine = (text: string, element: Element, box: DOMRect) => {
    const { fontSize } = getComputedStyle(element);
    const felt = document.elementFromPoint(box.left + box.width / 2, box.top + box.height / 2);
    // A dialog dims the text behind it, so this text doesn't count.
    if (!felt?.contains(element) && !element.contains(felt)) return;
    if (box.width < 4 || box.top < 0 || box.bottom > innerHeight || box.left < 0 || box.right > innerWidth) return;
    if (element.closest('[aria-disabled=true], [disabled]') || isCut(element, box)) return;
    const least = Number.parseFloat(fontSize) >= largeLetters ? 3 : 4.5;
    lines.push({ text: shorten(text), least, box: [box.left, box.top, box.width, box.height] });
  };

  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent ?? '';
    const element = node.parentElement;
    if (!text.trim() || !element || element.matches('script, style')) continue;
    range.selectNodeContents(node);
    const boxes = [...range.getClientRects()];
    for (const box of boxes) addLine(text, element, box);
    const [first] = boxes;
    if (!first || !feel(first.left + first.width / 2, first.top + first.height / 2, element)) continue;

    const block = element.closest('div')!;
    const { overflowX, lineHeight } = getComputedStyle(block);
    const spare = Number.parseFloat(lineHeight) / 2;
    const isShortened = block.scrollWidth > block.clientWidth + 1 || block.scrollHeight > block.clientHeight + spare;
    if (overflowX === 'hidden' && isShortened) {
      // The name of a product may be cut off, but not a price or a date.
      const tellsMore = /₱|(Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)\w* \d/.test(text);
      if (tellsMore && text.length < longText) faults.add(`cut off: ${shorten(text)}`);
    } else if (boxes.some((box) => isCut(element, box) === 'hidden')) faults.add(`behind an edge: ${shorten(text)}`);
    for (const { index, 0: word } of text.matchAll(/[\p{L}\d₱.,]+/gu)) {
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      const tops = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
      if (tops.size > 1) faults.add(`broken word: ${word} in ${shorten(text)}`);
    }
  }
  for (const field of document.querySelectorAll<HTMLInputElement>('input, textarea')) {
    if (field.value || field.placeholder)
      addLine(field.value || field.placeholder, field, field.getBoundingClientRect());
  }

  for (const element of document.querySelectorAll('button, a, input, textarea, [tabindex="0"]')) {
    const box = element.getBoundingClientRect();
    // If a press on the card around this element does the same, the element may be small.
    const isInCard = getComputedStyle(element.parentElement!).cursor === 'pointer';
    if (box.width < 4 || isInCard || element.matches('[aria-disabled=true]')) continue;
    const [x, y] = [box.left + box.width / 2, box.top + box.height / 2];
    if (getComputedStyle(element).display === 'inline' || isCut(element, box) || !feel(x, y, element)) continue;
    if (box.top < 0 || box.bottom > innerHeight || box.left < 0 || box.right > innerWidth) continue;
    const extent = (across: number, down: number) => {
      let length = 1;
      for (const way of [-1, 1]) {
        for (let step = 1; step < reach; step++, length++) {
          const [at, deep] = [x + way * step * across, y + way * step * down];
          const isOutside = at < 0 || deep < 0 || at >= innerWidth || deep >= innerHeight;
          if (!isOutside && !feel(at, deep, element)) break;
        }
      }
      return length;
    };
    const size = [extent(1, 0), extent(0, 1)] as const;
    const name = element.getAttribute('data-testid') ?? element.getAttribute('aria-label') ?? element.textContent ?? '';
    if (Math.min(...size) < reach) faults.add(`small to press, ${size.join(' × ')}: ${shorten(name)}`);
  }
  return { faults: [...faults], lines, width: innerWidth };
};

/**
 * Runs in an empty page. Compares two pictures of the same screen: the first one has the text, and the second one
 * doesn't. Finds text that is hard to see.
 */
const compare = async ({ pictures, lines, width: pageWidth }: { pictures: string[]; lines: Line[]; width: number }) => {
  const load = async (picture: string) => {
    const image = new Image();
    image.src = `data:image/png;base64,${picture}`;
    await image.decode();
    const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    context.drawImage(image, 0, 0);
    return context;
  };
  const [shown, ground] = await Promise.all(pictures.map(load));
  const scale = shown!.canvas.width / pageWidth;
  const share = (value: number) => (value <= 10 ? value / 3294.6 : ((value / 255 + 0.055) / 1.055) ** 2.4);
  const light = (data: Uint8ClampedArray, at: number) =>
    0.2126 * share(data[at]!) + 0.7152 * share(data[at + 1]!) + 0.0722 * share(data[at + 2]!);
  const contrast = (one: number, other: number) => (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);

  return lines.flatMap(({ text, least, box }) => {
    const place = box.map((value) => Math.round(value * scale)) as Box;
    const [words, behind] = [shown!, ground!].map((picture) => picture.getImageData(...place).data);
    let letters = 0;
    let strongest = 0;
    const grounds: number[] = [];
    for (let at = 0; at < words!.length; at += 4) {
      const change = [0, 1, 2].reduce((sum, part) => sum + Math.abs(words![at + part]! - behind![at + part]!), 0);
      if (change < 12) continue;
      grounds.push(light(behind!, at));
      if (change > strongest) [strongest, letters] = [change, light(words!, at)];
    }
    // The screen looks the same with and without this text, so something covers the text.
    if (grounds.length < 6) return [];
    const found = grounds.map((value) => contrast(letters, value)).sort((a, b) => a - b);
    const weak = found[Math.floor(found.length / 10)]!;
    return weak < least - 0.05 ? [`hard to read, ${weak.toFixed(1)} : 1: ${text}`] : [];
  });
};

const withoutWords = `*, *::placeholder {
  color: transparent !important; -webkit-text-fill-color: transparent !important; text-shadow: none !important;
}`;

/** Stops all animations, so that two screenshots show the same moment. */
const hold = () => {
  const next = window.requestAnimationFrame;
  const waiting: FrameRequestCallback[] = [];
  window.requestAnimationFrame = (step) => waiting.push(step);
  const goOn = () => {
    window.requestAnimationFrame = next;
    for (const step of waiting) next(step);
  };
  Object.assign(window, { goOn });
};

const measure = async (page: Page, desk: Page, path?: string) => {
  await page.evaluate(hold);
  const { faults, ...words } = await page.evaluate(read, { reach, largeLetters, longText });
  const shown = await page.screenshot({ path });
  const style = await page.addStyleTag({ content: withoutWords });
  // Wait, because the text of some elements fades out slowly.
  await page.waitForTimeout(200);
  const ground = await page.screenshot();
  await style.evaluate((element) => (element as Element).remove());
  await page.evaluate('goOn()');
  const pictures = [shown, ground].map((buffer) => buffer.toString('base64'));
  return {
    faults: [...faults, ...(await desk.evaluate(compare, { pictures, ...words }))],
    texts: words.lines.map(({ text }) => text),
  };
};

/**
 * Finds text that is hard to read, and buttons that are too small. `desk` is an empty page that compares the pictures.
 */
export const findIllegible = async (page: Page, desk: Page, path?: string) => {
  await page.waitForTimeout(1000);
  const first = await measure(page, desk, path);
  if (!first.faults.length) return first;
  // The page may still have been loading, so look again. Only faults that are found both times count.
  await page.waitForTimeout(2000);
  const second = await measure(page, desk, path);
  return { ...second, faults: second.faults.filter((fault) => first.faults.includes(fault)) };
};
