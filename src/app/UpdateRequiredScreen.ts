import { useSession } from '../utils/authentication'
// By its file: the entry brings the screen along, which loads on first use.
import { isUpdateRequired } from '../screens/UpdateRequired/isUpdateRequired'
import { lazyScreen } from './lazyScreen'

export const UpdateRequired = lazyScreen(() => import('../screens/UpdateRequired'), 'UpdateRequired')

/** The platform no longer serves this version. */
export const useIsUpdateRequired = () => isUpdateRequired(useSession().appVersions)
