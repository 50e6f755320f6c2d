import { View } from 'react-native'
import { useTimedOut } from '../../hooks/useTimedOut'
import { Loading } from '../SendingCover'

/** Stands for a screen whose code is long in coming: without it, a slow network shows an empty page. */
export const LateSign = () =>
  useTimedOut(true, 1000) && (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Loading />
    </View>
  )
