export { SubscriptionPaymentPendingScreen as default } from './loanFailures';
