import type { Feature } from '@/navigation/feature';
import { chatApi, chatSlice } from './chatSlice';

export const chat: Feature = { slices: { chat: chatSlice }, api: { chat: chatApi } };
