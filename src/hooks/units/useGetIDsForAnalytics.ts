import { useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { groupIdAtom, orgIdAtom } from '../../app/store/atoms/analytics'
import { useCurrentUnitListType } from './queries'

const toText = (id: number | undefined) => (id === undefined ? undefined : String(id))

/** Keeps what every analytics event tells about the unit in step with the current one. */
export function useGetIDsForAnalytics() {
  const unit = useCurrentUnitListType()
  const setGroupId = useSetAtom(groupIdAtom)
  const setOrgId = useSetAtom(orgIdAtom)

  useEffect(() => {
    setGroupId(toText(unit?.group_id))
    setOrgId(toText(unit?.group.organization_id))
  }, [unit, setGroupId, setOrgId])
}
