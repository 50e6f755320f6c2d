import { useMutation } from '@tanstack/react-query'
import { useErrorBanner } from '../../utils/banners'

/**
 * For what the phone stores: the switch moves at once, and goes back when its new position can't be stored, of which a
 * banner tells. The mutations of the platform's records tell of a failure themselves.
 */
export function useStoredSwitch(stored: boolean | undefined, store: (on: boolean) => Promise<unknown>) {
  const { showError, withdrawError } = useErrorBanner()
  const { mutate, isPending, variables } = useMutation({
    mutationFn: store,
    onMutate: () => withdrawError(),
    onError: () => showError(),
  })
  return { value: isPending ? variables : stored, disabled: isPending, onValueChange: (on: boolean) => mutate(on) }
}
