import type { RestCall, Service } from '../service';

/** The store page of the app, from which a phone reads the released version. */
export default {
  rest: {
    PLAY_STORE_ZT_BASE_URL: {
      'GET apps/details': ({ world }: RestCall) =>
        new Response(
          `<!doctype html><title>Storeline</title><script>var release = [[["${world.releasedVersion}"]]];</script>`,
          {
            headers: { 'content-type': 'text/html' },
          },
        ),
    },
  },
} satisfies Service;
