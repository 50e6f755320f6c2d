import { OpenSans_300Light } from '@expo-google-fonts/open-sans/300Light'
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular'
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold'
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold'
import { Rubik_600SemiBold } from '@expo-google-fonts/rubik/600SemiBold'
import { loadAsync } from 'expo-font'
import { Platform } from 'react-native'
import type { LoadFonts } from './types'

export const loadFonts: LoadFonts = () =>
  loadAsync({
    'OpenSans-Light': OpenSans_300Light,
    'OpenSans-Regular': OpenSans_400Regular,
    'OpenSans-SemiBold': OpenSans_600SemiBold,
    'OpenSans-Bold': OpenSans_700Bold,
    [Platform.OS === 'ios' ? 'Rubik-SemiBold' : 'RubikSemiBold']: Rubik_600SemiBold,
  })
