import { files } from '@/platform/files'
import { url, useApiQuery, useCurrentUserId, useRawApi, type Id } from '../core'
import { toPath, type Target } from '../core/url'

interface Options {
  enabled?: boolean
}

/** Gives the address of a local file, which doesn't outlast the run: it is neither saved nor kept without a reader. */
function useDownload(key: unknown[], path: Target, { enabled = true }: Options = {}) {
  const api = useRawApi()
  async function download() {
    const uri = await api.fileDownload(path, {}, 'pdf')
    if (!(await files.size(uri))) throw new Error('The downloaded document is empty')
    return uri
  }
  return useApiQuery(key, download, {
    shape: 'string',
    enabled: enabled && toPath(path).ready,
    saved: false,
    // Not even a return to the app replaces the file that is being read.
    staleTime: 'static',
    gcTime: 0,
  })
}

export function useDownloadUserInsuranceCertificate(enrollmentId: Id | undefined, options?: Options) {
  const userId = useCurrentUserId()
  const path = url`/users/${userId}/download_insurance_certificate/${enrollmentId}`
  return useDownload(['UserInsuranceCertificate', userId, enrollmentId], path, options)
}

export function useDownloadUserIPIDDocument(enrollmentId: Id | undefined, options?: Options) {
  const userId = useCurrentUserId()
  const path = url`/users/${userId}/download_ipid_document/${enrollmentId}`
  return useDownload(['UserIPID', userId, enrollmentId], path, options)
}

export function useDownloadUserGeneralConditionsDocument(options?: Options) {
  const userId = useCurrentUserId()
  const path = url`/users/${userId}/download_general_conditions_document`
  return useDownload(['UserGeneralConditionsDocument', userId], path, options)
}
