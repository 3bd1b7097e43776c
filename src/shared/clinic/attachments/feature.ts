import type { LocalFile } from '@/platform/files'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import type { ConversationTarget } from '../routes'

export interface AttachmentTarget extends ConversationTarget {
  /** Of a new conversation, whose page may be in front again before the file has arrived. */
  callbacks?: CallbacksKey<{ onCreated(medicalConversationId: string): void }>
}

export type AttachmentToSend = AttachmentTarget & LocalFile

interface Routes {
  MedicalConversationAttachmentUploadPicker: AttachmentTarget | undefined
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
