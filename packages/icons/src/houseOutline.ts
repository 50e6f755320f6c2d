/** The walls with the roof, then the door, on a square of 256. The script that draws the phones' icons takes it, too. */
export const houseOutline = ['M40 216V108l88-68 88 68v108', 'M96 216v-64a32 32 0 0 1 64 0v64']
