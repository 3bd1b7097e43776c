import type { FilePart } from '@/api-sdk/core'
import { useEsNavigation } from '../typed'

/** Opens a paper that is still on the phone, from where it can be handed to another app. */
export function useLookAtPaper() {
  const navigation = useEsNavigation()
  return ({ fileUri, mimeType, fileName }: FilePart) =>
    navigation.navigate('DocumentPreview', { fileUri, documentType: mimeType, title: fileName })
}
