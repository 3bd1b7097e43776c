import type { Feature } from '@/shared/common-mobile/app/feature'
import { dogfoodLink } from '@/shared/common-mobile/deep-links/staffLinks'

export const developer: Feature = {
  links: [dogfoodLink('/dogfood-2c8e0f47-b93d-4e35-9a72-d05b3c18e6a9')],
}
