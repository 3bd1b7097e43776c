export type { IconName } from './glyphs'
export * from './Icon'
export * from './IconGradient'
