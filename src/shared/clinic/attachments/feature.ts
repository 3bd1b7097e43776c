import type { LocalFile } from '@/platform/files'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import { subjectOf } from '../conversationRoute'
import type { ConversationTarget } from '../routes'

export interface AttachmentTarget extends ConversationTarget {
  /** Of a new conversation, whose page may be in front again before the file has arrived. */
  callbacks?: CallbacksKey<{ onCreated(medicalConversationId: string): void }>
}

export type AttachmentToSend = AttachmentTarget & LocalFile

interface Routes {
  MedicalConversationAttachmentUploadPicker: AttachmentTarget
  MedicalConversationAttachmentUploadPreview: AttachmentToSend
}

export const chatAttachments: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  // By conversation: sending a file closes its pages, and what lies below must be the conversation that has it.
  routes: {
    MedicalConversationAttachmentUploadPicker: {
      load: () => import('./UploadPickerScreen'),
      getId: subjectOf,
    },
    MedicalConversationAttachmentUploadPreview: {
      load: () => import('./UploadPreviewScreen'),
      // One that has yet to leave may lie below, under a conversation that a notification has opened.
      getId: (file) => `${subjectOf(file)} ${file.fileUri}`,
    },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
