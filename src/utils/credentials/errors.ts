export class NoCredentialsError extends Error {
  name = 'NoCredentialsError'

  constructor() {
    super('API request requires user to be logged in')
  }
}

export class ExpiredRefreshTokenError extends Error {
  name = 'ExpiredRefreshTokenError'

  constructor() {
    super('API refresh token is expired')
  }
}

/** Says nothing about who is signed in: like a missing network, it fails the request but doesn't end the session. */
export class UnreadableCredentialsError extends Error {
  name = 'UnreadableCredentialsError'

  constructor(cause: unknown) {
    super('The phone does not give out the stored credentials', { cause })
  }
}
