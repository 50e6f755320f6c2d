/** The platform's reply to a sign-in or a refresh, kept whole. */
export interface ApiCredentials {
  data: {
    access_token: string
    refresh_token: string
    /** Seconds since the epoch; a token without it never runs out. */
    expires?: number
  }
  /** Ours: the resident has signed out, and only the platform's side of it may be left to do. */
  signedOut?: true
}

export function isApiCredentials(value: unknown): value is ApiCredentials {
  const { access_token, refresh_token } = (value as Partial<ApiCredentials> | null)?.data ?? {}
  return typeof access_token === 'string' && typeof refresh_token === 'string'
}

/** The platform's reply to the password of an account with two factors. */
export interface TwoFactorChallenge {
  data: { tfa_api_token: string; access_token?: undefined }
}
