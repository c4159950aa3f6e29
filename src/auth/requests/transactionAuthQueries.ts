/** The GraphQL operations with which an owner verifies a payment on hold. */

export const TRANSACTION_GET_AUTH_METHODS = `
  query TransactionGetAuthMethods($storeUserName: String!, $deviceId: String, $transactionType: String) {
    response: transactions_get_auth_method_status(
      store_username: $storeUserName
      device_id: $deviceId
      transaction_type: $transactionType
    ) {
      otp
      mpin { blocked blocked_until status }
    }
  }
`;

export const TRANSACTION_GENERATE_OTP = `
  mutation TransactionGenerateOtp(
    $storeUsername: String!
    $transactionType: String
    $deliveryChannel: String
    $deviceIntelligence: JSON
  ) {
    transaction_generate_otp(
      store_username: $storeUsername
      transaction_type: $transactionType
      delivery_channel: $deliveryChannel
      device_intelligence: $deviceIntelligence
    ) { __typename }
  }
`;

export const TRANSACTION_VERIFY_OTP = `
  mutation TransactionVerifyOtp(
    $storeUsername: String!
    $otp: String!
    $assessmentId: String
    $transactionType: String!
    $deviceIntelligence: JSON
    $service: String
  ) {
    transaction_verify_otp(
      store_username: $storeUsername
      otp: $otp
      assessment_id: $assessmentId
      transaction_type: $transactionType
      device_intelligence: $deviceIntelligence
      service: $service
    ) { verified }
  }
`;

export const TRANSACTION_VERIFY_MPIN = `
  mutation VerifyMpin(
    $storeUsername: String!
    $mpin: String!
    $assessmentId: String
    $transactionType: String!
    $deviceIntelligence: JSON
  ) {
    transaction_verify_mpin(
      store_username: $storeUsername
      mpin: $mpin
      assessment_id: $assessmentId
      transaction_type: $transactionType
      device_intelligence: $deviceIntelligence
    ) { verified }
  }
`;
