import type { DeviceUiControlOption } from '@habitra/device-kit'

export const getUiControlOptionValue = ({
  name,
  uiControlOptions,
}: {
  name: string
  uiControlOptions?: DeviceUiControlOption[]
}) => uiControlOptions?.find((option) => option.name === name)?.value

/** The bounds of a thermostat's setpoints in °F, an empty text where the platform sets none. */
export const getUiControlOptionValues = ({ uiControlOptions }: { uiControlOptions?: DeviceUiControlOption[] }) => ({
  min: getUiControlOptionValue({ name: 'min_cool_setpoint', uiControlOptions }) ?? '',
  max: getUiControlOptionValue({ name: 'max_heat_setpoint', uiControlOptions }) ?? '',
})
