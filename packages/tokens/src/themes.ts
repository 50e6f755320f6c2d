import { createTheme } from './createTheme'

export const corvel = createTheme({ name: 'corvel' })
export const habitra = createTheme({ name: 'habitra' })
export const zenthic = createTheme({ name: 'zenthic' })

export const themes = { corvel, zenthic, habitra }
