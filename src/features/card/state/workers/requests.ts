/*
 * Builds the put effect that records how one of the card's requests stands, for workers to run
 * with yield*.
 */
import { put } from 'typed-redux-saga';
import type { RequestState } from '@/config/enumerations';
import { setCreditBuilderCardRequestState } from '../cardActions';
import type { CreditBuilderCardRequest } from '../cardState';

export const setRequest = (key: CreditBuilderCardRequest, value: RequestState) =>
  put(setCreditBuilderCardRequestState({ key, value }));
