export {
  addEventListener,
  fetchDevOffline,
  isConnected,
  useDevOfflineAtom,
  useIsConnected,
  useIsOnline,
} from './connectivity'
