export { DefaultLoanCreationFailureScreen as default } from './loanFailures';
