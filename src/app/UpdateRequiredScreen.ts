import { lazyScreen } from '../components/LateScreen'
import { useSession } from '../utils/authentication'
// Not by its entry, which would load the screen, too.
import { isUpdateRequired } from '../screens/UpdateRequired/isUpdateRequired'

export const UpdateRequired = lazyScreen(() => import('../screens/UpdateRequired'), 'UpdateRequired')

/** The platform no longer serves this version. */
export const useIsUpdateRequired = () => isUpdateRequired(useSession().appVersions)
