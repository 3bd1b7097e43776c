/*
 * Loads one care event by its id and shows its detail, with a loading or an error screen in its
 * place until there is something to show. The exported component settles the query, so Detail can
 * count on a care event that exists. Detail then works out the stage and this claim's pending
 * uploads once and hands them down, so that the alert, the reimbursements and the documents all
 * speak of the same state. The feedback and the chat offer wait for a settled stage.
 */
import { useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { useHealthProfessionalQuery } from '@/api-sdk/fr/healthProfessionals'
import { useCareEventPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Avatar, Screen, Text, VStack } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { formatNearDay } from '@/foundation/dates'
import { getStage, isSettled } from '../../../policy/claim/stage'
import { useClaimCase, usePortabilityQueries } from '../../../policy/claim/useClaimCase'
import { useT, type Open } from '../../../typed'
import { getCareTitle } from '../../../policy/careLabels'
import { usePendingUploads } from '../../papers/uploads/usePendingUploads'
import { CareEventAlert } from './alerts/CareEventAlert'
import { CareEventMedicalChatHelp } from './alerts/CareEventMedicalChatHelp'
import { CareEventReimbursements } from './breakdown/CareEventReimbursements'
import { CareEventHealthProfessional } from './CareEventHealthProfessional'
import { HelpSection } from './HelpSection'
import { RelatedDocuments } from './RelatedDocuments'
import { UserFeedbackCareEventProcessed } from './UserFeedbackCareEventProcessed'
import { isForClaim } from '../../papers/uploads/fileUploads'

interface Props {
  beneficiaryFirstName?: string | null
  open: Open
}

/** A whole screen: what to do comes first, then who paid what. */
export function SharedCareEventDetail({ careEventId, ...rest }: Props & { careEventId: Id }) {
  const t = useT()
  const { data: careEvent, error, isFetched, refetch } = useCareEventPublicQuery(careEventId)
  // Data is tested before anything else, so a care event already at hand stays on screen even when
  // a later fetch fails. The error screen is left for a first attempt that ended with nothing, and
  // its button runs the query again.
  if (careEvent) return <Detail careEvent={careEvent} {...rest} />
  if (!isFetched) return <LoadingScreenContainer />
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('app:careEventDetail.error.title')}
      message={t('app:careEventDetail.error.message')}
      error={error}
      buttonLabel={t('app:cta.retry')}
      onPress={refetch}
    />
  )
}

function Detail({ careEvent, beneficiaryFirstName, open }: Props & { careEvent: CareEventPublic }) {
  const t = useT()
  // Kept in this component alone: closing the offer hides it until the screen is mounted again.
  const [isChatOffered, setIsChatOffered] = useState(true)
  const healthProfessional = useHealthProfessionalQuery(careEvent.healthProfessionalId).data
  // The hook is called as an argument, but still runs on every render, as React requires.
  const stage = getStage(careEvent, useClaimCase())
  // In portability, it decides what the first alert says.
  const isStageComing = usePortabilityQueries().some(({ isLoading }) => isLoading)
  // The hook gives uploads for other claims too, so they are narrowed to this one before anything
  // below counts or lists them.
  const uploads = usePendingUploads().filter((entry) => isForClaim(entry, careEvent.id))

  // This return stays below all the hooks, since React needs the same ones in the same order on
  // each render. Going further with a stage that may still change could flash a wrong first alert.
  if (isStageComing) return <LoadingScreenContainer />

  const title = getCareTitle(careEvent.label, t)
  // A null first name becomes undefined, because the alerts' props accept a missing name but not
  // null.
  const people = { careEvent, beneficiaryFirstName: beneficiaryFirstName ?? undefined }
  // In the footer, filter(Boolean) drops an absent first name before the join, so the day stands
  // alone without a trailing dot. The professional's name comes from its own query and is added,
  // with its own separator, once that has answered.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          header={
            <Avatar
              size="size48"
              emoji={careEvent.emoji}
              backgroundColor="blue50"
              sx={{ marginBottom: '$px12' }}
            />
          }
          title={title}
          footer={
            <Text size="size16" color="grey700">
              {[formatNearDay(careEvent.careDate), beneficiaryFirstName].filter(Boolean).join(' · ')}
              {healthProfessional?.name ? (
                <>
                  {' · '}
                  <CareEventHealthProfessional {...{ healthProfessional, open }} />
                </>
              ) : null}
            </Text>
          }
        />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <CareEventAlert {...people} {...{ stage, uploads, open }} />
          <VStack>
            <CareEventReimbursements {...{ careEvent, stage, healthProfessional, open }} />
            <RelatedDocuments {...{ careEvent, uploads, open }} />
          </VStack>
          {isSettled(stage) && <UserFeedbackCareEventProcessed careEventId={careEvent.id} />}
          {isSettled(stage) && isChatOffered && (
            <CareEventMedicalChatHelp open={open} onClose={() => setIsChatOffered(false)} />
          )}
          <HelpSection {...people} title={t('app:careEventDetail.help')} />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
