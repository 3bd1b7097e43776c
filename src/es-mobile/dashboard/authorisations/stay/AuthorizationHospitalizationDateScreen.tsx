import { useState } from 'react'
import { Button, Screen } from '@/design-system'
import { useToday } from '@/foundation/today'
import { LabeledDatePicker } from '@/shared/common-mobile/forms/LabeledDatePicker'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { addYears, createDate, formatDate, parseDate } from '@/foundation/dates'
import { useT, type EsScreen } from '../../../typed'
import { useAuthorization } from '../useAuthorization'

export default function AuthorizationHospitalizationDateScreen({
  navigation,
}: EsScreen<'AuthorizationHospitalizationDate'>) {
  const t = useT()
  const { request, update } = useAuthorization()
  const today = parseDate(useToday())
  const [chosen, setDate] = useState(() => createDate(request.hospitalizationDate ?? today))
  // The wheels show no day that has passed while the page stayed open, and what they show is the answer.
  const date = chosen < today ? today : chosen

  function answer(hospitalizationDate: string | null) {
    update({ hospitalizationDate })
    navigation.navigate('AuthorizationHospitalizationOvernight')
  }

  return (
    <StepPage
      title={t('app:authorization.hospitalizationDate.title')}
      rightItem={<Screen.NavButton text={t('app:authorization.skip')} onPress={() => answer(null)} />}
      footer={
        <Button size="lg" onPress={() => answer(formatDate(date, 'yyyy-mm-dd'))}>
          {t('app:authorization.hospitalizationDate.continue')}
        </Button>
      }
    >
      <LabeledDatePicker
        label={t('app:authorization.hospitalizationDate.label')}
        date={date}
        minDate={today}
        maxDate={addYears(today, 1)}
        onChange={setDate}
      />
    </StepPage>
  )
}
