/** The queries that the app sends at each start. The queries for signing in load with the sign-in screens. */

export const GET_MPIN_STATUS = `
  query getMpinStatus {
    response: get_mpin_status {
      status
      showMpinSetup: show_mpin_setup
      nextCallTime: next_call_time
      message
    }
  }
`;

export const GET_DEVICE_STATUS = `
  query getDeviceStatus($bypass: Boolean) {
    response: get_device_status(bypass: $bypass) {
      isDeviceBlocked: is_device_blocked
      nextCallTime: next_call_time
      msg
      blockedTime: blocked_time
      blockedUntil: blocked_until
      isDeviceExisting: is_device_existing
      isDeviceWhitelisted: is_device_whitelisted
    }
  }
`;

export const GET_APP_CONFIG = `
  query getAppConfig {
    response: get_app_config {
      app_config { sampling_rate priority_fee gstin_regex minimum_app_version_code }
    }
  }
`;

export const GET_AUTH_ME = `
  query getAuthMe {
    response: get_auth_me { id username }
  }
`;

export const GET_PROFILE = `
  query getProfile {
    response: get_profile { fmcgAccountId: fmcg_account_id fmcgStoreId: fmcg_store_id points }
  }
`;

export const GET_WALLETS = `
  query getWallets {
    response: get_wallets { points }
  }
`;
