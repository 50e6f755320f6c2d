import { usePressEsc } from '@habitra/hooks'
import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { CloseButton } from '../../components/BottomDrawer'
import { FrostedGlassBackground } from '../../components/FrostedGlassBackground'
import type { RouteParams, StackNavigation } from '../../components/navigation'
import { useErrorBanner } from '../../utils/banners'
import { setCurrentUnit, toUnitInfo, useUnitId, type UnitListEntry } from '../../utils/units'
import { UnitSelectList } from '../UnitSelect'

const dashboard = {
  name: 'TabNavigator',
  params: { screen: 'HomeNavigator', params: { screen: 'Dashboard' } },
} as const

/** Opens over the current screen. Choosing another unit leads to its dashboard. */
export default function ChangeUnit() {
  const { colorByMode } = useTheme()
  const { top } = useSafeAreaInsets()
  const { reset } = useNavigation<StackNavigation<RouteParams>>()
  const currentId = useUnitId()
  const { showError, withdrawError } = useErrorBanner('unit-choice')
  const close = useCloseScreen()
  usePressEsc(true, close)

  const choose = async (unit: UnitListEntry) => {
    withdrawError()
    if (unit.id === currentId) return close()
    try {
      if (await setCurrentUnit(toUnitInfo(unit))) reset({ routes: [dashboard] })
    } catch {
      showError()
    }
  }

  return (
    <View style={{ flex: 1 }}>
      <FrostedGlassBackground
        modal
        blurAmount={5}
        backgroundColor={colorByMode('white', 'gray925')}
        removeOverlay={getPhoneSystem() === 'ios'}
      />
      <View style={{ flex: 1, paddingTop: top, paddingBottom: 100 }}>
        <UnitSelectList onSelect={choose} />
        <CloseButton size="small" onPress={close} />
      </View>
    </View>
  )
}
