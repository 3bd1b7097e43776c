import { showToast } from '@/design-system'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import type { DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
import type { FrRoutes, FrT } from '../../../typed'
import type { FileUpload } from './fileUploads'

type Purpose = Omit<FrRoutes['UploadedDuplicate'], 'originalDocumentId'>

/** The page that sent it has closed. From here another photo goes where this one was meant to. */
export function tellKnown({ document_id }: DuplicateError, purpose: Purpose, t: FrT) {
  showToast({
    variant: 'negative',
    message: t('app:uploadedDuplicateScreen.toast'),
    action: {
      label: t('app:uploadedDuplicateScreen.open'),
      onPress: () =>
        rootNavigation.navigate('UploadedDuplicate', { ...purpose, originalDocumentId: document_id }),
    },
    duration: null,
  })
}

/** What a waiting paper was sent for, as the upload screens carry it. Another one takes its place. */
export const purposeOf = ({ postData: told, slot, request }: FileUpload) =>
  ({
    slot,
    request,
    documentType: told?.document_type,
    documentGroupId: told?.document_group_id,
    relatedCareEventId: told?.related_care_event_id,
    selectedBeneficiaryId: told?.selected_beneficiary_id,
    selectedDocumentCategory: told?.selected_refund_request_document_category,
    selectedCareHubKey: told?.selected_care_hub,
  }) as Purpose
