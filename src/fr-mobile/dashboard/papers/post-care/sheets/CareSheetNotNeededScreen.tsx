import { useT } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { StepSheet } from './StepSheet'

export default function CareSheetNotNeededScreen() {
  const t = useT()
  const { leave } = usePostCareActionsV2Context()
  return (
    <StepSheet
      emoji="👍"
      title={t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.title')}
      message={t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.text')}
      first={{
        label: t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.buttons.validate'),
        variant: 'secondary',
        onPress: leave,
      }}
    />
  )
}
