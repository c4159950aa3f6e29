import { createTexts } from '@/core/texts';

export const insuranceTexts = createTexts({
  // The store's status
  MY_INSURANCE: ['Insurance ko', 'My insurance'],
  INSURANCE_NOT_LOADED: ['Hindi makuha ang insurance mo.', "Your insurance couldn't be loaded."],
  PAANO_MAKAKUHA_NG_INSURANCE: ['Paano makakuha ng libreng insurance', 'How to get free insurance'],
  GOLD_STORES_ARE_INSURED: [
    'Libre ito para sa iyo at sa pamilya mo habang Gold ang tindahan.',
    'It is free for you and your family while your store is Gold.',
  ],
  COVERED_KA_NA: ['Covered ka na!', "You're covered!"],
  COVERED_TEXT: ['Manatiling Gold para tuloy-tuloy ang insurance mo.', 'Stay Gold, and your insurance goes on.'],
  MAGING_GOLD_REREZIR: ['Maging Gold Rerezir', 'Become a Gold Rerezir'],
  MAG_REGISTER_PARA_SA_INSURANCE: ['Mag-register para sa insurance', 'Register for the insurance'],
  MANATILING_GOLD_REREZIR: ['Manatiling Gold Rerezir', 'Stay a Gold Rerezir'],
  APPLY_FOR_INSURANCE: ['Kumuha ng insurance', 'Apply for insurance'],
  REVIEW_MY_INSURANCE_DETAILS: ['I-check ang detalye ko', 'Review my details'],
  PLEASE_REVIEW: ['Paki-check kung tama ang detalye mo.', 'Please check that your details are right.'],
  VIEW_POLICY: ['Tingnan ang policy ko', 'See my policy'],
  STEP_DONE: ['Tapos na', 'Done'],
  REGISTRATION_OPENS: [(day: string) => `Registration mula ${day}`, (day: string) => `Registration opens on ${day}`],
  REGISTRATION_ENDS: [(day: string) => `Registration hanggang ${day}`, (day: string) => `Registration until ${day}`],
  REGISTRATION_OVER: ['Sarado na muna ang registration.', 'Registration is closed for now.'],

  // Requirements
  REQUIREMENTS: ['Ihanda ang mga ito', 'What you need'],
  REQUIREMENT_AGE: ['18 hanggang 63 na taong gulang ka', 'You are 18 to 63 years old'],
  REQUIREMENT_ID: ['Detalyeng tugma sa valid ID mo', 'Details as they stand on your valid ID'],
  REQUIREMENT_BENEFICIARY: ['Pangalan at number ng beneficiary mo', 'The name and number of your beneficiary'],
  REGISTER: ['Mag-register', 'Register'],

  // The steps
  INSURANCE_REGISTRATION: ['Insurance registration', 'Insurance registration'],
  YOUR_BIRTHDAY: ['Birthday mo', 'Your birthday'],
  YOUR_NAME: ['Pangalan mo', 'Your name'],
  YOUR_DETAILS: ['Mga detalye mo', 'Your details'],
  YOUR_BENEFICIARY: ['Beneficiary mo', 'Your beneficiary'],
  SIGURADUHING_TUGMA_SA_VALID_ID: ['Siguraduhing tugma sa valid ID mo.', 'Make sure that it matches your valid ID.'],
  ANG_BENEFICIARY_ANG_MAKAKATANGGAP_NG_BENEFITS: [
    'Ang beneficiary ang makakatanggap ng benefits.',
    'Your beneficiary is who gets the benefits.',
  ],
  KINUKUMPIRMA_KO_NA_TAMA_ANG_MGA_DETALYE: [
    'Kinukumpirma ko na tama ang mga detalye.',
    'I confirm that these details are right.',
  ],
  ANO_ANG_IYONG_BIRTHDAY: ['Ano ang birthday mo?', 'When is your birthday?'],
  BIRTHDAY: ['Birthday', 'Birthday'],
  BIRTHDAY_NG_BENEFICIARY: ['Birthday ng beneficiary', "Beneficiary's birthday"],
  OPTIONAL: ['Opsyonal', 'Optional'],
  MIDDLE_NAME: ['Gitnang pangalan', 'Middle name'],
  CITIZENSHIP: ['Citizenship', 'Citizenship'],
  CITIZENSHIP_EXAMPLE: ['Hal. Filipino', 'E.g. Filipino'],
  PLACE_OF_BIRTH: ['Lugar ng kapanganakan', 'Place of birth'],
  PLACE_OF_BIRTH_EXAMPLE: ['Hal. Marilao, Bulacan', 'E.g. Marilao, Bulacan'],
  GENDER: ['Kasarian', 'Gender'],
  SELECT_GENDER: ['Piliin ang kasarian', 'Select gender'],
  MARITAL_STATUS: ['Marital status', 'Marital status'],
  SELECT_MARITAL_STATUS: ['Piliin ang marital status', 'Select marital status'],
  RELATIONSHIP: ['Relasyon sa iyo', 'Relationship to you'],
  RELASYON_NG_BENEFICIARY: ['Relasyon ng beneficiary', 'Relationship of beneficiary'],
  TEN_DIGITS: ['Ilagay ang 10 numero pagkatapos ng +63.', 'Enter the 10 digits that follow +63.'],
  MALE: ['Lalaki', 'Male'],
  FEMALE: ['Babae', 'Female'],
  SINGLE: ['Single', 'Single'],
  MARRIED: ['Kasal', 'Married'],
  WIDOWED: ['Balo', 'Widowed'],
  SEPARATED: ['Hiwalay', 'Separated'],
  SPOUSE: ['Asawa', 'Spouse'],
  CHILD: ['Anak', 'Child'],
  PARENT: ['Magulang', 'Parent'],
  SIBLING: ['Kapatid', 'Brother or sister'],
  OTHER_RELATIVE: ['Ibang kamag-anak', 'Other relative'],

  // An age that can't be insured
  AGE_NOT_ALLOWED: ['Hindi pasok ang edad', "This age can't be insured"],
  AGE_LIMITS: [
    'Para ito sa 18 hanggang 63 na taong gulang. I-check ang birthday na pinili mo.',
    'The insurance is for ages 18 to 63. Please check the birthday you picked.',
  ],

  // Terms
  COVERAGE: ['Ano ang sakop', 'What is covered'],
  COVERAGE_WHO: [
    'Sakop ng insurance ang may-ari ng tindahang nakarehistro, mula sa araw na nasa policy.',
    'The insurance covers the registered owner of the store, from the day that the policy names.',
  ],
  COVERAGE_WHAT: [
    'May benefits kapag naaksidente o namatay ang may-ari. Nasa policy ang halaga ng bawat isa.',
    'It pays when the owner has an accident or dies. The policy says how much for each.',
  ],
  COVERAGE_BENEFICIARY: [
    'Sa beneficiary na inilagay mo mapupunta ang benefits. Puwede mo siyang palitan hangga’t hindi pa nagsisimula ang policy.',
    'The benefits go to the beneficiary you have named. You can change them until the policy begins.',
  ],
  COVERAGE_COST: [
    'Wala kang babayaran. Kami ang nagbabayad habang Gold ang tindahan mo.',
    'You pay nothing. We pay for it while your store is Gold.',
  ],
  YOUR_PART: ['Ano ang sinasang-ayunan mo', 'What you agree to'],
  YOUR_PART_TRUTH: [
    'Totoo at kumpleto ang mga detalyeng ibinigay mo. Puwedeng hindi magbayad ang insurance kapag mali ang mga ito.',
    'The details you gave are true and complete. The insurance may not pay when they are wrong.',
  ],
  YOUR_PART_DATA: [
    'Ibibigay namin ang mga detalyeng ito sa kompanya ng insurance, at para lang dito gagamitin.',
    'We hand these details to the insurance company, for this insurance alone.',
  ],
  YOUR_PART_CONSENT: [
    'Pumayag ang beneficiary mo na ibigay mo ang pangalan at number niya.',
    'Your beneficiary has agreed that you give their name and number.',
  ],
  YOUR_PART_END: [
    'Natatapos ang insurance kapag hindi na Gold ang tindahan sa susunod na registration.',
    'The insurance ends when your store is no longer Gold at the next registration.',
  ],
  BY_CONTINUING: [
    'Basahin hanggang dulo. Sa pagpapatuloy, sumasang-ayon ka sa mga ito.',
    'Read to the end. By continuing you agree to these terms.',
  ],

  // The result
  SENDING: ['Ipinapasa ang registration…', 'Sending your registration…'],
  INSURANCE_SUCCESSS_TEXT: ['Naka-register ka na!', "You're registered!"],
  INSURANCE_SUCCESS_SUB_TEXT: [
    'Manatiling Gold hanggang magsimula ang policy mo.',
    'Stay Gold until your policy begins.',
  ],
  INSURANCE_FAILURE_TEXT: ['Hindi natuloy ang registration', 'The registration failed'],
  INSURANCE_FAILURE_SUB_TEXT: [
    'Nandito pa ang mga sagot mo. Subukan ulit: isang beses ka lang mare-register.',
    'Your answers are still here. Try again: you are registered only once.',
  ],

  // The review
  WELCOME_BACK_TOVRANI_SIGURADUHING_TAMA_ANG_DETALYE: [
    'Welcome back! Siguraduhing tama ang mga detalye mo.',
    'Welcome back! Please make sure that your details are right.',
  ],
  PERSONAL_DETAILS: ['Personal na detalye', 'Personal details'],
  BENEFICIARY: ['Beneficiary', 'Beneficiary'],
});
