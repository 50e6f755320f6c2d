/*
 * Checks that toSafeJson hides secrets wherever they may sit, in nested objects, lists, JSON
 * inside a text and addresses, and that it keeps what is harmless. The results are parsed before
 * they are compared, so the spacing and order of the JSON do not matter in the table.
 */
import { AxiosError, AxiosHeaders } from 'axios'
import { toSafeJson } from './toSafeJson'

/**
 * Holds secrets in a header and in the body, so the failed request passes only if nothing but its
 * message comes out.
 */
const config = { headers: new AxiosHeaders({ Authorization: 'Bearer hidden' }), data: '{"password":"hidden"}' }

test.each([
  [
    'what a form has sent',
    { variables: { current_password: 'hidden', first_name: 'Ana' } },
    { variables: { current_password: '***', first_name: 'Ana' } },
  ],
  ['a failed request', { error: new AxiosError('Refused', '403', config) }, { error: 'Refused' }],
  [
    'the key of a query, also as the cache names it',
    { queryKey: [{ token: 'hidden' }], queryHash: '[{"token":"hidden"}]' },
    { queryKey: [{ token: '***' }], queryHash: '[{"token":"***"}]' },
  ],
  ['a filter for calls', { custom_data: { token: ['hidden'] } }, { custom_data: { token: ['***'] } }],
  ['the code of the support chat', { intercom_auth_code: 'hidden' }, { intercom_auth_code: '***' }],
  ['the password of a network', { resident_psk: 'hidden' }, { resident_psk: '***' }],
  ['a signed address', 'https://a.example/1?X-Token=hidden&at=2', 'https://a.example/1?X-Token=***&at=2'],
  ['a door code stays', { code: '4711' }, { code: '4711' }],
])('%s', (_what, held, shown) => {
  expect(JSON.parse(toSafeJson(held))).toEqual(shown)
})

test('what holds itself ends', () => {
  const held: Record<string, unknown> = { name: 'a' }
  // The object is met again inside its own list, where JSON writes undefined as null.
  held.self = [held]
  expect(toSafeJson(held)).toBe('{"name":"a","self":[null]}')
})
