/** Texts for failures that have no text of their own. */
export const defaultTexts = {
  ph: {
    DEFAULT_ERROR_TITLE: 'Hindi natuloy',
    DEFAULT_ERROR_MESSAGE: 'May nangyaring hindi inaasahan. Subukan ulit.',
    DEFAULT_NO_NETWORK_MESSAGE: 'Wala kang internet. I-check ang koneksyon at subukan ulit.',
    DEFAULT_INTERNET_CONNECTION_TITLE: 'Walang internet',
    DEFAULT_TIMED_OUT_ERROR_MESSAGE: 'Masyadong matagal ang sagot. Subukan ulit.',
    DEFAULT_PERMISSIONS_MESSAGE: 'Payagan muna ang camera sa settings para magpatuloy.',
    FEATURE_NOT_AVAILABLE: 'Hindi pa available ang serbisyong ito.',
    DEFAULT_APP_NOT_FOUND_ERROR: 'Wala pa ang app na ito sa phone mo. I-install muna ito.',
  },
  eng: {
    DEFAULT_ERROR_TITLE: "That didn't work",
    DEFAULT_ERROR_MESSAGE: 'Something went wrong. Please try again.',
    DEFAULT_NO_NETWORK_MESSAGE: "You're offline. Check your connection and try again.",
    DEFAULT_INTERNET_CONNECTION_TITLE: 'No internet',
    DEFAULT_TIMED_OUT_ERROR_MESSAGE: 'The answer took too long. Please try again.',
    DEFAULT_PERMISSIONS_MESSAGE: 'Allow the camera in your settings to continue.',
    FEATURE_NOT_AVAILABLE: "This service isn't available yet.",
    DEFAULT_APP_NOT_FOUND_ERROR: "This app isn't on your phone yet. Install it first.",
  },
} as const;
