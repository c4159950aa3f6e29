export const GET_LUMO_OOS_CHECKER = `
  query getLumoOosChecker($productIds: [Int!]!, $storeId: String!, $ids: [String]) {
    response: get_lumo_oos_checker(product_ids: $productIds, store_id: $storeId, ids: $ids, fmcg_cookie: "") {
      unavailable_mother_product_ids { deleted deleted_ids unavailable unavailable_ids hidden hidden_ids }
      message { title text }
      primary_button { text redirection }
      secondary_button { text redirection }
    }
  }
`;
