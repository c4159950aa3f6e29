/**
 * Every screen and stack of the app. Features add theirs from their routes.ts:
 *   declare module '@/core/routes' { interface Screens { OrderPerMerchant: { merchantId: string } } }
 */

/** Screen -> its parameters. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Screens {}

/** Stack -> its routes, each with the screen it shows. Two stacks may use one route name for different screens. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Stacks {}

export type ScreenName = keyof Screens & string;
export type StackName = keyof Stacks & string;

/** The place in a screen's parameters for routes that take none. */
export type NoParams = undefined;
