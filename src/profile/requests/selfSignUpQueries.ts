/** The GraphQL operations that register a store and change its profile. */

const survey = `
  id
  created_by
  assigned_to
  mobile
  longitude
  latitude
  complete_address
  form_data
  filepath
  source
  referrer_code
`;

export const GET_SURVEY_BY_MOBILE = `
  query getSurveyByMobile($mobileNumber: String!) {
    response: get_survey_by_mobile(mobile: $mobileNumber) { ${survey} }
  }
`;

export const INSERT_SURVEY = `
  mutation insertSurvey($formData: String!, $systemLatitude: Float, $systemLongitude: Float, $referrerCode: String) {
    response: insert_survey(
      form_data: $formData
      system_latitude: $systemLatitude
      system_longitude: $systemLongitude
      referrer_code: $referrerCode
    ) { ${survey} }
  }
`;

export const UPDATE_SURVEY_BY_MOBILE = `
  mutation updateSurveyByMobile(
    $mobile: String!
    $formData: String!
    $systemLatitude: Float
    $systemLongitude: Float
    $isWaitlisted: Boolean
    $suppliers: [String]
    $referrerCode: String
  ) {
    response: update_survey_by_mobile(
      mobile: $mobile
      form_data: $formData
      system_latitude: $systemLatitude
      system_longitude: $systemLongitude
      is_waitlisted: $isWaitlisted
      suppliers: $suppliers
      referrer_code: $referrerCode
    ) { ${survey} }
  }
`;

export const ENROLL_STORE_BY_SURVEY_ID = `
  mutation enrollStoreBySurveyID(
    $formData: String!
    $surveyID: String
    $referrerCode: String
    $deviceIntelligence: JSON
  ) {
    response: enroll_store(
      form_data: $formData
      survey_id: $surveyID
      referrer_code: $referrerCode
      device_intelligence: $deviceIntelligence
    ) {
      id
      name
      accessToken: access_token
      idToken: id_token
      vantiro_partner
      vantiro_config
      refreshToken: refresh_token
      fmcg_account_id
      state
      message
    }
  }
`;

export const UPDATE_STORE_BY_USERNAME = `
  mutation updateStoreByUsername(
    $pointX: String
    $pointY: String
    $address: String
    $city: String
    $homeDetails: String
    $landmark: String
    $subdivision: String
    $additional_store_info: String
    $filepath: String
    $gstin: String
    $storeFormat: String
    $name: String
    $province: String
    $locality: String
  ) {
    response: update_store_v3(
      point_x: $pointX
      point_y: $pointY
      address: $address
      city: $city
      home_details: $homeDetails
      landmark: $landmark
      subdivision: $subdivision
      additional_store_info: $additional_store_info
      filepath: $filepath
      gstin: $gstin
      store_format: $storeFormat
      name: $name
      province: $province
      locality: $locality
    ) {
      photo
      username
      point_x
      point_y
      additional_store_info
      gstin
    }
  }
`;

export const IS_STORE_EXIST = `
  query isStoreExist($mobileNumber: String!) {
    isStoreExists: is_store_exists(mobile: $mobileNumber)
  }
`;

export const IS_STORE_EXIST_V2 = `
  query isStoreExist($mobileNumber: String!) {
    response: is_store_exists_v2(mobile: $mobileNumber) {
      isExists: is_exists
      isActivated: is_exists
      firstApp: is_exists
    }
  }
`;

export const ACTIVATE_APP = `
  mutation activateApp {
    response: activate_app { id appsUsed: apps_used }
  }
`;

export const PUT_PRESIGNED_URL = `
  query generatePresignedPut($mime: String!, $username: String!, $upload_type: UploadType!) {
    response: generate_presigned_put(mime: $mime, username: $username, upload_type: $upload_type) { url }
  }
`;

export const GET_PRESIGNED_URL = `
  query getPresignedURL($filename: String!, $download_type: UploadType!) {
    response: generate_presigned_get(filename: $filename, download_type: $download_type) { url }
  }
`;

export const GET_LOCALITIES = `
  query getLocalities {
    response: list_lcp_by_region { data }
  }
`;

export const IS_AREA_SERVICEABLE = `
  query isAreaServiceable($point_x: String!, $point_y: String!) {
    response: get_cluster_by_point(point_x: $point_x, point_y: $point_y) { cluster_id }
  }
`;
