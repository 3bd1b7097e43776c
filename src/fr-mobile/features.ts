import { common } from '@/shared/common-mobile/feature'

// prettier-ignore
export const features = [
  common,
] as const
