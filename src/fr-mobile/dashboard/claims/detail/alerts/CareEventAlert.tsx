/*
 * Chooses the alert at the top of a claim from its stage and from the state of its uploads. Failed
 * or refused uploads are looked at first, then the stage leads to a message of its own, to the
 * progress view or to a held-claim alert. A settled claim mostly shows nothing here, except when
 * the member declared that nothing was paid or when the date of the care explains what is left to
 * pay.
 */
import { useCurrentUserId } from '@/api-sdk/core'
import type { CareEventStatus } from '@/api-sdk/fr/enums/careEvents'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { BaseText, Box, Li, Ul, VStack } from '@/design-system'
import { getMoney } from '../../../../policy/claim/money'
import { isSettled, isUnderWay, type Stage } from '../../../../policy/claim/stage'
import { isCoveredOn } from '../../../../policy/coverPeriod'
import { isMember } from '../../../../policy/isMember'
import { useOtherCovers } from '../../../../policy/otherCovers'
import { useT } from '../../../../typed'
import { ErrorCTA } from '../../../papers/missing/ErrorCTA'
import { asksForNothing, isBeforeBabyWasAdded } from './alertRules'
import { CareEventInProgress } from './CareEventInProgress'
import { HeldAlert, MissingIbanAlert } from './HeldAlert'
import { StatusAlert, type ClaimProps } from './StatusAlert'
import { UnsentPapersAlert } from './UnsentPapersAlert'
import { useSolveIssue } from './useSolveIssue'
import { useToldStage } from './useToldStage'
import { stateOf, type FileUpload } from '../../../papers/uploads/fileUploads'

type Props = ClaimProps & { stage: Stage }

/** A paper that didn't leave comes first, and nothing beside it says that there is nothing to do. */
export function CareEventAlert({ uploads, ...props }: Props & { uploads: FileUpload[] }) {
  // A failed upload can be sent again as it is, so only these go to the retry alert. A refused one
  // merely affects whether the stage's alert is shown.
  const unsent = uploads.filter((entry) => stateOf(entry) === 'failed')
  // Its row asks for another file: the same would be refused again.
  const isRefused = uploads.some((entry) => stateOf(entry) === 'refused')
  // With no failed or refused upload, the stage's alert shows whatever it says. Otherwise it is
  // dropped for stages such as 'reading' or 'computing', whose text would tell the member to do
  // nothing. With one refused paper and the stage 'computing', nothing is drawn here at all.
  if (!unsent.length && !isRefused) return <AlertOfStage {...props} />
  return (
    <VStack gap="$px8">
      {unsent.length > 0 && <UnsentPapersAlert unsent={unsent} />}
      {!asksForNothing(props.stage) && <AlertOfStage {...props} />}
    </VStack>
  )
}

/** Explains a claim that isn't simply paid. */
function AlertOfStage({ stage: standing, ...claim }: Props) {
  // Everything below goes by the stage this hook returns, not by the one passed in.
  const stage = useToldStage(claim.careEvent, standing)
  // Has to come before the settled check, which would otherwise be free to take a closed claim and
  // look only for a reason of date.
  if (stage === 'closed' && claim.careEvent.publicStatus === 'member_said_no_payment') return <ToldUnpaid />
  if (isSettled(stage)) return <UnpaidForItsDate {...claim} stage={stage} />
  if (isUnderWay(stage)) return <CareEventInProgress {...claim} stage={stage} />
  // The two checks above narrow the type, so the default branch receives only what is left.
  // HeldAlert accepts just the stages it has a text for, so a new stage doesn't compile until it
  // gets a case here or a text there.
  switch (stage) {
    case 'cancelled':
      return <CancelledAlert />
    case 'inReview':
      return <CareEventInReview />
    case 'refused':
      return <CareEventConfirmedAsFraud />
    case 'unproven':
      return <CareEventBlocked {...claim} />
    case 'iban':
      return <MissingIbanAlert {...claim} />
    default:
      return <HeldAlert hold={stage} {...claim} />
  }
}

/** Whoever pays for several sessions at the end may have said so before. */
function ToldUnpaid() {
  const t = useT()
  return (
    <StatusAlert
      title={t('frShared:quotePage.notRefundedAlert.title')}
      text={t('frShared:careEventInProgress.stage.unpaid')}
    />
  )
}

/**
 * Partial on purpose: a status that isn't listed gives undefined, and UnpaidForItsDate then shows
 * nothing.
 */
const DATE_REASONS: Partial<Record<CareEventStatus, 'outsideCover' | 'tooOld'>> = {
  no_kivo_refund_outside_of_covered_dates: 'outsideCover',
  no_kivo_refund_care_date_is_too_old: 'tooOld',
}

/** The reasons for what is left to pay speak of the plan alone, which may well cover such a care. */
function UnpaidForItsDate({ careEvent, stage }: Props) {
  const t = useT()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId).data
  // The patient is matched by insurance profile. Until the household has loaded this is undefined,
  // and the text falls back on the plain reason.
  const patient = useBeneficiariesQuery(userId).data?.find(
    ({ insuranceProfileId }) => insuranceProfileId === careEvent.insuranceProfileId,
  )
  const otherCovers = useOtherCovers()
  const reason = DATE_REASONS[careEvent.publicStatus]
  // The date is explained only when it left something to pay. The hooks above run in either case,
  // so this return can't move up among them.
  if (!reason || !getMoney(careEvent, stage).leftover) return null
  // A care judged too old stays so whoever the patient is, hence the test on the reason first.
  const isBabys = reason === 'outsideCover' && isBeforeBabyWasAdded(careEvent, patient, policy)
  // Between two jobs, a care may have been held against the cover of the other one. Whom else that one protected isn't told.
  const careDay = careEvent.careDate.slice(0, 10)
  // Two ways to be inside: the current policy covers this patient on that day, or the patient is
  // the member and one of their other covers does. For a relative, the other covers are not
  // counted.
  const isInside =
    (policy && patient && isCoveredOn(careDay, policy, patient)) ||
    (isMember(patient, userId) && otherCovers?.some((cover) => isCoveredOn(careDay, cover)))
  // A care refused as outside the cover, on a day that the policy does cover, gives 'insideCover'
  // rather than a text the dates would contradict. 'tooOld' is never replaced, and the baby's text
  // wins over both when it applies.
  const text = reason === 'outsideCover' && isInside ? 'insideCover' : reason
  return (
    <StatusAlert
      title={t('frShared:quotePage.notRefundedAlert.title')}
      text={t(`app:unpaidForItsDate.${isBabys ? 'beforeBabyWasAdded' : text}`, {
        firstName: patient?.firstName,
        startDate: patient?.startDate,
      })}
    />
  )
}

/**
 * The warning and the request for documents go together here, and both sending and solving lead
 * through the same handler.
 */
function CareEventBlocked({ careEvent, open }: ClaimProps) {
  const solveIssue = useSolveIssue(careEvent, open)
  return (
    <VStack gap="$px8">
      <CareEventLikelyFraud />
      <ErrorCTA careEvent={careEvent} onSendDocuments={solveIssue} />
    </VStack>
  )
}

function CancelledAlert() {
  const t = useT()
  return <StatusAlert title={t('app:cancelledClaim.title')} text={t('app:cancelledClaim.text')} />
}

function CareEventInReview() {
  const t = useT()
  // The translation marks which words are underlined, and t.rich puts them inside this element.
  const underline = <BaseText sx={{ textDecorationLine: 'underline' }} />
  return (
    <StatusAlert
      emoji="⏱️"
      title={t('app:careEventInReview.alert.title')}
      text={t.rich('app:careEventInReview.alert.body', { underline })}
    />
  )
}

function CareEventConfirmedAsFraud() {
  const t = useT()
  return (
    <StatusAlert
      color="negative"
      emoji="⚠️"
      title={t('app:careEventConfirmedAsFraud.alert.title')}
      text={t('app:careEventConfirmedAsFraud.alert.body')}
    />
  )
}

function CareEventLikelyFraud() {
  const t = useT()
  return (
    <StatusAlert
      color="warning"
      emoji="⚠️"
      title={t('frShared:careEventLikelyFraud.alert.title')}
      text={t('frShared:careEventLikelyFraud.alert.body.paragraph')}
    >
      <Box>
        <Ul size="size16" color="grey800" indentLevel={0}>
          <Li>{t('frShared:careEventLikelyFraud.alert.body.bullets.first')}</Li>
          <Li>{t('frShared:careEventLikelyFraud.alert.body.bullets.second')}</Li>
        </Ul>
      </Box>
    </StatusAlert>
  )
}
