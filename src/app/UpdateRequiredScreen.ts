import { useSession } from '../utils/authentication'
// Not by its entry, which would load the screen, too.
import { isUpdateRequired } from '../screens/UpdateRequired/isUpdateRequired'
import { lazyScreen } from './lazyScreen'

export const UpdateRequired = lazyScreen(() => import('../screens/UpdateRequired'), 'UpdateRequired')

/** The platform no longer serves this version. */
export const useIsUpdateRequired = () => isUpdateRequired(useSession().appVersions)
