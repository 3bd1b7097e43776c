import { isSameId } from '@/api-sdk/core'
import type { UserDocument } from '@/api-sdk/be/records/document'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { useReimbursementRequestsQuery } from '@/api-sdk/be/reimbursementRequests'
import { Button, Text } from '@/design-system'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { documentTitle } from '../../formats/documentLabels'
import { documentStatusOf } from '../../formats/statuses'
import { useMayActFor } from '../../member/forWhom'
import { useDisplayIntercom } from '../../support/useDisplayIntercom'
import { useOpen, useT } from '../../typed'
import { cameWith } from './cameWith'

const ILLNESS = 'severe_illness_declaration'

/** What the status of a paper on file means for whoever waits for its money or its answer. */
export function NextStep({ document }: { document: UserDocument }) {
  const t = useT()
  const open = useOpen()
  const { displayIntercomComposer } = useDisplayIntercom()
  const { data: blocked, isPending } = useReimbursementRequestsQuery()
  const isHeldBack = useHoldBack(isPending)
  const status = documentStatusOf(document)
  // The cares that were read from a processed one stand below. No paper on file is unconfirmed.
  if (!status || status === 'processed' || status === 'unconfirmed' || isHeldBack) return null

  // It may wait for the member, and not for us.
  const requests = blocked?.filter((one) => cameWith(document, one))
  const request = requests?.find(({ isArchived }) => !isArchived) ?? requests?.[0]
  const isIllness = status === 'examined' && document.type === ILLNESS
  const words = isIllness
    ? 'app:userDocument.examinedIllness'
    : (`app:userDocument.documentStatus.${status}.subLabel` as const)
  // The insurer's own reason for a refusal says more, a blocked quote has no answer yet, and nobody may be checking what came
  // with an archived request.
  const isExplained =
    request?.isArchived ||
    (status === 'rejected' ? !!document.rejectionContent : status === 'examined' && !!request)
  return (
    <>
      {!isExplained && <Text>{t(words)}</Text>}
      {status === 'examined' && !request && (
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
      {request && (
        <Button
          size="sm"
          onPress={open('UnblockReimbursementRequest', { reimbursementRequestId: request.id })}
        >
          {t('app:userDocument.forBlockedRequest.open')}
        </Button>
      )}
      {status === 'rejected' && <SendAgain document={document} />}
    </>
  )
}

const OF_A_QUOTE = ['detailed_quote', 'dental_treatment_plan', 'dental_form', 'medical_imagery']

/** Opens the form that the paper was sent from. A report on a stay is asked for on the stay's own page. */
function SendAgain({ document: { type, userId } }: { document: UserDocument }) {
  const t = useT()
  const open = useOpen()
  const mayAct = useMayActFor()(({ user }) => isSameId(user.id, userId))
  if (!mayAct || !userId || type === 'medical_report') return null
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
