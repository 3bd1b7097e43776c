/*
 * Draws how far a declared stay has come: received, decided, and known to the hospital, with a
 * hint below about the care before and after it. The status settles which of these parts are
 * tried. The hospital step and the hint then look at the dates, the cover and the patient for
 * themselves, and draw nothing where their text wouldn't hold. Both depend on today, so the same
 * declaration can read differently later on.
 */
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import type { HospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { Alert, Text, Timeline, VStack, type TimelineStatus } from '@/design-system'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { hasEnded, hasStarted, parseDate } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { formatAssurCardNumber, formatNumericDay, joinDetails } from '../../../formats/formats'
import type { StayStatus } from '../../../formats/statuses'
import { coverageHasEnded, isCoveredOn } from '../../../member/coverageStatus'
import { usePatient } from '../../../member/forWhom'
import { isTooLongAgo } from '../../../member/stays'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useHasLeftPolicy } from '../../../member/useHasLeftPolicy'
import { useLaterStart } from '../../../member/useLaterStart'
import { useMayBeCovered } from '../../../member/useMayBeCovered'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useOpen, useT } from '../../../typed'
import { isPressing, isThreeMonthsAway } from './rules'

/**
 * A stay that is only declared has no decision step, so it has no entry. Any other status without
 * one is a type error.
 */
const DECISIONS = {
  in_review: 'ongoing',
  more_information_required: 'warning',
  partially_covered: 'success',
  covered: 'success',
  not_covered: 'error',
} as const satisfies Record<Exclude<StayStatus, 'declared'>, TimelineStatus>

interface Props {
  declaration: HospitalizationDeclaration
  status: StayStatus
}

/**
 * A declared stay shows the first step alone, and a refused one ends at the decision. While a stay
 * is in review or needs more information, the hospital step is already tried; the hint waits until
 * the stay is covered, at least in part.
 */
export function DeclarationTimeline({ declaration, status }: Props) {
  const t = useT()
  return (
    <VStack gap="$px16">
      <Timeline.Container>
        <DeclarationReceivedStep />
        {status !== 'declared' && (
          <Timeline.Step status={DECISIONS[status]} title={t('app:hospitalization.timeline.decisionTitle')}>
            {t(`app:hospitalization.timeline.decision.${status}`)}
          </Timeline.Step>
        )}
        {status !== 'not_covered' && status !== 'declared' && <HospitalInformedStep {...declaration} />}
      </Timeline.Container>
      {(status === 'covered' || status === 'partially_covered') && <PrePostHospiHint {...declaration} />}
    </VStack>
  )
}

function DeclarationReceivedStep() {
  const t = useT()
  return (
    <Timeline.Step status="success" title={t('app:hospitalization.timeline.received.title')}>
      {t('app:hospitalization.timeline.received.text')}
    </Timeline.Step>
  )
}

/**
 * The order of the checks matters. A hospital that has been informed is shown as such even if the
 * stay is long over or outside the cover. Only then do those cases remove the step, and what is
 * left is either pressing or pending.
 */
function HospitalInformedStep({
  hospitalInformed,
  plannedAt,
  insuranceProfileId,
  hospitalName,
}: HospitalizationDeclaration) {
  const t = useT()
  const today = useToday()
  const open = useOpen()
  const { mayEndBefore } = useCoverEnd()
  // The hooks give functions that are then called with this stay. They all run before the first
  // return, so their order is the same on every render.
  const laterStart = useLaterStart()({ plannedAt, insuranceProfileId })
  const hasLeft = useHasLeftPolicy()({ plannedAt, insuranceProfileId })
  const patient = usePatient(insuranceProfileId)
  const { displayIntercomComposer } = useDisplayIntercom()
  // The patient may not be found. The link then opens the profile instead of the card, and no
  // number is shown.
  if (hospitalInformed) {
    const cardNumber = patient?.insuranceProfile?.assurCardNumber
    return (
      <Timeline.Step status="success" title={t('app:hospitalization.timeline.hospitalInformed.title')}>
        <Text color="grey700">
          {t('app:hospitalization.timeline.hospitalInformed.text')}{' '}
          <InlineLink onPress={patient ? open('CardDetails', { userId: patient.user.id }) : open('Profile')}>
            {t('app:hospitalization.timeline.hospitalInformed.assurCardLink')}
          </InlineLink>
        </Text>
        {/* During a waiting period the cards leave it out, also for a stay that is covered all the same. */}
        {cardNumber ? (
          <Text selectable weight="bold">
            {formatAssurCardNumber(cardNumber)}
          </Text>
        ) : null}
      </Timeline.Step>
    )
  }
  // Without a planned day a stay can't be over, and the checks below decide.
  const isOver = !!plannedAt && isTooLongAgo(plannedAt, today)
  // Everything below speaks of a hospital that has yet to be informed, so one of these is enough
  // to leave the step out.
  if (isOver || mayEndBefore(plannedAt) || laterStart || hasLeft) return null
  // Asked before the three months, so a pressing stay gets the warning with the link. The message
  // names the hospital and the day, so the member needn't type them.
  if (isPressing(plannedAt, today)) {
    const message = t('app:hospitalization.timeline.notInformed.message', {
      stay: joinDetails(hospitalName, formatNumericDay(plannedAt)),
    })
    return (
      <Timeline.Step status="warning" title={t('app:hospitalization.timeline.notInformed.title')}>
        <InlineLink onPress={() => displayIntercomComposer(message)}>
          {t('app:hospitalization.timeline.notInformed.link')}
        </InlineLink>
      </Timeline.Step>
    )
  }
  // Both are pending and differ only in their text: a stay that is three months away is told when
  // the hospital will hear of it.
  return isThreeMonthsAway(plannedAt, today) ? (
    <Timeline.Step status="pending" title={t('app:hospitalization.timeline.informingHospitalSoon.title')}>
      {t('app:hospitalization.timeline.informingHospitalSoon.inThreeMonths')}
    </Timeline.Step>
  ) : (
    <Timeline.Step status="pending" title={t('app:hospitalization.timeline.informingHospital.title')}>
      {t('app:hospitalization.timeline.informingHospital.text')}
    </Timeline.Step>
  )
}

/** Only the insurer knows what it pays of the days outside the cover. Care after its last day may have been promised before. */
function PrePostHospiHint({
  preHospitalizationStart: start,
  postHospitalizationEnd: end,
  insuranceProfileId,
}: HospitalizationDeclaration) {
  const t = useT()
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const patient = usePatient(insuranceProfileId)
  // Asked without a planned day, unlike in the hospital step, so this isn't tied to the day of the
  // stay.
  const hasLeft = useHasLeftPolicy()({ insuranceProfileId })
  // This year's choice of benefits may leave out what last year's held.
  const { mayBeCovered, isOnHold } = useMayBeCovered(patient?.user.id, 'hospitalization')
  // Both ends of the period are needed, and once its last day has passed there is nothing left to
  // tell.
  if (!start || !end || hasLeft || hasEnded(end, today)) return null
  // This stands before the check of the cover on the last day, so that a member whose cover ends
  // earlier reads a warning instead of nothing.
  if (coverageHasEnded(info, end))
    return (
      <Alert
        variant="warning"
        description={t('app:hospitalization.afterCareAfterCover', { date: info?.coverageEndDate })}
      />
    )
  // Nobody is covered before their own first day, nor before the family's.
  const firstDay = [start, patient?.startDate, info?.coverageStartDate].filter(isDefined).sort().at(-1)!
  // The latest of the three dates counts, and the list is never empty, as start is set. With a
  // period from 10 January, a patient from 1 February and a family from last June, the first day
  // is 1 February. If the period ends on 31 January, cover begins too late and no hint is shown.
  if (!isCoveredOn(info, end) || !hasStarted(firstDay, end)) return null
  // Nothing is promised before that is known.
  if (isOnHold || !mayBeCovered) return null
  // The period is shown from the first covered day rather than from its own start, so no earlier
  // day is promised.
  return (
    <Alert
      color="action"
      icon={null}
      title={t('app:hospitalization.timeline.covered.title')}
      description={t('app:hospitalization.timeline.covered.hint', {
        startDate: parseDate(firstDay),
        endDate: parseDate(end),
      })}
    />
  )
}
