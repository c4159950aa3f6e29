import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

const history = appStrings.KALYO_PLUS;

/** Texts that the owner sees during and after a payment for a service. */
export const outcomeTexts = createTexts({
  // Labels in the result of a payment
  PRODUCT: ['Produkto', 'Product'],
  CODE: ['Code para sa customer', "Customer's code"],
  SENDING_TO: ['Para kay', 'For'],
  PAYMENT_METHOD: ['Paraan ng bayad', 'Paid with'],
  PROMO_REBATE: ['Rebate mula sa promo', 'Rebate from a promo'],
  E_WALLET: ['E-wallet', 'E-wallet'],
  BILLER: ['Biller', 'Biller'],
  RECEIPT_SENT_TO: ['Resibo para kay', 'Receipt sent to'],
  VOUCHER_SENT_TO: ['Voucher para kay', 'Voucher sent to'],
  CUSTOMER_NUMBER: ['Number ng customer', "Customer's number"],
  PROCESSED_ON: ['Petsa', 'Processed on'],
  UPCOMING_REBATE: ['Paparating na rebate', 'Rebate to come'],

  // While the payment runs
  CONTACTING_SERVERS: ['Kumokonekta…', 'Connecting…'],
  CONNECTING: ['Ipinapadala ang bayad mo', 'Your payment is on its way'],
  /** Despite the name, the text says "confirming", because the payment's result isn't known yet. */
  TRANSACTION_CONFIRMED: ['Kinukumpirma…', 'Confirming…'],
  DO_NOT_CLOSE: ['Huwag munang isara ang app', "Don't close the app yet"],
  PROCESSING: ['Pinoproseso…', 'Processing…'],
  CONNECTING_WITH: ['Kumokonekta sa', 'Connecting to'],
  TO: ['para sa', 'for'],

  // Messages about recent sales of load
  UPDATES: ['May update sa mga load mo', 'There is news of your loads'],
  UPDATES_DESCRIPTION: [`Tingnan sa history ng ${history}`, `See them in your ${history} history`],
  ALL_PROCESSING: ['Pinoproseso pa ang mga load mo', 'Your loads are still being processed'],
  ONE_SUCCESSFUL: ['Pumasok na ang load', 'The load has arrived'],
  ONE_FAILED: ['Hindi pumasok ang load', "The load didn't go through"],
  ONE_PROCESSING: ['Pinoproseso pa ang load', 'The load is still being processed'],

  // The e-wallet on the home of the services
  GET_CASH_BACK: ['May cashback sa bawat benta', 'Every sale earns cash back'],
  TOP_UP_YOUR_WALLET: ['Mag-top up para makapagbenta', 'Top up to start selling'],
});
