import type { TextVariation } from '@habitra/tokens'

/** The older names of the text styles. */
export const backwardsCompatibleTypeMap = {
  body: 'regular.body.medium',
  bodySmall: 'regular.body.small',
  bodyLarge: 'regular.body.large',
  bodySemibold: 'semibold.body.medium',
  bodySmallSemibold: 'semibold.body.small',
  bodyLargeSemibold: 'semibold.body.large',
  title: 'semibold.title.one',
  title2: 'semibold.title.two',
  title3: 'semibold.title.three',
  title4: 'semibold.title.four',
  title5: 'semibold.title.five',
  title6: 'semibold.title.six',
  titleBold: 'bold.title.one',
  title2Bold: 'bold.title.two',
  title3Bold: 'bold.title.three',
  title4Bold: 'bold.title.four',
  title5Bold: 'bold.title.five',
  title6Bold: 'bold.title.six',
  caption: 'regular.caption.medium',
  captionSmall: 'regular.caption.small',
  captionLarge: 'regular.caption.large',
  captionSemibold: 'semibold.caption.medium',
  captionSmallSemibold: 'semibold.caption.small',
  captionLargeSemibold: 'semibold.caption.large',
  button: 'button.sentence',
} satisfies Record<string, TextVariation>

export type TextTypeName = keyof typeof backwardsCompatibleTypeMap
