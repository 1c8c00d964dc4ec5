export { DefaultFailureScreen as default } from './eligibilityFailures';
