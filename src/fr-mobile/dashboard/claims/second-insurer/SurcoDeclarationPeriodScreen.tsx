import { useState } from 'react'
import { useAddSurcoMutation, useSurcoPeriodsQuery, type SurcoPeriod } from '@/api-sdk/fr/insurance/surco'
import { Action, Alert, Button, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { formatDate } from '@/foundation/dates'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { toPeriod, type TypedPeriod } from '../period/period'
import { PeriodFields } from '../period/PeriodFields'
import { useSendOnce } from '@/foundation/useSendOnce'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePersonConcerned } from './usePersonConcerned'

export default function SurcoDeclarationPeriodScreen({
  navigation,
  route,
}: FrScreen<'SurcoDeclarationPeriod'>) {
  const t = useT()
  const { person, isForMember, beneficiaryFirstName, isError, refetch } = usePersonConcerned(route.params)
  const known = useSurcoPeriodsQuery(person?.insuranceProfileId).data
  const adding = useAddSurcoMutation()
  const add = useSendOnce(adding.mutate)
  const [typed, setTyped] = useState<TypedPeriod>(() => ({ startDate: formatDate(Date.now(), 'yyyy-mm-dd') }))
  const [wasTried, setWasTried] = useState(false)
  if (!person) return isError ? <ErrorScreen onPress={refetch} /> : <LoadingScreenContainer />

  const { insuranceProfileId } = person
  function declare() {
    const period = toPeriod(typed)
    if (!period) return setWasTried(true)
    add({ insuranceProfileId, commit: true, ...period }, () =>
      navigation.replace('SurcoConfirmed', { beneficiaryFirstName }),
    )
  }

  return (
    <StepPage
      title={t(`app:surcoDeclarationPeriod.title.${isForMember ? 'currentUser' : 'beneficiary'}`, {
        beneficiaryFirstName,
      })}
      subtitle={t('app:surcoDeclarationPeriod.subtitle')}
      footer={
        <>
          {adding.isError && <Alert variant="negative">{t('frShared:surcoSuspicionFlow.notSaved')}</Alert>}
          <Button size="lg" progress={adding.isPending} onPress={declare}>
            {t('app:surcoDeclarationPeriod.declare')}
          </Button>
        </>
      }
    >
      <VStack gap="$px16">
        {known?.length ? <KnownPeriods periods={known} /> : null}
        <PeriodFields
          period={typed}
          onChange={setTyped}
          startLabel={t('app:surcoDeclarationPeriod.since')}
          endLabel={t('app:surcoDeclarationPeriod.until')}
          endHelp={t('app:surcoDeclarationPeriod.untilHelp')}
          showsProblems={wasTried}
        />
        {!adding.isPending && (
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
    <Alert
      variant="informative"
      title={t('app:surcoDeclarationPeriod.known.title')}
      description={lines.join('\n')}
    />
  )
}
