interface HelpCenterItem {
  /** The service's ids of its content. */
  intercomIds: readonly string[]
  intercomType: 'article' | 'collection' | 'helpCenter'
}

export const helpCenterItems = {
  deviceControls: { intercomIds: ['70001'], intercomType: 'collection' },
  hubTroubleshooting: { intercomIds: ['70002'], intercomType: 'collection' },
  automationsScenesAndSchedules: { intercomIds: ['70003'], intercomType: 'collection' },
  allArticles: { intercomIds: ['70000'], intercomType: 'helpCenter' },
  accessDoors: { intercomIds: ['70004'], intercomType: 'collection' },
  hubAndNetwork: { intercomIds: ['70005'], intercomType: 'collection' },
  appSettings: { intercomIds: ['70006'], intercomType: 'collection' },
  findHub: { intercomIds: ['80001'], intercomType: 'article' },
  lowBatteryLockYale: { intercomIds: ['80002'], intercomType: 'article' },
  lowBatteryThermostatT6: { intercomIds: ['80003'], intercomType: 'article' },
} as const satisfies Record<string, HelpCenterItem>

export type ArticleKey = keyof typeof helpCenterItems

/** What the help centre can be opened at. */
export const Articles = Object.fromEntries(Object.keys(helpCenterItems).map((key) => [key, key])) as {
  [Key in ArticleKey]: Key
}
