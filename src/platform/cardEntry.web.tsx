export { CardField, cardEntry } from './practiceCardEntry';
