import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ReimbursementsList: undefined
  ReimbursementDetails: { requestId: Id }
  ReimbursementTimeline: { requestId: Id }
}

/** Both names draw what the request is by now: it may be settled while its timeline is open. */
const request = {
  load: () => import('./ReimbursementRequestScreen'),
  getId: ({ requestId }: { requestId: Id }) => String(requestId),
}

export const requests: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    ReimbursementsList: () => import('./ReimbursementsListScreen'),
    ReimbursementDetails: request,
    ReimbursementTimeline: request,
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
