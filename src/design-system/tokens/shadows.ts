import { colors } from './colors'

const shadow = (geometry: string) => ({ boxShadow: `${geometry} ${colors.grey800}0F` })

export const shadows = {
  xs: shadow('0px 0px 2px 0px'),
  sm: shadow('0px 1px 4px 0px'),
  md: shadow('0px 2px 6px 0px'),
  lg: shadow('0px 2px 20px 0px'),
}
export type ShadowPreset = keyof typeof shadows
