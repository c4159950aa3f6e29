import type { RestCall, Service } from '../service';

/** The app's page in the phone's app store. The app reads the newest version from it. */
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
