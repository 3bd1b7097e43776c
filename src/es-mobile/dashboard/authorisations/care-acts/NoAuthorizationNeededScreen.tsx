import { Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT, type EsScreen } from '../../../typed'
import { NO_FILTERS, setFilters } from '../../doctors/filters/useDoctorSearchFilters'
import { useAuthorization } from '../useAuthorization'
import { specialtyTagOf } from '../steps'
import { getCareActLabel } from './careActLabels'

export default function NoAuthorizationNeededScreen({ navigation }: EsScreen<'NoAuthorizationNeeded'>) {
  const t = useT()
  const { careAct } = useAuthorization().request
  if (!careAct)
    return <EsErrorScreen buttonLabel={t('app:navigationBack')} onPress={() => navigation.goBack()} />
  const specialtyTag = specialtyTagOf(careAct)

  function findDoctor() {
    // Nobody books an X-ray online: with that filter on, the map would be empty.
    setFilters(NO_FILTERS)
    navigation.reset({ routes: [{ name: 'AuthorizationCareAct' }] })
    if (specialtyTag) navigation.navigate('NetworkMap', { specialtyTag })
    else navigation.navigate('DoctorSearch')
  }

  const sentences = [
    t('app:authorization.notNeeded.noNeed', { careAct: getCareActLabel(careAct) }),
    careAct.needsPrescription && t('app:authorization.notNeeded.needsPrescription'),
    t('app:authorization.notNeeded.book'),
  ]
  return (
    <StepPage
      title={t('app:authorization.notNeeded.title')}
      emoji="🎊"
      footer={
        <Button size="lg" onPress={findDoctor}>
          {t('app:authorization.notNeeded.findTherapist')}
        </Button>
      }
    >
      <Text>{sentences.filter(Boolean).join(' ')}</Text>
    </StepPage>
  )
}
