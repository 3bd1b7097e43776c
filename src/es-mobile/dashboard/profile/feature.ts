import type { Feature } from '@/shared/common-mobile/app/feature'

export const profile: Feature<{ Profile: undefined }> = {
  routes: { Profile: { load: () => import('./UserProfileScreen'), aliases: ['UserProfile'] } },
}
