/*
 * Presents the part of the screening's results that concerns the eye doctor and the dentist. The
 * appointments listed in the results are reduced to their types, and that list alone decides the
 * subtitle, the words and colour of each row, and the buttons offered. Without results there is
 * only the pending page.
 */
import { Alert, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../../../typed'
import { CheckupButtons } from '../CheckupButtons'
import { useScreening } from '../context'
import { LineItem } from './LineItem'
import { ResultPage } from './ResultPage'

/**
 * Both rows are shown whether due or not, in this order. The types also complete translation keys,
 * so they must match those keys as well as the types in the results.
 */
const CHECKUPS = [
  { type: 'ophtalmologist', icon: '👁️' },
  { type: 'dentist', icon: '🦷' },
] as const

/** Whether it is time to see the eye doctor and the dentist, and where to find them. */
export default function AppointmentsScreen() {
  const t = useT()
  const { results } = useScreening()
  if (!results) return <PendingPage queries={[]} mayBeGone />

  // If only `dentist` is listed, the subtitle is the `ko` one, the dentist's row is orange, the
  // other row is green, and one check-up reaches the buttons.
  const due = results.medicalAppointments.map(({ type }) => type)
  return (
    <ResultPage
      title={t('app:lifestyleScreeningAppointmentsScreen.title')}
      subtitle={t(`app:lifestyleScreeningAppointmentsScreen.subtitle.${due.length ? 'ko' : 'ok'}`)}
      tumbit="phone"
      cta={t('app:lifestyleScreeningAppointmentsScreen.cta')}
    >
      <VStack role="list" gap="$px8">
        {CHECKUPS.map(({ type, icon }) => (
          <LineItem
            key={type}
            icon={icon}
            name={t(`app:lifestyleScreeningAppointmentsScreen.${type}`)}
            items={[
              t(`app:lifestyleScreeningAppointmentsScreen.lineItem.${due.includes(type) ? 'ko' : 'ok'}`),
            ]}
            color={due.includes(type) ? '$orange500' : '$green500'}
          />
        ))}
      </VStack>
      <VStack gap="$px8">
        <CheckupButtons checkups={CHECKUPS.filter(({ type }) => due.includes(type))} />
      </VStack>
      <Alert
        variant="informative"
        title={t('app:lifestyleScreeningAppointmentsScreen.alert.title')}
        description={t('app:lifestyleScreeningAppointmentsScreen.alert.subtitle')}
        sx={{ marginTop: '$px8' }}
      />
    </ResultPage>
  )
}
