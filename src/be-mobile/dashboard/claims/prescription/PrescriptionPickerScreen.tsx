import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { isSameId } from '@/api-sdk/core'
import { Text } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { UserDocumentListItem } from '../../documents/UserDocumentListItem'
import { useBeneficiary } from '../useBeneficiary'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'

export default function PrescriptionPickerScreen({ navigation }: BeScreen<'PrescriptionPicker'>) {
  const t = useT()
  const { beneficiaryId, firstName } = useBeneficiary()
  const query = useUserDocumentsQuery()
  const title = firstName
    ? t('app:postCare.prescriptionPickerTitle', { firstName })
    : t('app:postCare.prescriptionPickerTitleWithoutName')

  if (!query.data) return <PendingPage queries={[query]} />
  // The patient's own, once the insurer has read them.
  const list = query.data.filter(
    ({ userId, type, status }) =>
      isSameId(userId, beneficiaryId) && type === 'prescription' && status === 'processed',
  )
  return (
    <ScreenContainer title={title}>
      {query.isIncomplete && <IncompleteNotice onRetry={query.refetch} />}
      {!list.length && <Text color="grey700">{t('app:postCare.prescriptionPickerEmpty')}</Text>}
      {list.map((document) => (
        <UserDocumentListItem
          key={document.id}
          document={document}
          decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size32' }}
          hideCaret
          onPress={() => navigation.navigate('PrescriptionPickerPreview', { documentId: document.id })}
        />
      ))}
    </ScreenContainer>
  )
}
