/** Money that was spent until today, and planned expenses. */
export const expenseTypes = { PREVIOUS: 'PREVIOUS', FUTURE: 'FUTURE' } as const;
export type ExpenseType = keyof typeof expenseTypes;

/** The categories of expenses. Expenses are stored with these names, so never change a name. */
export const expenseCategories = {
  ZENTARO: 'Storeline',
  OTHER_SUPPLIERS: 'Other suppliers',
  HOUSEHOLD_NEEDS: 'Household needs',
  BILLS_MAINTENANCE: 'Bills and maintenance',
  UPCOMING_BILLS: 'Upcoming bills',
  OTHER: 'Other',
} as const;
