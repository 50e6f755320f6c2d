const list = (names: string) => names.trim().split(/\s+/)

const shadesOf = (hue: string) => Array.from({ length: 9 }, (_, index) => `${hue}${(index + 1) * 100}`)

/** The palette. */
export const colorGlobals: readonly string[] = [
  ...list(`
    transparent white gray050 gray075 gray085 gray100 gray200 gray300 gray400 gray500 gray600 gray650 gray700 gray800
    gray900 gray925 gray950 black
  `),
  ...list(`
    success error warning info pink lightPurple purple deepPurple indigo lightBlue blue teal lightGreen green lime yellow
    amber orange
  `).flatMap(shadesOf),
  ...shadesOf('slate').reverse(),
  ...['brown', 'turquoise', 'redSalmon'].flatMap(shadesOf),
]

/** What colours are for. */
export const colorAliases: readonly string[] = [
  ...list(`
    tertiary tertiaryInverse neutral neutralHover disabledLight textPrimary textPrimaryInverse textSecondary
    raisedSurfaces border primary primaryInverse primaryMuted secondary secondaryInverse
    errorMutedBackground error errorPrimary errorPrimaryInverse errorSecondary errorText errorTextInverse
    infoMutedBackground knowledge info infoPrimary infoPrimaryInverse infoSecondary infoText infoTextInverse
    successMutedBackground success successPrimary successPrimaryInverse successSecondary successText
    successTextInverse warningMutedBackground warning warningPrimary warningPrimaryInverse warningSecondary
    warningText warningTextInverse
    textBody textBodyInverse textCaption textCaptionInverse textLabel textLabelInverse textSubtitle
    textSubtitleInverse textTitle textTitleInverse mutedTextGrayscale textDisabled
  `),
  ...list(`
    amber blue brown deepPurple green indigo lightBlue lightGreen lightPurple lime orange pink purple redSalmon
    slate teal turquoise yellow
  `).flatMap((hue) => [`${hue}MutedBackground`, `${hue}Primary`, `${hue}Text`]),
  ...list(`
    pageBackground backgroundPrimary backgroundSecondary backgroundMuted backgroundMutedSecondary
    backgroundContainer backgroundContainerHover backgroundRaised backgroundDisabled backgroundDisabledInverse
    borderLow borderMedium borderHigh borderContainer borderContainerDisabled strokeLow strokeMedium strokeHigh
    strokeContainer strokeContainerDisabled mutedBackgroundGrayscale iconTier1 iconTier2 iconTier3 iconTier4
    iconTier1Inverse iconTier2Inverse iconTier3Inverse iconTier4Inverse iconDisabled codeSnippetBackground link
    externalLinksTurquoise externalLinksRedSalmon
  `),
]

/** The colours of single controls. */
export const colorComponentAliases: readonly string[] = list(`
  buttonLongPressTransition buttonLongPressTransitionError buttonTextPrimary buttonTextPrimaryHover
  buttonTextPrimaryInverse buttonTextPrimaryInverseHover buttonTextDisabled buttonTextDestructive
  buttonTextDestructiveHover buttonTextDestructiveInverse buttonTextDestructiveInverseHover buttonBackgroundPrimary
  buttonBackgroundPrimaryHover buttonBackgroundDestructive buttonBackgroundDestructiveHover buttonBackgroundDisabled
  buttonBackgroundMuted buttonBackgroundMutedHover buttonStrokePrimary buttonStrokePrimaryHover
  buttonStrokeDestructive buttonStrokeDestructiveHover buttonStrokeDisabled buttonIconPrimary buttonIconPrimaryHover
  buttonIconInverse buttonIconInverseHover buttonIconDisabled buttonIconDestructive buttonIconDestructiveHover
  buttonIconDestructiveInverse buttonIconDestructiveInverseHover deviceBadgeBackground
  deviceThermostatCardControlBackground deviceBadgeAdornmentStroke deviceBadgeAdornmentIcon deviceBadgeVectorStroke
  deviceBadgeVectorStrokeSecondary deviceBadgeVectorFill deviceBadgeVectorFillSecondary
  deviceBadgeVectorThermostatTemp filterButtonBackground filterButtonHoverBackground filterButtonText
  filterButtonAdornment filterButtonBorder filterButtonDivider filterMenuBackground filterMenuDivider filterMenuText
  filterMenuItemDisabledBackground filterMenuItemHoverBackground filterDeleteAdornment filterClearAllText
  filterClearAllTextHover filterControlInputBackground filterControlInputBackgroundDisabled filterControlInputBorder
  filterControlInputAdornment filterControlInputClearAdornment filterControlInputText
  filterControlInputPlaceholderText filterControlApplyButtonText filterControlApplyButtonTextHover
  filterControlApplyButtonTextDisabled filterControlApplyButtonBackground filterHeaderAdornment filterHeaderText
  sliderDisabledHandle sliderFill sliderFillDisabled sliderHandleActive sliderTrack sliderTrackDisabled
  switchActiveBackground switchInactiveBackground switchDisabledBackground switchHandle switchHandleDisabled
  stepperBackgroundContainer tooltipBackground skeletonPrimary skeletonSecondary buttonGroupTextDisabled
  inputBackground inputBackgroundDisabled inputStroke inputStrokeFocused inputStrokeError inputStrokeDisabled
  inputSegmentedControlBackground inputSegmentedControlBackgroundDisabled inputSegmentedControlStroke
  inputSegmentedControlStrokeFocused inputSegmentedControlStrokeDisabled inputSegmentedControlText
  inputSegmentedControlTextDisabled inputClearAdornment inputAdornment inputAdornmentDisabled inputAdornmentError
  inputLabelText inputLabelTextError inputLabelTextDisabled inputText inputTextDisabled inputPlaceholderText
  inputPlaceholderTextDisabled inputHelperText inputHelperTextError modalBackdrop dialogBackground dialogTextTitle
  dialogTextDescription
`)
