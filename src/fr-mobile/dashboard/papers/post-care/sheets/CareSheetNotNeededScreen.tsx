import { useT, type FrScreen } from '../../../../typed'
import { StepSheet } from './StepSheet'

export default function CareSheetNotNeededScreen({ navigation }: FrScreen<'FeuilleDeSoinsNotNeeded'>) {
  const t = useT()
  return (
    <StepSheet
      emoji="👍"
      title={t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.title')}
      message={t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.text')}
      first={{
        label: t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.buttons.validate'),
        variant: 'secondary',
        onPress: () => navigation.navigate('InsuranceTab'),
      }}
    />
  )
}
