import { AxiosError } from 'axios'
import { writeSurely } from './sureWrites'

test('a save without a reply ends soon, also when nobody can tell what has become of it', async () => {
  jest.useFakeTimers()
  const lost = new AxiosError('Network Error', AxiosError.ETIMEDOUT)
  const read = jest.fn(() => new Promise<undefined>(() => undefined))
  const end = expect(writeSurely({ write: () => Promise.reject(lost), read })).rejects.toBe(lost)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(read).toHaveBeenCalled()
  await end
})
