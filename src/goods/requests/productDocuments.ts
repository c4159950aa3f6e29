const facts = `
  __typename id product_template_id mother_product_id merchant_id display_name brand_name trade_name variant_name size
  format description image brand_image sub_images price min_qty max_qty points_rate is_available is_disabled is_single
  is_new is_preloaded is_low_stock is_sponsored sponsored_search_id sponsored_search_slug is_sold_by_multiple_sellers
  tags meta wholesale_items bundle_id bundleSKUIds substitutes warehouse_product_id unit_measure volume
  inventory_status discount_type discount
`;

/** The fields of a `ServerProduct`, for documents that ask for products. */
export const PRODUCT_GQL = `
  ${facts}
  bundleProducts {
    id display_name quantity price image meta mother_product_id product_template_id merchant_id
  }
  wholesale { ${facts} }
`;

/** The fields of a `PromotionRecord`. */
export const PROMOTIONS_GQL = `
  id name description rules rewards promo_type rebate_type rebate_value display_start_time display_end_time
  price_start_time price_end_time status campaign_status is_deleted voucher_code voucher_value voucher_description
  voucher_details voucher_image voucher_banner_image redirection_link per_store_limit supplier_id max_budget created_by
  created_at updated_at show_sku max_discount max_value fmcg_meta cart_age cart_value flow
`;

export const GET_PRODUCTS = `
  query getProductsV2(
    $mpTagId: String
    $motherProductIds: [String]
    $productTemplateIds: [String]
    $isNew: Boolean
    $ids: [String]
    $first: Int
    $after: String
    $isBundle: Boolean
    $merchantId: String
  ) {
    response: get_products_v2(
      category_id: $mpTagId
      mother_product_ids: $motherProductIds
      product_template_ids: $productTemplateIds
      is_new: $isNew
      ids: $ids
      first: $first
      after: $after
      is_bundle: $isBundle
      merchant_id: $merchantId
    ) {
      collection { ${PRODUCT_GQL} }
      cursor
    }
  }
`;

export const GET_PROMO_DETAILS = `
  query getPromoDetails($id: String!) {
    get_lumo_promotion(fmcg_cookie: "", id: $id) { ${PROMOTIONS_GQL} }
  }
`;

export const BACK_IN_STOCK = `
  mutation backInStock($productId: String!) {
    response: back_in_stock_nudges_handler(product_id: $productId) {
      id fmcg_account_id username target_ids memo_time reminder_label target_product_names
    }
  }
`;

/** The products that suppliers feature, in one list for each supplier. */
export const GET_FEATURED_LIST = `
  query getAllFeaturedList($fetchProducts: Boolean, $query: String, $perPage: Int, $page: Int) {
    response: get_all_featured_list(fetch_products: $fetchProducts, query: $query, per_page: $perPage, page: $page) {
      edges {
        id updated_at created_at merchant_id fulfiller_id is_enabled
        items { priority product_id }
        products { ${PRODUCT_GQL} }
      }
      pagination { total per_page page_count current_page has_previous_page has_next_page }
    }
  }
`;
