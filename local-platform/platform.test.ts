import { currentCode, residents, startPlatform, type Platform } from './index'

const appHeaders = { 'X-AppVersion': 'android-tovrin-4.9.2', 'X-AppBundle': 'android-14945' }

let platform: Platform
beforeEach(async () => {
  platform = await startPlatform({ speed: 'instant' })
})
afterEach(() => platform.close())

async function call(address: string, { body, ...headers }: { body?: unknown; [header: string]: unknown } = {}) {
  const [method, path] = address.split(' ')
  const response = await fetch(`${platform.url}/api${path}`, {
    method,
    headers: { ...appHeaders, ...(body === undefined ? {} : { 'content-type': 'application/json' }), ...headers },
    body: JSON.stringify(body),
  })
  const text = await response.text()
  return { status: response.status, reply: text === '' ? undefined : JSON.parse(text) }
}

async function signIn({ email, password }: { email: string; password: string } = residents.ana) {
  const { reply } = await call('POST /v1/sessions', { body: { email, password } })
  return { ...reply.data, authorization: `Bearer ${reply.data.access_token}` }
}

test('a refresh token works once, and not after signing out', async () => {
  const first = await signIn()
  const refresh = (token: string) => call('POST /v1/tokens', { body: {}, 'authorization-x-refresh': token })

  const renewed = await refresh(first.refresh_token)
  expect(renewed.status).toBe(200)
  expect((await refresh(first.refresh_token)).status).toBe(401)

  const { access_token, refresh_token } = renewed.reply.data
  const authorization = `Bearer ${access_token}`
  expect((await call('DELETE /v2/sessions', { authorization })).status).toBe(204)
  expect((await refresh(refresh_token)).status).toBe(401)
  expect((await call('GET /v1/users/me', { authorization })).status).toBe(200)
})

test('a second factor is asked for, and a recovery code works once', async () => {
  const { email, password, secret, recovery_codes } = residents.chloe
  const step = async (token: string) => {
    const { reply } = await call('POST /v1/sessions', { body: { email, password } })
    expect(reply.data.access_token).toBeUndefined()
    return call('POST /v1/sessions', { body: { tfa_api_token: reply.data.tfa_api_token, token } })
  }
  expect((await step(currentCode(secret))).status).toBe(200)
  expect((await step(recovery_codes[0])).status).toBe(200)
  expect((await step(recovery_codes[0])).status).toBe(422)
})

test.each([
  ['wrong password', { email: 'ana@example.com', password: 'rose' }, 422, 'Wrong e-mail or password'],
  ['not moved in', { email: 'emma@example.com', password: 'sunflower' }, 401, 'Not moved in yet'],
  ['an unknown member', { email: 'a@example.com', password: '', remember: true }, 422, /unknown member "remember"/],
])('refuses a sign-in: %s', async (_why, body, status, description) => {
  const answer = await call('POST /v1/sessions', { body })
  expect(answer.status).toBe(status)
  expect(answer.reply.errors[0].description).toMatch(description)
})
