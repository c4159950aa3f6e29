import { createTexts } from '@/core/texts';

export const texts = createTexts({
  BAGONG_UPDATES_SA: ['Bagong updates sa', 'New updates for'],
  APP_NANDITO_NA: ['app, nandito na!', 'app are here!'],
  UPDATED_NA_ANG_IYONG: ['Updated na ang iyong', 'You have the latest'],
  MAS_PINABILIS: ['Mas pinabilis', 'Faster than before'],
  BAGONG_FEATURES: ['Bagong features', 'New features'],
  MORE_PROMOS: ['Mas maraming promos', 'More promos'],
  UPDATED_NUDGE_SUBTITLE: [
    'Nasa iyo na ang pinakabagong features at promos.',
    'You have the newest features and promos.',
  ],
  I_UPDATE_ANG_APP: ['I-update ang app', 'Update the app'],
  UPDATE_NA: ['Update na', 'Update now'],
  UPDATE_YOUR: ['I-update ang iyong', 'Update your'],
  APP_UPDATE_SUB_TEXT: [
    (app: string) => `May bagong version ng ${app} app. I-update ito para makapagpatuloy.`,
    (app: string) => `There is a new version of the ${app} app. Update it to go on.`,
  ],
  PLAY_STORE_IS_NOT_INSTALLED: ['Hindi mabuksan ang Play Store.', 'The Play Store could not be opened.'],
});
