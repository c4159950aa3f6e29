import { texts } from '@/catalog/texts';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';

interface PillContent {
  /** Returns the text about the price change. `pesos` is the difference between the old and the new price. */
  message: (pesos: number) => string;
  ctaLabel: string;
  showIcon: boolean;
  icon?: string;
  /** The arrow before the message. */
  arrow: string;
}

/** The price went up. */
export const SURGE_PILL_CONTENT: PillContent = {
  message: () => texts.NAG_TAAS_ANG_PRESYO,
  ctaLabel: texts.VIEW_PRICES,
  showIcon: false,
  arrow: iconNames.ARROW_UP,
};

/** The price went down. */
export const ROLLBACK_PILL_CONTENT: PillContent = {
  message: (pesos) => `${getFormattedPesos(pesos)} ${texts.PRESYO_ROLLBACK}`,
  ctaLabel: texts.ADD_TO_CART_SMALL,
  showIcon: true,
  icon: iconNames.CART_SHOPPING,
  arrow: iconNames.ARROW_DOWN,
};

export const DUOTONE_CIRCLE_ARROW_UP = ['fad', iconNames.CIRCLE_ARROW_UP] as const;
export const DUOTONE_CIRCLE_ARROW_DOWN = ['fad', iconNames.CIRCLE_ARROW_DOWN] as const;

/** Shown instead of a price that has gone up, until the owner asks to see the price. */
export const doublePesos = appStrings.PESOS + appStrings.PESOS;
