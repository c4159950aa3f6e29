/** The styles of icons. Icons are drawn as lines, but with `fAS`, the icons in `solidGlyphs` are filled. */
export const iconFamilies = { fAS: 'fas', fAR: 'far', fAL: 'fal', fAB: 'fab' } as const;

export type IconFamily = (typeof iconFamilies)[keyof typeof iconFamilies];
export type IconReference = string | readonly [family: string, name: string];

export const getSolidIcon = (name: string) => [iconFamilies.fAS, name] as const;
export const getRegularIcon = (name: string) => [iconFamilies.fAR, name] as const;
export const getLightIcon = (name: string) => [iconFamilies.fAL, name] as const;
