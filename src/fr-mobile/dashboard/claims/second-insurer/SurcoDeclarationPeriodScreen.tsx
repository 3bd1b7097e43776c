import { useAddSurcoMutation, useSurcoPeriodsQuery, type SurcoPeriod } from '@/api-sdk/fr/insurance/surco'
import { Action, Alert, Button, DateInput, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { periodRules, toPeriod, type TypedPeriod } from '../period/period'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePersonConcerned } from './usePersonConcerned'

export default function SurcoDeclarationPeriodScreen({
  navigation,
  route,
}: FrScreen<'SurcoDeclarationPeriod'>) {
  const t = useT()
  const { person, isForMember, beneficiaryFirstName, error, refetch } = usePersonConcerned(route.params)
  const known = useSurcoPeriodsQuery(person?.insuranceProfileId).data
  const { mutateAsync: declare } = useAddSurcoMutation()
  const today = useToday()
  const form = useForm<TypedPeriod>({
    // Claims from before wait for this day, so it is the member's to tell.
    initialValues: { startDate: undefined, endDate: undefined },
    rules: periodRules(t),
    async onSubmit(typed) {
      const period = toPeriod(typed)
      if (!person || !period) return
      await declare({ insuranceProfileId: person.insuranceProfileId, commit: true, ...period })
      const isOver = Boolean(period.endDate && period.endDate < today)
      const startDate = period.startDate > today ? period.startDate : undefined
      navigation.replace('SurcoConfirmed', { beneficiaryFirstName, isOver, startDate })
    },
  })
  if (!person) return error ? <ErrorScreen error={error} onPress={refetch} /> : <LoadingScreenContainer />

  const { insuranceProfileId } = person
  return (
    <StepPage
      title={t(`app:surcoDeclarationPeriod.title.${isForMember ? 'currentUser' : 'beneficiary'}`, {
        beneficiaryFirstName,
      })}
      subtitle={t('app:surcoDeclarationPeriod.subtitle')}
      footer={
        <>
          <SendFailure failure={form.failure}>{t('frShared:surcoSuspicionFlow.notSaved')}</SendFailure>
          <Button size="lg" progress={form.isSending} onPress={form.submit}>
            {t('app:surcoDeclarationPeriod.declare')}
          </Button>
        </>
      }
    >
      <VStack gap="$px16">
        {known?.length ? <KnownPeriods periods={known} /> : null}
        <DateInput {...form.date('startDate')} label={t('app:surcoDeclarationPeriod.since')} />
        <DateInput
          {...form.date('endDate')}
          label={t('app:surcoDeclarationPeriod.until')}
          helpText={t('app:surcoDeclarationPeriod.untilHelp')}
        />
        {!form.isSending && (
          <Action
            title={t('app:surcoDeclarationPeriod.whatChanges')}
            decorProps={{ type: 'icon', visual: 'RoundedInfo' }}
            onPress={() => navigation.navigate('SurcoConfirmationModal', { insuranceProfileId })}
          />
        )}
      </VStack>
    </StepPage>
  )
}

function KnownPeriods({ periods }: { periods: SurcoPeriod[] }) {
  const t = useT()
  const lines = periods.map(({ startDate, endDate }) =>
    t(`app:surcoDeclarationPeriod.known.${endDate ? 'ended' : 'ongoing'}`, { startDate, endDate }),
  )
  return (
    <>
      <Alert
        variant="informative"
        title={t('app:surcoDeclarationPeriod.known.title')}
        description={lines.join('\n')}
      />
      {/* The form only adds periods, and beside a second one the first would still run. */}
      {periods.some(({ endDate }) => !endDate) && (
        <ContactUsLink
          page="surco_declaration"
          display="interrogative-plimsy"
          title={t('app:surcoDeclarationPeriod.known.hasEnded')}
        />
      )}
    </>
  )
}
