/*
 * Draws the phones' icons and splash art from the app's mark into src/assets/icons:
 *
 *   npx tsx scripts/icons.ts
 */
import { chromium as playwright } from '@playwright/test'
import { mkdirSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { houseOutline } from '../packages/icons/src/houseOutline'
import { createDerivedColors } from '../packages/tokens/src/colors/palette'
import { chromium } from './chromium'

const { gray050, gray900, turquoise500, white } = createDerivedColors('light')
const folder = resolve(__dirname, '../src/assets/icons')

interface Picture {
  house: string
  door?: string
  /** Absent: transparent. */
  ground?: string
  /** Of the mark's square, as a part of the picture. */
  scale: number
}

/** Android cuts its pictures to shapes of the phone's choice, which leave at least a circle of 66 in 108. */
const inSafeZone = 0.56

const pictures: Record<string, Picture> = {
  icon: { house: white, door: turquoise500, ground: gray900, scale: 0.76 },
  'android-foreground': { house: white, door: turquoise500, scale: inSafeZone },
  'android-monochrome': { house: white, scale: inSafeZone },
  // Android takes only its shape.
  notification: { house: white, scale: 1 },
  'splash-light': { house: gray900, door: turquoise500, scale: 1 },
  'splash-dark': { house: gray050, door: turquoise500, scale: 1 },
}

const SIZE = 1024

function draw({ house, door = house, ground, scale }: Picture) {
  const [walls, opening] = houseOutline
  const margin = (256 / scale - 256) / 2
  const box = [-margin, -margin, 256 / scale, 256 / scale].join(' ')
  return `<body style="margin:0;background:${ground ?? 'transparent'}">
    <svg width="${SIZE}" height="${SIZE}" viewBox="${box}" style="display:block"
      fill="none" stroke-width="16" stroke-linecap="round" stroke-linejoin="round">
      <path d="${walls}" stroke="${house}" /><path d="${opening}" stroke="${door}" />
    </svg>`
}

async function drawAll() {
  mkdirSync(folder, { recursive: true })
  const browser = await playwright.launch({ executablePath: chromium() })
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } })
  for (const [name, picture] of Object.entries(pictures)) {
    await page.setContent(draw(picture))
    await page.screenshot({ path: join(folder, `${name}.png`), omitBackground: !picture.ground })
  }
  await browser.close()
}

void drawAll()
