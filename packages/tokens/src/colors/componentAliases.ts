import { mapValues } from '../mapValues'
import { pickByMode, type ByMode, type ThemeMode } from '../mode'
import type { ColorAliases, ColorAliasName } from './aliases'
import type { Palette, PaletteName } from './palette'

/** The colours of single controls: an alias, or a palette colour for the light and one for the dark mode. */
const componentAliases = {
  // Switch
  switchActiveBackground: ['gray900', 'white'],
  switchInactiveBackground: ['gray300', 'gray400'],
  switchDisabledBackground: ['gray400', 'gray500'],
  switchHandle: ['gray050', 'gray900'],
  switchHandleDisabled: ['gray200', 'gray700'],

  // Slider
  sliderFill: ['gray300', 'gray400'],
  sliderFillDisabled: ['gray400', 'gray700'],
  sliderTrack: ['gray300', 'gray900'],
  sliderTrackDisabled: ['gray200', 'black'],
  sliderHandleActive: 'primary',
  sliderDisabledHandle: ['gray200', 'gray900'],

  // Button long press
  buttonLongPressTransition: ['gray600', 'gray400'],
  buttonLongPressTransitionError: ['error700', 'error400'],

  // Button text
  buttonTextPrimary: 'primaryInverse',
  buttonTextPrimaryHover: 'primaryInverse',
  buttonTextDestructive: ['white', 'gray900'],
  buttonTextDestructiveHover: ['white', 'gray900'],
  buttonTextPrimaryInverse: 'primary',
  buttonTextPrimaryInverseHover: 'secondary',
  buttonTextDisabled: 'textDisabled',
  buttonTextDestructiveInverse: 'errorText',
  buttonTextDestructiveInverseHover: ['error800', 'error200'],

  // Button background
  buttonBackgroundPrimary: 'primary',
  buttonBackgroundPrimaryHover: 'secondary',
  buttonBackgroundDestructive: 'errorPrimary',
  buttonBackgroundDestructiveHover: 'errorSecondary',
  buttonBackgroundDisabled: 'backgroundDisabled',
  buttonBackgroundMuted: 'backgroundMuted',
  buttonBackgroundMutedHover: ['gray085', 'gray650'],

  // Button stroke
  buttonStrokePrimary: 'primary',
  buttonStrokePrimaryHover: 'secondary',
  buttonStrokeDisabled: 'strokeContainerDisabled',
  buttonStrokeDestructive: 'errorPrimary',
  buttonStrokeDestructiveHover: 'errorSecondary',

  // Button icon
  buttonIconPrimary: 'iconTier1Inverse',
  buttonIconPrimaryHover: 'iconTier3Inverse',
  buttonIconInverse: 'iconTier1',
  buttonIconInverseHover: 'iconTier3',
  buttonIconDisabled: 'iconDisabled',
  buttonIconDestructive: ['white', 'gray900'],
  buttonIconDestructiveHover: ['white', 'gray900'],
  buttonIconDestructiveInverse: 'errorText',
  buttonIconDestructiveInverseHover: ['error800', 'error200'],

  // Button group
  buttonGroupTextDisabled: ['gray400', 'gray600'],

  // Stepper and tooltip
  stepperBackgroundContainer: ['gray050', 'black'],
  tooltipBackground: ['gray800', 'gray600'],

  // Device badges and the thermostat card
  deviceBadgeBackground: ['gray075', 'black'],
  deviceThermostatCardControlBackground: ['gray075', 'gray900'],
  deviceBadgeAdornmentStroke: ['white', 'black'],
  deviceBadgeAdornmentIcon: ['white', 'black'],
  deviceBadgeVectorFillSecondary: ['white', 'black'],
  deviceBadgeVectorStroke: ['gray700', 'gray200'],
  deviceBadgeVectorThermostatTemp: ['gray700', 'gray200'],
  deviceBadgeVectorStrokeSecondary: ['gray200', 'gray600'],
  deviceBadgeVectorFill: ['gray200', 'gray600'],

  // Filter button
  filterButtonBackground: ['white', 'transparent'],
  filterButtonHoverBackground: 'backgroundMuted',
  filterButtonText: 'primary',
  filterButtonAdornment: 'iconTier1',
  filterButtonBorder: ['transparent', 'gray700'],
  filterButtonDivider: ['gray300', 'gray700'],

  // Filter menu
  filterMenuBackground: 'backgroundRaised',
  filterMenuDivider: 'strokeLow',
  filterMenuText: 'textBody',
  filterMenuItemDisabledBackground: 'backgroundDisabled',
  filterMenuItemHoverBackground: 'backgroundMuted',
  filterDeleteAdornment: 'iconTier4',
  filterClearAllText: 'errorText',
  filterClearAllTextHover: 'errorSecondary',

  // Filter controls
  filterControlInputBackground: 'backgroundRaised',
  filterControlInputBackgroundDisabled: 'backgroundDisabled',
  filterControlInputBorder: 'strokeLow',
  filterControlInputAdornment: 'iconTier4',
  filterControlInputClearAdornment: 'iconTier4',
  filterControlInputText: 'textBody',
  filterControlInputPlaceholderText: 'textLabel',
  filterControlApplyButtonText: 'primary',
  filterControlApplyButtonTextHover: 'secondary',
  filterControlApplyButtonTextDisabled: 'textDisabled',
  filterControlApplyButtonBackground: 'backgroundRaised',
  filterHeaderAdornment: 'iconTier4',
  filterHeaderText: 'textSubtitle',

  // Skeleton
  skeletonPrimary: 'backgroundMuted',
  skeletonSecondary: 'backgroundMutedSecondary',

  // Input field
  inputBackground: 'backgroundContainer',
  inputBackgroundDisabled: 'backgroundDisabled',
  inputStroke: 'strokeContainer',
  inputStrokeFocused: 'primary',
  inputStrokeError: 'errorPrimary',
  inputStrokeDisabled: 'strokeContainerDisabled',
  inputClearAdornment: 'iconTier4',
  inputAdornment: 'iconTier4',
  inputAdornmentDisabled: 'iconDisabled',
  inputAdornmentError: 'errorPrimary',
  inputLabelText: 'textLabel',
  inputLabelTextError: 'errorText',
  inputLabelTextDisabled: 'textDisabled',
  inputText: 'textBody',
  inputTextDisabled: 'textDisabled',
  inputPlaceholderText: 'textLabel',
  inputPlaceholderTextDisabled: 'textDisabled',
  inputHelperText: 'textCaption',
  inputHelperTextError: 'errorText',

  // Segmented control
  inputSegmentedControlBackground: 'backgroundMuted',
  inputSegmentedControlBackgroundDisabled: ['gray300', 'gray500'],
  inputSegmentedControlStroke: 'backgroundMuted',
  inputSegmentedControlStrokeFocused: 'primary',
  inputSegmentedControlStrokeDisabled: ['gray300', 'gray500'],
  inputSegmentedControlText: 'textBody',
  inputSegmentedControlTextDisabled: 'textDisabled',

  // Modal and dialog
  modalBackdrop: ['black', 'black'],
  dialogBackground: 'backgroundRaised',
  dialogTextTitle: 'textTitle',
  dialogTextDescription: 'textBody',
} satisfies Record<string, ColorAliasName | ByMode<PaletteName>>

export type ColorComponentName = keyof typeof componentAliases
export type ColorComponentAliases = Record<ColorComponentName, string>

export const createColorComponentAliases = (
  palette: Palette,
  aliases: ColorAliases,
  mode: ThemeMode,
): ColorComponentAliases =>
  mapValues<ColorComponentName, ColorAliasName | ByMode<PaletteName>, string>(componentAliases, (source) =>
    typeof source === 'string' ? aliases[source] : palette[pickByMode(source, mode)],
  )
