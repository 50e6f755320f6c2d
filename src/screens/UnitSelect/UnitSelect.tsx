import { Button, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenFoot } from '../../components/ScreenFoot'
import { useUnitsQuery } from '../../hooks/units'
import { useLogout } from '../../utils/authentication'
import { useErrorBanner } from '../../utils/banners'
import { setCurrentUnit, toUnitInfo, type UnitListEntry } from '../../utils/units'
import { localeStrings } from './strings'
import { UnitSelectList } from './UnitSelectList'

/** For a resident with several units, or with none. */
export function UnitSelect() {
  const { top, bottom } = useSafeAreaInsets()
  const { colors } = useTheme()
  const { data: units, isLoading } = useUnitsQuery()
  const { mutate: logOut } = useLogout()
  const { showError, withdrawError } = useErrorBanner('unit-choice')
  const hasNone = !isLoading && !units.length

  const choose = (unit: UnitListEntry) => {
    withdrawError()
    setCurrentUnit(toUnitInfo(unit)).catch(() => showError())
  }
  return (
    <View
      style={{ flex: 1, paddingTop: top, paddingBottom: hasNone ? 0 : bottom, backgroundColor: colors.pageBackground }}
    >
      <UnitSelectList onSelect={choose} />
      {hasNone && (
        <ScreenFoot>
          <Button onPress={() => logOut()}>{localeStrings.log_out}</Button>
        </ScreenFoot>
      )}
    </View>
  )
}
