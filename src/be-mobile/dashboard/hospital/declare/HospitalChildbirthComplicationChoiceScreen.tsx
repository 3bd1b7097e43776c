import { SelectOptionItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useHospitalStep } from './context'

export default function HospitalChildbirthComplicationChoiceScreen() {
  const t = useT()
  const { answers, dependentName, goOn } = useHospitalStep()
  const subtitle = dependentName
    ? t('app:hospitalChildbirthComplicationChoiceMessageDependent', { dependentName })
    : t('app:hospitalChildbirthComplicationChoiceMessage')
  return (
    <StepPage title={t('app:hospitalChildbirthComplicationChoiceTitle')} subtitle={subtitle}>
      <SelectOptionItem
        title={t('app:hospitalChildbirthComplicationNoButton')}
        decorProps={{ type: 'icon', size: 'size32', visual: 'RoundedCheck', variant: 'green-to-blue' }}
        selected={answers.hasChildbirthComplication === false}
        onPress={() => goOn({ hasChildbirthComplication: false })}
      />
      <SelectOptionItem
        title={t('app:hospitalChildbirthComplicationYesButton')}
        decorProps={{ type: 'icon', size: 'size32', visual: 'Calendar', variant: 'yellow-to-orange' }}
        selected={answers.hasChildbirthComplication === true}
        onPress={() => goOn({ hasChildbirthComplication: true })}
      />
    </StepPage>
  )
}
