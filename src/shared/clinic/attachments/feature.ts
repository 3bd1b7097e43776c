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
  MedicalConversationAttachmentUploadPicker: AttachmentTarget | undefined
  MedicalConversationAttachmentUploadPreview: AttachmentToSend
}

/** Sending a file closes its pages, and what lies below must be the conversation that has it. */
const getId = (target: AttachmentTarget | undefined) => subjectOf(target ?? {})

export const chatAttachments: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MedicalConversationAttachmentUploadPicker: { load: () => import('./UploadPickerScreen'), getId },
    MedicalConversationAttachmentUploadPreview: { load: () => import('./UploadPreviewScreen'), getId },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
