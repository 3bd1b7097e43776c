import { files } from '@/platform/files'
import { mutation, url, useApiQuery, useRawApi, type Id } from '../../core'

/** Gives an address to show, which doesn't outlast the run. The code holds the client number, and a new cover has another. */
export function useDatamatrixQuery(userId: Id, clientNumber: string | null) {
  const api = useRawApi()
  return useApiQuery(
    ['useDatamatrixQuery', { userId, clientNumber }],
    () => api.fileDownload(url`/users/${userId}/datamatrix`, { bustCache: false }).then(files.displayUri),
    { shape: 'string', saved: false, staleTime: 'static' },
  )
}

export const useDownloadWalletPassMutation = mutation({
  ifLost: 'again',
  send: ({ userId }: { userId: Id }, { rawApi }) =>
    rawApi.fileDownload(url`/users/${userId}/tp-card/wallet_pass`, { bustCache: true }, 'pkpass'),
})

export const useSendTpCardByEmailMutation = mutation({
  ifLost: 'unknown',
  send: ({ userId, email }: { userId: Id; email: string }, { rawApi }) =>
    rawApi.post(url`/users/${userId}/tp-card/send_email`, { email }),
})
