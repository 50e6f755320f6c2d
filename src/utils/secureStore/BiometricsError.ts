import { getPhoneSystem } from '@habitra/utils'

type BiometricsErrorReason = 'cancelled' | 'failed'

/** The owner of the phone wasn't recognised, or didn't want to be. */
export class BiometricsError extends Error {
  name = 'BiometricsError'

  constructor(
    public reason: BiometricsErrorReason,
    message = 'BiometricsError',
    cause?: unknown,
  ) {
    super(message, cause instanceof Error ? { cause } : undefined)
  }

  /** Null for a failure that has nothing to do with the owner. */
  static determineReason(value: unknown): BiometricsErrorReason | null {
    if (!(value instanceof Error)) return null
    const code = 'code' in value ? String(value.code) : ''
    if (code === 'E_AUTH_CANCELED') return 'cancelled'
    if (/^E_(AUTH|BIOMETRIC)_/.test(code)) return 'failed'
    // Older phones and iPhones tell only by the text.
    if (getPhoneSystem() === 'ios') {
      if (/cancell?ed/i.test(value.message)) return 'cancelled'
      return /is not correct/i.test(value.message) ? 'failed' : null
    }
    if (/cancel/i.test(value.message)) return 'cancelled'
    return code === 'E_CRYPTO_FAILED' ? 'failed' : null
  }

  /** Failures of another kind come back as they are. */
  static cast(value: unknown, message?: string): Error {
    if (value instanceof BiometricsError) {
      return new BiometricsError(value.reason, message ?? value.message, value.cause)
    }
    if (!(value instanceof Error)) return new Error(String(value))
    const reason = BiometricsError.determineReason(value)
    return reason ? new BiometricsError(reason, message, value) : value
  }

  static throw(value: unknown, message?: string): never {
    throw BiometricsError.cast(value, message)
  }
}
