import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  UnblockReimbursementRequest: { reimbursementRequestId: Id }
  UnblockedReimbursementRequestSuccess: undefined
}

const REQUEST_PATH = '/unblock-reimbursement-request/'

export const blockedRequests: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    UnblockReimbursementRequest: {
      load: () => import('./UnblockReimbursementRequestScreen'),
      getId: ({ reimbursementRequestId }) => String(reimbursementRequestId),
    },
    UnblockedReimbursementRequestSuccess: () => import('./UnblockedReimbursementRequestSuccessScreen'),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [
    memberLink(
      'unblockReimbursementRequestLink',
      (path) => path.startsWith(REQUEST_PATH),
      ({ path }) => {
        const reimbursementRequestId = path.slice(REQUEST_PATH.length)
        if (!reimbursementRequestId) return undefined
        return { name: 'UnblockReimbursementRequest', params: { reimbursementRequestId } }
      },
    ),
  ],
}
