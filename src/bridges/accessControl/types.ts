/** The makers' modules that open doors from the phone over Bluetooth. */
export interface AccessControl {
  /** Ends every report of whether Bluetooth is on. */
  removeBleStatusListeners: () => void
  /** Takes the resident's keys off the phone. */
  unauthenticate: () => Promise<void>
  /** Lets the phone's own wallet come up at readers again. */
  enableApplePay: () => void
  /** Keeps the phone's own wallet from coming up at a lock that the app opens. */
  disableApplePay: () => void
}
