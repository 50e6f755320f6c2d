/** Seals texts that are too large for the secure store; their key belongs there. */
export interface Encryption {
  /** A new random key, as text. */
  createKey: () => Promise<string>
  encrypt: (text: string, key: string) => Promise<string>
  /** Rejects when the text was changed or sealed with another key. */
  decrypt: (sealed: string, key: string) => Promise<string>
}
