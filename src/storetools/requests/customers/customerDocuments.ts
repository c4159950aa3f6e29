/** The GraphQL operations of the customer book. */

/** The customers that are new, or have changed, since the last one that is known. */
export const GET_SUKI_LIST = `
  query listSukis($last_updated: String!) {
    response: list_sukis(last_updated_at: $last_updated) {
      cursor
      collection { id phone_number first_name last_name updated_at created_at suki_id active_services }
    }
  }
`;
