import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

export const texts = createTexts({
  KORVEL_ROLETA: ['Korvel Roleta', 'Korvel prize wheel'],
  MAY_IBAT_IBANG_PREMYO: ['May iba’t ibang premyo!', 'There are all kinds of prizes!'],
  SPIN: ['Paikutin', 'Spin'],

  CONGRATULATIONS: ['Panalo ka!', 'Congratulations!'],
  NAKAPANALO_KA_NG_SUPER_DEALS: ['Nanalo ka ng super deal!', 'You won a super deal!'],
  NAKAPANALO_KA_NG: ['Nanalo ka ng', 'You won'],
  TOKARA: [`sa ${productNames.Tokara} mo`, `in your ${productNames.Tokara}`],
  ITO_IDEDELIVER_SAYO_SA_MADALING_PANAHON: ['Ide-deliver ito sa iyo agad.', 'It will be delivered to you soon.'],

  ULITIN_ANG_SPIN: ['Ulitin ang spin', 'Spin once more'],
  PAKI_SPIN_MULI: [
    'Hindi umabot ang sagot sa amin. Nasa iyo pa rin ang spin mo.',
    'The answer didn’t reach us. Your spin is still yours.',
  ],
  SUBUKAN_MULI_SA_SUSUNOD: ['Subukan muli sa susunod', 'Better luck next time'],
  GAMITIN_LANG_NG_GAMITIN: [
    'Gamitin lang nang gamitin ang app para sa susunod na roleta.',
    'Keep using the app for the next wheel.',
  ],

  SPIN_AGAIN: ['Spin ulit', 'Spin again'],
  PROCEED_TO_TOP_UP: ['Magpatuloy sa top-up', 'Go on to top-up'],
  KEEP_ORDERING: ['Umorder pa', 'Keep ordering'],
  GET_OTHER_SUPER_DEALS: ['Iba pang super deals', 'Other super deals'],
});
