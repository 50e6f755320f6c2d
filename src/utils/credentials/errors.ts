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
