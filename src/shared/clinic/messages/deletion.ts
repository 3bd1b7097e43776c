import type { MedicalConversationPartData as Part } from '@/api-sdk/clinic/records'
import { getMedicalAdminName } from '../team/names'
import type { ClinicT } from '../typed'

export const isDeleted = (part: Part) => Boolean(part.deleted || part.deletedByMedicalAdmin)

/** What stands in place of a deleted part, in the conversation and in its preview. */
export const deletionText = ({ deleted, deletedByMedicalAdmin: by }: Part, t: ClinicT) =>
  by && !deleted
    ? t('medicalChat:conversation.messageDeletedMedicalAdmin', {
        medicalAdminName: getMedicalAdminName(by, t),
      })
    : t('medicalChat:conversation.messageDeleted')
