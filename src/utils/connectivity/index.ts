export { addEventListener, fetchDevOffline, useDevOfflineAtom, useIsConnected, useIsOnline } from './connectivity'
