import { isSameId } from '@/api-sdk/core'
import type { UserDocument } from '@/api-sdk/be/records/document'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { useReimbursementRequestsQuery } from '@/api-sdk/be/reimbursementRequests'
import { Button, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { documentTitle } from '../../formats/documentLabels'
import { isRecent } from '../../formats/recent'
import { documentStatusOf } from '../../formats/statuses'
import { useMayActFor } from '../../member/forWhom'
import { useDisplayIntercom } from '../../support/useDisplayIntercom'
import { useOpen, useT } from '../../typed'
import { cameWith } from './cameWith'

const ILLNESS = 'severe_illness_declaration'

/** What the status of a paper on file means for whoever waits for its money or its answer. */
export function NextStep({ document }: { document: UserDocument }) {
  const t = useT()
  const today = useToday()
  const { displayIntercomComposer } = useDisplayIntercom()
  const status = documentStatusOf(document)
  // The cares that were read from a processed one stand below. No paper on file is unconfirmed.
  if (!status || status === 'processed' || status === 'unconfirmed') return null

  const isLate = status === 'in_progress' && !isRecent(document.createdAt, today)
  const words =
    status === 'examined' && document.type === ILLNESS
      ? 'app:userDocument.examinedIllness'
      : (`app:userDocument.documentStatus.${status}.subLabel` as const)
  return (
    <>
      {/* The insurer's own reason says more. */}
      {!(status === 'rejected' && document.rejectionContent) && (
        <Text>{t(isLate ? 'app:userDocument.late' : words)}</Text>
      )}
      {(status === 'examined' || isLate) && (
        <Button
          size="sm"
          variant="secondary"
          onPress={() =>
            displayIntercomComposer(
              t('app:userDocument.askForAnswer.message', { document: documentTitle(document, t) }),
            )
          }
        >
          {t('app:userDocument.askForAnswer')}
        </Button>
      )}
      {status === 'rejected' && <SendAgain document={document} />}
    </>
  )
}

const OF_A_QUOTE = ['detailed_quote', 'dental_treatment_plan', 'dental_form', 'medical_imagery']

/**
 * Opens the form that the paper was sent from, or the claim that waits for it: a new one wouldn't complete that. A report on
 * a stay is asked for on the stay's own page.
 */
function SendAgain({ document }: { document: UserDocument }) {
  const { type, userId } = document
  const t = useT()
  const open = useOpen()
  const mayAct = useMayActFor()(({ user }) => isSameId(user.id, userId))
  const { data: blocked } = useReimbursementRequestsQuery()
  if (!mayAct || !userId || type === 'medical_report') return null
  const request = blocked?.find((one) => cameWith(document, one))
  if (request)
    return (
      <Button size="sm" onPress={open('UnblockReimbursementRequest', { reimbursementRequestId: request.id })}>
        {t('app:userDocument.forBlockedRequest.open')}
      </Button>
    )
  const onPress =
    type === ILLNESS
      ? open('RequestApproval', {
          coverageItemTitle: t('app:careCaseJournal.careType.severe_illness'),
          beneficiaryId: userId,
        })
      : open('GetReimbursedFlow', {
          beneficiaryId: userId,
          requestType: OF_A_QUOTE.includes(type) ? RequestType.Quote : RequestType.Claim,
        })
  return (
    <Button size="sm" onPress={onPress}>
      {t('app:userDocument.documentStatus.upload_failed.primaryButton')}
    </Button>
  )
}
