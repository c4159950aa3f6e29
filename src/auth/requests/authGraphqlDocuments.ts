/** The GraphQL operations of sign-in, of the session and of its profile. */

const tokens = 'accessToken: access_token refreshToken: refresh_token';

/** Fails if the number can't sign in. A successful answer has no useful content. */
export const VERIFY_MOBILE_NUMBER = `
  query verifyMobileNumber($mobile: String) {
    response: verify_mobile_number(mobile: $mobile) { __typename }
  }
`;

export const VERIFY_USER_LOGIN = `
  mutation verifyUserLogin($username: String, $password: String) {
    response: verify_user_login(username: $username, password: $password) { ${tokens} }
  }
`;

export const GENERATE_OTP = `
  mutation generateOtp($mobileNumber: String, $deliveryChannel: String, $requestType: String, $deviceIntelligence: JSON) {
    response: generate_otp(
      mobile_number: $mobileNumber
      delivery_channel: $deliveryChannel
      request_type: $requestType
      device_intelligence: $deviceIntelligence
    ) { __typename }
  }
`;

export const VERIFY_OTP = `
  mutation verifyOtp($code: String, $mobileNumber: String, $requestType: String, $deviceIntelligence: JSON) {
    response: verify_otp(
      code: $code
      mobile_number: $mobileNumber
      request_type: $requestType
      device_intelligence: $deviceIntelligence
    ) { ${tokens} }
  }
`;

export const VERIFY_MPIN = `
  mutation verifyMpin($mobileNumber: String, $mpin: String, $deviceIntelligence: JSON) {
    response: verify_mpin(mobile_number: $mobileNumber, mpin: $mpin, device_intelligence: $deviceIntelligence) { ${tokens} }
  }
`;

export const SET_MPIN = `
  mutation setMpin($mpin: String, $mobile_number: String, $deviceIntelligence: JSON) {
    response: set_mpin(mpin: $mpin, mobile_number: $mobile_number, device_intelligence: $deviceIntelligence) { __typename }
  }
`;

/** Don't rename `reSetMpin`. The app sends the reset token only with an operation of this name. */
export const RESET_MPIN = `
  mutation reSetMpin($mpin: String, $mobile_number: String, $deviceIntelligence: JSON) {
    response: reset_mpin(mpin: $mpin, mobile_number: $mobile_number, device_intelligence: $deviceIntelligence) { __typename }
  }
`;

export const RESET_MPIN_VIA_MOBILE_NUMBER = `
  mutation resetMpinViaMobileNumber($mobileNumber: String) {
    data: request_mpin_reset_by_mobile(mobile_number: $mobileNumber) { message lastReset: last_reset }
  }
`;

export const RESET_MPIN_VIA_ACCOUNT_ID = `
  mutation resetMpinViaAccountId {
    data: request_mpin_reset { message lastReset: last_reset }
  }
`;

export const GET_AUTH_METHODS = `
  query getAuthMethods($mobileNumber: String, $requestType: String) {
    response: get_auth_methods(mobile_number: $mobileNumber, request_type: $requestType) {
      otp
      mpin { blocked blockedUntil: blocked_until status }
    }
  }
`;

export const SHOW_MPIN_SETUP_REMINDER = `
  query showMpinSetupReminder {
    response: get_mpin_setup_reminder { showReminder: show_reminder }
  }
`;

export const SKIP_MPIN_SETUP_REMINDER = `
  mutation skipMpinSetupReminder {
    response: skip_mpin_setup_reminder { message }
  }
`;

/** The app stores the whole answer as the profile. So the answer's fields have the same names as the profile's. */
export const GET_BIG_PROFILE = `
  query getBigProfile {
    response: get_big_profile {
      name
      fmcg_account_id
      fmcg_store_id
      fmcg_token
      fmcg_cookie
      fmcg_profile
      vantiro_partner
      store { store_profile }
    }
  }
`;

/** Despite its name, the app uses it to ask what the service knows about an account's old or new mobile number. */
export const GENERATE_OTP_EDIT_MOBILE_NUMBER = `
  mutation generateOtpEditMobileNumber(
    $mobileNumber: String
    $isOldNumber: Boolean
    $checkMpin: Boolean
    $checkSecurityQuestions: Boolean
  ) {
    response: generate_otp_edit_mobile_number(
      mobile_number: $mobileNumber
      is_old_number: $isOldNumber
      check_mpin: $checkMpin
      check_security_questions: $checkSecurityQuestions
    ) {
      isExisting: is_existing
      isEditable: is_editable
      hasMpin: has_mpin
      hasSecurityQuestions: has_security_questions
    }
  }
`;

/** The pictures of the first screen. */
export const GET_LANDING_PAGE_ASSETS_BY_APP_TYPE = `
  query GetLandingPageAssetsByAppType($appType: String!) {
    response: get_landing_page_assets_by_app_type(app_type: $appType) { key url }
  }
`;

export const GET_TOVRA_ACCOUNT_LOGIN_ELIGIBILITY = `
  query GetTovraAccountLoginEligibility($mobile_number: String!) {
    response: get_tovra_account_login_eligibility(mobile_number: $mobile_number) { isAllowQrLogin: is_allow_qr_login }
  }
`;

export const LOGIN_QR_TOVRA_ACCOUNT = `
  mutation LoginQrTovraAccount(
    $qr_code: String!
    $agent_username: String!
    $mobile_number: String!
    $deviceIntelligence: JSON!
  ) {
    loginQrTovraAccount: login_qr_tovra_account(
      qr_code: $qr_code
      agent_username: $agent_username
      mobile_number: $mobile_number
      device_intelligence: $deviceIntelligence
    ) { id name id_token vantiro_partner vantiro_config ${tokens} }
  }
`;
