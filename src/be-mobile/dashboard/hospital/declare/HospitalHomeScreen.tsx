import { SelectOptionItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { StayAbroadHint } from '../../coverage/travel/StayAbroadHint'
import { DECLARABLE_TYPES, TYPE_CONTENTS } from '../declarationTypes'
import { useHospitalStep } from './context'

export default function HospitalHomeScreen() {
  const t = useT()
  const { people, isAlone, answers, goOn } = useHospitalStep()
  const dependent = isAlone ? people[0] : answers.dependent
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
      <StayAbroadHint />
    </StepPage>
  )
}
