/** In English only, as the whole screen is but for its title. */
export const texts = {
  heading: 'Sabbath Mode',
  whileOff:
    'When Sabbath Mode is activated you will no longer have device controls within the app until Sabbath mode is turned off.',
  whileOn: 'Deactivating Sabbath Mode re-allows device controls from within the app.',
  turnOn: 'Turn Sabbath Mode On',
  turnOff: 'Turn Sabbath Mode Off',
  goBack: 'Go back',
}
