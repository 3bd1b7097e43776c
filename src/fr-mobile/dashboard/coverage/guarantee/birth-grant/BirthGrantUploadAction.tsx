import { CommonActions, useRoute } from '@react-navigation/native'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { useFrNavigation, useT } from '../../../../typed'
import { CustomDocumentUpload } from '../../../papers/custom-upload/CustomDocumentUpload'
import { UploadStatus } from '../../../papers/custom-upload/loadedDocuments'

export function BirthGrantUploadAction(guarantee: { guaranteeTitle: string; guaranteeEmoji: string }) {
  const t = useT()
  const navigation = useFrNavigation()
  const route = useRoute()

  function preview(file: LocalFile) {
    // Closes the picker, so that the way back from the preview leads here.
    navigation.dispatch(CommonActions.navigate(route.name, route.params))
    navigation.navigate('BirthGrantUploadActionPreview', {
      ...guarantee,
      previewedDoc: {
        ...file,
        title: guarantee.guaranteeTitle,
        category: DocumentCategory.Other,
        uploadStatus: UploadStatus.NotUploaded,
        pages: [{ fileUri: file.fileUri }],
      },
    })
  }

  return (
    <CustomDocumentUpload
      isDocumentLoaded={false}
      title={t('coverageTable:healthGuaranteeDetail.views.global.docUpload.title')}
      subtitle={t('coverageTable:healthGuaranteeDetail.views.global.docUpload.subtitle')}
      onDocUploaded={preview}
    />
  )
}
