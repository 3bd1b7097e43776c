import { useState } from 'react'
import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Alert, Loader, Screen, TabList } from '@/design-system'
import { useToday } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useT, type BeScreen } from '../../../typed'
import { hasHospitalCard } from '../../coverage/delays/delays'
import { useCoverNote } from '../../coverage/delays/useCoverNote'
import { WithDependent } from '../WithDependent'
import { HospitalCardDetail } from './HospitalCardDetail'
import { PharmacyCardDetail } from './PharmacyCardDetail'

export default function CardDetailsScreen({ route }: BeScreen<'CardDetails'>) {
  return (
    <WithDependent userId={route.params.userId}>
      {({ dependent }) => (
        <Screen.Container backgroundColor="white">
          <Screen.Nav leftItem={<Screen.BackButton />} />
          <Screen.ScrollView>
            <Cards dependent={dependent} />
          </Screen.ScrollView>
        </Screen.Container>
      )}
    </WithDependent>
  )
}

/** The pharmacy's card needs no answer on the cover: it shows also when that is late or has failed. */
function Cards({ dependent }: { dependent: BeDependent }) {
  const t = useT()
  const today = useToday()
  const { data: cover, isFetched, refetch } = useHealthCoverageQuery(dependent.user.id)
  const note = useCoverNote(dependent)
  const isHeldBack = useHoldBack(!cover && !isFetched)
  const [index, setIndex] = useState(0)
  if (isHeldBack) return <Loader color="brand" sx={{ marginVertical: '$px24' }} />

  const hasBoth = hasHospitalCard(cover, today)
  // The bare words "waiting period" would keep people from using the pharmacy's card, which has none.
  const hospitalCardLater =
    cover?.hospitalization && cover.waitingPeriod && !hasBoth
      ? t('app:cards.hospitalCardLater', { date: cover.waitingPeriod.endDate })
      : undefined
  const message = note ?? hospitalCardLater
  const tabs = [{ title: t('app:cards.pharmacyTabTitle') }, { title: t('app:cards.hospitalTabTitle') }]
  const CardDetail = hasBoth && index === 1 ? HospitalCardDetail : PharmacyCardDetail
  return (
    <>
      {!cover && isFetched && (
        <IncompleteNotice
          message={t('app:preCare.coverFailed', { firstName: dependent.user.firstName })}
          onRetry={refetch}
        />
      )}
      {message && <Alert variant="warning" description={message} sx={{ margin: '$px16' }} />}
      {hasBoth && <TabList items={tabs} selectedIndex={index} onPress={setIndex} />}
      <CardDetail dependent={dependent} />
    </>
  )
}
