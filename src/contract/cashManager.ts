/** Money that was spent until today, and planned expenses. */
export const expenseTypes = { PREVIOUS: 'PREVIOUS', FUTURE: 'FUTURE' } as const;
export type ExpenseType = keyof typeof expenseTypes;

/** Expenses are stored under these names. */
export const expenseCategories = {
  ZENTARO: 'Storeline',
  OTHER_SUPPLIERS: 'Other suppliers',
  HOUSEHOLD_NEEDS: 'Household needs',
  BILLS_MAINTENANCE: 'Bills and maintenance',
  UPCOMING_BILLS: 'Upcoming bills',
  OTHER: 'Other',
} as const;
