import { cardTexts as texts } from '@/checkout/cardTexts';
import { CREDIT_CARD_HTML_PAYMENT_ACTIONS as actions, cardsPath } from '@/contract/payments';
import { envConfig } from '@/core/settings/envConfig';
import { inPage, pageFonts } from '@/ui/theme/pageParts';
import type { Palette } from '@/ui/theme/palette';

/** Writes a value so that it is safe inside a script of the page. */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const field = (name: string, label: string, autocomplete: string, hint: string, more = '') => `
  <label for="${name}">${inPage(label)}</label>${more}
  <input id="${name}" name="${name}" inputmode="numeric" autocomplete="${autocomplete}" placeholder="${hint}" aria-describedby="${name}-fault">
  <p class="fault" id="${name}-fault" role="alert"></p>`;

/**
 * The form for a card. It sends the card directly to the payment service. The app also gets the card's number, but
 * keeps only four digits of it.
 */
export const cardPage = (theme: Palette) => `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1,maximum-scale=1">
<title>${inPage(texts.PAY_BY_CARD)}</title>
<style>${pageFonts}
  * { box-sizing: border-box }
  body { margin: 0; padding: 8px 14px 24px; font: 13px/18px Poppins, system-ui, sans-serif; color: ${theme.textMid}; background: ${theme.surface} }
  form { display: grid; grid-template-columns: 1fr 1fr; column-gap: 12px }
  form > div { position: relative; min-width: 0 }
  .wide { grid-column: 1 / -1 }
  label { display: block; margin: 8px 0 6px; min-height: 18px; color: ${theme.textHigh} }
  input { width: 100%; height: 60px; padding: 0 16px; border: 2px solid ${theme.borderPrimary}; border-radius: 16px; font: 600 17px/28px Poppins, system-ui, sans-serif; color: ${theme.lightBGHigh}; background: ${theme.colorBGTextHigh}; outline: 0 }
  input::placeholder { font-weight: 400; color: ${theme.lightBGLow} }
  input:focus { border-color: ${theme.primaryLight} }
  input[aria-invalid=true] { border-color: ${theme.negativeBase} }
  .fault { min-height: 18px; margin: 4px 0 0; color: ${theme.errorText} }
  .where { position: absolute; top: 0; right: 0; padding: 8px 0 8px 8px; border: 0; font: inherit; color: ${theme.textPrimary}; background: none }
  .use { width: 100%; min-height: 52px; margin-top: 12px; border: 0; border-radius: 10px; font: 700 16px/24px Poppins, system-ui, sans-serif; color: #fff; background: ${theme.primaryBase} }
  .use:active { opacity: .8 }
  a { display: block; padding: 14px 0; text-align: center; text-decoration: none; color: ${theme.textPrimary} }
</style></head><body>
<form novalidate>
  <div class="wide">${field('number', texts.CARD_NUMBER, 'cc-number', '0000 0000 0000 0000')}</div>
  <div>${field('expiry', texts.EXPIRY, 'cc-exp', 'MM/YY')}</div>
  <div>${field('cvv', texts.CVV, 'cc-csc', '000', `<button type="button" class="where">${inPage(texts.WHERE_IS_CVV)}</button>`)}</div>
  <p class="wide">${inPage(texts.NOT_CHARGED_YET)}</p>
  <button class="use wide">${inPage(texts.USE_CARD)}</button>
  <a class="wide" href="${inPage(envConfig.CREDIT_CARD_FAQS_URL)}">${inPage(texts.LEARN_MORE)}</a>
</form>
<script>
(function () {
  var actions = ${inScript(actions)};
  var faults = ${inScript({ number: texts.WRONG_NUMBER, expiry: texts.WRONG_EXPIRY, cvv: texts.WRONG_CVV })};
  var form = document.forms[0];
  var say = function (message, data) {
    ReactNativeWebView.postMessage(JSON.stringify({ message: message, data: data || {} }));
  };
  var digits = function (name) { return form[name].value.replace(/\\D/g, ''); };

  // Checks the length of a card number and its last digit, which is calculated from the other digits.
  var isNumber = function (number) {
    var sum = 0;
    for (var i = 0; i < number.length; i++) {
      var digit = Number(number.charAt(number.length - 1 - i)) * (i % 2 ? 2 : 1);
      sum += digit > 9 ? digit - 9 : digit;
    }
    return number.length >= 13 && number.length <= 19 && sum % 10 === 0;
  };
  var isAhead = function (expiry) {
    var month = Number(expiry.slice(0, 2));
    return expiry.length === 4 && month >= 1 && month <= 12 && new Date(2000 + Number(expiry.slice(2)), month) > new Date();
  };
  var tests = { number: isNumber, expiry: isAhead, cvv: function (cvv) { return /^\\d{3,4}$/.test(cvv); } };
  var check = function (name) {
    var isRight = tests[name](digits(name));
    form[name].setAttribute('aria-invalid', String(!isRight));
    document.getElementById(name + '-fault').textContent = isRight ? '' : faults[name];
    return isRight;
  };

  form.number.addEventListener('input', function () {
    form.number.value = digits('number').slice(0, 19).replace(/(\\d{4})(?=\\d)/g, '$1 ');
  });
  form.expiry.addEventListener('input', function () {
    form.expiry.value = digits('expiry').slice(0, 4).replace(/^(\\d\\d)(?=\\d)/, '$1/');
  });
  form.cvv.addEventListener('input', function () { form.cvv.value = digits('cvv').slice(0, 4); });
  Object.keys(tests).forEach(function (name) {
    form[name].addEventListener('change', function () { check(name); });
  });
  form.querySelector('.where').addEventListener('click', function () { say(actions.openInfoModal); });
  form.addEventListener('submit', function (event) {
    event.preventDefault();
    var wrong = Object.keys(tests).filter(function (name) { return !check(name); });
    if (wrong.length) form[wrong[0]].focus();
    else say(actions.REQUEST_PAYMENT_SESSION_ID);
  });

  var submit = function (session) {
    var request = new XMLHttpRequest();
    request.open('POST', ${inScript(`${envConfig.PAYMENTS_API_BASE_URL}${cardsPath}`)});
    request.setRequestHeader('content-type', 'application/json');
    request.timeout = 30000;
    request.onloadend = function () {
      var answer = {};
      try { answer = JSON.parse(request.responseText) || {}; } catch (error) {}
      if (request.status >= 200 && request.status < 300 && answer.data && answer.data.payment_request_id) {
        say(actions.SUBMISSION_SUCCESS, {
          payment_request_id: answer.data.payment_request_id,
          bankProviderURL: answer.data.bankProviderURL,
          cardNumber: digits('number')
        });
      } else say(actions.SUBMISSION_ERROR, request.status < 500 && answer);
    };
    request.send(JSON.stringify({
      payment_session_id: session, card_number: digits('number'), expiry: form.expiry.value, cvv: digits('cvv')
    }));
  };
  window.addEventListener('message', function (event) {
    if (event.source && event.source !== window.parent) return;
    var told = {};
    try { told = JSON.parse(event.data); } catch (error) {}
    if (told.message === actions.SUBMIT_PAYMENT_CREDENTIALS) submit(told.paymentSessionID);
  });
})();
</script></body></html>`;
