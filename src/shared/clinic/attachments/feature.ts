import type { LocalFile } from '@/platform/files'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { ConversationTarget } from '../routes'

export type AttachmentToSend = ConversationTarget & LocalFile

interface Routes {
  MedicalConversationAttachmentUploadPicker: ConversationTarget | undefined
  MedicalConversationAttachmentUploadPreview: AttachmentToSend
}

export const chatAttachments: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MedicalConversationAttachmentUploadPicker: () => import('./UploadPickerScreen'),
    MedicalConversationAttachmentUploadPreview: () => import('./UploadPreviewScreen'),
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
