/*
 * Registers the slice and the calls of the device with the app.
 */
import type { Feature } from '@/navigation/feature';
import { deviceApi } from './deviceApi';
import { deviceSlice } from './deviceSlice';

export const device: Feature = { slices: { device: deviceSlice }, api: { device: deviceApi } };
