import { useState } from 'react'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useMayLackSomebody } from '@/shared/common-mobile/family/useMayLackSomebody'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useIsInNetwork } from '../../member/enrollments'
import { EsErrorScreen } from '../../screens/EsErrorScreen'
import { useOpen, useT, type EsScreen } from '../../typed'
import { useDoctor } from '../doctors/results/useDoctor'
import { BookingContext } from './context'
import { ErrorView } from './ErrorView'
import { specialtyOptions } from './specialtyOptions'
import { firstStep, type Answers, type Entry } from './steps'

export default function BookingNavigator({ route }: EsScreen<'Booking'>) {
  const t = useT()
  const open = useOpen()
  const { isLoggedIn } = useIsLoggedIn()
  const isInNetwork = useIsInNetwork()
  // A link or a notification leads to doctors also after the end of the cover.
  if (isInNetwork === false) return <ErrorView title={t('app:booking.notCovered')} />
  if (isLoggedIn) return <Steps opening={route.params} />
  return (
    <ErrorView
      emojis={['🔑']}
      title={t('app:bookingResultNotLoggedInTitle')}
      message={t('app:bookingResultNotLoggedIn')}
      ctaLabel={t('app:landingLoginCta')}
      onCtaPress={open('Login')}
    />
  )
}

function Steps({ opening }: { opening: Entry }) {
  // The route's parameters are replaced when a step is opened through this navigator.
  const [entry] = useState(opening)
  const [answers, setAnswers] = useState<Answers>({ slot: entry.slot })
  const leave = useCloseScreen()
  const { doctor, ...doctorQuery } = useDoctor(entry.doctorId)
  const familyQuery = useUserDependentsQuery({ refetchOnMount: 'always' })
  const { mayLackSomebody, isHeldBack } = useMayLackSomebody(familyQuery)
  const family = familyQuery.data

  const isAwaited = isHeldBack || !(family || familyQuery.isFetchedAfterMount)
  if (doctorQuery.isLoading || isAwaited) return <LoadingScreenContainer />
  if (!doctor || !family?.length)
    return (
      <EsErrorScreen
        error={doctorQuery.error ?? familyQuery.error}
        showLogoutButton={false}
        onPress={() => Promise.all([doctorQuery.refetch(), familyQuery.refetch()])}
      />
    )

  const isAlone = family.length === 1 && !mayLackSomebody
  const specialties = specialtyOptions(doctor)
  const only = specialties.length === 1 ? specialties[0]?.activityId : undefined
  const activityId = entry.activityId ?? only
  const answer = (given: Answers) => setAnswers((before) => ({ ...before, ...given }))
  return (
    <BookingContext
      value={{ entry, doctor, family, isAlone, answers: { activityId, ...answers }, answer, leave }}
    >
      <Stack first={firstStep({ ...entry, activityId }, isAlone)} />
    </BookingContext>
  )
}
