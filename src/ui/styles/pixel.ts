/**
 * Design points to layout units. They are the same: phones differ by a few points in width, which layouts take up,
 * while shrunken words and buttons would be harder to read and to hit.
 */
export const Pixel = (size: number) => size;
