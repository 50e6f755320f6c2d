/** The makers' modules that open doors from the phone over Bluetooth. */
export interface AccessControl {
  /** Ends every report of whether Bluetooth is on. */
  removeBleStatusListeners: () => void
  /** Takes the resident's keys off the phone. */
  unauthenticate: () => Promise<void>
}
