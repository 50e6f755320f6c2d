export const english = {
  changeCountry: 'Change country code?',
  selectCountry: 'Select a Country',
  noCountries: 'No countries found',
}

export const spanish = {
  changeCountry: '¿Cambiar el código de país?',
  selectCountry: 'Selecciona un país',
  noCountries: 'No se encontraron países',
}
