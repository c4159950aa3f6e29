import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { awarenessTestIds as testIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';

const screens = screenNames.Ld2Awareness;
const buttons = ButtonNames.Ld2Awareness;

export type TourPictureName =
  | 'door'
  | 'sign'
  | 'shelf'
  | 'basket'
  | 'question'
  | 'answer'
  | 'scanner'
  | 'codeFound'
  | 'keys'
  | 'amount'
  | 'ways'
  | 'wayChosen'
  | 'paid';

interface StepState {
  screenName: string;
  picture: TourPictureName;
  /** The button's name in events. The button leads to the next step. */
  button: string;
  testID: string;
  /** Tells the owner to tap the picture. Without a hint, a button at the foot leads to the next step. */
  hint?: string;
  /** Shows an arrow on the button at the foot. */
  hasArrow?: boolean;
}

interface TourStep {
  /** The step's position in the progress bar. */
  step: number;
  title: string;
  /** The part of the title after the name "QR Ph". */
  titleEnd?: string;
  description?: string;
  /** One picture, or two that follow each other. */
  states: readonly [StepState, StepState?];
  next:
    | 'LookForQR'
    | 'StartShopping'
    | 'InformPaymentMethod'
    | 'ScanQR'
    | 'InputAmount'
    | 'SelectPaymentMethod'
    | 'ReviewSuccess'
    | 'ScheduleVisit';
}

const { CONTINUE } = appStrings;

/** One visit to a supplier, step by step. */
export const awarenessContent = {
  GoToSuppliers: {
    step: 2,
    title: texts.PUMUNTA_SA_ANG,
    states: [
      {
        screenName: screens.GoToSuppliers,
        picture: 'door',
        button: buttons.OPEN_DOOR,
        testID: testIds.GO_TO_SUPPLIERS.OPEN_THE_DOOR,
        hint: texts.TAP_DOOR,
      },
    ],
    next: 'LookForQR',
  },
  LookForQR: {
    step: 3,
    title: texts.HANAPIN_ANG,
    titleEnd: texts.TO_CHECK,
    states: [
      {
        screenName: screens.FindQrPh,
        picture: 'sign',
        button: buttons.QRPH_STAND,
        testID: testIds.LOOK_FOR_QR.FIND_QR,
        hint: texts.TAP_SIGN,
      },
    ],
    next: 'StartShopping',
  },
  StartShopping: {
    step: 4,
    title: texts.KUNIN,
    states: [
      {
        screenName: screens.StartShoppingA,
        picture: 'shelf',
        button: buttons.GROCERY_CART,
        testID: testIds.START_SHOPPING.GROCERY_CART,
        hint: texts.TAP_BASKET,
      },
      {
        screenName: screens.StartShoppingB,
        picture: 'basket',
        button: CONTINUE,
        testID: testIds.START_SHOPPING.CONTINUE,
        hint: texts.TAP_TO_CONTINUE,
      },
    ],
    next: 'InformPaymentMethod',
  },
  InformPaymentMethod: {
    step: 5,
    title: texts.PARA_MAGBAYAD,
    states: [
      {
        screenName: screens.StoreDialogueA,
        picture: 'question',
        button: CONTINUE,
        testID: testIds.INFORM_PAYMENT_METHOD.CONTINUE,
        hint: texts.TAP_STAFF,
      },
      {
        screenName: screens.StoreDialogueB,
        picture: 'answer',
        button: buttons.OPTION,
        testID: testIds.INFORM_PAYMENT_METHOD.OPTION_SELECTED,
        hint: texts.TAP_ANSWER,
      },
    ],
    next: 'ScanQR',
  },
  ScanQR: {
    step: 6,
    title: texts.BUKSAN,
    titleEnd: texts.CODE_SUPPLIER,
    states: [
      {
        screenName: screens.OpenScannerA,
        picture: 'scanner',
        button: CONTINUE,
        testID: testIds.OPEN_SCANNER.CONTINUE,
        hint: texts.TAP_PHONE,
      },
      {
        screenName: screens.OpenScannerB,
        picture: 'codeFound',
        button: buttons.SCAN_QR,
        testID: testIds.OPEN_SCANNER.SCAN_QR,
      },
    ],
    next: 'InputAmount',
  },
  InputAmount: {
    step: 7,
    title: texts.I_INPUT_SUPPLIER,
    description: texts.TANDAN,
    states: [
      {
        screenName: screens.EnterAmountA,
        picture: 'keys',
        button: buttons.NUM_PAD,
        testID: testIds.ENTER_AMOUNT.NUM_PAD,
        hint: texts.TAP_KEYS,
      },
      {
        screenName: screens.EnterAmountB,
        picture: 'amount',
        button: CONTINUE,
        testID: testIds.ENTER_AMOUNT.CONTINUE,
        hint: texts.TAP_TO_CONTINUE,
      },
    ],
    next: 'SelectPaymentMethod',
  },
  SelectPaymentMethod: {
    step: 8,
    title: texts.PILING,
    states: [
      {
        screenName: screens.SelectPaymentA,
        picture: 'ways',
        button: productNames.Ledra,
        testID: testIds.SELECT_PAYMENT.LEDRA,
        hint: texts.TAP_LEDRA,
      },
      {
        screenName: screens.SelectPaymentB,
        picture: 'wayChosen',
        button: CONTINUE,
        testID: testIds.SELECT_PAYMENT.CONTINUE,
        hasArrow: true,
      },
    ],
    next: 'ReviewSuccess',
  },
  ReviewSuccess: {
    step: 9,
    title: texts.ANTAYIN,
    states: [
      {
        screenName: screens.PaymentConfirmation,
        picture: 'paid',
        button: CONTINUE,
        testID: `${testIds.PAYMENT_CONFIRMATION}-continue-btn`,
      },
    ],
    next: 'ScheduleVisit',
  },
} satisfies Record<string, TourStep>;

export type TourStepName = keyof typeof awarenessContent;
export const tourStep = (name: TourStepName): TourStep => awarenessContent[name];
