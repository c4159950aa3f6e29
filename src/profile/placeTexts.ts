import { createTexts } from '@/core/texts';

/** Texts for owners who enter where their store is. */
export const placeTexts = createTexts({
  // The question for permission to use the phone's location
  FIND_YOUR_STORE: ['Nasaan ang tindahan mo?', 'Where is your store?'],
  FIND_YOUR_STORE_HINT: [
    'Buksan ito habang nasa tindahan ka, para mahanap ka ng delivery.',
    'Do this at your store, so that deliveries find you.',
  ],
  CHECK_LOCATION: ['Hanapin ang tindahan ko', 'Find my store'],
  WALA_AKO_SA_TINDAHAN: ['Wala ako sa tindahan', 'I’m not at my store'],
  ALLOW_ZT_LOCATION_TITLE: ['Payagan ang location', 'Allow your location'],
  ALLOW_ZT_LOCATION_SUBTITLE: [
    'Titingnan namin kung nasaan ang tindahan, isang beses lang.',
    'We check only once, to find your store.',
  ],
  ALLOW_LOCATION_ACCESS: ['Payagan', 'Allow'],
  LOCATING: ['Hinahanap ang tindahan mo…', 'Finding your store…'],
  TURN_ON_GPS_LOCATION: [
    'Naka-off ang location ng phone mo. Ikaw na ang maglagay ng address.',
    'Your phone’s location is off. Enter the address yourself.',
  ],
  LOCATION_NOT_FOUND: [
    'Hindi nahanap ang lugar mo. Ikaw na ang maglagay ng address.',
    'We couldn’t find your location. Enter the address yourself.',
  ],
  LOCATION_PERMISSION_WAS_NOT_GRANTED: [
    'Hindi namin makita kung nasaan ka. Ilagay na lang ang address.',
    'We can’t see where you are. Enter your address instead.',
  ],
  INVALID_STORE_DETAILS: [
    'Hindi makuha ang detalye ng tindahan. Bumalik at subukan ulit.',
    'Your store’s details are missing. Go back and try again.',
  ],

  // The pin on the map
  FIND_STORE_ON_MAP_AND_PIN: ['Itapat ang pin sa tindahan mo', 'Put the pin on your store'],
  MOVE_THE_MAP: ['Igalaw ang mapa para ilipat ang pin.', 'Move the map to move the pin.'],
  MY_LOCATION: ['Nandito ako', 'I’m here'],
  SAVE_PIN: ['I-save ang pin', 'Save the pin'],
  CONFIRM_PIN: ['Kumpirmahin ang pin', 'Confirm the pin'],
  MALI_ANG_PIN_EDIT: ['Mali ang pin? Ilipat ito', 'Wrong place? Move the pin'],
  ADD_A_PIN: ['Ilagay ang tindahan sa mapa', 'Put your store on the map'],

  // For a store outside the delivery area. Only analytics events use the first two texts.
  LOCATION_PIN: ['Pin sa mapa', 'Map pin'],
  DROP_DOWN: ['Piniling address', 'Chosen address'],
  UNSERVICEABLE_TITLE: ['Hindi pa kami umaabot diyan', 'We don’t deliver there yet'],
  UNSERVICEABLE_SUBTITLE: [
    'Wala pa kaming delivery sa lugar ng tindahan mo.',
    'Your store is outside our delivery area for now.',
  ],
  UNSERVICEABLE_NOTE: ['Sasabihan ka namin kapag puwede na.', 'We’ll let you know as soon as we do.'],

  // The address
  STORE_ADDRESS: ['Address ng tindahan', 'Your store’s address'],
  STORE_ADDRESS_HINT: ['Dito namin ihahatid ang mga order mo.', 'This is where we’ll deliver your orders.'],
  INVALID_SURVEY_RECORD: [
    'Kulang ang detalye ng tindahan. Magsimula ulit.',
    'Your store’s details are missing. Please start again.',
  ],
  INVALID_SIGNUP_DETAILS: [
    'Hindi na-save ang address. Subukan ulit.',
    'We couldn’t save your address. Please try again.',
  ],
  HOME_DETAILS_LABEL: ['Bahay o gusali', 'House or building'],
  HOME_DETAILS_PLACEHOLDER: ['Numero, bloke, palapag', 'Number, block, floor'],
  HOME_DETAILS_BOTTOMLABEL: ['Ilagay ang numero ng bahay.', 'Enter the house number.'],
  STREET_LABEL: ['Kalye', 'Street'],
  STREET_PLACEHOLDER: ['Hal. Mabini', 'E.g. Mabini'],
  STREET_BOTTOMLABEL: ['Ilagay ang kalye.', 'Enter the street.'],
  SUBDIVISION_LABEL: ['Subdivision o sitio', 'Subdivision'],
  SUBDIVISION_PLACEHOLDER: ['Hal. Villa Luz', 'E.g. Villa Luz'],
  PROVINCE_LABEL: ['Probinsya', 'Province'],
  PROVINCE_PLACEHOLDER: ['Pumili ng probinsya', 'Choose a province'],
  PROVINCE_BOTTOMLABEL: ['Pumili ng probinsya.', 'Choose a province.'],
  CITY_LABEL: ['Lungsod o bayan', 'City or town'],
  CITY_PLACEHOLDER: ['Pumili ng lungsod', 'Choose a city'],
  CITY_BOTTOMLABEL: ['Pumili ng lungsod.', 'Choose a city.'],
  BARANGAY_LABEL: ['Barangay', 'Barangay'],
  BARANGAY_PLACEHOLDER: ['Pumili ng barangay', 'Choose a barangay'],
  BARANGAY_BOTTOMLABEL: ['Pumili ng barangay.', 'Choose a barangay.'],
  ZOOM_IN: ['Palakihin ang mapa', 'Zoom in'],
  ZOOM_OUT: ['Paliitin ang mapa', 'Zoom out'],
  LANDMARKS: ['Palatandaan', 'Landmark'],
  ENTER_LANDMARKS: ['Hal. tapat ng kapilya', 'E.g. beside the chapel'],
  PLACES_FAILED: ['Hindi makuha ang listahan ng mga lugar.', 'The list of places couldn’t be loaded.'],
  INVALID_SEARCH_PLACEHOLDER_PROVINCE: ['Walang ganitong probinsya.', 'No such province.'],
  INVALID_SEARCH_PLACEHOLDER_CITY: ['Walang ganitong lungsod dito.', 'No such city here.'],
  INVALID_SEARCH_PLACEHOLDER_BARANGAY: ['Walang ganitong barangay dito.', 'No such barangay here.'],
});
