import type { DocumentStatus } from '@/api-sdk/be/records/document'
import type { HospitalizationDeclarationStatus } from '@/api-sdk/be/records/hospitalization'
import type { TagProps } from '@/design-system'
import type { BeT } from '../typed'

type Color = TagProps['color']

/** An accepted stay that the cover may not hold is only "declared", as is one whose status is newer than the app. */
export type StayStatus = HospitalizationDeclarationStatus | 'declared'

/** "examined" is a request whose answer no record holds. The last two are of papers that wait on this phone. */
export type PaperStatus = DocumentStatus | 'examined' | 'upload_failed' | 'unconfirmed'

export type IllnessStatus = 'recognised' | 'ending' | 'ended'

/**
 * How whatever a member has sent can stand. A new status needs a line here; the compiler then asks for its words, and its
 * page for the next step. Only a yes is green.
 */
const COLORS = {
  document: {
    in_progress: 'grey',
    processed: 'positive',
    examined: 'grey',
    rejected: 'negative',
    upload_failed: 'warning',
    unconfirmed: 'warning',
  },
  stay: {
    declared: 'action',
    in_review: 'action',
    more_information_required: 'negative',
    partially_covered: 'warning',
    covered: 'positive',
    not_covered: 'negative',
  },
  illness: { recognised: 'positive', ending: 'warning', ended: 'grey' },
} as const satisfies {
  document: Record<PaperStatus, Color>
  stay: Record<StayStatus, Color>
  illness: Record<IllnessStatus, Color>
}

const isKnown = <Status extends string>(table: Record<Status, Color>, status: string): status is Status =>
  Object.hasOwn(table, status)

/** A status that is newer than the app only says that the stay is declared. */
export const knownStayStatus = (status: string) => (isKnown(COLORS.stay, status) ? status : 'declared')

/** The props of a `Tag`, as with the other two. */
export function stayTag(status: string, t: BeT) {
  const known = knownStayStatus(status)
  return {
    color: COLORS.stay[known],
    children: t(`app:journal.hospitalizationDeclaration.status_${known}`),
  }
}

export const illnessTag = (status: IllnessStatus, t: BeT) => ({
  color: COLORS.illness[status],
  children: t(`app:severeIllness.status.${status}`),
})

interface Paper {
  type: string
  status: string
}

/** A dentist's quote and a declared illness ask for a yes or a no, and "processed" is neither. */
const ASKED_BEFOREHAND = [
  'detailed_quote',
  'dental_treatment_plan',
  'dental_form',
  'severe_illness_declaration',
]

/** Nothing while it is on its way, and for a status that is newer than the app. */
export function documentStatusOf({ type, status }: Paper) {
  if (status === 'processed' && ASKED_BEFOREHAND.includes(type)) return 'examined'
  return isKnown(COLORS.document, status) ? status : undefined
}

export function documentTag(paper: Paper, t: BeT) {
  const status = documentStatusOf(paper)
  return (
    status && {
      color: COLORS.document[status],
      children: t(`app:userDocument.documentStatus.${status}.title`),
    }
  )
}
