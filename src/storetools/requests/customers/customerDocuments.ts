/** The customers that were added or changed since `last_updated`. */
export const GET_SUKI_LIST = `
  query listSukis($last_updated: String!) {
    response: list_sukis(last_updated_at: $last_updated) {
      cursor
      collection { id phone_number first_name last_name updated_at created_at suki_id active_services }
    }
  }
`;

const registered = 'id phone_number first_name last_name suki_id active_services';

/** Adds a customer. If the customer still has to confirm the number with a code, the answer has no id. */
export const REGISTER_SUKI = `
  mutation registerSuki($phone_number: String!, $first_name: String!, $last_name: String!, $creation_type: String) {
    response: register_suki(
      first_name: $first_name, last_name: $last_name, phone_number: $phone_number, creation_type: $creation_type
    ) { ${registered} }
  }
`;

export const VERIFY_SUKI = `
  mutation verifySukiRegistration($phone_number: String!, $otp: String!) {
    response: verify_suki_registration(phone_number: $phone_number, otp: $otp) { ${registered} }
  }
`;

export const ADD_TO_SUKI_BOOK = `
  mutation AddToSukiBook($mobile_number: String!, $first_name: String!, $last_name: String) {
    response: add_to_suki_book(first_name: $first_name, last_name: $last_name, mobile_number: $mobile_number) {
      id first_name last_name mobile_number created_at updated_at suki_id active_services
    }
  }
`;

export const SEND_REMINDER = `
  mutation sendReminder($id: String!, $amount: String!) {
    response: send_reminder(id: $id, amount: $amount) {
      amount message status mobile_number id created_at updated_at
    }
  }
`;
