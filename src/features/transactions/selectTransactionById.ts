export { selectTransactionById } from './state/selectors';
