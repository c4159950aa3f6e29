import { createTexts } from '@/core/texts';

export const cashManagerTexts = createTexts({
  DELETE: ['Burahin', 'Delete'],
  REFRESH: ['I-refresh', 'Refresh'],

  // Introduction
  CM_INTRO_TITLE: ['Alam mo ba kung magkano ang kinikita ng tindahan mo?', 'Do you know what your store earns?'],
  CM_INTRO_INFO: [
    'Ilista ang cash at gastos mo, at makikita mo araw-araw.',
    'Write down your cash and expenses, and see it every day.',
  ],

  // Survey
  SURVEY_TITLE: ['Ano ang gusto mong magawa?', 'What would you like to do?'],
  SURVEY_SUBTITLE: ['Pumili ng isa o higit pa.', 'Choose one or more.'],
  KNOW_EARNINGS: ['Malaman kung magkano ang kita ko', 'Know how much I earn'],
  WATCH_EXPENSES: ['Bantayan ang mga gastos', 'Keep an eye on expenses'],
  PREPARE_BILLS: ['Paghandaan ang mga bayarin', 'Be ready for coming bills'],
  SAVE_UP: ['Makaipon para sa tindahan', 'Save up for the store'],
  OTHER_GOAL: ['May iba pa ba?', 'Anything else?'],
  OTHER_GOAL_HINT: ['Hal. pambili ng freezer', 'E.g. buy a freezer'],

  // Guide
  GUIDE_TITLE1: ['Tatlong hakbang para ', 'Three steps to '],
  GUIDE_TITLE2: ['bantayan ang pera', 'watch the money'],
  GUIDE_TITLE3: [' ng tindahan', ' of your store'],
  GUIDE_SUBTITLE: ['Ilang minuto lang bawat araw.', 'It takes a few minutes a day.'],
  STEP_CASH: ['Bilangin ang cash', 'Count your cash'],
  STEP_CASH_INFO: [
    'I-update ang hawak mong cash bago magsara.',
    'Update the cash you have before you close the store.',
  ],
  STEP_EXPENSES: ['Ilista ang gastos', 'Write down expenses'],
  STEP_EXPENSES_INFO: [
    'Pati ang babayaran pa lang. Tatanungin ka namin pagdating ng araw.',
    'Also those to come. We ask you about them on their day.',
  ],
  STEP_REPORT: ['Tingnan ang benta', 'Look at your sales'],
  STEP_REPORT_INFO: ['Bawat araw, at ang kabuuan ng linggo.', 'Day by day, with the total of the week.'],

  // Cash on hand
  CASH_TITLE: ['Hawak na cash', 'Cash on hand'],
  CASH_QUESTION: ['Magkano ang cash sa tindahan ngayon?', 'How much cash is in the store now?'],
  CASH_INFO: ['Isama ang lahat ng pera sa kaha, pati barya.', 'Count all the money in the drawer, coins as well.'],
  CASH_CHANGED_ELSEWHERE: [
    'Binago ito sa ibang phone. Tingnan ang halaga, saka i-save.',
    'Another phone has changed it. Check the amount, then save.',
  ],
  SAVE_CASH: ['I-save ang cash', 'Save cash'],
  UPDATING_MY_CASH: ['Kinukuha ang cash mo…', 'Updating your cash…'],
  cashOf: [
    (owner: string) => `${owner ? `${owner}, magkano` : 'Magkano'} ang cash mo ngayon?`,
    (owner: string) => `${owner ? `${owner}, how` : 'How'} much cash do you have now?`,
  ],

  // Home
  MY_CASH_ON_HAND: ['Hawak kong cash', 'My cash on hand'],
  UPDATE_CASH: ['I-update', 'Update cash'],
  CASH_NOT_LOADED: ['Hindi makuha ang cash mo.', 'Your cash couldn’t be loaded.'],
  UPDATED: ['Na-update', 'Updated'],
  SALES_REPORT: ['Benta ko', 'My sales report'],
  MY_EXPENSES: ['Mga gastos ko', 'My expenses'],
  SPENT: ['Nagastos', 'Spent'],
  PLANNED: ['Plano', 'Planned'],
  ADD_EXPENSE: ['Magdagdag ng gastos', 'Add an expense'],
  NO_EXPENSES: ['Wala pang gastos dito', 'No expenses here yet'],
  NO_EXPENSES_INFO: [
    'Ilista ang bawat pisong lumalabas sa tindahan mo.',
    'Nothing here yet. Write down every peso that leaves your store.',
  ],
  EXPENSES_NOT_LOADED: ['Hindi makuha ang mga gastos mo.', 'Your expenses couldn’t be loaded.'],

  // Expense form
  EDIT_EXPENSE: ['Baguhin ito', 'Change this plan'],
  EXPENSE_INFO: ['Ilista ang bawat pisong lumalabas sa tindahan.', 'Write down every peso that leaves your store.'],
  AMOUNT_ERROR: ['Ilagay kung magkano.', 'Enter how much it was.'],
  TODAY: ['Ngayon, ', 'Today, '],
  LATER: ['Sa ibang araw pa', 'Planned for a later day'],
  CHOOSE_DAY: ['Piliin ang araw', 'Choose the day'],
  DATE_ERROR: ['Piliin kung kailan.', 'Choose when.'],
  CATEGORY: ['Saan napunta', 'Category'],
  SPENT_ON: ['Saan napunta ang pera?', 'What was it spent on?'],
  PLANNED_FOR: ['Para saan ang pera?', 'What is it for?'],
  CATEGORY_ERROR: ['Piliin kung saan napunta.', 'Choose what it was for.'],
  DETAILS_HINT: ['Hal. tricycle papuntang palengke', 'E.g. tricycle to the market'],
  DETAILS_ERROR: ['Ilagay kung ano ito.', 'Enter what it was.'],
  SAVE_EXPENSE: ['I-save ang gastos', 'Save expense'],
  SAVED: ['Na-save ang gastos', 'Expense saved'],
  DELETED: ['Nabura ang gastos', 'Expense deleted'],
  DELETE_EXPENSE: ['Burahin ang gastos', 'Delete expense'],
  NAIS_MO_BA_I_DELETE_ANG_EXPENSE_NA_ITO: [
    'Gusto mo bang burahin ang gastos na ito?',
    'Do you want to delete this expense?',
  ],
  FETCH_CASH_ON_HAND: ['Magdagdag ng gastos:', 'Add expense:'],
  LOOK_AT_LIST_FIRST: [
    'walang sagot. Baka na-save na, kaya tingnan muna ang listahan.',
    'no answer came. It may be saved, so look at your list first.',
  ],

  // Planned expenses of the day
  DUE_TODAY: ['Nagastos mo na ba ito ngayon?', 'Did you spend this today?'],
  SAVING: ['Sine-save…', 'Saving…'],
  ADDED_AS_EXPENSE: ['Nasa mga gastos mo na', 'Added to your expenses'],
  STILL_PLANNED: ['Nasa plano pa rin', 'Still planned'],

  // Sales report
  REPORT_TITLE: ['Benta ko', 'My sales'],
  TOTAL: ['Kabuuan', 'Total'],
  EARLIER: ['Mas maaga', 'Earlier'],
  LATER_WEEK: ['Mas bago', 'Later'],
  NO_SALES: [
    'Wala pang benta dito. Lalabas dito ang bawat araw na may benta ka.',
    'No sales here yet. You will see every day on which you sold something.',
  ],
  REPORT_NOT_LOADED: ['Hindi makuha ang benta mo.', 'Your sales couldn’t be loaded.'],
});
