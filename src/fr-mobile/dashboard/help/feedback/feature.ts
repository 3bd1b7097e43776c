import type { Id } from '@/api-sdk/core'
import type { Rating } from '@/api-sdk/fr/profile/feedback'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  LeaveComment: { userFeedbackId: Id; rating: Rating; backButtonLabel: string }
}

export const feedback: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    LeaveComment: {
      load: () => import('./LeaveCommentScreen'),
      getId: ({ userFeedbackId }) => String(userFeedbackId),
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
