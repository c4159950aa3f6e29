const cashFields = 'id cash cash_updated_at';
const dayFields = 'id store_id date open_cash close_cash expense_sum expense_count';

export const cashManagerQueries = {
  GET_STORE_CASH_ON_HAND: `
    query GetStoreCash { response: get_store_cash { ${cashFields} } }
  `,

  UPSERT_STORE_CASH_ON_HAND: `
    mutation UpdateStoreCash($cash: String!) { response: update_store_cash(cash: $cash) { ${cashFields} } }
  `,

  GET_EXPENSE_BY_TYPE_DATE: `
    query GetExpensesByDateType($type: String, $date: String) {
      response: get_expenses_by_date(type: $type, date: $date) {
        expenses { id amount category details }
        current
        next
      }
    }
  `,

  GET_REVENUE_REPORT: `
    query GetRevenueReport($revenueDate: String) {
      response: get_revenue_report(date: $revenueDate) { report { date revenue } prev next }
    }
  `,

  ADD_STORE_EXPENSE: `
    mutation AddStoreExpense($amount: String!, $type: String!, $date: String, $category: String, $details: String) {
      response: add_store_expense(amount: $amount, details: $details, category: $category, type: $type, date: $date) {
        ${dayFields}
      }
    }
  `,

  DELETE_FUTURE_EXPENSE: `
    mutation DeleteFutureExpense($date: String!, $expenseId: String!) {
      response: delete_future_expense(date: $date, expense_id: $expenseId) { ${dayFields} }
    }
  `,

  UPDATE_FUTURE_EXPENSE: `
    mutation UpdateFutureExpense(
      $expenseId: String, $amount: String!, $type: String!, $category: String, $details: String, $deleteDate: String
      $date: String
    ) {
      response: update_future_expense(
        amount: $amount, date: $date, type: $type, category: $category, details: $details, expense_id: $expenseId
        delete_date: $deleteDate
      ) { ${dayFields} }
    }
  `,
};
