import { pagePaths } from '@/contract/paths/pages';
import type { RestCall, Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { photosOf } from '../../world/account/photos';
import { addressAt, clusterAt } from '../../world/account/places';
import { handIn, upgrade } from '../../world/account/upgrades';
import { page } from '../pages';

/** The script of the form. It gets the sign-in and the location from the app, and reports the result to the app. */
const script = (words: Record<string, string>) => `
  const words = ${JSON.stringify(words)};
  const [form, note] = [document.forms[0], document.getElementById('note')];
  const say = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  const tell = (text) => { note.textContent = text; };
  let token = '';
  window.onJwtReceived = (jwt) => { token = jwt.token.access_token; form.hidden = false; tell(''); };
  form.place.onclick = () => { tell(words.finding); say({ command: 'getlocation' }); };
  form.settings.onclick = () => say({ command: form.settings.value });
  form.later.onclick = () => say({ command: 'close', status: 'cancelled' });
  addEventListener('message', (event) => {
    const { command, data } = JSON.parse(event.data);
    if (command === 'locationSuccess') { form.lat.value = data.lat; form.lng.value = data.lng; }
    form.settings.value = data.error || '';
    form.settings.hidden = !data.error;
    tell(data.error ? words.noPlace : words.placeFound);
  });
  form.onsubmit = async (event) => {
    event.preventDefault();
    if (!form.lat.value && !form.none.checked) return tell(words.placeFirst);
    form.send.disabled = true;
    const answer = await fetch('', {
      method: 'POST', headers: { authorization: 'Bearer ' + token }, body: new FormData(form),
    }).then((response) => response.ok && response.json(), () => false);
    form.send.disabled = false;
    if (answer) say({ command: 'close', status: answer.status });
    else tell(words.failed);
  };`;

const form = ({ world }: RestCall) => {
  const say = (...words: Words) => inLanguage(world, words);
  const words = {
    finding: say('Hinahanap ang tindahan mo…', 'Looking for your store…'),
    placeFound: say('Nakuha na ang lugar ng tindahan mo.', 'We know where your store is.'),
    noPlace: say('Hindi makuha ang lugar.', 'We couldn’t get the place.'),
    placeFirst: say('I-share muna ang lugar ng tindahan mo.', 'Share the place of your store first.'),
    failed: say('Hindi ito naipadala. Subukan ulit.', 'This was not sent. Please try again.'),
  };
  return page(
    world,
    ['I-upgrade ang account mo', 'Upgrade your account'],
    `<p id="note" role="status">${say('Mag-log in muna sa app.', 'Log in to the app first.')}</p>`,
    `<form hidden>
      <label>${say('Pangalan ng tindahan', 'Name of your store')}<input name="name" maxlength="60"></label>
      <label>${say('Address', 'Address')}<input name="address" maxlength="120"></label>
      <label>${say('Litrato ng tindahan', 'Photo of your store')}<input name="photo" type="file" accept="image/jpeg"></label>
      <label class="row"><input name="none" type="checkbox">${say('Wala pa akong tindahan', 'I have no store yet')}</label>
      <input name="lat" type="hidden"><input name="lng" type="hidden">
      <button class="quiet" type="button" name="place">${say('I-share ang lugar', 'Share the place')}</button>
      <button class="quiet" type="button" name="settings" hidden>${say('Buksan ang settings', 'Open settings')}</button>
      <button name="send">${say('Ipadala', 'Send')}</button>
      <button class="quiet" type="button" name="later">${say('Hindi muna', 'Not now')}</button>
    </form><script>${script(words)}</script>`,
  );
};

/**
 * Saves the form that the owner has sent. If the owner's identity is already verified, the store gets the silver tier
 * at once.
 */
const send = async ({ world, store, body }: RestCall) => {
  const [latitude, longitude] = [Number(body.lat), Number(body.lng)];
  if (body.none) return { status: 'no-business' };
  const cluster_id = clusterAt(latitude, longitude);
  if (!cluster_id) return { status: 'unserviceable' };

  if (body.name) store.name = String(body.name);
  const place = { point_x: longitude, point_y: latitude, cluster_id };
  const { barangay = '', city, province = '' } = addressAt(latitude, longitude);
  const parts = { home_details: '', street: '', subdivision: '', landmark: '', locality: barangay, city, province };
  Object.assign(store.address, place, body.address && { ...parts, address: String(body.address) });
  if (body.photo instanceof File && body.photo.size) {
    store.photo = `${store.username}-${world.newId()}.jpg`;
    photosOf(world).set(store.photo, await body.photo.arrayBuffer());
    handIn(world, store, 'photo');
  }
  handIn(world, store, 'gps');
  if (store.requirements.kyc === 'COMPLETED') {
    upgrade(store);
    return { status: 'success' };
  }
  handIn(world, store, 'tier');
  return { status: 'processing' };
};

/** The form by which a store asks for the silver tier. */
export default {
  pages: {
    [`${pagePaths.UPGRADE_PROFILE_WEBFORM}/`]: async (call) =>
      Object.keys(call.body).length ? Response.json(await send(call)) : form(call),
  },
} satisfies Service;
