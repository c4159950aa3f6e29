import type { Service } from '../service';

/** The store page of the app, from which a phone reads the released version. */
export default {
  rest: {
    PLAY_STORE_ZT_BASE_URL: {
      'GET apps/details': () =>
        new Response('<!doctype html><title>Storeline</title><script>var release = [[["1.0.0"]]];</script>', {
          headers: { 'content-type': 'text/html' },
        }),
    },
  },
} satisfies Service;
