import { renderHook } from '@testing-library/react-native'
import { useSureCreation } from './useSureCreation'

test('a second try changes what the first one has made unseen', async () => {
  const stored = [{ id: 1, name: 'Evening' }]
  const update = jest.fn(async (id: number) => ({ id, name: 'Night' }))
  const create = jest.fn(async () => {
    stored.push({ id: 2, name: 'Evening' })
    throw new Error('Network Error')
  })
  const readAll = jest.fn(async () => [...stored]).mockRejectedValueOnce(new Error('Network Error'))
  const { result } = renderHook(() => useSureCreation())

  const first = { create, update, readAll, name: 'Evening', known: [...stored] }
  await expect(result.current(first)).rejects.toThrow('Network Error')
  // By now the list has been read again.
  await expect(result.current({ ...first, name: 'Night', known: [...stored] })).resolves.toEqual({
    id: 2,
    name: 'Night',
  })
  expect(create).toHaveBeenCalledTimes(1)
})
