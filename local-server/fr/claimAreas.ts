import { frCareEvents } from './claims/careEvents'
import { frHospital } from './claims/hospitalRequests'
import { frOtherPayers } from './claims/otherPayers'
import { frOverpayments } from './claims/overpayments'
import { frUsage } from './claims/usage'
import { frJustifications } from './documents/justifications'
import { frRecognition } from './documents/recognition'
import { frDocumentRoutes } from './documents/routes'
import { frSampleDocuments } from './documents/sampleDocuments'
import { frSending } from './documents/sending'
import { frPrevoyance } from './prevoyance'

/** All that stands behind the French insurance tab. */
export const frClaimAreas = [
  frCareEvents,
  frHospital,
  frOtherPayers,
  frOverpayments,
  frUsage,
  frSampleDocuments,
  frDocumentRoutes,
  frSending,
  frJustifications,
  frRecognition,
  frPrevoyance,
]
