import { useCurrentUserId } from '@/api-sdk/core'
import { BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useAniStatusQuery } from '@/api-sdk/fr/insurance/portability'
import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { Action, Alert, Button, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { isLeaveOpen } from '../../../policy/payers'
import {
  findUnprovenMonth,
  portabilityBlockOf,
  unprovenEndOf,
  type PortabilityBlock,
} from '../../../policy/policyRules'
import { useInsuredState } from '../../../policy/useInsuredState'
import { useMyCoverPeriod } from '../../../policy/useMyCoverPeriod'
import { useOpen, useT } from '../../../typed'
import { INTERCOM_MESSAGE_TO_REONBOARD } from '../../../gate/account-states/reonboarding'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useContactUs } from '../../help/support-chat/useContactUs'

export default function CoverageEndedHelpScreen() {
  const t = useT()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const portability = useAniStatusQuery(policy.data?.isEnded ? policy.data.id : undefined)
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policy.data?.id).data
  const { lastDay: endDate, state } = useMyCoverPeriod(policy.data)
  const insured = useInsuredState(useCurrentUserId()).data
  const insuredAs = insured?.type
  const open = useOpen()
  if (policy.isLoading || portability.isLoading) return <LoadingScreenContainer title={t('app:title.help')} />

  const blockReason = portabilityBlockOf(portability.data)
  // The proofs are about the holder's job, which their relatives never had.
  const ended = insuredAs === 'beneficiary' ? 'unprovenOfHolder' : 'unproven'
  const unprovenEnd = unprovenEndOf(policy.data, portability.data, endDate)
  // Whoever joins a new company may know better than we do when the former cover ends.
  const kind = state === 'over' ? 'ended' : 'running'
  const failed = [policy, portability].filter(({ data, error }) => data === undefined && error)
  return (
    <StepPage
      navTitle={t('app:title.help')}
      title={t(`app:coverageEndedHelpScreen.title.${policy.data === undefined ? 'unknown' : kind}`)}
      emoji="🤝"
    >
      <VStack gap="$px24">
        {endDate ? <Text>{t(`app:coverageEndedHelpScreen.message.${kind}`, { endDate })}</Text> : null}
        {/* Somebody who was exempted, or whose cover has no end yet. */}
        {policy.data !== undefined && !endDate && (
          <Text>{t('app:coverageEndedHelpScreen.message.undated')}</Text>
        )}
        {kind === 'ended' && insuredAs === 'employee' && !isLeaveOpen(policy.data, leave) && (
          <Text>
            {!insured?.employeeTerminationDate && `${t('app:coverageEndedHelpScreen.message.sameEmployer')} `}
            {/* Portability was the part that costs nothing. */}
            {t(
              `app:coverageEndedHelpScreen.message.${policy.data?.aniStartOn ? 'afterPortability' : 'formerEmployee'}`,
            )}
          </Text>
        )}
        {/* Only the end of the whole policy can follow a death: whoever was taken off one that runs on isn't told of any. */}
        {policy.data?.isEnded && insuredAs === 'beneficiary' && (
          <Text>
            {t('app:coverageEndedHelpScreen.message.formerRelative')}
            {policy.data.contractType !== 'individual' &&
              ` ${t('app:coverageEndedHelpScreen.message.relativeOfEmployee')}`}
          </Text>
        )}
        {endDate ? <ExemptionAlert lastDay={endDate} /> : null}
        {failed.length > 0 && <PendingSection queries={failed} />}
        {blockReason && (unprovenEnd || policy.data?.aniStartOn) ? (
          <PortabilityAlert reason={blockReason} about={unprovenEnd ? ended : 'ani'} />
        ) : null}
        {/* What was spent until then waits for it. */}
        {!blockReason && insuredAs === 'employee' && findUnprovenMonth(portability.data) && (
          <Action
            title={t('app:coverRows.proofs.title')}
            subtitle={t('app:coverageEndedHelpScreen.proofDue')}
            decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
            onPress={open('AniDashboard')}
          />
        )}
        {/* A cover that has stopped with an unpaid leave comes back with its mandate. */}
        {isLeaveOpen(policy.data, leave) && (
          <Action
            title={t('app:unpaidLeave.row.title')}
            decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
            onPress={open('UnpaidLeave')}
          />
        )}
        <ContactUsLink page="coverage_ended_help" display="double-question-mark" />
      </VStack>
    </StepPage>
  )
}

/**
 * Whoever was exempted at work because a relative covered them is left without any cover when that ends. Nothing for
 * whom another cover waits.
 */
function ExemptionAlert({ lastDay }: { lastDay: string }) {
  const t = useT()
  const contactUs = useContactUs()
  const states = useUserStatesQuery(useCurrentUserId(), false, false).data?.filter(({ isEnded }) => !isEnded)
  const exemption = states?.find(({ type }) => type === 'exempted')
  const hasNext = states?.some(
    ({ type, endDate }) =>
      type === 'invited' ||
      (insuredUserStates.includes(type) && (!endDate || endDate.slice(0, 10) > lastDay)),
  )
  if (!exemption || hasNext) return null

  const company = exemption.companyDisplayName ?? t('app:exemptingCompany.unknown')
  return (
    <Alert
      variant="warning"
      highContrast
      icon={null}
      title={t('app:coverageEndedHelpScreen.exempted.title')}
      description={t('app:coverageEndedHelpScreen.exempted.message', { company })}
    >
      <Button
        size="sm"
        onPress={() => contactUs({ page: 'exempted', initialMessage: INTERCOM_MESSAGE_TO_REONBOARD })}
      >
        {t('app:coverageEndedHelpScreen.exempted.cta')}
      </Button>
    </Alert>
  )
}

interface PortabilityProps {
  reason: PortabilityBlock
  /** "unproven": the cover hasn't gone on yet, for want of the first proof. */
  about: 'unproven' | 'unprovenOfHolder' | 'ani'
}

/** Nothing is paid back until a former employee has proved to be out of work. */
function PortabilityAlert({ reason, about }: PortabilityProps) {
  const t = useT()
  const openDashboard = useOpen()('AniDashboard', undefined, { link: 'ani_dashboard' })
  return (
    <Alert variant="warning" highContrast icon={null} title={t(`app:coverageEndedHelpScreen.${about}.title`)}>
      <VStack gap="$px8">
        <Text>
          {t.rich(`app:coverageEndedHelpScreen.${about}.message`, {
            aniLink: <InlineLink onPress={openDashboard} />,
          })}
        </Text>
        {reason === BlockReimbursementReason.AniEntry && (
          <Text>{t('app:coverageEndedHelpScreen.ani.aniEntry')}</Text>
        )}
      </VStack>
    </Alert>
  )
}
