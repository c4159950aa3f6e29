import { createTexts } from '@/core/texts';

/** Texts of the tour that shows new owners the screen of their first order. */
export const tourTexts = createTexts({
  ALAMIN_ANG_STATUS_NG_ORDER: ['Alamin ang status ng order', 'Know where your order is'],
  PENDING_LABEL: [
    'Hinihintay pang tanggapin ng supplier ang order mo.',
    'The supplier still has to accept your order.',
  ],
  PLACED: ['Natanggap na', 'Placed'],
  PLACED_LABEL: [
    'Nasa supplier na ang order mo. Puwede mo pa itong kanselahin.',
    'The supplier has your order. You can still cancel it.',
  ],
  PROCESSING: ['Inihahanda', 'Processing'],
  PROCESSING_LABEL: ['Kinukuha na ang mga item mo sa bodega.', 'Your items are being picked in the warehouse.'],
  PACKED: ['Naka-pack na', 'Packed'],
  PACKED_LABEL: ['Nasa kahon na ang lahat at hinihintay ang rider.', 'All is in its box and waits for the rider.'],
  ON_THE_WAY: ['Papunta na', 'On the way'],
  ON_THE_WAY_LABEL: ['Dala na ng rider. Ihanda ang pambayad.', 'The rider has it. Have your payment ready.'],
  DELIVERED: ['Na-deliver na', 'Delivered'],
  DELIVERED_LABEL: ['Nasa tindahan mo na ang order.', 'The order is in your store.'],
  CANCELLED: ['Kinansela', 'Cancelled'],
  CANCELLED_LABEL: ['Hindi na darating ang order na ito.', "This order won't come."],
  FOR_REDELIVERY: ['Ide-deliver ulit', 'For redelivery'],
  MULING_I_DEDELIVER_ANG_ORDER: [
    'Muling ide-deliver ang order sa ibang araw.',
    'The order will come again on another day.',
  ],

  // Hints that explain the parts of the order's screen
  SUMMARY_HINT: ['Pindutin ito para makita ang laman ng order.', 'Tap here to see what you ordered.'],
  CANCEL_HINT: [
    'Puwede mong kanselahin ang order hangga’t hindi pa ito inihahanda.',
    'You can cancel an order until it is being prepared.',
  ],
  HELP_HINT: ['May problema sa order? Dito ka magsabi.', 'Something wrong with the order? Tell us here.'],
});
