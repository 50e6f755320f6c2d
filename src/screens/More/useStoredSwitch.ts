import { useToldMutation } from '../../hooks/useToldMutation'

/**
 * For what the phone stores: the switch moves at once, and goes back when its new position can't be stored, of which a
 * banner tells. The mutations of the platform's records tell of a failure themselves.
 */
export function useStoredSwitch(stored: boolean | undefined, store: (on: boolean) => Promise<unknown>) {
  const { mutate, isPending, variables } = useToldMutation({
    subject: 'setting',
    mutationFn: store,
  })
  return { value: isPending ? variables : stored, disabled: isPending, onValueChange: (on: boolean) => mutate(on) }
}
