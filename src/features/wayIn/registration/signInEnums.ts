export const SignInType = { EMAIL: 'email', PHONE: 'phone' } as const;
export type SignInType = (typeof SignInType)[keyof typeof SignInType];

/** What a new user says brought them. */
export const RegistrationIntent = { CASH_ADVANCE: 'cash_advance', BUDGET: 'budget' } as const;
export type RegistrationIntent = (typeof RegistrationIntent)[keyof typeof RegistrationIntent];
