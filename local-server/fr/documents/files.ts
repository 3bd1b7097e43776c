import type { StoredFile } from '../../common/storedFile'

/** By path, each with the insurance profile that it belongs to. */
export const frFiles = () => new Map<string, { file: StoredFile; owner: number }>()
