import { envConfig } from './settings/envConfig';

/** The hotline's number in groups that are easy to read out and stay on one line: "(02) 8555 0100", "1800 555 0100". */
export const hotlineNumber = envConfig.HELPLINE_NUMBER.replace(/^(02)(?=\d{8}$)/, '($1)\u00a0')
  .replace(/^1800/, '$&\u00a0')
  .replace(/\d{4}$/, '\u00a0$&');
