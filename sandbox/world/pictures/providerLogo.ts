import { lettering } from './lettering';

const grounds = ['#1F6FB2', '#B23A48', '#2F7D4F', '#7A4EA3', '#C2611A', '#2B7F8C'];

/** The logo of a provider: the first word of the name, on a colour that depends on the name. */
export const providerLogo = (name: string) => drawn(name, name.split('-')[0]);

/** A logo that is shown very small, so it has only the first letter of the name. */
export const initialLogo = (name: string) => drawn(name, name[0]);

const drawn = (name: string, letters = '') => {
  const word = letters.toUpperCase();
  const ground = grounds[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % grounds.length];
  const height = word.length > 1 ? 30 : 60;
  const written = lettering(word, { x: 60, y: 60, width: 96, height, colour: '#fff' });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120"><path d="M0 0h120v120H0z" fill="${ground}"/>${written}</svg>`;
};
