import { useState } from 'react'
import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Alert, Loader, Screen, TabList } from '@/design-system'
import { useToday } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT, type BeScreen } from '../../../typed'
import { isWaitingPeriodActive } from '../../coverage/delays/delays'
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

/** The pharmacy's card needs no answer on the cover: it shows also when that has failed. */
function Cards({ dependent }: { dependent: BeDependent }) {
  const t = useT()
  const today = useToday()
  const note = useCoverNote(dependent)
  const { data: cover, isFetched, refetch } = useHealthCoverageQuery(dependent.user.id)
  const [index, setIndex] = useState(0)
  if (!cover && !isFetched) return <Loader color="brand" sx={{ marginVertical: '$px24' }} />

  const hasHospitalCard = cover?.hospitalization && !isWaitingPeriodActive(cover.waitingPeriod, today)
  const tabs = [{ title: t('app:cards.pharmacyTabTitle') }, { title: t('app:cards.hospitalTabTitle') }]
  const CardDetail = hasHospitalCard && index === 1 ? HospitalCardDetail : PharmacyCardDetail
  return (
    <>
      {!cover && (
        <IncompleteNotice
          message={t('app:preCare.coverFailed', { firstName: dependent.user.firstName })}
          onRetry={refetch}
        />
      )}
      {note && <Alert variant="warning" description={note} sx={{ margin: '$px16' }} />}
      {hasHospitalCard && <TabList items={tabs} selectedIndex={index} onPress={setIndex} />}
      <CardDetail dependent={dependent} />
    </>
  )
}
