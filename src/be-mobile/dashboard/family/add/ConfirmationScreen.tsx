import {
  useContractInfoQuery,
  useCurrentOrLastCoverageInfoQuery,
  useFlexbenStatusQuery,
} from '@/api-sdk/be/cover'
import { useAddDependentMutation, useDependentsQuery } from '@/api-sdk/be/family'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { Alert, Box, Button, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { fullNameOf } from '@/foundation/strings'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT, type BeScreen } from '../../../typed'
import { AffiliationDelayAlert } from '../../coverage/delays/AffiliationDelayAlert'
import { ContributionTable } from '../ContributionTable'
import { isShownCoverage } from '../coverages'
import { shareOf } from '../participation'
import { asPerson, isSamePerson } from '../people'
import { BottomText, CoverageItem } from './confirmationPieces'
import { useAnswers } from './context'
import { afterAdding, firstDayOfNewcomer, isBabyBornBefore, offerFor, showsShares } from './steps'

const TEXTS = 'app:profile.addDependent.confirm'

export default function ConfirmationScreen({ navigation }: BeScreen<'AddDependentConfirmation'>) {
  const t = useT()
  const [answers] = useAnswers()
  const { type, sex, firstName, lastName, birthDate, userId } = answers
  const memberId = useCurrentUserQuery().data?.id
  const dependents = useDependentsQuery({})
  const contract = useContractInfoQuery({ dependentBirthDate: birthDate, existingDependentUserId: userId })
  const coverage = useCurrentOrLastCoverageInfoQuery()
  const flexben = useFlexbenStatusQuery()
  const addition = useAddDependentMutation()
  const { lastDay, mayEndBefore } = useCoverEnd()
  const { displayIntercomComposer } = useDisplayIntercom()
  const { guard, isSending, isDone, failure } = useSendGuard()
  const today = useToday()

  if (!sex || !firstName || !lastName)
    return <BeErrorScreen showLogoutButton={false} onPress={() => navigation.navigate('AddDependentHome')} />
  if (!dependents.data || !contract.data || !coverage.data || flexben.isLoading)
    return <PendingPage queries={[dependents, contract, coverage]} />

  const { upgrade, coverages, pricing } = offerFor(answers, contract.data)
  const { affiliationDelay } = contract.data
  const startDate = affiliationDelay?.newDependentCoverageStartDate
  const firstDay = firstDayOfNewcomer(startDate, coverage.data.coverageStartDate, today)
  const newcomer = { type, firstName, userId, birthDate: birthDate ?? null }
  const others = dependents.data.map(asPerson).filter((other) => !isSamePerson(other, newcomer))
  const isBusy = isSending || isDone
  // Also after an answer that was lost on its way: the reloaded list tells that the request went through.
  const isInsured = !isBusy && others.length < dependents.data.length

  const add = async () => {
    const added = await addition.mutateAsync({
      gender: sex,
      type,
      firstName,
      lastName,
      birthDate,
      dependentUserId: userId,
      coverageModuleName: upgrade?.name,
    })
    const news = { [`${type}JustAdded`]: { firstName, sex, enrollmentStartDate: added.startDate } }
    // The invitation takes the flow's place, so that no way leads back to its steps.
    if (afterAdding(added) === 'DependentInvite') navigation.replace('DependentInvite', news)
    else navigation.navigate('Profile', news)
    return DONE
  }

  const footer = isInsured ? (
    <Alert isAnswer variant="informative" description={t(`${TEXTS}.alreadyInsured`, { firstName })} />
  ) : (
    <>
      <SendFailure failure={failure}>{t('app:errorGeneric')}</SendFailure>
      <Button progress={isBusy} onPress={() => guard(add)}>
        {t(`${TEXTS}.submit`, { firstName })}
      </Button>
    </>
  )
  return (
    <StepPage
      title={fullNameOf({ firstName, lastName })}
      subtitle={
        birthDate &&
        t('app:profile.addDependent.matchingBottomSheetModal.birthdate', { birthdate: birthDate })
      }
      footer={footer}
    >
      <VStack gap="$px24">
        {showsShares(flexben.data) && (
          <ContributionTable
            dependents={[...others, newcomer].map((person) => ({
              name: person.firstName,
              contributionInCents: shareOf(person, pricing, hasStarted(firstDay, today) ? today : firstDay),
              isCurrentUser: person.userId === memberId,
            }))}
          />
        )}
        <Box>
          {coverages.filter(isShownCoverage).map((coverage) => (
            <CoverageItem key={coverage} coverage={coverage} />
          ))}
        </Box>
        {affiliationDelay && (
          <AffiliationDelayAlert
            dependentName={firstName}
            coverageStartDate={startDate}
            affiliationDelayThresholdMonths={affiliationDelay.thresholdMonths}
            affiliationDelayDurationMonths={affiliationDelay.durationMonths}
          />
        )}
        {/* Whoever was insured before and now has to wait may have been removed by a wrong press. */}
        {userId && startDate && !hasStarted(startDate, today) && (
          <MistakeLink
            onWrite={() =>
              displayIntercomComposer(t('app:confirmDependentRemoval.mistake', { dependentName: firstName }))
            }
          />
        )}
        {lastDay && (
          <Alert
            variant="warning"
            description={
              mayEndBefore(startDate)
                ? t(`${TEXTS}.afterCover`, { firstName, lastDay, startDate })
                : t(`${TEXTS}.endsWithYours`, { firstName, lastDay })
            }
          />
        )}
        <BottomText coverageStartDate={firstDay} />
        {/* Only the insurer knows whether the days at the maternity ward are covered. */}
        {isBabyBornBefore(firstDay, birthDate) && <ContactUsLink title={t(`${TEXTS}.sinceBirth`)} />}
      </VStack>
    </StepPage>
  )
}
