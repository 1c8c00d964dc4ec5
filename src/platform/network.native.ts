import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import type { Network } from './network';

// The kit would otherwise ask an address outside, again and again, whether the internet is there.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network: Network = {
  async current() {
    const state = await NetInfo.fetch();
    const ipAddress =
      state.type === NetInfoStateType.wifi || state.type === NetInfoStateType.ethernet
        ? state.details.ipAddress
        : null;
    // The system may not know yet: no reason to call the phone offline.
    return { type: state.type, isConnected: state.isConnected !== false, ...(ipAddress && { ipAddress }) };
  },
  subscribe: onChange => NetInfo.addEventListener(({ isConnected }) => onChange(isConnected !== false)),
};
