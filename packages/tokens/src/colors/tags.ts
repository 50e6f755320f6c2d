import { colorAliases, colorComponentAliases, colorGlobals } from './names'

/** Which names each tag files. A capital begins a later word of a name. */
const patterns = {
  grayscale: /^(white|gray\d+|black|mutedBackgroundGrayscale)$/,
  brand: /^(primary|secondary|tertiary|externalLinks)/,
  backgrounds: /Background|Backdrop|^(background|neutral|raisedSurfaces)/,
  text: /Text|^(text|link$|externalLinks|(amber|blue|brown|green)Primary$)/,
  icons: /Icon|Adornment(?!Stroke)|^icon/,
  placeholders: /^skeleton/,
  borders: /Border|(?<!Vector)Stroke|Divider|^(border|stroke)/,
  symbolic: /^(success|error|warning|info|knowledge)/,
  disabled:
    /^(?!buttonText|buttonIcon|filterControlApplyButtonText|sliderDisabledHandle|switchDisabledBackground).*Disabled|^disabled/,
  container: /Container/,
  links: /^(link$|externalLinks)/,
  inputs: /^input/,
  muted: /Muted|^(muted|filterMenuItemHoverBackground$)/,
}

const layers = { globals: colorGlobals, aliases: colorAliases, components: colorComponentAliases }

export type ColorTagName = keyof typeof layers | keyof typeof patterns

export const colorTagNames = [...Object.keys(layers), ...Object.keys(patterns)] as readonly ColorTagName[]

/** The tags of each colour, by its name. */
export const colorTags: Readonly<Record<string, readonly ColorTagName[]>> = Object.fromEntries(
  [...colorGlobals, ...colorAliases, ...colorComponentAliases].map((name) => [
    name,
    colorTagNames.filter((tag) => isTagged(name, tag)),
  ]),
)

function isTagged(name: string, tag: ColorTagName) {
  return tag in layers
    ? layers[tag as keyof typeof layers].includes(name)
    : patterns[tag as keyof typeof patterns].test(name)
}
