/*
 * Runs the platform over real HTTP and WebSocket connections and checks what a client gets to see.
 * A new platform starts before each test and closes after it, so records, sessions and faults
 * don't pass from one test to the next. Signing in gives an authorization, which is traded for a
 * token that opens one socket; replies and pushed frames are then compared in the order in which
 * they come. What a resident can't bring about, such as a jammed lock or an answer of the staff,
 * is done through the platform's controls or directly in its world.
 */
import { randomUUID } from 'node:crypto'
import { once } from 'node:events'
import http from 'node:http'
import { connect } from 'node:net'
import { WebSocket, type ClientOptions } from 'ws'
import { currentCode, residents, startPlatform, units, type Platform } from './index'

const appHeaders = { 'X-AppVersion': 'android-tovrin-4.9.2', 'X-AppBundle': 'android-14945' }

let platform: Platform
beforeEach(async () => {
  // Without a port the platform takes any free one, so tests that run side by side don't collide.
  platform = await startPlatform({ speed: 'instant' })
})
// The promise goes back to the test runner, which waits for the server to have closed before it
// goes on.
afterEach(() => platform.close())

/**
 * The address is method and path below /api, such as "GET /v3/units". Whatever else the second
 * argument holds besides the body is sent as a header, so the result of signIn can be passed or
 * spread as it is; its other members then travel along as headers, too.
 */
async function call(address: string, { body, ...headers }: { body?: unknown; [header: string]: unknown } = {}) {
  const [method, path] = address.split(' ')
  // The caller's headers come last and so win over those of the app. Without a body JSON.stringify
  // gives undefined, and fetch sends neither body nor content type; that differs from {}, which
  // some routes refuse.
  const response = await fetch(`${platform.url}/api${path}`, {
    method,
    headers: { ...appHeaders, ...(body === undefined ? {} : { 'content-type': 'application/json' }), ...headers },
    body: JSON.stringify(body),
  })
  // A 204 has no text, on which JSON.parse would throw.
  const text = await response.text()
  return { status: response.status, reply: text === '' ? undefined : JSON.parse(text) }
}

/**
 * Fits accounts that a password alone lets in. With a second factor the reply has no access_token,
 * and the authorization would read "Bearer undefined"; a refused sign-in has no data at all, so
 * this throws.
 */
async function signIn({ email, password }: { email: string; password: string } = residents.ana) {
  const { reply } = await call('POST /v1/sessions', { body: { email, password } })
  return { ...reply.data, authorization: `Bearer ${reply.data.access_token}` }
}

/** A socket with the frames that it gets, each to be awaited in turn. */
async function openSocket(authorization: string, options?: ClientOptions) {
  // A token lets in one connection, so each socket asks for its own. This call goes without the
  // options, which apply to the upgrade alone.
  const { reply } = await call('POST /v1/authentication/websocket-token', { authorization })
  const address = `${platform.url.replace('http', 'ws')}/socket/websocket?token=${reply.token}&vsn=2.0.0`
  const socket = new WebSocket(address, options)
  // At most one of these two lists has entries at a time: a frame is kept only if nobody waits,
  // and a wait is noted only if no frame is kept. Both are emptied from the front, which keeps the
  // order of arrival.
  const frames: unknown[] = []
  const waiting: ((frame: unknown) => void)[] = []
  socket.on('message', (data) => {
    const frame: unknown = JSON.parse(String(data))
    const next = waiting.shift()
    if (next) next(frame)
    else frames.push(frame)
  })
  // Made right away, so a test can still await the close code after the connection has ended.
  const closed = new Promise<number>((resolve) => socket.on('close', resolve))
  // A refused upgrade arrives as an error whose message has the HTTP status, which is what tests
  // look for with '403' or '503'. The error listener stays on after the opening, where rejecting
  // has no effect any more but an error without a listener would be thrown.
  await new Promise((resolve, reject) => socket.on('open', resolve).on('error', reject))
  return {
    closed,
    // Sets no time limit: a frame that never comes shows as a test that runs out of time.
    next: () => (frames.length ? Promise.resolve(frames.shift()) : new Promise((resolve) => waiting.push(resolve))),
    // The arguments are the five parts of a Phoenix frame: join ref, ref, topic, event and
    // payload.
    send: (...frame: unknown[]) => socket.send(JSON.stringify(frame)),
    sendRaw: (message: string | Buffer) => socket.send(message),
  }
}

describe('sessions', () => {
  test('a refresh token works once, and not after signing out', async () => {
    const first = await signIn()
    const refresh = (token: string) => call('POST /v1/tokens', { body: {}, 'authorization-x-refresh': token })

    const renewed = await refresh(first.refresh_token)
    expect(renewed.status).toBe(200)
    expect((await refresh(first.refresh_token)).status).toBe(401)

    const { access_token, refresh_token } = renewed.reply.data
    const authorization = `Bearer ${access_token}`
    // The token from before the refresh belongs to the same session.
    expect((await call('DELETE /v2/sessions', first)).status).toBe(204)
    expect((await refresh(refresh_token)).status).toBe(401)
    // Signing out ended the refresh token, but an access token that is already out goes on working
    // until it expires.
    expect((await call('GET /v1/users/me', { authorization })).status).toBe(200)
    platform.expireTokens()
    expect((await call('GET /v1/users/me', { authorization })).status).toBe(401)
  })

  test('a second factor is asked for, and a recovery code works once', async () => {
    const { email, password, secret, recovery_codes } = residents.chloe
    // Goes through both steps anew each time: the password gives a tfa_api_token instead of an
    // access token, and that one is then sent with a code. The same member takes codes of the
    // authenticator app and recovery codes.
    const step = async (token: string) => {
      const { reply } = await call('POST /v1/sessions', { body: { email, password } })
      expect(reply.data.access_token).toBeUndefined()
      return call('POST /v1/sessions', { body: { tfa_api_token: reply.data.tfa_api_token, token } })
    }
    expect((await step(currentCode(secret))).status).toBe(200)
    expect((await step(recovery_codes[0])).status).toBe(200)
    expect((await step(recovery_codes[0])).status).toBe(422)
  })

  test('an accepted invitation signs in at once', async () => {
    const account = { email: 'henry@example.com', password: 'Lemon-tree 7' }
    const body = { token: 'welcome-henry', password: account.password, password_confirmation: account.password }
    const accept = (zip_code: string) =>
      call('POST /v1/invitations/welcome-henry/accept', { body: { ...body, zip_code, tos_accepted: true } })
    // A wrong zip code doesn't use up the invitation; the next try with the same token succeeds.
    expect((await accept('10001')).reply.errors[0].description).toBe('Zip code does not match')
    expect((await accept('78701')).status).toBe(204)
    const { authorization } = await signIn(account)
    expect((await call('GET /v3/units', { authorization })).reply.total_records).toBe(1)
  })
})

// 59,000 ms are 59 s, which divided by 30 and cut off gives counter 1. Rounding would give 2, and
// another code.
test('the code of a secret is the one that authenticator apps show', () => {
  // The first test value of RFC 6238, with the six digits that are usual.
  expect(currentCode('GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ', 59_000)).toBe('287082')
})

/**
 * Where a rule has a limit, the row stays close to it: 501 characters against 500, page 2 where
 * there is one page. An undefined body sends none, whereas the {} of the reboot row counts as a
 * body. Somebody else's unit gets the same 404 as one that doesn't exist.
 */
const wrongCalls: [why: string, address: string, body: unknown, status: number, description: string | RegExp][] = [
  ['wrong password', 'POST /v1/sessions', { email: 'ana@example.com', password: 'rose' }, 422, /Wrong e-mail/],
  ['not moved in', 'POST /v1/sessions', { email: 'emma@example.com', password: 'sunflower' }, 401, /Not moved in/],
  ['unknown member', 'POST /v1/tokens', { token: 'x' }, 422, 'body has an unknown member "token"'],
  ['unknown query', 'GET /v3/units?sort=name', undefined, 422, 'query has an unknown member "sort"'],
  ['body where none belongs', 'POST /v2/units/204/reboot', {}, 422, 'This call takes no body'],
  [
    'another type',
    'PATCH /v2/units/204',
    { energystar_email_enabled: 1 },
    422,
    /energystar_email_enabled must be true or/,
  ],
  [
    'too long',
    'POST /v2/units/204/devices/2001/report',
    { details: 'x'.repeat(501), issues: ['other'] },
    422,
    /0 to 500/,
  ],
  [
    'no such mode',
    'PATCH /v2/devices/2002',
    { attributes: [{ name: 'mode', state: 'dry' }] },
    422,
    /mode of thermostat/,
  ],
  ['read-only', 'PATCH /v2/devices/2007', { attributes: [{ name: 'motion_binary', state: 'true' }] }, 422, /has no/],
  ['page beyond the last', 'GET /v3/units/204/amenities?page=2', undefined, 422, /must not go beyond 1/],
  ['page size of its own', 'GET /v3/units?limit=20', undefined, 422, /limit must be 100/],
  [
    'setting that the thermostat lacks',
    'POST /v2/units/204/devices/2002/resident-update-device-settings',
    { config_settings: [{ setting_label: 'led_brightness', expected_value_label: '50' }] },
    422,
    /must be those of device 2002: temperature_scale/,
  ],
  ['half an automation', 'POST /v2/units/204/automations', { name: 'Evening' }, 422, /causes must be a list/],
  [
    'schedule with a scene',
    'PATCH /v2/units/204/automations/802',
    { scene_effects: [{ scene_id: 701 }] },
    422,
    /not both/,
  ],
  ["somebody else's unit", 'GET /v1/units/311', undefined, 404, 'No such unit'],
]
test.each(wrongCalls)('refuses a wrong call: %s', async (_why, address, body, status, description) => {
  const { authorization } = await signIn(residents.ben)
  const answer = await call(address, { body, authorization })
  // Compared as a pair, so a failure shows status and description together. A plain string, like a
  // regular expression, may match anywhere in the description.
  expect([answer.status, answer.reply.errors[0].description]).toEqual([status, expect.stringMatching(description)])
})

test.each(['/api/v1/app-versions', '/api/v2/users/me'])('nobody on the way may keep the reply of %s', async (path) => {
  // Neither path is asked with a token, and the status isn't looked at: the header has to be there
  // whether the reply is a success or a refusal.
  const { headers } = await fetch(platform.url + path, { headers: appHeaders })
  expect(headers.get('cache-control')).toBe('no-store')
})

test('a call without the headers of the app is refused', async () => {
  const headers = { ...appHeaders, 'X-AppBundle': 'ios-14945' }
  expect((await call('GET /v1/app-versions', headers)).reply.errors[0].description).toMatch(/X-AppBundle/)
})

test('the upload service keeps a file, and gets nothing of the platform', async () => {
  // Sends neither token nor app headers unless told to. The content type is left to fetch, which
  // has to add the boundary between the parts of the form.
  const upload = (headers?: Record<string, string>) => {
    const body = new FormData()
    body.set('UPLOADCARE_PUB_KEY', 'key')
    body.set('content_type', 'text/plain')
    body.set('file', new Blob(['Lease']), 'lease.txt')
    return fetch(`${platform.url}/base/`, { method: 'POST', headers, body })
  }
  const { file } = await (await upload()).json()
  expect(await (await fetch(`${platform.url}/${file}/lease.txt`)).text()).toBe('Lease')
  // A token sent along makes the upload fail, so a client that gives its authorization to an
  // outside service is noticed.
  expect((await upload({ authorization: 'Bearer x' })).status).toBe(422)
})

// Null means that the header is absent. An SVG image can hold scripts, so being an image isn't
// enough, and the last type begins like a harmless one but names a second, so comparing the
// beginning isn't enough either.
test.each([
  ['image/png', null],
  ['video/mp4', null],
  ['text/html', 'attachment'],
  ['image/svg+xml', 'attachment'],
  ['image/png, text/html', 'attachment'],
])('a stored file that could bring a script is no page of the app: %s', async (type, disposition) => {
  platform.world.files.set(randomUUID(), { name: 'file', type, content: Buffer.from('<script>'), asked: 0 })
  // A Map keeps the order of insertion, so the last key is the one that was just set.
  const { headers } = await fetch(`${platform.url}/${[...platform.world.files.keys()].at(-1)}/file`)
  expect(headers.get('content-disposition')).toBe(disposition)
})

// These follow isFromHere. An app sends no origin, so the host stands in for it and passes. The
// origin "null" is a text that doesn't match, localhost.example.com fails because the pattern must
// reach the end, and in the last row the host itself is a foreign name although the connection
// arrives here.
test.each([
  ['the development server’s page', { origin: 'http://localhost:8081' }, 200],
  ['a phone’s app', {}, 200],
  ['a page of the web', { origin: 'https://www.example.com' }, 403],
  ['a page that hides where it is from', { origin: 'null' }, 403],
  ['a page whose name only begins like this machine’s', { origin: 'http://localhost.example.com' }, 403],
  ['a page whose name leads to this machine', { host: 'www.example.com:4300' }, 403],
])('%s gets %j answered by %i', async (_who, headers: Record<string, string>, status) => {
  const ask = (method: string, path: string) =>
    new Promise((resolve, reject) => {
      // Sends Host and Origin as given. The body isn't needed, so resume() lets it drain, and it
      // returns the reply, from which the status is read.
      const request = http.request(platform.url + path, { method, headers }, (reply) =>
        resolve(reply.resume().statusCode),
      )
      request.on('error', reject).end()
    })
  expect(await ask('POST', '/test/received')).toBe(status)
  expect(await ask('GET', '/terms')).toBe(status)
  // Signing in and fetching the token go without the headers under test, so a 403 here comes from
  // the upgrade itself.
  const socket = openSocket((await signIn()).authorization, { headers })
  if (status === 200) await socket
  else await expect(socket).rejects.toThrow('403')
})

describe('devices', () => {
  const lock = 2001
  const topic = `resident_unit:${units.everything}`
  // Both refs are null because a push answers no frame of the client.
  const push = (name: string, last_read_state: string) => [
    null,
    null,
    topic,
    'attribute_state',
    { device_id: lock, name, last_read_state },
  ]
  // States are texts, so a locked lock has 'true' and not true.
  const locked = (record: { attributes: { name: string; state: string }[] }) =>
    record.attributes.find(({ name }) => name === 'locked')?.state

  test('a command is answered with the old record; the push comes once the record has changed', async () => {
    const { authorization } = await signIn()
    const socket = await openSocket(authorization)
    // The reply to the join is awaited before anything changes, so the next frame can only be the
    // push.
    socket.send('1', '1', topic, 'phx_join', {})
    expect(await socket.next()).toEqual(['1', '1', topic, 'phx_reply', { status: 'ok', response: {} }])

    const unlock = { attributes: [{ name: 'locked', state: 'false' }] }
    // The reply still says 'true' for a lock that is being unlocked. A client that needs the new
    // state has to wait for the push, after which the list has it as well.
    expect(locked((await call(`PATCH /v2/devices/${lock}`, { body: unlock, authorization })).reply)).toBe('true')
    expect(await socket.next()).toEqual(push('locked', 'false'))
    const { records } = (await call(`GET /v3/units/${units.everything}/devices`, { authorization })).reply
    expect(locked(records[0])).toBe('false')

    platform.setDevice({ id: lock, conduct: 'jams' })
    await call(`PATCH /v2/devices/${lock}`, { body: unlock, authorization })
    expect(await socket.next()).toEqual(push('notifications', 'ALARM_TYPE_9_LEVEL_1'))

    // The lock has been at 'false' since the first command, so 'true' is a real change, made
    // without any call of a resident.
    platform.changeAtDevice({ id: lock, attributes: [{ name: 'locked', state: 'true' }] })
    expect(await socket.next()).toEqual(push('locked', 'true'))
  })

  test('the activity tells in words what a device did', () => {
    // Read anew at each use, because the newest entry stands first and each change puts another
    // one there.
    const activity = () => platform.world.units.find(({ id }) => id === units.devices)?.activity[0]
    platform.changeAtDevice({ id: 3103, attributes: [{ name: 'mode', state: 'emergency_heat' }] })
    // The event is the plain 'heat'; that it was emergency heat is told by the description alone.
    expect(activity()).toMatchObject({ event: 'heat', description: 'Upstairs was set to emergency heat' })
    platform.changeAtDevice({ id: 3117, attributes: [{ name: 'siren_active', state: 'true' }] })
    expect(activity()).toMatchObject({ event: 'triggered', description: 'Hall Siren is sounding' })
  })

  test('an open door triggers the armed alarm', async () => {
    const { authorization } = await signIn()
    const system = `/v2/units/${units.everything}/security-system`
    // Arming comes before the door opens, as it is the opening under an armed system that is
    // tested.
    await call(`PATCH ${system}`, { body: { status: 'armed' }, authorization })
    platform.changeAtDevice({ id: 2006, attributes: [{ name: 'contact_broken', state: 'true' }] })
    expect((await call(`GET ${system}`, { authorization })).reply.status).toBe('triggered')
  })
})

test('a reboot takes the hub offline and back, and says so once its record has changed', async () => {
  const { authorization } = await signIn()
  const socket = await openSocket(authorization)
  // The hub's status comes on the topic with "v2" in it, while the changes of devices above come
  // on the one without.
  const topic = `resident_unit:v2:${units.everything}`
  socket.send('1', '1', topic, 'phx_join', {})
  await socket.next()

  expect((await call(`POST /v2/units/${units.everything}/reboot`, { authorization })).status).toBe(204)
  expect(await socket.next()).toEqual([null, null, topic, 'hub_online_status', { online: false }])
  expect(await socket.next()).toEqual([null, null, topic, 'hub_online_status', { online: true }])
  // Asked right after the push and without a further wait, which works because the record changes
  // before the push goes out.
  expect((await call('GET /v2/hubs/5204', { authorization })).reply.online).toBe(true)
})

describe('guests', () => {
  const guest = { first_name: 'Mia', last_name: 'Novak', email: 'mia@example.com' }
  // Gives a guest whose code works on Tuesdays between two times, written as hours, minutes and
  // seconds. Tests vary the times to meet or break the rules.
  const recurring = (start: string, end: string) => ({
    ...guest,
    activation_type: 'recurring',
    recurring_repeat_on: ['Tuesday'],
    recurring_start_time: start,
    recurring_end_time: end,
  })
  const create = async (body: object) =>
    call('POST /v2/units/204/resident-guest-access-codes', { ...(await signIn()), body })
  // Guests are listed with the newest last, unlike activity, comments and notifications.
  const readLast = async () => (await call('GET /v2/units/204/access', await signIn())).reply.guests.at(-1)

  test('a new code reaches the lock, and a changed one does unless the lock refuses', async () => {
    expect((await create(recurring('09:00:00', '12:00:00'))).status).toBe(204)
    const { id, access } = await readLast()
    expect(access.pin_codes).toMatchObject([{ recurring_end_time: '12:00:00', devices: [{ status: 'add_success' }] }])

    platform.setDevice({ id: 2001, conduct: 'refuses' })
    const body = { ...recurring('09:00:00', '13:00:00'), first_name: 'Maya', phone: '' }
    // The call succeeds although the lock refuses. The record takes the new end, 13:00:00, and the
    // failure shows only in the status of the device, so a client must read that to know what the
    // lock really holds.
    expect((await call(`PATCH /v1/hubs/5204/devices/2001/codes/${id}`, { ...(await signIn()), body })).status).toBe(204)
    expect(await readLast()).toMatchObject({
      first_name: 'Maya',
      access: { pin_codes: [{ recurring_end_time: '13:00:00', devices: [{ status: 'replace_failure' }] }] },
    })
  })

  // From 09:00 to 21:01 are 12 hours and 1 minute, one minute too many. The last row needs at
  // least two permanent guests in the seeded unit, since the limit is set to 2 below.
  test.each([
    ['longer than the community allows', recurring('09:00:00', '21:01:00'), /12 hours at most/],
    ['ending before it starts', recurring('09:00:00', '08:00:00'), /end after it starts/],
    ['one guest too many', { ...guest, activation_type: 'permanent' }, /No more permanent guests/],
  ])('refuses a code: %s', async (_why, body, reason) => {
    // Written straight into the world; units[0] has to be the unit that create posts to, or the
    // limit would have no effect here.
    Object.assign(platform.world.units[0]?.accessConfig ?? {}, { max_permanent_codes: 2 })
    expect((await create(body)).reply.errors[0].description).toMatch(reason)
  })
})

test('a delivery code works at once, as long as the community allows one more', async () => {
  const { authorization } = await signIn()
  // Called twice: the seeded unit has room for just one more code, so the first call succeeds and
  // the second is refused.
  const create = () => call('POST /v2/units/204/building-access-codes', { authorization })
  const { reply } = await create()
  expect((await call('GET /v2/units/204/access', { authorization })).reply.delivery).toContainEqual(reply)
  expect((await create()).reply.errors[0].description).toBe('No more delivery codes are allowed')
})

describe('service requests', () => {
  const all = '/v2/units/204/service-requests'
  // A request that is accepted as it stands. The refusals further down change one member each, so
  // that member must be the reason.
  const faucet = {
    workspace_id: 'work-order',
    category_id: 'plumbing',
    subcategory_id: 'plumbing-faucet',
    objective_text: 'It drips',
    is_emergency: false,
    entry_permission: 'anytime',
    entry_instructions: '',
    photos: [{ binary: Buffer.from('Faucet').toString('base64'), content_type: 'image/png' }],
    appt_pref_local_date: '2030-01-08',
    appt_pref_timeframe: 'morning',
  }

  test('a request is filed, changed, closed by the staff, rated and opened again', async () => {
    const { authorization } = await signIn()
    const { service_request: filed } = (await call(`POST ${all}`, { authorization, body: faucet })).reply
    expect((await call(`GET ${all}?page=1&state=open`, { authorization })).reply.records[0]).toEqual(filed)
    expect(await (await fetch(filed.objective_media[0].full.url)).text()).toBe('Faucet')

    const one = `${all}/${filed.service_request_id}`
    // The rev says which state of the record the change is based on. Each change gives a new one,
    // so sending this same body again is refused with 409 and can't overwrite what came in
    // between.
    const body = { rev: filed.rev, appt_pref_local_date: null, appt_pref_timeframe: null }
    const { service_request: changed } = (await call(`PATCH ${one}`, { authorization, body })).reply
    // Calls name the date appt_pref_local_date, but the record has it as appt_pref_loc_date.
    expect(changed).toMatchObject({ appt_pref_loc_date: null, appt_pref_timeframe: null })
    expect((await call(`PATCH ${one}`, { authorization, body })).status).toBe(409)

    platform.answerServiceRequest({ id: filed.service_request_id, text: 'On my way' })
    await call(`POST ${one}/comments`, { authorization, body: { text: 'Thanks' } })
    const { records } = (await call(`GET ${one}/comments`, { authorization })).reply
    expect(records.map(({ text }: { text: string }) => text)).toEqual(['Thanks', 'On my way'])

    platform.closeServiceRequest({ id: filed.service_request_id })
    const closed = (await call(`GET ${one}`, { authorization })).reply.service_request
    expect(closed).toMatchObject({ is_open: false, can_rate: true, can_reopen: true })
    const news = (await call('GET /v1/resident-notifications?is_read=false', { authorization })).reply.records
    // Newest first. The resident's own comment, "Thanks", was made between these two events and
    // brings no notification.
    expect(news.slice(0, 2).map(({ event_type }: { event_type: string }) => event_type)).toEqual([
      'service-request-complete',
      'service-request-note-create',
    ])

    const rating = { rating: 10, feedback: '--', rev: closed.rev }
    const { service_request: rated } = (await call(`POST ${one}/rate`, { authorization, body: rating })).reply
    expect(rated).toMatchObject({ can_rate: false, rating: { rating: 10 } })
    // Takes the rev from the rating's reply, as rating changed the record. Opening again also
    // clears the rating and who completed the request.
    const reopened = (await call(`POST ${one}/reopen`, { authorization, body: { rev: rated.rev } })).reply
    expect(reopened.service_request).toMatchObject({ is_open: true, rating: null, completed_by: null })
  })

  test('a leak opens a request, and the resident who calls it a false alarm closes it', async () => {
    const { authorization } = await signIn()
    const newest = async () => (await call(`GET ${all}?page=1`, { authorization })).reply.records[0]
    platform.changeAtDevice({ id: 2008, attributes: [{ name: 'leak', state: 'true' }] })
    const { custom_data } = (await call('GET /v1/resident-notifications', { authorization })).reply.records[0]
    expect(custom_data).toMatchObject({ device_id: 2008 })
    // The id comes from the notification about the leak, not from the list of requests; the order
    // can be answered twice, and the second answer closes the request.
    const order = `PATCH /v1/units/${units.everything}/work-orders/${custom_data.work_order_id}`
    await call(order, { authorization, body: { false_alarm: false } })
    expect(await newest()).toMatchObject({ subcategory_id: 'plumbing-leak', is_open: true })
    await call(order, { authorization, body: { false_alarm: true, comments: 'Spilled' } })
    expect(await newest()).toMatchObject({ subcategory_id: 'plumbing-leak', is_open: false })
  })

  // The first row keeps the plumbing subcategory under another category, and the second drops the
  // timeframe but keeps the date.
  test.each([
    ['a subcategory of another category', { category_id: 'appliances' }, /subcategory/],
    ['half an appointment', { appt_pref_timeframe: null }, /both or neither/],
    ['urgent where that is switched off', { is_emergency: true }, /urgent/],
  ])('refuses a request: %s', async (_why, changes, reason) => {
    const { reply } = await call(`POST ${all}`, { ...(await signIn()), body: { ...faucet, ...changes } })
    expect(reply.errors[0].description).toMatch(reason)
  })
})

describe('socket', () => {
  test('joins, leaves, beats and refuses as the protocol has it', async () => {
    const { authorization } = await signIn(residents.ben)
    const socket = await openSocket(authorization)
    // Takes the next frame for the answer, so pushes that are due have to be read before asking
    // again.
    const ask = (...frame: unknown[]) => {
      socket.send(...frame)
      return socket.next()
    }
    const ok = { status: 'ok', response: {} }
    expect(await ask(null, '1', 'phoenix', 'heartbeat', {})).toEqual([null, '1', 'phoenix', 'phx_reply', ok])
    // Unit 311 isn't one of this resident's, so the join is answered with an error and the
    // connection stays open. Key 4 is the payload's place in the frame.
    expect(await ask('2', '2', 'resident_unit:311', 'phx_join', {})).toMatchObject({ 4: { status: 'error' } })

    const topic = 'two_factor_auth'
    expect(await ask('3', '3', topic, 'phx_join', {})).toEqual(['3', '3', topic, 'phx_reply', ok])
    expect(await ask('3', '4', topic, 'eligibility', {})).toEqual(['3', '4', topic, 'phx_reply', ok])
    // Two frames follow the question: first the bare reply, then a push with the secret.
    // Activating goes the same way, and the code must be made from this secret.
    const { secret } = ((await socket.next()) as [null, null, string, string, { secret: string }])[4]
    await ask('3', '5', topic, 'activate', { secret, token: currentCode(secret) })
    expect(await socket.next()).toMatchObject({ 3: 'activate_results', 4: { recovery_codes: { length: 10 } } })
    const { email, password } = residents.ben
    expect((await call('POST /v1/sessions', { body: { email, password } })).reply.data).toHaveProperty('tfa_api_token')

    expect(await ask('3', '6', topic, 'phx_leave', {})).toEqual(['3', '6', topic, 'phx_reply', ok])
    // The closing frame carries the ref of the join, 3, and not that of the leave, 6.
    expect(await socket.next()).toEqual(['3', '3', topic, 'phx_close', {}])
    expect(await ask('3', '7', topic, 'eligibility', {})).toMatchObject({ 4: { status: 'error' } })

    // The same topic is joined twice on one connection. The join ref tells the two apart: leaving
    // 8 closes that one, and 9 still gets its answers.
    await ask('8', '8', topic, 'phx_join', {})
    await ask('9', '9', topic, 'phx_join', {})
    await ask('8', '10', topic, 'phx_leave', {})
    expect(await socket.next()).toEqual(['8', '8', topic, 'phx_close', {}])
    expect(await ask('9', '11', topic, 'eligibility', {})).toEqual(['9', '11', topic, 'phx_reply', ok])

    platform.refuseSockets({ refuse: true })
    platform.dropSockets()
    await socket.closed
    // The token is still given out over HTTP; it is the upgrade that meets the 503.
    await expect(openSocket(authorization)).rejects.toThrow('503')
  })

  test('a token lets in once', async () => {
    const { reply } = await call('POST /v1/authentication/websocket-token', await signIn())
    // Uses one token for both tries, which openSocket can't do, as it fetches a new one each time.
    const open = () =>
      new Promise((resolve, reject) => {
        const address = `${platform.url.replace('http', 'ws')}/socket/websocket?token=${reply.token}&vsn=2.0.0`
        new WebSocket(address).on('open', resolve).on('error', reject)
      })
    await open()
    await expect(open()).rejects.toThrow('403')
  })

  test('what is no frame ends its connection, and nothing else', async () => {
    const { authorization } = await signIn()
    // In turn: no JSON, a binary message, a payload that is a list, and a well-formed join of an
    // unknown topic. Each ends its connection, so the loop opens a new one every time.
    const wrong = [
      'é'.repeat(200),
      Buffer.from('[]'),
      '[null,"1","phoenix","heartbeat",[]]',
      '["1","2","x","phx_join",{}]',
    ]
    for (const message of wrong) {
      const socket = await openSocket(authorization)
      socket.sendRaw(message)
      expect(await socket.closed).toBe(1007)
    }

    const { reply } = await call('POST /v1/authentication/websocket-token', { authorization })
    const { hostname, port } = new URL(platform.url)
    // Writes the handshake by hand over plain TCP, which allows a path that is no valid address
    // and, later, bytes that a WebSocket client wouldn't send.
    const upgrade = async (path: string, status: string) => {
      const connection = connect(Number(port), hostname)
      const key = 'Sec-WebSocket-Version: 13\r\nSec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==\r\n'
      connection.write(
        `GET ${path} HTTP/1.1\r\nHost: localhost\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n${key}\r\n`,
      )
      expect(String((await once(connection, 'data'))[0])).toContain(status)
      return connection
    }
    await upgrade('//', '404')
    const connection = await upgrade(`/socket/websocket?token=${reply.token}&vsn=2.0.0`, '101')
    connection.write(Buffer.from([0xff, 0xff])) // No kind of frame has these bits.
    await once(connection, 'close')
  })
})

describe('test controls', () => {
  test('a fresh world has nothing of the old one, and lets nobody wait for it', async () => {
    const thermostat = () => platform.world.units[0]?.devices.find(({ type }) => type === 'thermostat')
    // A copy is needed: the lines below change these very records, and the comparison at the end
    // would otherwise be with the changed ones. The thermostat's change goes deep into a nested
    // list, so it would show up if two worlds shared their seed.
    const seeded = structuredClone({
      device: thermostat()?.configuration,
      access: platform.world.units[0]?.accessConfig,
    })
    thermostat()?.configuration[0]?.value.unshift(0)
    Object.assign(platform.world.units[0]?.accessConfig ?? {}, { max_permanent_codes: 0 })
    platform.addFault({ on: 'GET *', delay: 60_000 })
    // The expectation is attached before the call fails, so the rejection never goes unhandled.
    const waiting = expect(call('GET /v1/app-versions')).rejects.toThrow()
    // The call has to be in the old world before that is replaced, or the new one would simply
    // answer it. Waiting for setImmediate lets the server's events run between the looks.
    while (!platform.received().length) await new Promise(setImmediate)

    platform.freshWorld()
    await waiting
    expect({ device: thermostat()?.configuration, access: platform.world.units[0]?.accessConfig }).toEqual(seeded)
  })

  test('faults fail, malform and lose replies as often as asked, and leave other calls alone', async () => {
    const { authorization } = await signIn()
    // Hides the imported units within this test.
    const units = () => call('GET /v3/units', { authorization })
    // One fault applies to each call, in the order of adding. With times: 1 the first three are
    // used up by the first three calls, and the last, without times, would go on until it is
    // cleared. Four spoiled calls and the one after clearing make the 5 at the end.
    platform.addFault({ on: 'GET /v3/units', times: 1, status: 503 })
    platform.addFault({ on: 'GET /v3/*', times: 1, change: { 'records.0.id': 'x' }, remove: ['records.1.hub_id'] })
    platform.addFault({ on: 'GET /v3/units', times: 1, cutOff: true })
    platform.addFault({ on: 'GET /v3/units', noReply: true })

    expect((await units()).status).toBe(503)
    const { records } = (await units()).reply
    expect(records[0].id).toBe('x')
    expect(records[1]).not.toHaveProperty('hub_id')
    await expect(units()).rejects.toThrow()
    await expect(units()).rejects.toThrow()
    expect((await call('GET /v1/users/me', { authorization })).status).toBe(200)
    platform.clearFaults()
    expect((await units()).status).toBe(200)
    expect(platform.received({ on: 'GET /v3/units' })).toHaveLength(5)
  })

  test('work over HTTP, too', async () => {
    // The name of a control is the last part of the path, and the body is its one argument;
    // neither token nor app headers are needed.
    const control = async (name: string, argument: unknown) => {
      const headers = { 'content-type': 'application/json' }
      return fetch(`${platform.url}/test/${name}`, { method: 'POST', headers, body: JSON.stringify(argument) })
    }
    const { authorization } = await signIn()
    expect((await control('freshWorld', { devices: 200 })).status).toBe(200)
    // The fresh world knows nothing of earlier sessions, so the old token fails and the next call
    // signs in again.
    expect((await call('GET /v1/users/me', { authorization })).status).toBe(401)
    const devices = await call(`GET /v3/units/${units.everything}/devices`, await signIn())
    expect(devices.reply.records).toHaveLength(200)
    expect((await control('noSuchControl', {})).status).toBe(404)
  })
})
