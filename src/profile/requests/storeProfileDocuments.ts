/** The GraphQL operations of the store profile service. */

/** The status of each requirement for store credit. */
export const IS_LEDRA_PROFILE_COMPLETE = `
  query is_ledra_profile_complete {
    response: is_ledra_profile_complete { is_kyc_complete is_gps_complete is_photo_complete }
  }
`;

export const GET_STORE_OTHER_INFO = `
  query get_store_other_info {
    response: get_store_other_info
  }
`;

export const UPDATE_GPS_LOCATION = `
  mutation UpdateGPS($account_id: String!, $point_x: String!, $point_y: String!) {
    response: update_store_point_x_y(account_id: $account_id, point_x: $point_x, point_y: $point_y) {
      photo
      username
      point_x
      point_y
      city
      province
      locality
      online_shop_link
      home_details
      landmark
      subdivision
      retailer_type
    }
  }
`;

export const GET_STORE_TIER = `
  query Store_get_tier {
    store_get_tier { id name code cover_type service_mapping }
  }
`;

/** @public */
export const GET_STORE_CRITERION = `
  query Get_store_criterion_by_feature {
    get_store_criterions_by_feature_v2(featureCode: "1") { username criterions status }
  }
`;

/** Which services the store can use. */
export const GET_STORE_SERVICE_STATUSES = `
  query Get_store_service_statuses {
    get_store_service_statuses { QRPH TELCO LEDRA WALLETS FMCG ORDERS FMCG_COUNT QRPH_COUNT }
  }
`;

/** Loads the store's loyalty status. */
export const GET_CLUSTER = `
  query get_cluster {
    response: get_cluster {
      store {
        tierProgress {
          id targetPoints earnedPoints refreshDate
          tier {
            name code iconColor: icon_color main_label reward_redirect reward_button_label next_tier { name code }
          }
        }
      }
    }
  }
`;
