import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useT, type FrScreen } from '../../../../typed'
import { StepSheet } from './StepSheet'

export default function NotCoveredScreen({ navigation, route }: FrScreen<'CareTypesNotCovered'>) {
  const t = useT()
  const seeCoverage = {
    label: t('frShared:postCareActionsScreenV2.careTypesNotCovered.buttons.healthCoverage'),
    onPress() {
      navigation.goBack()
      openAbove(navigation, 'Coverage')
    },
  }
  return (
    <StepSheet
      emoji="🥲"
      title={t('frShared:postCareActionsScreenV2.careTypesNotCovered.title', {
        care: route.params.careHubTitle,
      })}
      message={t('frShared:postCareActionsScreenV2.careTypesNotCovered.text')}
      first={{
        label: t('frShared:postCareActionsScreenV2.careTypesNotCovered.buttons.close'),
        onPress: () => navigation.goBack(),
      }}
      second={seeCoverage}
    />
  )
}
