import { isNumber } from './typeTests';

/** Corners of a measured view, in window coordinates. */
export interface Rectangle {
  x0: number;
  y0: number;
  x1: number;
  y1: number;
}

/** False if the view wasn't measured yet, or has no area. */
export const isValidRectangle = ({ x0, y0, x1, y1 }: Rectangle) =>
  [x0, y0, x1, y1].every(isNumber) && x1 > x0 && y1 > y0;

/** Touching edges count as inside. */
export const isChildRectInsideParentRect = ({
  childRect,
  parentRect,
}: {
  childRect: Rectangle;
  parentRect: Rectangle;
}) =>
  childRect.x0 >= parentRect.x0 &&
  childRect.y0 >= parentRect.y0 &&
  childRect.x1 <= parentRect.x1 &&
  childRect.y1 <= parentRect.y1;
