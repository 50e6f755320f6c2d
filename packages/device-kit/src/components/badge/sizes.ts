/** The side of the picture: all of the badge, or what a disc around it leaves. */
export const useDeviceBadgeSize = ({ size, fillContainer }: { size: number; fillContainer?: boolean }) =>
  fillContainer ? size : (size * 47) / 64

const cardAdornments = new Map([
  [64, 16],
  [96, 24],
])

export const useDeviceBadgeAdornments = ({ size }: { size: number }) => ({
  adornmentSize: cardAdornments.get(size) ?? size * 0.24,
})
