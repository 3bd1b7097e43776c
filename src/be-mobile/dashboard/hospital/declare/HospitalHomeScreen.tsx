import { SelectOptionItem } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { useT } from '../../../typed'
import { DECLARABLE_TYPES, TYPE_CONTENTS } from '../declarationTypes'
import { useHospitalStep, usePeople } from './context'

export default function HospitalHomeScreen() {
  const t = useT()
  const { answers, goOn } = useHospitalStep()
  const { data: people, error, refetch } = usePeople()

  if (!people && error) return <BeErrorScreen error={error} onPress={refetch} showLogoutButton={false} />
  if (!people) return <LoadingScreenContainer />

  const dependent = people.length === 1 ? people[0] : answers.dependent
  return (
    <StepPage title={t('app:hospitalHomeTitle')} subtitle={t('app:hospitalHomeMessage')}>
      {DECLARABLE_TYPES.map((type) => {
        const { titleKey, subtitleKey, ...icon } = TYPE_CONTENTS[type]
        return (
          <SelectOptionItem
            key={type}
            title={t(titleKey)}
            subtitle={subtitleKey && t(subtitleKey)}
            decorProps={{ type: 'icon', size: 'size32', ...icon }}
            selected={type === answers.hospitalizationDeclarationType}
            onPress={() => goOn({ hospitalizationDeclarationType: type, dependent })}
          />
        )
      })}
    </StepPage>
  )
}
