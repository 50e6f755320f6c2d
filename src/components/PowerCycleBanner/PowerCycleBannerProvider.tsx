import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import { PowerCycleBanner } from './PowerCycleBanner'

const PowerCycleBannerContext = createContext({
  /** The dashboard reports here whether it is on screen: the banner shows only then. */
  setOnHomeDashboard: (_isOn: boolean) => {},
  /** How much of the dashboard's foot the banner covers. */
  bannerHeight: 0,
})

export const usePowerCycleBannerContext = () => useContext(PowerCycleBannerContext)

/** Announces locks that need a power cycle, one at a time, over the home dashboard. */
export function PowerCycleBannerProvider({ children }: PropsWithChildren) {
  const [isOnHomeDashboard, setOnHomeDashboard] = useState(false)
  const [bannerHeight, setBannerHeight] = useState(0)
  return (
    <PowerCycleBannerContext value={{ setOnHomeDashboard, bannerHeight }}>
      {children}
      {isOnHomeDashboard && <PowerCycleBanner onHeightChange={setBannerHeight} />}
    </PowerCycleBannerContext>
  )
}
