import { appStrings } from '@/core/appStrings';
import { codeTypes } from '@/scanner/rules/scanQRConstants';
import { scannerTexts as texts } from '@/scanner/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** A kind of code that the scanner reads. */
export interface ScanningItem {
  id: string;
  imgSrc: string;
  title: string;
  subTitle: string;
  /** The label of an extra button, for example for typing the code instead of scanning it. */
  primaryButton?: string;
  testId: string;
}

export const scanningItems: readonly ScanningItem[] = [
  {
    id: codeTypes.SCAN_TO_PAY,
    imgSrc: illustrationNames.PAYMENTS,
    title: texts.PAY_SUPPLIER_TITLE,
    subTitle: texts.PAY_SUPPLIER_SUBTITLE,
    primaryButton: texts.SEE_SUPPLIERS,
    testId: 'what-can-be-scanned-suppliers-btn',
  },
  {
    id: 'personnel_verification',
    imgSrc: illustrationNames.INTERACT_AGENTS,
    title: texts.AGENT_TITLE,
    subTitle: texts.AGENT_SUBTITLE,
    testId: 'what-can-be-scanned-agent',
  },
  {
    id: 'ledra_bill',
    imgSrc: illustrationNames.PAPER_DOCUMENTS,
    title: texts.BILL_TITLE,
    subTitle: texts.BILL_SUBTITLE,
    testId: 'what-can-be-scanned-bill',
  },
  {
    id: codeTypes.PROMO_SCAN,
    imgSrc: illustrationNames.REWARD,
    title: texts.PROMO_TITLE,
    subTitle: texts.PROMO_SUBTITLE,
    primaryButton: texts.ENTER_PROMO_CODE_CAPITAL,
    testId: 'what-can-be-scanned-promo-btn',
  },
];

export interface TutorialPage {
  id: string;
  image: string;
  title: string;
  label?: string;
  /** The texts before and after the link. */
  labels?: readonly [string, string];
  linkLabel?: string;
  redirectTo?: string;
  btnName: string;
}

export const scanQRFAQCarousel: readonly TutorialPage[] = [
  {
    id: 'how',
    image: illustrationNames.PHOTO_QR,
    title: texts.HOW_TITLE,
    label: texts.HOW_LABEL,
    btnName: appStrings.NEXT,
  },
  {
    id: 'pay',
    image: illustrationNames.PAYMENTS,
    title: texts.PAY_TITLE,
    labels: [texts.PAY_LABEL_1, texts.PAY_LABEL_2],
    linkLabel: texts.PAY_LINK,
    redirectTo: 'PaySupplierEducation',
    btnName: appStrings.NEXT,
  },
  {
    id: 'verify',
    image: illustrationNames.SECURITY,
    title: texts.VERIFY_TITLE,
    label: texts.VERIFY_LABEL,
    btnName: texts.START_SCANNING,
  },
];
