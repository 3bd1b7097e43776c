import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import type { UserDocument } from '@/api-sdk/be/records/document'
import { isSameId } from '@/api-sdk/core'
import { Text } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { UserDocumentListItem } from '../../documents/UserDocumentListItem'
import { useBeneficiary } from '../useBeneficiary'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'

export default function PrescriptionPickerScreen({ navigation }: BeScreen<'PrescriptionPicker'>) {
  const t = useT()
  const { beneficiaryId, firstName } = useBeneficiary()
  const query = useUserDocumentsQuery()
  const canBeReused = ({ userId, type, status }: UserDocument) =>
    isSameId(userId, beneficiaryId) && type === 'prescription' && status === 'processed'
  const title = firstName
    ? t('app:postCare.prescriptionPickerTitle', { firstName })
    : t('app:postCare.prescriptionPickerTitleWithoutName')

  return (
    <WhenLoaded query={query}>
      {(documents) => (
        <ScreenContainer title={title}>
          {query.isIncomplete && <IncompleteNotice onRetry={query.refetch} />}
          {!documents.some(canBeReused) && (
            <Text color="grey700">{t('app:postCare.prescriptionPickerEmpty')}</Text>
          )}
          {documents.filter(canBeReused).map((document) => (
            <UserDocumentListItem
              key={document.id}
              document={document}
              decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size32' }}
              hideCaret
              onPress={() => navigation.navigate('PrescriptionPickerPreview', { documentId: document.id })}
            />
          ))}
        </ScreenContainer>
      )}
    </WhenLoaded>
  )
}
