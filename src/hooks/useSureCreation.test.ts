import { renderHook } from '@testing-library/react-native'
import { useSureCreation } from './useSureCreation'

test('however often it is tried under whatever name, one record is made', async () => {
  const stored = [{ id: 1, name: 'Evening' }]
  /** The platform does as it is asked, but its replies get lost. */
  const lose = () => Promise.reject<(typeof stored)[number]>(new Error('Network Error'))
  const create = jest.fn((name: string) => {
    stored.push({ id: stored.length + 1, name })
    return lose()
  })
  const update = jest.fn((id: number, name: string) => {
    stored.splice(id - 1, 1, { id, name })
    return lose()
  })
  const readAll = jest.fn(async () => [...stored]).mockRejectedValueOnce(new Error('Network Error'))
  const { result } = renderHook(() => useSureCreation())
  const save = (name: string) =>
    result.current({
      name,
      create: () => create(name),
      update: (id) => update(id, name),
      readAll,
      known: [...stored],
    })

  for (const name of ['Evening', 'Night']) await expect(save(name)).rejects.toThrow('Network Error')
  update.mockImplementation(async (id, name) => ({ id, name }))
  await expect(save('Late night')).resolves.toEqual({ id: 2, name: 'Late night' })
  expect(create).toHaveBeenCalledTimes(1)
})

test('a first try that the platform carries out late is found by the third', async () => {
  const stored: { id: number; name: string }[] = []
  const create = jest.fn(() => Promise.reject(new Error('Network Error')))
  const { result } = renderHook(() => useSureCreation())
  const save = (name: string) =>
    result.current({
      name,
      create,
      update: async (id) => ({ id, name }),
      readAll: async () => [...stored],
      known: [],
    })
  for (const name of ['Evening', 'Night']) await expect(save(name)).rejects.toThrow('Network Error')
  stored.push({ id: 5, name: 'Evening' })
  await expect(save('Night')).resolves.toEqual({ id: 5, name: 'Night' })
  expect(create).toHaveBeenCalledTimes(2)
})
