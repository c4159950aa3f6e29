import { helpPages } from '@/contract/paths/helpPages';
import { pagePaths } from '@/contract/paths/pages';
import type { RestCall, Service } from '../../service';
import { type Content, page } from '../pages';

const still: Partial<Record<keyof typeof helpPages, Content>> = {
  ZENTARO_TERMS_AND_CONDITIONS: [
    ['Mga tuntunin ng Ledra', 'Terms of Ledra'],
    [
      'Puwede mong gamitin ang Ledra sa mga order, load, bills at bayad sa supplier, hanggang sa limit na nakikita mo sa app.',
      'You can use Ledra for orders, load, bills and payments to suppliers, up to the limit that the app shows you.',
    ],
    [
      'Bayaran ang buong bill sa araw na nakasulat dito. Kapag lumampas, may multa at hindi muna magagamit ang Ledra.',
      'Pay your whole bill on the day that it names. A late bill has a fee, and Ledra is closed until it is paid.',
    ],
  ],
  Q2LF_TERMS_AND_CONDITIONS: [
    ['Mga tuntunin ng nagpapautang', "The lender's terms"],
    [
      'Ang nagpapautang ang nagbabayad sa supplier para sa iyo. Sa kanya mo ito binabayaran, kasama ang fee na nakita mo bago ka nagkumpirma.',
      'The lender pays your supplier for you. You pay the lender back, with the fee that you saw before you confirmed.',
    ],
    [
      'Ipinapaalam ng nagpapautang sa credit bureau kung paano ka nagbabayad, gaya ng hinihingi ng batas.',
      'As the law asks, the lender tells the credit bureau how you pay.',
    ],
  ],
  LEDRA_ONBOARDING: [
    ['Tungkol sa Ledra', 'About Ledra'],
    [
      'Piliin ang Ledra kapag magbabayad ka. Makikita mo agad ang fee at ang araw ng bayad.',
      'Choose Ledra when you pay. You see the fee and the day on which it is due at once.',
    ],
    [
      'Nasa “My Ledra” ang lahat ng bill mo. Bayaran ang mga ito gamit ang wallet o bangko mo.',
      'All your bills are in “My Ledra”. Pay them from your wallet or your bank.',
    ],
  ],
  BRIVO_INSTALLMENTS: [
    ['Bakit hindi pa nahahati ang hulugan ko?', "Why aren't my installments split yet?"],
    [
      'Hinahati ito isang araw pagkatapos mong umorder. Doon mo makikita ang bill ng bawat hulog.',
      'That happens the day after your order. Then each part has a bill of its own.',
    ],
  ],
};

export default {
  pages: Object.fromEntries(
    Object.entries(still).map(([name, content]) => [
      pagePaths.HELP_BASE_URL + helpPages[name as keyof typeof helpPages],
      ({ world }: RestCall) => page(world, ...content),
    ]),
  ),
} satisfies Service;
