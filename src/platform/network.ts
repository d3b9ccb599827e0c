import NetInfo from '@react-native-community/netinfo';

/** Hears whether the device has a network, each time that changes. Returns how to stop. */
export function onNetworkChange(listener: (isOnline: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false));
}
