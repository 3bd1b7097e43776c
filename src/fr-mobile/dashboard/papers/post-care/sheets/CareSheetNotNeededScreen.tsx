import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { useCareSheetText } from '../../sent/useCareSheetText'
import { StepSheet } from './StepSheet'

export default function CareSheetNotNeededScreen({ navigation }: FrScreen<'FeuilleDeSoinsNotNeeded'>) {
  const t = useT()
  const { leave, request } = usePostCareActionsV2Context()
  const [first, ...others] = request.previewedDocs
  // We can't count the pages of a PDF.
  const mayHoldInvoice = others.length > 0 || first?.mimeType === 'application/pdf'
  return (
    <StepSheet
      emoji="👍"
      title={t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.title')}
      message={t(useCareSheetText())}
      first={{
        label: t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.buttons.validate'),
        variant: 'secondary',
        onPress: leave,
      }}
      second={
        mayHoldInvoice
          ? {
              label: t('frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.buttons.invoiceToo'),
              onPress: () => navigation.popTo('UploadDocumentSelectCategory'),
            }
          : undefined
      }
    />
  )
}
