type Consents = { isTermsChecked: boolean; isACHPermissionChecked: boolean };

/** Nobody borrows who hasn't agreed to the terms, and to the repayment from their bank account. */
export const canBorrow = ({ isTermsChecked, isACHPermissionChecked }: Consents) =>
  isTermsChecked && isACHPermissionChecked;

type Days = {
  /** The day of the pay that is to repay the advance, as long as the user hasn't chosen another one. */
  payday?: string;
  chosen?: string;
  /** What the backend proposes. */
  proposed?: string;
};

export const chooseRepaymentDate = ({ payday, chosen, proposed }: Days) => payday ?? chosen ?? proposed;
