import { useEffect } from 'react'
import { usePublicUriQuery, useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { isSameId } from '@/api-sdk/core'
import { Button, Screen } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { documentTitle } from '../../../formats/documentLabels'
import { useT, type BeScreen } from '../../../typed'
import { useClaim } from '../context'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'

export default function PrescriptionPickerPreviewScreen({
  navigation,
  route,
}: BeScreen<'PrescriptionPickerPreview'>) {
  const t = useT()
  const { setSlot } = useClaim()
  const documents = useUserDocumentsQuery().data
  const userDocument = documents?.find(({ id }) => isSameId(id, route.params.documentId))
  const publicUri = usePublicUriQuery(route.params.documentId, userDocument?.type)

  const isGone = !!documents && !userDocument
  useEffect(() => {
    if (isGone) navigation.goBack()
  }, [isGone, navigation])
  if (!userDocument) return null

  function confirm() {
    setSlot('prescription', { status: 'picked', userDocument })
    navigation.navigate('GetReimbursed')
  }

  return (
    <WhenLoaded query={publicUri}>
      {(fileUri) => (
        <Screen.Container backgroundColor="white">
          <Screen.Nav
            alwaysShowTitle
            title={documentTitle(userDocument, t)}
            leftItem={<Screen.BackButton />}
          />
          <DocumentPreview fileUri={fileUri} documentType={userDocument.contentType} />
          <Screen.FixedActionArea noShadow>
            <Button size="lg" onPress={confirm}>
              {t('app:documentUpload.confirmButton')}
            </Button>
          </Screen.FixedActionArea>
        </Screen.Container>
      )}
    </WhenLoaded>
  )
}
