import { DocumentUpload } from '@/design-system'
import { useFrNavigation, useT } from '../../../../typed'
import { usePickPage } from '../../../papers/pages/usePickPage'

export function BirthGrantUploadAction(guarantee: { guaranteeTitle: string; guaranteeEmoji: string }) {
  const t = useT()
  const navigation = useFrNavigation()
  const pick = usePickPage((previewedDoc) =>
    navigation.navigate('BirthGrantUploadActionPreview', { ...guarantee, previewedDoc }),
  )
  return (
    <DocumentUpload
      title={t('coverageTable:healthGuaranteeDetail.views.global.docUpload.title')}
      subtitle={t('coverageTable:healthGuaranteeDetail.views.global.docUpload.subtitle')}
      onPress={() => pick(0)}
    />
  )
}
