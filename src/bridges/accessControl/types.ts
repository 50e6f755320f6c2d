/** The makers' modules that open doors from the phone over Bluetooth. */
export interface AccessControl {
  /** Tells each time that Bluetooth goes on or off, until `removeBleStatusListeners` ends it for all who listen. */
  listenForBleStatusChanges: (listener: (event: { enabled: boolean }) => void) => void
  removeBleStatusListeners: () => void
  checkBleStatus: () => Promise<boolean>
  /** Asks the resident to turn Bluetooth on; the answer arrives as a change. */
  requestBleEnabled: () => void

  /** Opens a Salto lock that the phone is held to. Rejects with what stood in the way. */
  open: (encryptedKey: string) => Promise<unknown>
  /** Lets the phone's own wallet come up at readers again. */
  enableApplePay: () => void
  /** Keeps the phone's own wallet from coming up at a lock that the app opens. */
  disableApplePay: () => void

  /** From now on WaveLynx readers open when the phone comes near, until `unsubscribe` ends it for all passes. */
  registerRefreshWithCredential: (pass: HandsFreePass) => void
  unsubscribe: () => void
  /** Takes the resident's keys off the phone. */
  unauthenticate: () => Promise<void>
}

export interface HandsFreePass {
  apiCredential: object
  onInProgress: () => void
  onComplete: () => void
  onError: (event: { message?: string }) => void
}
