import { common } from '@/shared/common-mobile/feature'

export const features = [common] as const
