import { storage } from '@/foundation/storage'
import { LOCAL_STORAGE_FRENCH_QUALIFICATION } from '../client/storageKeys'

/** What a company's visitor has told of it before signing up. Empty when there is nothing that can be read. */
export const getQualificationData = () =>
  storage.getObject<Record<string, unknown>>(LOCAL_STORAGE_FRENCH_QUALIFICATION) ?? {}
